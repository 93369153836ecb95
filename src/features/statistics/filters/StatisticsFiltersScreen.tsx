import { useState } from 'react';

import { distinct, truthy } from '@/domain/lists';
import { formatStake } from '@/domain/money';
import { DAYS_OF_THE_WEEK, type SessionFilter, UNKNOWN_VENUE } from '@/domain/statistics';
import { t } from '@/i18n';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { getBankrolls } from '@/state/bankrolls';
import { getAppliedFilters, setFilters } from '@/state/device';
import { useFigures } from '@/state/figures';
import { getSessionTypes } from '@/state/lists';
import {
  getCurrenciesFromSessions,
  getDerivedTags,
  getFinishedSessions,
  getGameTypesFromSessions,
  getLocationsFromSessions,
  getSessionFilters,
  getStakesFromSessions,
  getTablesFromSessions,
  setSessionFilters,
} from '@/state/sessions';
import { getWeeksStartOnMonday } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button, Touchable } from '@/ui/buttons';
import { CheckIcon, XIcon } from '@/ui/icons';
import { KeyboardAvoidingScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { BuyinIntervalSlider, ProfitIntervalSlider } from './AmountIntervalSlider';
import { useSessionDateBoundaries } from './boundaries';
import { DateIntervalSlider } from './DateIntervalSlider';
import {
  chooseEnd,
  chooseTimeframe,
  type Draft,
  type ListName,
  listNames,
  toDraft,
  toFilters,
  toggle,
} from './draft';
import { FilterCheckList } from './FilterCheckList';
import { TimeframeTabs } from './TimeframeTabs';

/** Statistics and the list of sessions have filters of their own. */
const owners = {
  stats: { read: getAppliedFilters, write: setFilters },
  sessions: { read: getSessionFilters, write: setSessionFilters },
};

export function StatisticsFiltersScreen({ route }: ScreenProps<'StatisticsFiltersScreen'>) {
  const { mode } = route.params;
  const { read, write } = owners[mode];
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const boundaries = useSessionDateBoundaries();
  const oldest = boundaries.minDateBoundary;
  const stored = useAppSelector(read);
  const [draft, setDraft] = useState(() => toDraft(stored, oldest));
  const change = (part: Partial<Draft>) => setDraft((draft) => ({ ...draft, ...part }));
  const filters = toFilters(draft);
  const bankrolls = useAppSelector(getBankrolls);
  const options = useOptions(draft);

  const store = (filters: SessionFilter[]) => {
    dispatch(write(filters));
    navigation.goBack();
  };
  const apply = () => {
    track(`${mode.toUpperCase()}_SET_FILTERS`, Object.fromEntries(filters.map(({ type }) => [type, true])));
    store(filters);
  };
  const clear = () => {
    track('STATS_CLEAR_FILTERS');
    store([]);
  };

  const list = (
    name: ListName,
    title: string,
    looks?: { subtitle?: string; formatter?: (name: string) => string },
  ) => {
    const chosen = draft.chosen[name] ?? [];
    return (
      <FilterCheckList
        title={title}
        options={options[name].map((name) => ({ name, selected: chosen.includes(name) }))}
        expand={options[name].length > 0}
        onToggle={(option) => setDraft((draft) => toggle(draft, name, option))}
        {...looks}
      />
    );
  };

  return (
    <ScreenContainer
      white
      testID="StatisticsFiltersScreen"
      topRightComponent={
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Apply filters"
          hitSlop={16}
          style={styles.apply}
          onPress={apply}
        >
          <CheckIcon size={18} weight="bold" color={theme.colors.white} />
        </Touchable>
      }
    >
      <ScreenTitle>{t('StatisticsScreen.filters')}</ScreenTitle>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel="Close"
        hitSlop={16}
        style={styles.close}
        onPress={navigation.goBack}
      >
        <XIcon size={24} color={theme.settings.textColor} />
      </Touchable>
      <KeyboardAvoidingScreenBody contentContainerStyle={styles.body}>
        <Button
          type="secondary"
          text={t('Common.clearAllFilters')}
          disabled={filters.length === 0}
          onPress={clear}
        />
        <Count filters={filters} />
        <DateIntervalSlider
          {...boundaries}
          min={draft.from}
          max={draft.to}
          setMin={(from) => change({ from, timeframe: undefined })}
          setMax={(to) => setDraft((draft) => chooseEnd(draft, to))}
        />
        <TimeframeTabs
          timeframe={draft.timeframe}
          setTimeframe={(timeframe) => setDraft((draft) => chooseTimeframe(draft, timeframe, oldest))}
        />
        {list('game', t('Common.games'))}
        {list('location', t('Common.venues'), {
          formatter: (venue) => (venue === UNKNOWN_VENUE ? t('Common.unknown') : venue),
        })}
        {options.bankroll.length > 1 &&
          list('bankroll', t('Common.bankrolls'), {
            formatter: (id) =>
              bankrolls.find((bankroll) => bankroll.id === id)?.name || `Bankroll#${id.slice(-4)}`,
          })}
        {list('stake', t('Common.stakes'), { formatter: formatStake })}
        {list('currency', t('Common.currencies'))}
        <BuyinIntervalSlider
          min={draft.minBuyin}
          max={draft.maxBuyin}
          setMin={(minBuyin) => change({ minBuyin })}
          setMax={(maxBuyin) => change({ maxBuyin })}
        />
        <ProfitIntervalSlider
          mode="sessions"
          min={draft.minProfit}
          max={draft.maxProfit}
          setMin={(minProfit) => change({ minProfit })}
          setMax={(maxProfit) => change({ maxProfit })}
        />
        {list('sessionType', t('Common.categories'))}
        {list('tableSize', t('Common.tablesize'), { formatter: (size) => `${size} players` })}
        {list('tags', t('Common.tags'))}
        {list('weekday', t('StatisticsScreen.dayOfTheWeek'), {
          subtitle: t('StatisticsScreen.dayOfTheWeekHint'),
        })}
      </KeyboardAvoidingScreenBody>
    </ScreenContainer>
  );
}

/** What occurs in the player's sessions. What was chosen and is gone since stays, or nobody could take it back. */
function useOptions({ chosen }: Draft): Record<ListName, string[]> {
  const [sunday, ...workingDays] = DAYS_OF_THE_WEEK;
  const options = {
    game: useAppSelector(getGameTypesFromSessions),
    sessionType: useAppSelector(getSessionTypes),
    stake: useAppSelector(getStakesFromSessions),
    tableSize: useAppSelector(getTablesFromSessions).filter(truthy).map(String),
    location: useAppSelector(getLocationsFromSessions).map((venue) => venue || UNKNOWN_VENUE),
    currency: useAppSelector(getCurrenciesFromSessions),
    tags: useAppSelector(getDerivedTags),
    bankroll: useAppSelector(getBankrolls).map(({ id }) => id),
    weekday: useAppSelector(getWeeksStartOnMonday) ? [...workingDays, sunday] : [...DAYS_OF_THE_WEEK],
  };
  const withChosen = listNames.map((name) => [name, distinct([...options[name], ...(chosen[name] ?? [])])]);
  return Object.fromEntries(withChosen);
}

function Count({ filters }: { filters: readonly SessionFilter[] }) {
  const sessions = useAppSelector(getFinishedSessions);
  const styles = useStyles();
  const { applySessionFilters } = useFigures();
  const selected = applySessionFilters(filters, sessions).length;
  return (
    <Text small style={styles.count}>
      {t('StatisticsScreen.chosenFiltersWillShow', { selected, total: sessions.length })}
    </Text>
  );
}

const useStyles = makeStyles((theme) => ({
  close: { position: 'absolute', top: 16, left: 16 },
  apply: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: theme.colors.purple,
  },
  body: { paddingHorizontal: 4 },
  count: { marginTop: 12, textAlign: 'center' },
}));
