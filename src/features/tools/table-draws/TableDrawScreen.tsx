import { View } from 'react-native';
import { type TableDrawFragmentFragment as TableDraw, useTableDrawQuery } from '@/api/operations';
import { formatNumber } from '@/domain/money';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { Seperator } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { writeField } from './figures';
import { type SeatedPlayer, SeatedPlayerEntry } from './PlayerStackEntry';
import { PlayerStackList } from './PlayerStackList';
import { useIsOwnEntry } from './useIsOwnEntry';

// Some servers send numbers where a table has no name.
const getTexts = ({ name, tableNumber }: SeatedPlayer) => [name, String(tableNumber ?? '')];

/** Where everybody sits, with their stacks. The player finds their own line at the top. */
export function TableDrawScreen({ route }: ScreenProps<'TableDraw'>) {
  const { tableDrawId } = route.params;
  const { data, loading, error } = useTableDrawQuery({ variables: { input: { tableDrawId } } });
  const { navigate } = useHomeNavigation();
  const isOwn = useIsOwnEntry();
  const styles = useStyles();
  const draw = data?.tableDraw;

  const renderEntry = (player: SeatedPlayer, draw: TableDraw) => (
    <SeatedPlayerEntry
      player={player}
      bigBlind={draw.bigBlind}
      isOwn={isOwn(player)}
      onPress={() =>
        navigate('TableDrawStack', { screen: 'TableDrawDetails', params: getTable(draw, player) })
      }
    />
  );
  return (
    <PlayerStackList
      table={draw}
      title="Table Draw"
      field={draw ? writeField(draw) : undefined}
      loading={loading}
      hasFailed={Boolean(error)}
      getTexts={getTexts}
      renderPinned={(shown) => {
        const own = shown.find((player) => isOwn(player) && player.rank! >= FIRST_PINNED);
        return (
          own && (
            <>
              {renderEntry(own, draw!)}
              <Seperator style={styles.line} />
            </>
          )
        );
      }}
      renderPlayer={(player, next) => (
        <>
          {renderEntry(player, draw!)}
          {isLastAbove(draw!.avgStack, player, next) && <AverageMarker average={draw!.avgStack!} />}
        </>
      )}
      testID="TableDrawScreen"
    />
  );
}

/** The first two stand at the top of the list anyway. */
const FIRST_PINNED = 3;

function getTable({ players, ...draw }: TableDraw, { tableNumber }: SeatedPlayer) {
  const { smallBlind, bigBlind, bigBlindAnte, playersLeft, totalEntries, avgStack } = draw;
  return {
    ...{ tableNumber, smallBlind, bigBlind, bigBlindAnte, playersLeft, totalEntries, avgStack },
    players: players
      .filter((player) => player.tableNumber === tableNumber)
      .sort((a, b) => (a.seatNumber ?? 0) - (b.seatNumber ?? 0)),
  };
}

const isLastAbove = (average: number | null, { chips }: SeatedPlayer, next: SeatedPlayer | undefined) =>
  Boolean(average) && (chips ?? 0) > average! && (!next || (next.chips ?? 0) < average!);

function AverageMarker({ average }: { average: number }) {
  const styles = useStyles();
  return (
    <View style={styles.marker}>
      <Text small medium>
        Average: {formatNumber(average)}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  line: { marginBottom: 8 },
  marker: {
    alignSelf: 'center',
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: theme.badge.background,
  },
}));
