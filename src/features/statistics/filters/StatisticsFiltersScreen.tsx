import { createSelector } from '@reduxjs/toolkit';
import { type ComponentProps, useState } from 'react';
import { distinct, truthy } from '@/domain/lists';
import { formatStake } from '@/domain/money';
import { DAYS_OF_THE_WEEK, type SessionFilter, UNKNOWN_VENUE } from '@/domain/statistics';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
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
import { type RootState, useAppDispatch, useAppSelector } from '@/state/store';
import { Below } from '@/ui/misc';
import { BuyinIntervalSlider, ProfitIntervalSlider } from './AmountIntervalSlider';
import { useSessionDateBoundaries } from './boundaries';
import { DateIntervalSlider } from './DateIntervalSlider';
import {
  chooseEnd,
  chooseStart,
  chooseTimeframe,
  type Draft,
  type ListName,
  toDraft,
  toFilters,
} from './draft';
import { Choices, FilterEditor } from './FilterEditor';
import { TimeframeTabs } from './TimeframeTabs';

/** Statistics and the list of sessions have filters of their own. */
const owners = {
  stats: { read: getAppliedFilters, write: setFilters },
  sessions: { read: getSessionFilters, write: setSessionFilters },
};

export function StatisticsFiltersScreen({ route }: ScreenProps<'StatisticsFiltersScreen'>) {
  const { mode } = route.params;
  const { read, write } = owners[mode];
  const dispatch = useAppDispatch();
  const boundaries = useSessionDateBoundaries();
  const oldest = boundaries.minDateBoundary;
  const stored = useAppSelector(read);
  const [draft, setDraft] = useState(() => toDraft(stored, oldest));
  const change = (part: Partial<Draft>) => setDraft((draft) => ({ ...draft, ...part }));
  const filters = toFilters<SessionFilter>(draft);
  const bankrolls = useAppSelector(getBankrolls);
  const count = useCount(filters);

  const list = (
    name: ListName,
    title: string,
    looks?: { subtitle?: string; formatter?: (name: string) => string },
  ) => <OccurringChoices list={name} title={title} draft={draft} onChange={setDraft} {...looks} />;

  return (
    <FilterEditor
      testID="StatisticsFiltersScreen"
      filters={filters}
      event={`${mode.toUpperCase()}_SET_FILTERS`}
      onStore={(filters) => dispatch(write(filters))}
      count={count}
    >
      <DateIntervalSlider
        {...boundaries}
        min={draft.from}
        max={draft.to}
        setMin={(from) => setDraft((draft) => chooseStart(draft, from))}
        setMax={(to) => setDraft((draft) => chooseEnd(draft, to))}
      />
      <TimeframeTabs
        timeframe={draft.timeframe}
        setTimeframe={(timeframe) => setDraft((draft) => chooseTimeframe(draft, timeframe, oldest))}
      />
      {list('game', t('Common.games'))}
      {list('location', t('Common.venues'))}
      <Below>
        {distinct([...bankrolls.map(({ id }) => id), ...(draft.chosen.bankroll ?? [])]).length > 1 &&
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
        {list('tableSize', t('Common.tablesize'))}
        {list('tags', t('Common.tags'))}
        {list('weekday', t('StatisticsScreen.dayOfTheWeek'), {
          subtitle: t('StatisticsScreen.dayOfTheWeekHint'),
        })}
      </Below>
    </FilterEditor>
  );
}

const [sunday, ...workingDays] = DAYS_OF_THE_WEEK;
const fromSunday = [...DAYS_OF_THE_WEEK];
const fromMonday = [...workingDays, sunday];

/** What occurs in the player's sessions. */
const optionsOf: Record<ListName, (state: RootState) => readonly string[]> = {
  game: getGameTypesFromSessions,
  sessionType: getSessionTypes,
  stake: getStakesFromSessions,
  tableSize: createSelector([getTablesFromSessions], (sizes) => sizes.filter(truthy).map(String)),
  location: createSelector([getLocationsFromSessions], (venues) =>
    venues.map((venue) => venue || UNKNOWN_VENUE),
  ),
  currency: getCurrenciesFromSessions,
  tags: getDerivedTags,
  bankroll: createSelector([getBankrolls], (bankrolls) => bankrolls.map(({ id }) => id)),
  weekday: (state) => (getWeeksStartOnMonday(state) ? fromMonday : fromSunday),
};

const OccurringChoices = (props: Omit<ComponentProps<typeof Choices>, 'options'>) => (
  <Choices {...props} options={useAppSelector(optionsOf[props.list])} />
);

function useCount(filters: readonly SessionFilter[]): string {
  const sessions = useAppSelector(getFinishedSessions);
  const { applySessionFilters } = useFigures();
  const selected = applySessionFilters(filters, sessions).length;
  return t('StatisticsScreen.chosenFiltersWillShow', { selected, total: sessions.length });
}
