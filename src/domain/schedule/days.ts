import { formatDate, getStartOfDay, now } from '../time/index.ts';

/**
 * A date without a time or a zone, "yyyy-MM-dd": the order of the texts is that of the days. Festivals, their
 * tournaments and what the player looks at are compared as such days. A moment has another date elsewhere.
 */
export type Day = string;

/** The date of that moment where the festival is; on the device unless a zone is named. */
export const toDay = (moment: string | number | Date, timezone?: string | null): Day =>
  formatDate(moment, 'yyyy-MM-dd', timezone);

/** The device's date. */
export const getToday = (): Day => toDay(now());

/** The start of the day, on the device: for texts, never to count with. */
export function toLocalDate(day: Day): Date {
  const [year, month, date] = day.split('-').map(Number) as [number, number, number];
  return getStartOfDay(year, month - 1, date);
}

export const formatDay = (day: Day, pattern: string): string => formatDate(toLocalDate(day), pattern);

// In UTC every day has 24 hours.
const LENGTH = 24 * 60 * 60 * 1000;
const fromCount = (count: number): Day => new Date(count * LENGTH).toISOString().slice(0, 10);
const toCount = (day: Day): number => Date.parse(day) / LENGTH;

export const isDay = (text: string): boolean =>
  /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(toCount(text)) && fromCount(toCount(text)) === text;

export const addDays = (day: Day, count: number): Day => fromCount(toCount(day) + count);

/** 1 from any day to the next. */
export const countDays = (from: Day, to: Day): number => toCount(to) - toCount(from);

/** Both included. */
export const listDays = (first: Day, last: Day): Day[] =>
  Array.from({ length: Math.max(0, countDays(first, last) + 1) }, (_, count) => addDays(first, count));

/** The first day of the month that many months later. */
export function addMonths(day: Day, count: number): Day {
  const date = new Date(`${day.slice(0, 7)}-01`);
  date.setUTCMonth(date.getUTCMonth() + count);
  return date.toISOString().slice(0, 10);
}

/** The seven days of the week that this day lies in. */
export function getWeekOf(day: Day, startsOnMonday: boolean): Day[] {
  // Day 0 was a Thursday.
  const weekday = (toCount(day) + (startsOnMonday ? 3 : 4)) % 7;
  const first = addDays(day, -((weekday + 7) % 7));
  return listDays(first, addDays(first, 6));
}

/** Whole weeks, from that of the first day to that of the last. */
export function listWeeks(first: Day, last: Day, startsOnMonday: boolean): Day[][] {
  const [start] = getWeekOf(first, startsOnMonday) as [Day];
  const count = Math.floor(countDays(start, last) / 7) + 1;
  return Array.from({ length: count }, (_, week) => getWeekOf(addDays(start, 7 * week), startsOnMonday));
}
