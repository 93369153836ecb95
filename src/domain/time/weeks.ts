import { distinct, truthy } from '../lists.ts';
import { now, toDate } from './moments.ts';

/** Monday where nothing is said. */
export interface WeekOptions {
  weekStartsOn?: 0 | 1;
}

/** Counts the weeks since the one of 1 January 1970, by the device's calendar. */
export function getStreakWeekForDate(
  moment: string | number | Date,
  { weekStartsOn = 1 }: WeekOptions = {},
): number {
  const date = toDate(moment);
  // Calendar days, since a day of a changing clock has 23 or 25 hours.
  const days = Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 86_400_000;
  // Day 0 was a Thursday.
  return Math.floor((days + (weekStartsOn === 1 ? 3 : 4)) / 7);
}

/** Absent when the session's start can't be read. */
export function getStreakWeekForSession(
  session: { start: string },
  options?: WeekOptions,
): number | undefined {
  const week = getStreakWeekForDate(session.start, options);
  return Number.isNaN(week) ? undefined : week;
}

/** The weeks that those sessions began in, each once. */
export const getStreakWeeks = (sessions: readonly { start: string }[], options?: WeekOptions): number[] =>
  distinct(sessions.map((session) => getStreakWeekForSession(session, options)).filter(truthy));

export const getCurrentWeekNumber = (options?: WeekOptions): number => getStreakWeekForDate(now(), options);
