/*
 * Draws a pressable card for a tool, with a star that adds its id to the favourites in the
 * settings or takes it out. The star lies over the card as its sibling, so each handles its own
 * presses. It keeps no state: it reads the store, dispatches the change and is drawn again from
 * the result.
 */
import { StyleSheet, View } from 'react-native';
import { say } from '@/i18n/phrases';
import { addFavoriteTool, getFavoriteTools, removeFavoriteTool } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { hapticSoft, Touchable } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { PressCard } from '@/ui/sections';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';

export interface ToolCardProps {
  /** The favourites know the tool by it; without it there is no star. */
  id?: string;
  iconName?: IconName;
  titleText: string;
  smallText: string;
  onPress: () => void;
}

export function ToolCard({ id, iconName = 'Scan', titleText, smallText, onPress }: ToolCardProps) {
  return (
    <View>
      <PressCard style={[styles.card, id !== undefined && styles.starred]} onPress={onPress}>
        <Icon name={iconName} size={24} />
        <View style={styles.texts}>
          <Text medium>{titleText}</Text>
          <Text small color="general.textColorLight">
            {smallText}
          </Text>
        </View>
      </PressCard>
      {id && <Star id={id} tool={titleText} />}
    </View>
  );
}

function Star({ id, tool }: { id: string; tool: string }) {
  const dispatch = useAppDispatch();
  const { textColorLight } = useTheme().general;
  // Read from the store, so the star also follows a change that was made elsewhere.
  const isFavorite = useAppSelector(getFavoriteTools).includes(id);
  const toggle = () => {
    // Does the opposite of what the star shows at the time of the press.
    dispatch(isFavorite ? removeFavoriteTool(id) : addFavoriteTool(id));
    hapticSoft();
  };
  // The label names the tool, because stars in a list sound alike otherwise.
  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel={`${say('Favorite')}: ${tool}`}
      aria-checked={isFavorite}
      hitSlop={10}
      style={styles.star}
      onPress={toggle}
    >
      <Icon
        name={isFavorite ? 'StarFilled' : 'StarEmpty'}
        size={20}
        color={isFavorite ? '#f59e0b' : textColorLight}
      />
    </Touchable>
  );
}

/**
 * The star stands 12 from the right edge and its icon is 20 wide, so a padding of 44 leaves
 * another 12 between it and the texts.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  starred: { paddingRight: 44 },
  star: { position: 'absolute', top: 0, right: 12, bottom: 0, justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
});
