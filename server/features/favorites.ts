import { formatDate } from '../../src/domain/time/index.ts';
import { type Context, type Feature, refuse, signedIn } from '../context.ts';
import type { PlayingDay, UserCalendarFavorites, UserScheduleUpdate } from '../schema.ts';
import { daysOfFestival, findFestival, findPlayingDay, groupByDate, toPlayingDay } from './schedule.ts';

const DAY = 24 * 60 * 60 * 1000;

function favoritesOf(context: Context): UserCalendarFavorites {
  const rows = context.sql.all`SELECT reference, is_festival FROM favorites
    WHERE user_id = ${signedIn(context)} ORDER BY rowid`;
  const referencesOf = (isFestival: number) =>
    rows.filter((row) => row.is_festival === isFestival).map(({ reference }) => String(reference));
  return {
    favoritedTournamentStopReferences: referencesOf(1),
    favoritedPlayingDayReferences: referencesOf(0),
  };
}

const scheduledDays = (context: Context, from: number, to: number): PlayingDay[] =>
  context.sql.all`SELECT * FROM day_list WHERE start BETWEEN ${from} AND ${to}
    AND reference IN (SELECT reference FROM favorites WHERE user_id = ${signedIn(context)})
    ORDER BY start`.map(toPlayingDay);

/** The app asks for two years. The dates of all time would fill the memory. */
const MOST_DATES = 4000;

/** Every date, as it is where the user is, as far as their device told. */
function datesBetween(context: Context, from: number, to: number): string[] {
  const beat = context.sql.get`SELECT time_zone FROM heartbeats WHERE user_id = ${signedIn(context)}`;
  const dateOf = (time: number) => formatDate(time, 'yyyy-MM-dd', String(beat?.time_zone ?? 'UTC'));
  const [first, last] = [dateOf(from), dateOf(to)].map((date) => Date.parse(date)) as [number, number];
  const count = Math.min(Math.round((last - first) / DAY) + 1, MOST_DATES);
  return Array.from({ length: count }, (_, day) => new Date(first + day * DAY).toISOString().slice(0, 10));
}

/** A festival stands for all of its days: each joins or leaves the schedule, and can still be taken out by itself. */
function mark(
  context: Context,
  reference: string,
  isAdded: boolean,
  isFestival: boolean,
): UserScheduleUpdate {
  const { sql } = context;
  const user = signedIn(context);
  const exists = isFestival ? findFestival(context, reference) : findPlayingDay(context, reference);
  if (!exists) refuse('This was taken out of the calendar.');
  const days = isFestival ? daysOfFestival(context, reference) : [findPlayingDay(context, reference)!];
  const marks = [
    ...(isFestival ? [{ reference, kind: 1 }] : []),
    ...days.map((day) => ({ ...day, kind: 0 })),
  ];
  for (const each of marks) {
    if (isAdded) sql.run`INSERT OR IGNORE INTO favorites VALUES (${user}, ${each.reference}, ${each.kind})`;
    else sql.run`DELETE FROM favorites WHERE user_id = ${user} AND reference = ${each.reference}`;
  }

  const scheduled = groupByDate(scheduledDays(context, 0, Number.MAX_VALUE));
  const touched = groupByDate(days).map(({ dateString }) => ({
    dateString,
    playingDays: scheduled.find((day) => day.dateString === dateString)?.playingDays ?? [],
  }));
  return { favorites: favoritesOf(context), days: touched };
}

export const favorites: Feature = {
  resolvers: {
    userCalendarFavorites: (_args, context) => favoritesOf(context),

    userSchedule({ input: { fromEpoch, toEpoch } }, context) {
      const scheduled = groupByDate(scheduledDays(context, fromEpoch, toEpoch));
      const dates = new Set([
        ...datesBetween(context, fromEpoch, toEpoch),
        ...scheduled.map((day) => day.dateString),
      ]);
      const days = [...dates].sort().map((dateString) => ({
        dateString,
        playingDays: scheduled.find((day) => day.dateString === dateString)?.playingDays ?? [],
      }));
      return { days };
    },

    addTournamentStopToSchedule: ({ input }, context) =>
      mark(context, input.tournamentStopReference, true, true),
    removeTournamentStopFromSchedule: ({ input }, context) =>
      mark(context, input.tournamentStopReference, false, true),
    addPlayingDayToSchedule: ({ input }, context) => mark(context, input.playingDayReference, true, false),
    removePlayingDayFromSchedule: ({ input }, context) =>
      mark(context, input.playingDayReference, false, false),
  },
};
