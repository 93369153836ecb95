import { FlashList } from '@shopify/flash-list';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { chunkPlayersAlphabetically, findPlayers } from '@/domain/player/sections';
import type { Player } from '@/domain/player/types';
import { t } from '@/i18n';
import { deletePlayer, getPlayers } from '@/state/players';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Touchable } from '@/ui/buttons';
import { SearchInput } from '@/ui/inputs';
import { useScreenBottomInset } from '@/ui/layout';
import { useTopOf } from '@/ui/lists';
import { Text } from '@/ui/text';
import { PlayerPicture } from './PlayerPicture';
import { shortenName } from './shortenName';
import { useAskToDeletePlayer } from './useAskToDeletePlayer';

const COLUMNS = 3;
type Row = string | readonly Player[];

/** Everybody the user keeps notes on, by their names, with a search. A long press offers to delete one. */
export function PlayerList({ onSelect }: { onSelect: (player: Player) => void }) {
  const paddingBottom = useScreenBottomInset();
  const players = useAppSelector(getPlayers);
  const [query, setQuery] = useState('');
  const list = useTopOf<Row>(query);
  const rows = useMemo(() => listRows(findPlayers(players, query)), [players, query]);
  return (
    <View style={styles.whole}>
      <SearchInput placeholder="Search for players" query={query} onQueryChange={setQuery} />
      <FlashList
        ref={list}
        data={rows}
        keyExtractor={(row) => (typeof row === 'string' ? `letter ${row}` : row[0]!.id)}
        getItemType={(row) => typeof row}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom }}
        renderItem={({ item: row }) =>
          typeof row === 'string' ? (
            <Text XXL bold color="general.textColorLight" style={styles.letter}>
              {row}
            </Text>
          ) : (
            <View style={styles.row}>
              {Array.from({ length: COLUMNS }, (_, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a recycled row keeps its cells.
                <View key={place} style={styles.cell}>
                  {row[place] && <PlayerCell player={row[place]} onSelect={onSelect} />}
                </View>
              ))}
            </View>
          )
        }
        ListEmptyComponent={
          <Text color="general.textColorLight" style={styles.none}>
            {t('PlayerList.noPlayers')}
          </Text>
        }
      />
    </View>
  );
}

/** Each letter, then its players three by three. */
const listRows = (players: readonly Player[]): Row[] =>
  chunkPlayersAlphabetically(players).flatMap((section) => [
    section.letter,
    ...Array.from({ length: Math.ceil(section.players.length / COLUMNS) }, (_, row) =>
      section.players.slice(row * COLUMNS, (row + 1) * COLUMNS),
    ),
  ]);

function PlayerCell({ player, onSelect }: { player: Player; onSelect: (player: Player) => void }) {
  const dispatch = useAppDispatch();
  const askToDelete = useAskToDeletePlayer(() => dispatch(deletePlayer(player.id)));
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={player.name}
      onPress={() => onSelect(player)}
      longPressLabel={t('Common.delete')}
      onLongPress={askToDelete}
      style={styles.player}
    >
      <PlayerPicture player={player} size={64} />
      <Text small numberOfLines={1}>
        {shortenName(player.name)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1, width: '100%' },
  letter: { marginTop: 16, marginBottom: 4 },
  row: { flexDirection: 'row' },
  cell: { flex: 1 },
  player: { alignItems: 'center', gap: 6, paddingVertical: 12 },
  none: { marginTop: 48, textAlign: 'center' },
});
