import { none } from '../lists.ts';
import { memoizeByIdentity } from '../memo.ts';
import { addDays, countDays, type Day, isDay, listDays, toDay } from './days.ts';

interface PlayingDay {
  /** Where it is played. */
  dateString: Day;
  startDateEpoch: number;
}

interface FestivalWithDays<Playing extends PlayingDay = PlayingDay> {
  timezoneIana: string;
  playingDays: readonly Playing[];
}

interface FestivalDates {
  startDateString?: Day | null;
  endDateString?: Day | null;
}

/** What is played on one date. */
export interface DaySchedule<Playing = unknown> {
  dateString: Day;
  playingDays: readonly Playing[];
}

/** A longer break is no part of a festival: one of its dates is wrong. */
const LONGEST_BREAK = 100;

const getDaysBetween = (before: Day | undefined, day: Day): Day[] =>
  before && countDays(before, day) <= LONGEST_BREAK ? listDays(addDays(before, 1), addDays(day, -1)) : none;

const byStart = (one: PlayingDay, other: PlayingDay) => one.startDateEpoch - other.startDateEpoch;

/** Every date from the first playing day to the last, those without play too; the earliest start comes first. */
export function getTournamentStopSchedule<Playing extends PlayingDay>({
  timezoneIana,
  playingDays,
}: FestivalWithDays<Playing>): DaySchedule<Playing>[] {
  const dates = new Map<Day, Playing[]>();
  for (const playing of [...playingDays].sort(byStart)) {
    const { dateString, startDateEpoch } = playing;
    const date = isDay(dateString) ? dateString : toDay(startDateEpoch, timezoneIana);
    const others = dates.get(date);
    if (others) others.push(playing);
    else dates.set(date, [playing]);
  }
  const days = [...dates.keys()].sort();
  return days.flatMap((day, place) => [
    ...getDaysBetween(days[place - 1], day).map((dateString) => ({ dateString, playingDays: none })),
    { dateString: day, playingDays: dates.get(day)! },
  ]);
}

/** What is played on one date at several festivals; each playing day tells its festival. */
export type TDayScheduleWithStop<Stop extends FestivalWithDays> = DaySchedule<
  Stop['playingDays'][number] & { stop: Stop }
>;

/** One for each date, in the order in which the festivals bring them up. */
export function getTournamentStopsSchedule<Stop extends FestivalWithDays>(
  stops: readonly Stop[],
): TDayScheduleWithStop<Stop>[] {
  const dates = new Map<Day, TDayScheduleWithStop<Stop>['playingDays']>();
  for (const stop of stops) {
    for (const { dateString, playingDays } of getTournamentStopSchedule(stop)) {
      const known = dates.get(dateString) ?? none;
      dates.set(dateString, [...known, ...playingDays.map((playing) => ({ ...playing, stop }))]);
    }
  }
  return [...dates].map(([dateString, playingDays]) => ({ dateString, playingDays }));
}

/** The festivals that run on a date. One without a last date goes on. */
export const getTournamentStopsForDate = <Stop extends FestivalDates>(
  day: Day,
  stops: readonly Stop[],
): Stop[] =>
  stops.filter(
    ({ startDateString, endDateString }) =>
      (!startDateString || startDateString <= day) && (!endDateString || endDateString >= day),
  );

/** What a month view counts: festivals, or what is played on each date. */
export type Countable = readonly FestivalDates[] | readonly DaySchedule[];

const countByDate = memoizeByIdentity(
  (schedule: readonly DaySchedule[]) =>
    new Map(schedule.map(({ dateString, playingDays }) => [dateString, playingDays.length])),
);

const isSchedule = (list: Countable): list is readonly DaySchedule[] => !list[0] || 'dateString' in list[0];

/** How many dots a date gets in a month view. */
export const getNbOfDotsForDate = (day: Day, list: Countable): number =>
  isSchedule(list) ? (countByDate(list).get(day) ?? 0) : getTournamentStopsForDate(day, list).length;

/** What is played on a date, the earliest start first. */
export const getPlayingDaysForDate = <Playing extends PlayingDay>(
  day: Day,
  schedule: readonly DaySchedule<Playing>[],
): Playing[] =>
  [...(schedule.find(({ dateString }) => dateString === day)?.playingDays ?? none)].sort(byStart);
