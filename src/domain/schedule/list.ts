import type { Day } from './days.ts';
import type { DaySchedule } from './festivals.ts';

/** A row of a schedule's list: the header of a date, what is played on it, or that nothing is. */
export type ScheduleRow<Playing> = { id: string; dateString: Day } & (
  | { type: 'DateSeparator' | 'EmptyState' }
  | { type: 'PlayingDay'; playingDay: Playing }
);

interface Range<Playing> {
  schedule: readonly DaySchedule<Playing>[] | null | undefined;
  /** From the first day of the schedule, and to its last, unless these are given. */
  firstDay?: Day;
  lastDay?: Day;
}

export const getListItemsForSchedule = <Playing extends { reference: string }>({
  schedule,
  firstDay = '',
  lastDay = '~',
}: Range<Playing>): ScheduleRow<Playing>[] =>
  (schedule ?? [])
    .filter(({ dateString }) => dateString >= firstDay && dateString <= lastDay)
    .flatMap(({ dateString, playingDays }): ScheduleRow<Playing>[] => [
      { id: `separator-${dateString}`, type: 'DateSeparator', dateString },
      ...(playingDays.length === 0
        ? [{ id: `empty-${dateString}`, type: 'EmptyState' as const, dateString }]
        : playingDays.map((playingDay) => ({
            id: `playing-${playingDay.reference}-${dateString}`,
            type: 'PlayingDay' as const,
            dateString,
            playingDay,
          }))),
    ]);
