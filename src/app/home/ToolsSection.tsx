import { getFavoriteTools } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { SectionListContainer, SectionTitle } from '@/ui/sections';
import { ToolCard, useTools } from '@/views/tool';

export function ToolsSection() {
  const favorites = useAppSelector(getFavoriteTools);
  // Staking has sections of its own here.
  const tools = useTools().filter(({ id }) => id !== 'staking' && favorites.includes(id));
  if (!tools.length) return null;
  return (
    <SectionListContainer>
      <SectionTitle iconName="ToolsDuotone" customIconSize={22} title="Favorite Tools" />
      {tools.map((tool) => (
        <ToolCard key={tool.id} {...tool} />
      ))}
    </SectionListContainer>
  );
}
