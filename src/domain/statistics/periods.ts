import { getStartOfDay } from '../time/moments.ts';

const DAY = 86_400_000;
/** Calendar days, since a day of a changing clock has 23 or 25 hours. */
const dayOf = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY;

/** Day 0, 1 January 1970, was a Thursday. */
const startOfWeek = (day: number, weeksStartOnMonday: boolean) => {
  const weekday = (day + (weeksStartOnMonday ? 3 : 4)) % 7;
  return day - ((weekday + 7) % 7);
};

/** Week 1 of a year is the one that holds 1 January; the last days of December may lie in it. */
const startOfYear = (year: number, weeksStartOnMonday: boolean) =>
  startOfWeek(Date.UTC(year, 0, 1) / DAY, weeksStartOnMonday);

export function getWeekOfYear(date: Date, weeksStartOnMonday: boolean): { week: number; weekYear: number } {
  const start = startOfWeek(dayOf(date), weeksStartOnMonday);
  const year = date.getFullYear();
  const weekYear = start >= startOfYear(year + 1, weeksStartOnMonday) ? year + 1 : year;
  return { week: (start - startOfYear(weekYear, weeksStartOnMonday)) / 7 + 1, weekYear };
}

/** 52 or 53. */
export const getWeeksInYear = (year: number, weeksStartOnMonday: boolean): number =>
  (startOfYear(year + 1, weeksStartOnMonday) - startOfYear(year, weeksStartOnMonday)) / 7;

/** The first and the last day of a week. */
export function getDaysOfWeek(year: number, week: number, weeksStartOnMonday: boolean): [Date, Date] {
  const first = startOfYear(year, weeksStartOnMonday) + (week - 1) * 7;
  return [getStartOfDay(1970, 0, 1 + first), getStartOfDay(1970, 0, 1 + first + 6)];
}
