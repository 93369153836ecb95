import { useChipCountTableQuery } from '@/api/operations';
import type { ScreenProps } from '@/navigation';
import { CountedPlayerEntry } from './PlayerStackEntry';
import { PlayerStackList } from './PlayerStackList';
import { useIsOwnEntry } from './useIsOwnEntry';

const getTexts = ({ name }: { name: string }) => [name];

/** What everybody has in chips, has won, or that they are out. */
export function ChipCountTableScreen({ route }: ScreenProps<'ChipCountTable'>) {
  const input = { id: route.params.chipCountTableId };
  const { data, loading, error } = useChipCountTableQuery({ variables: { input } });
  const isOwn = useIsOwnEntry();
  const table = data?.chipCountTable;
  return (
    <PlayerStackList
      table={table}
      title="Chip Counts"
      loading={loading}
      hasFailed={Boolean(error)}
      getTexts={getTexts}
      renderPlayer={(player) => (
        <CountedPlayerEntry
          player={player}
          bigBlind={table?.bigBlind}
          currency={table?.playingDay.currency}
          isOwn={isOwn(player)}
        />
      )}
      testID="ChipCountTableScreen"
    />
  );
}
