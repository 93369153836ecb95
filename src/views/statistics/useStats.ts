import { useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';
import type { Session } from '@/domain/session/types';
import type { StatsInput } from '@/domain/statistics';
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

/** Statistics show their spinner at least this long, so that it doesn't flash up. */
const LOADING_DELAY_IN_MS = 200;

/** Time for the spinner to show before the figures are worked out. */
const HEAD_START = 50;

/** Sessions that are worked out at a time, and for how long without letting a press have its turn. */
const PIECE = 500;
const TURN = 50;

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
  const hasShown = useEffectEvent(() => stats !== undefined);

  useLayoutEffect(() => {
    const start = performance.now();
    let done = 0;
    /** Each session is remembered, so that the figures of years need no long look at any. */
    function prepare(): boolean {
      const { rates, currency, weeksStartOnMonday, includeExpenses } = input;
      for (const turn = performance.now(); done < input.sessions.length; done += PIECE) {
        if (performance.now() - turn > TURN) return false;
        const piece = input.sessions.slice(done, done + PIECE);
        figures.extendSessions(piece, rates, currency, weeksStartOnMonday, includeExpenses);
      }
      return true;
    }
    const isSpinning = !hasShown();
    let timer: ReturnType<typeof setTimeout> | undefined;
    function work() {
      if (!prepare()) {
        timer = setTimeout(work);
        return;
      }
      const next = calculate(input, figures);
      const rest = isSpinning ? atLeast - (performance.now() - start) : 0;
      if (rest <= 0) setStats(next);
      else timer = setTimeout(() => setStats(next), rest);
    }
    // Old figures go before the next picture, unless there are very many to work out.
    if (isSpinning) timer = setTimeout(work, HEAD_START);
    else work();
    return () => clearTimeout(timer);
  }, [input, figures, calculate, atLeast]);
  return stats;
}
