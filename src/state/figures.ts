import * as money from '@/domain/money';
import type { Moment, Session } from '@/domain/session';
import * as session from '@/domain/session';
import * as statistics from '@/domain/statistics';
import * as time from '@/domain/time';
import { captureException } from '@/platform/crash-reports';
import { log } from '@/platform/log';
import { getStreakSavers, getTimeFormat, getWeekStreaks, getWeeksStartOnMonday } from './settings';
import { store, useAppSelector } from './store';
import type { TimeFormat } from './types';

/**
 * Calculations of the domain that depend on the player's records and settings, bound to the store. Reducers and
 * selectors call the originals with what they have.
 */
type AnyMoment = Moment | number;

export const getProfit = (of: Session, withoutCosts = false): number =>
  session.getProfit(of, withoutCosts, store.getState().packages);

export const getProfitInBigBlinds = (of: Session, withoutCosts = false): number =>
  session.getProfitInBigBlinds(of, withoutCosts, store.getState().packages);

export const getProfitInPercentage = (of: Session, withoutCosts = false): number =>
  session.getProfitInPercentage(of, withoutCosts, store.getState().packages);

export const profit = (
  of: Session,
  date: Moment,
  history: readonly money.CurrencyRateSnapshot[],
  toCurrency?: string,
  withCosts = false,
): number => session.profit(of, date, history, toCurrency, withCosts, store.getState().packages);

export const getCurrentExchangeRateToCurrency = (from: string, to: string): number =>
  money.getCurrentExchangeRateToCurrency(from, to, {
    latestRates: store.getState().currencyRates.latestCurrencyRates,
  });

/** Redraws the screen when the player changes the format. */
export const useTimeFormat = (): TimeFormat => useAppSelector(getTimeFormat);

const timeFormat = () => getTimeFormat(store.getState());

export const formatTimeForLocale = (moment: AnyMoment): string => time.formatTime(moment, timeFormat());

export const formatPostDate = (moment: AnyMoment, onlyTime = false): string =>
  time.formatPostDate(moment, onlyTime, timeFormat());

export const formatRelativeDate = (moment: AnyMoment): string =>
  time.formatRelativeDate(moment, timeFormat());

export const formatCardDate = (moment: AnyMoment): string => time.formatCardDate(moment, timeFormat());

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

const reportSession = (error: unknown) => log.error('Error converting session to extended session', error);

/** Statistics stand on the packages and on today's rates besides what they are given. */
const withSources =
  <Args extends unknown[], Result>(
    calculate: (...args: [...Args, statistics.StatsSources]) => Result,
  ): ((...args: Args) => Result) =>
  (...args) => {
    const { packages, currencyRates } = store.getState();
    const latestRates = currencyRates.latestCurrencyRates;
    return calculate(...args, { packages: packages.packages, latestRates, onError: reportSession });
  };

export const toExtendedSession = withSources(statistics.toExtendedSession);
export const extendSessions = withSources(statistics.extendSessions);
export const statsInputToExtendedSessions = withSources(statistics.statsInputToExtendedSessions);
export const getStakingStats = withSources(statistics.getStakingStats);
export const getGeneralStats = withSources(statistics.getGeneralStats);
export const getCashgameStats = withSources(statistics.getCashgameStats);
export const getTournamentStats = withSources(statistics.getTournamentStats);

export const applySessionFilters = withSources(statistics.applySessionFilters);
export const applySessionFilter = withSources(statistics.applySessionFilter);

export const getGeneralReportDataPerCategory = withSources(statistics.getGeneralReportDataPerCategory);
export const getCashgameReportDataPerCategory = withSources(statistics.getCashgameReportDataPerCategory);
export const getTournamentReportDataPerCategory = withSources(statistics.getTournamentReportDataPerCategory);
export const getGeneralReportDataPerWeek = withSources(statistics.getGeneralReportDataPerWeek);
export const getCashgameReportDataPerWeek = withSources(statistics.getCashgameReportDataPerWeek);
export const getTournamentReportDataPerWeek = withSources(statistics.getTournamentReportDataPerWeek);
export const getGeneralReportDataPerMonth = withSources(statistics.getGeneralReportDataPerMonth);
export const getCashgameReportDataPerMonth = withSources(statistics.getCashgameReportDataPerMonth);
export const getTournamentReportDataPerMonth = withSources(statistics.getTournamentReportDataPerMonth);
