import { useMemo } from 'react';
import {
  addDays,
  addMonths,
  type Countable,
  countDays,
  type Day,
  getNbOfDotsForDate,
  listWeeks,
  toDay,
} from '@/domain/schedule';
import { getWeeksStartOnMonday } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { useToday } from '@/state/useToday';

export interface Series {
  /** The festival's first and last moment. */
  startOfSeries?: number;
  endOfSeries?: number;
  /** Where the festival is. */
  timezone?: string;
}

interface MonthViewInput extends Series {
  selectedDate: Day;
  schedule: Countable;
}

/** A longer festival is shown month by month. */
const LONGEST_SERIES = 28;

const LETTERS = ['S', 'M', 'T', 'W', 'T', 'F', 'S'];
export const getWeekdayChars = (weeksStartOnMonday: boolean): string[] =>
  weeksStartOnMonday ? [...LETTERS.slice(1), 'S'] : LETTERS;

function getSeries({ startOfSeries, endOfSeries, timezone }: Series): [Day, Day] | undefined {
  if (!startOfSeries || !endOfSeries) return undefined;
  const days: [Day, Day] = [toDay(startOfSeries, timezone), toDay(endOfSeries, timezone)];
  return countDays(...days) <= LONGEST_SERIES ? days : undefined;
}

/** The weeks of a short festival, or those of the selected day's month. */
export function useMonthViewProperties({ selectedDate, schedule, ...bounds }: MonthViewInput) {
  const startsOnMonday = useAppSelector(getWeeksStartOnMonday);
  const today = useToday();
  const series = getSeries(bounds);
  const first = series?.[0] ?? addMonths(selectedDate, 0);
  const last = series?.[1] ?? addDays(addMonths(selectedDate, 1), -1);
  const calendar = useMemo(
    () =>
      listWeeks(first, last, startsOnMonday).map((week) =>
        week.map((day) => ({
          currentDayString: day,
          dayNumber: Number(day.slice(-2)),
          greyedOut: day < first || day > last,
          isToday: day === today,
          nbOfDots: getNbOfDotsForDate(day, schedule),
        })),
      ),
    [first, last, startsOnMonday, today, schedule],
  );
  return { calendar, weekdayChars: getWeekdayChars(startsOnMonday), showMonthView: !series, today };
}
