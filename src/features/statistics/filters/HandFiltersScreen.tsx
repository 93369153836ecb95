import { useState } from 'react';
import { applyHandFilters, type HandFilter, UNKNOWN_VENUE } from '@/domain/statistics';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import {
  getCurrenciesFromHands,
  getGameTypesFromHands,
  getHands,
  getLocationsFromHands,
  getStakesFromHands,
  getTablesFromHands,
} from '@/state/hands';
import { getHandFilters, setHandFilters } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { ProfitIntervalSlider } from './AmountIntervalSlider';
import { useSessionDateBoundaries } from './boundaries';
import { DateIntervalSlider } from './DateIntervalSlider';
import { type Draft, toDraft, toFilters } from './draft';
import { FilterCheckList } from './FilterCheckList';
import { Choices, FilterEditor } from './FilterEditor';

const results = { 'Hero won': 'win', 'Hero lost': 'lose' } as const;

/** Chooses among all hands, and counts those of the list that it was opened from. */
export function HandFiltersScreen({ route }: ScreenProps<'HandFiltersScreen'>) {
  const dispatch = useAppDispatch();
  const boundaries = useSessionDateBoundaries();
  const stored = useAppSelector(getHandFilters);
  const [draft, setDraft] = useState(() => toDraft(stored, boundaries.minDateBoundary));
  const change = (part: Partial<Draft>) => setDraft((draft) => ({ ...draft, ...part }));
  const filters = toFilters<HandFilter>(draft);
  const all = useAppSelector(getHands);
  const hands = route.params?.hands ?? all;
  const selected = applyHandFilters(filters, hands).length;
  const choices = { draft, onChange: setDraft };

  return (
    <FilterEditor
      testID="HandFiltersScreen"
      filters={filters}
      event="HANDS_SET_FILTERS"
      onStore={(filters) => dispatch(setHandFilters(filters))}
      count={`Chosen filters wil show ${selected}/${hands.length} hands`}
    >
      <DateIntervalSlider
        {...boundaries}
        min={draft.from}
        max={draft.to}
        setMin={(from) => change({ from })}
        setMax={(to) => change({ to })}
      />
      <FilterCheckList
        title="Result"
        options={Object.entries(results).map(([name, result]) => ({
          name,
          selected: result === draft.result,
        }))}
        onToggle={(name) => {
          const result = results[name as keyof typeof results];
          change({ result: result === draft.result ? undefined : result });
        }}
      />
      <Choices
        list="game"
        title={t('Common.games')}
        options={useAppSelector(getGameTypesFromHands)}
        {...choices}
      />
      <Choices
        list="location"
        title="Locations"
        options={useAppSelector(getLocationsFromHands).map((venue) => venue || UNKNOWN_VENUE)}
        {...choices}
      />
      <Choices
        list="stake"
        title={t('Common.stakes')}
        options={useAppSelector(getStakesFromHands)}
        {...choices}
      />
      <Choices
        list="currency"
        title={t('Common.currencies')}
        options={useAppSelector(getCurrenciesFromHands)}
        {...choices}
      />
      <ProfitIntervalSlider
        mode="hands"
        min={draft.minPot}
        max={draft.maxPot}
        setMin={(minPot) => change({ minPot })}
        setMax={(maxPot) => change({ maxPot })}
      />
      <Choices
        list="tableSize"
        title={t('Common.tablesize')}
        options={useAppSelector(getTablesFromHands).map(String)}
        {...choices}
      />
    </FilterEditor>
  );
}
