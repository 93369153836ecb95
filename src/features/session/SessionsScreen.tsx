import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { View } from 'react-native';
import { sortSessionsByStart } from '@/domain/session';
import { t } from '@/i18n';
import { isBuilt, useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { useFigures } from '@/state/figures';
import { getSessionFilters, getSessions, setSessionFilters } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Touchable } from '@/ui/buttons';
import { FunnelSimpleIcon } from '@/ui/icons';
import { SearchInput } from '@/ui/inputs';
import { useScreenBottomInset } from '@/ui/layout';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { SessionCard } from '@/views/session';

/** All sessions of the player, with a search. */
export function SessionsScreen() {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const paddingBottom = useScreenBottomInset();
  const [query, setQuery] = useState('');
  const sessions = useMatchingSessions(query);
  useClearedFilters();

  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID="SessionsScreen">
      <ScreenTitle style={styles.title}>{t('SessionsScreen.sessions')}</ScreenTitle>
      {isBuilt('StatisticsFiltersScreen') && <FilterButton />}
      <SearchInput
        placeholder={t('SessionsScreen.searchSessions')}
        query={query}
        onQueryChange={setQuery}
        style={styles.search}
      />
      <FlashList
        style={styles.list}
        contentContainerStyle={{ paddingBottom }}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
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

function useMatchingSessions(query: string) {
  const sessions = useAppSelector(getSessions);
  const filters = useAppSelector(getSessionFilters);
  const { applySessionFilters } = useFigures();
  return useMemo(
    () => [...applySessionFilters([...filters, { type: 'text', query }], sessions)].sort(sortSessionsByStart),
    [sessions, filters, query, applySessionFilters],
  );
}

/** Filters of an earlier visit would hide sessions without a word. */
function useClearedFilters() {
  const dispatch = useAppDispatch();
  const filters = useAppSelector(getSessionFilters);
  const clear = useEffectEvent(() => {
    if (filters.length > 0) dispatch(setSessionFilters([]));
  });
  useEffect(() => clear(), []);
}

export function FilterButton() {
  const styles = useStyles();
  const { icon } = useTheme().filterButton;
  const navigation = useHomeNavigation();
  const isFiltered = useAppSelector((state) => getSessionFilters(state).length > 0);
  const open = () => {
    track('SESSIONS_FILTER_BUTTON');
    navigation.navigate('StatisticsFiltersScreen', { mode: 'sessions' });
  };
  return (
    <Touchable accessibilityRole="button" accessibilityLabel="Filter" style={styles.filter} onPress={open}>
      <FunnelSimpleIcon size={20} color={icon} />
      {isFiltered && <View style={styles.dot} />}
    </Touchable>
  );
}

const useStyles = makeStyles((theme) => ({
  title: { marginBottom: 16 },
  filter: {
    position: 'absolute',
    top: 10,
    right: 12,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: theme.cards.background,
  },
  dot: {
    position: 'absolute',
    top: -3,
    right: -3,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: theme.general.errorColor,
  },
  search: { marginBottom: 12 },
  list: { flex: 1, width: '100%' },
  card: { marginBottom: 10 },
  empty: { textAlign: 'center', marginTop: 48 },
}));
