import { createSelector } from '@reduxjs/toolkit';
import * as money from '@/domain/money';
import type { LatestCurrencyRates } from '@/domain/money/types';
import type { Moment, Session } from '@/domain/session';
import * as session from '@/domain/session';
import type { StakingPackage } from '@/domain/staking/types';
import * as statistics from '@/domain/statistics';
import * as time from '@/domain/time';
import { captureException } from '@/platform/crash-reports';
import { log } from '@/platform/log';
import { getLatestCurrencyRates } from './currency-rates';
import { getTimeZone } from './device';
import { getPackagesForFigures } from './packages';
import { getStreakSavers, getTimeFormat, getWeekStreaks, getWeeksStartOnMonday } from './settings';
import { useAppSelector } from './store';
import type { TimeFormat } from './types';

type AnyMoment = Moment | number;

/**
 * Calculations of the domain that depend on the player's records and settings, with these filled in. Reducers call
 * the originals with what they have.
 */
function createFigures(
  packages: readonly StakingPackage[],
  latestRates: LatestCurrencyRates | undefined,
  timeFormat: TimeFormat,
  timeZone: string | undefined,
) {
  const sources: statistics.StatsSources = { packages, latestRates, timeZone, onError: reportSession };
  const withSources =
    <Args extends unknown[], Result>(
      calculate: (...args: [...Args, statistics.StatsSources]) => Result,
    ): ((...args: Args) => Result) =>
    (...args) =>
      calculate(...args, sources);

  return {
    getProfit: (of: Session, withoutCosts = false) => session.getProfit(of, withoutCosts, sources),
    getProfitInBigBlinds: (of: Session, withoutCosts = false) =>
      session.getProfitInBigBlinds(of, withoutCosts, sources),
    getProfitInPercentage: (of: Session, withoutCosts = false) =>
      session.getProfitInPercentage(of, withoutCosts, sources),
    profit: (
      of: Session,
      date: Moment,
      history: readonly money.CurrencyRateSnapshot[],
      toCurrency?: string,
      withCosts = false,
    ) => session.profit(of, date, history, toCurrency, withCosts, sources),
    getCurrentExchangeRateToCurrency: (from: string, to: string) =>
      money.getCurrentExchangeRateToCurrency(from, to, sources),

    formatTimeForLocale: (moment: AnyMoment) => time.formatTime(moment, timeFormat),
    formatPostDate: (moment: AnyMoment, onlyTime = false) =>
      time.formatPostDate(moment, onlyTime, timeFormat),
    formatRelativeDate: (moment: AnyMoment) => time.formatRelativeDate(moment, timeFormat),
    formatCardDate: (moment: AnyMoment) => time.formatCardDate(moment, timeFormat),

    toExtendedSession: withSources(statistics.toExtendedSession),
    extendSessions: withSources(statistics.extendSessions),
    statsInputToExtendedSessions: withSources(statistics.statsInputToExtendedSessions),
    getStakingStats: withSources(statistics.getStakingStats),
    getGeneralStats: withSources(statistics.getGeneralStats),
    getCashgameStats: withSources(statistics.getCashgameStats),
    getTournamentStats: withSources(statistics.getTournamentStats),
    applySessionFilters: withSources(statistics.applySessionFilters),
    applySessionFilter: withSources(statistics.applySessionFilter),
    getGeneralReportDataPerCategory: withSources(statistics.getGeneralReportDataPerCategory),
    getCashgameReportDataPerCategory: withSources(statistics.getCashgameReportDataPerCategory),
    getTournamentReportDataPerCategory: withSources(statistics.getTournamentReportDataPerCategory),
    getGeneralReportDataPerWeek: withSources(statistics.getGeneralReportDataPerWeek),
    getCashgameReportDataPerWeek: withSources(statistics.getCashgameReportDataPerWeek),
    getTournamentReportDataPerWeek: withSources(statistics.getTournamentReportDataPerWeek),
    getGeneralReportDataPerMonth: withSources(statistics.getGeneralReportDataPerMonth),
    getCashgameReportDataPerMonth: withSources(statistics.getCashgameReportDataPerMonth),
    getTournamentReportDataPerMonth: withSources(statistics.getTournamentReportDataPerMonth),
  };
}

const reportSession = (error: unknown) => log.error('Error converting session to extended session', error);

export type Figures = ReturnType<typeof createFigures>;

/** Actions and effects ask for it each time: `getFigures(getState()).getProfit(session)`. */
export const getFigures = createSelector(
  [getPackagesForFigures, getLatestCurrencyRates, getTimeFormat, getTimeZone],
  createFigures,
);

/** For screens: what shows a figure is drawn anew when packages, rates, formats or the time zone change. */
export const useFigures = (): Figures => useAppSelector(getFigures);

/** For what writes times in its own way; `useFigures` has all common ones. */
export const useTimeFormat = (): TimeFormat => useAppSelector(getTimeFormat);

/** No setting changes it. */
export const dateToHumanReadable = (
  value: AnyMoment | null | undefined,
  options?: time.HumanReadableDateOptions,
): string =>
  time.dateToHumanReadable(value, options, (error) => {
    log.error('date', value);
    captureException(error);
  });

/** A new week shows at the next redraw. */
export function useStreaks(): statistics.StreakState {
  const playedWeeks = useAppSelector(getWeekStreaks);
  const savers = useAppSelector(getStreakSavers);
  const weekStartsOn = useAppSelector(getWeeksStartOnMonday) ? 1 : 0;
  return statistics.getStreakState(playedWeeks, time.getCurrentWeekNumber({ weekStartsOn }), savers.length);
}
