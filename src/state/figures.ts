import * as money from '@/domain/money';
import type { Moment, Session } from '@/domain/session';
import * as session from '@/domain/session';
import { getStreakState, type StreakState } from '@/domain/statistics';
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
export function useStreaks(): StreakState {
  const playedWeeks = useAppSelector(getWeekStreaks);
  const savers = useAppSelector(getStreakSavers);
  const weekStartsOn = useAppSelector(getWeeksStartOnMonday) ? 1 : 0;
  return getStreakState(playedWeeks, time.getCurrentWeekNumber({ weekStartsOn }), savers.length);
}
