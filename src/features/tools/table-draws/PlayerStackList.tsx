import { FlashList } from '@shopify/flash-list';
import { type ReactElement, type ReactNode, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TableDrawFragmentFragment as TableDraw } from '@/api/operations';
import { holdsText } from '@/domain/text';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { ErrorState } from '@/ui/cards';
import { Spinner } from '@/ui/icons';
import { SearchInput } from '@/ui/inputs';
import { useScreenBottomInset } from '@/ui/layout';
import { useTopOf } from '@/ui/lists';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { writeLevel } from './figures';

interface Table<Player> extends Pick<TableDraw, 'smallBlind' | 'bigBlind' | 'bigBlindAnte'> {
  players: readonly Player[];
  playingDay: { name: string; day: string | null };
}

interface PlayerStackListProps<Player> {
  table: Table<Player> | null | undefined;
  /** Stands above the list as long as the playing day isn't known. */
  title: string;
  /** What is known of the whole field. */
  field?: string;
  loading: boolean;
  /** What was known before stays in sight below the word on it. */
  hasFailed: boolean;
  /** What the search looks through. */
  getTexts: (player: Player) => readonly (string | null)[];
  /** Stays in sight above the rows. */
  renderPinned?: (shown: readonly Player[]) => ReactNode;
  renderPlayer: (player: Player, next: Player | undefined) => ReactElement;
  testID: string;
}

/** The players of a tournament day with their stacks, as the organiser published them, and a search. */
export function PlayerStackList<Player>({
  table,
  loading,
  hasFailed,
  getTexts,
  renderPinned,
  renderPlayer,
  ...props
}: PlayerStackListProps<Player>) {
  const { iconColor } = useTheme().general;
  const navigation = useHomeNavigation();
  const paddingBottom = useScreenBottomInset();
  const [query, setQuery] = useState('');
  const list = useTopOf<Player>(query);
  const { name, day } = table?.playingDay ?? {};
  const level = table && writeLevel(table);

  const players = loading ? undefined : table?.players;
  const shown = useMemo(
    () => (players ?? []).filter((player) => holdsText(getTexts(player), query)),
    [players, query, getTexts],
  );

  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID={props.testID}>
      <ScreenTitle numberOfLines={2} style={styles.title}>
        {name ? `${name}${day ? ` Day ${day}` : ''}` : props.title}
      </ScreenTitle>
      {[level, props.field].map(
        (line) =>
          line && (
            <Text key={line} small color="general.textColorLight" style={styles.figures}>
              {line}
            </Text>
          ),
      )}
      <SearchInput
        placeholder={t('Common.searchForPlayers')}
        query={query}
        onQueryChange={setQuery}
        style={styles.search}
      />
      {renderPinned?.(shown)}
      <FlashList
        ref={list}
        style={styles.list}
        contentContainerStyle={{ paddingBottom }}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        data={shown}
        renderItem={({ item, index }) => renderPlayer(item, shown[index + 1])}
        ListHeaderComponent={
          hasFailed ? (
            <View style={styles.failure}>
              <ErrorState />
            </View>
          ) : null
        }
        ListEmptyComponent={
          loading ? (
            <Spinner color={iconColor} style={styles.loading} />
          ) : hasFailed && !table ? null : (
            <Text color="general.textColorLight" style={styles.none}>
              {t('Calendar.noPlayersFound')}
            </Text>
          )
        }
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  figures: { textAlign: 'center', marginBottom: 4 },
  search: { marginTop: 8, marginBottom: 12 },
  list: { flex: 1, width: '100%' },
  failure: { marginBottom: 8 },
  loading: { marginVertical: 84 },
  none: { marginTop: 48, textAlign: 'center' },
});
