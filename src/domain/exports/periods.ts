import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfQuarter } from 'date-fns/endOfQuarter';
import { endOfYear } from 'date-fns/endOfYear';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfQuarter } from 'date-fns/startOfQuarter';
import { startOfYear } from 'date-fns/startOfYear';
import { subMonths } from 'date-fns/subMonths';
import { subYears } from 'date-fns/subYears';
import { getStartDate } from '../session/index.ts';
import type { Session, SessionKind } from '../session/types.ts';

export interface Period {
  start: Date;
  end: Date;
}

const year = (day: Date): Period => ({ start: startOfYear(day), end: endOfYear(day) });
const quarter = (day: Date): Period => ({ start: startOfQuarter(day), end: endOfQuarter(day) });
const month = (day: Date): Period => ({ start: startOfMonth(day), end: endOfMonth(day) });

/** The periods that tax offices ask for, seen from now. */
export const PERIODS = {
  last_year: (now: Date) => year(subYears(now, 1)),
  this_year: year,
  last_quarter: (now: Date) => quarter(subMonths(now, 3)),
  this_quarter: quarter,
  last_month: (now: Date) => month(subMonths(now, 1)),
  this_month: month,
};
export type PeriodName = keyof typeof PERIODS;

/** The sessions that start within the period, its first moment included: imported ones start at 00:00. */
export const getSessionsInPeriod = (
  sessions: readonly Session[],
  { start, end }: Period,
  kind?: SessionKind,
): Session[] =>
  sessions.filter((session) => {
    const moment = getStartDate(session);
    return moment >= start && moment < end && (!kind || session.type === kind);
  });
