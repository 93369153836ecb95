import { ScrollView, StyleSheet } from 'react-native';
import { useDisableBack } from '@/navigation';
import { getFavoriteTools } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { PlainScreenContainer, StatusBarPusher } from '@/ui/screens';
import { SectionListContainer } from '@/ui/sections';
import { ToolCard, useTools } from '@/views/tool';

/** All that the app has besides its sessions; the player's favorites come first. */
export function ToolsScreen() {
  const favorites = useAppSelector(getFavoriteTools);
  const tools = useTools();
  useDisableBack();

  const isFavorite = ({ id }: { id: string }) => favorites.includes(id);
  const sorted = [...tools.filter(isFavorite), ...tools.filter((tool) => !isFavorite(tool))];
  return (
    <PlainScreenContainer testID="ToolsScreen">
      <StatusBarPusher />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <SectionListContainer>
          {sorted.map((tool) => (
            <ToolCard key={tool.id} {...tool} />
          ))}
        </SectionListContainer>
      </ScrollView>
    </PlainScreenContainer>
  );
}

const styles = StyleSheet.create({ content: { padding: 16 } });
