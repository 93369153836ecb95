import { useEffect, useMemo, useState } from 'react';
import type { Session } from '@/domain/session/types';
import { LOADING_DELAY_IN_MS, type StatsInput } from '@/domain/statistics';
import { getDefaultBankrollCurrency } from '@/state/bankrolls';
import { getCurrencyRatesHistory } from '@/state/currency-rates';
import { type Figures, useFigures } from '@/state/figures';
import {
  getEnableMultiTable,
  getHandsPerHour,
  getIncludeExpenses,
  getWeeksStartOnMonday,
} from '@/state/settings';
import { useAppSelector } from '@/state/store';

/** Time for the spinner to show before the figures are worked out, which nothing can interrupt. */
const HEAD_START = 50;

/** What the figures of these sessions stand on: the player's settings, and the currency of the main bankroll. */
export function useStatsInput(sessions: readonly Session[]): StatsInput {
  const rates = useAppSelector(getCurrencyRatesHistory);
  const currency = useAppSelector(getDefaultBankrollCurrency);
  const handsPerHour = useAppSelector(getHandsPerHour);
  const weeksStartOnMonday = useAppSelector(getWeeksStartOnMonday);
  const includeExpenses = useAppSelector(getIncludeExpenses);
  const enableMultiTable = useAppSelector(getEnableMultiTable);
  return useMemo(
    () => ({
      sessions,
      rates,
      currency,
      handsPerHour,
      weeksStartOnMonday,
      includeExpenses,
      enableMultiTable,
    }),
    [sessions, rates, currency, handsPerHour, weeksStartOnMonday, includeExpenses, enableMultiTable],
  );
}

/**
 * The figures of these sessions, by the player's settings. Those of before stay until the next ones are there. A
 * spinner that shows meanwhile does so for `atLeast` so many milliseconds.
 */
export function useStats<Stats>(
  sessions: readonly Session[],
  calculate: (input: StatsInput, figures: Figures) => Stats,
  atLeast = LOADING_DELAY_IN_MS,
): Stats | undefined {
  const [stats, setStats] = useState<Stats>();
  const figures = useFigures();
  const input = useStatsInput(sessions);

  useEffect(() => {
    const start = performance.now();
    let timer = setTimeout(() => {
      const next = calculate(input, figures);
      const rest = atLeast - (performance.now() - start);
      if (rest <= 0) setStats(next);
      else timer = setTimeout(() => setStats(next), rest);
    }, HEAD_START);
    return () => clearTimeout(timer);
  }, [input, figures, calculate, atLeast]);
  return stats;
}
