import { addDays } from 'date-fns/addDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { format } from 'date-fns/format';
import { getStreakWeekForDate, type WeekOptions } from '../time/weeks.ts';

const DAYS_OF_WEEK = 7;

/** How many sessions began on each day from `start` to `end`. */
export function getHeatMapDayData(
  sessions: readonly { startEpoch: number }[],
  start: Date,
  end: Date,
): number[] {
  const days = Array.from({ length: differenceInDays(end, start) + 1 }, () => 0);
  for (const { startEpoch } of sessions) {
    if (startEpoch < start.getTime() || startEpoch > end.getTime()) continue;
    // By the calendar, since a day of a changing clock has 23 or 25 hours.
    days[differenceInDays(startEpoch, start)]! += 1;
  }
  return days;
}

/**
 * How strongly each day from `start`, the first of its week, to `end` counts for the streak: 1 when it was played,
 * less when only its week was, least when a saver filled the week.
 */
export function getStreakHeatMapDayData(
  sessions: readonly { startEpoch: number }[],
  start: Date,
  end: Date,
  weekStartsOn: WeekOptions['weekStartsOn'],
  saverWeeks: readonly number[],
  weekStreaks: readonly number[] = [],
): number[] {
  const wasPlayed = getHeatMapDayData(sessions, start, end).map((count) => count > 0);
  const firstWeek = getStreakWeekForDate(start, { weekStartsOn });
  let lastPlayedWeek = 0;
  return wasPlayed.map((isPlayed, day) => {
    const column = Math.floor(day / DAYS_OF_WEEK);
    const week = firstWeek + column;
    if (isPlayed) {
      lastPlayedWeek = week;
      return 1;
    }
    if (week === lastPlayedWeek) return 0.25;
    if (saverWeeks.includes(week)) return 0.125;
    const isStreakAlive = week === lastPlayedWeek + 1 || saverWeeks.includes(week - 1);
    const restOfWeek = wasPlayed.slice(day + 1, (column + 1) * DAYS_OF_WEEK);
    if (isStreakAlive && restOfWeek.includes(true)) return 0.25;
    return weekStreaks.includes(week) ? 0.25 : 0;
  });
}

/** A month's name over the columns that it spans. */
export interface HeatMapLabel {
  label: string;
  cols: number;
}

/** A column of `rows` days belongs to the month of its last day. The first month goes without its name. */
export function getStreakHeatMapLabels(start: Date, length: number, rows: number): HeatMapLabel[] {
  const labels: HeatMapLabel[] = [];
  let lastMonth: string | undefined;
  for (let column = 0; column < length; column += 1) {
    const month = format(addDays(start, (column + 1) * rows - 1), 'MMM');
    const last = labels.at(-1);
    if (last && month === lastMonth) last.cols += 1;
    else labels.push({ label: last ? month : '', cols: 1 });
    lastMonth = month;
  }
  return labels;
}
