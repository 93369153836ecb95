/*
 * Shows the sessions in a list that can be narrowed by typed text and by the filters chosen on
 * another screen. The filters live in the store, while the text is local state of this screen.
 * Both meet in useMatchingSessions, whose result feeds the list. The filter button navigates away
 * and expects no answer: a changed filter arrives through the selector and renders the list anew.
 */
import { FlashList } from '@shopify/flash-list';
import { useMemo, useState } from 'react';
import type { Session } from '@/domain/session/types';
import type { SessionFilter } from '@/domain/statistics';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { useFigures } from '@/state/figures';
import { getSessionFilters, getSessionsByStart } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { useClearedFilters } from '@/state/useClearedFilters';
import { FilterButton } from '@/ui/buttons';
import { SearchInput } from '@/ui/inputs';
import { useScreenBottomInset } from '@/ui/layout';
import { useSeenFirst, useTopOf } from '@/ui/lists';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { SessionCard } from '@/views/session';

/** All sessions of the player, with a search. */
export function SessionsScreen() {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const paddingBottom = useScreenBottomInset();
  // Kept as typed, spaces included, since the search field shows this very value.
  const [query, setQuery] = useState('');
  const filters = useAppSelector(getSessionFilters);
  const sessions = useMatchingSessions(filters, query);
  const list = useTopOf<Session>(query, filters);
  useClearedFilters('sessions');
  const seenFirst = useSeenFirst();

  // The mode tells the filter screen which filters it is opened for. Nothing is passed back
  // through navigation.
  const filter = () => {
    track('SESSIONS_FILTER_BUTTON');
    navigation.navigate('StatisticsFiltersScreen', { mode: 'sessions' });
  };
  return (
    <ScreenContainer
      white
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={<FilterButton isFiltering={filters.length > 0} onPress={filter} />}
      testID="SessionsScreen"
    >
      <ScreenTitle style={styles.title}>{t('SessionsScreen.sessions')}</ScreenTitle>
      <SearchInput
        placeholder={t('SessionsScreen.searchSessions')}
        query={query}
        onQueryChange={setQuery}
        style={styles.search}
      />
      <FlashList
        ref={list}
        style={styles.list}
        contentContainerStyle={{ paddingBottom }}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        {...seenFirst}
        data={sessions}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <SessionCard session={item} style={styles.card} />}
        ListEmptyComponent={
          <Text color="general.textColorLight" style={styles.empty}>
            {t('SessionsScreen.filterNothingFound')}
          </Text>
        }
      />
    </ScreenContainer>
  );
}

/**
 * Treats the typed text as one more filter of type "text", placed after the chosen ones, so that a
 * single call applies them all. With two filters and the query "vegas", three are applied. A query
 * of nothing but spaces adds no filter.
 */
function useMatchingSessions(filters: readonly SessionFilter[], query: string) {
  const sessions = useAppSelector(getSessionsByStart);
  const { applySessionFilters } = useFigures();
  // Filtering runs again when one of these four changes, not at each render. An unchanged result
  // also stays the same array, so the list gets no new data for nothing.
  return useMemo(
    () => applySessionFilters(query.trim() ? [...filters, { type: 'text', query }] : filters, sessions),
    [sessions, filters, query, applySessionFilters],
  );
}

const useStyles = makeStyles(() => ({
  title: { marginBottom: 16 },
  search: { marginBottom: 12 },
  list: { flex: 1, width: '100%' },
  card: { marginBottom: 10 },
  empty: { textAlign: 'center', marginTop: 48 },
}));
