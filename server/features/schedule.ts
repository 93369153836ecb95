import { formatDate } from '../../src/domain/time/index.ts';
import { type Context, type Feature, isAdmin, type Row } from '../context.ts';
import type { BasicTournamentStop, CoordinateInput, PlayingDay, TournamentStop } from '../schema.ts';

/** A festival as organisers publish it. Its playing days take from it what they have in common. */
export interface Festival {
  reference: string;
  name: string;
  location: string;
  coordinate: CoordinateInput;
  timezoneIana: string;
  currency: string;
  bannerUrl?: string;
  color?: string;
  webLink?: string;
  isHidden?: boolean;
}

/** One day of one tournament. */
export interface TournamentDay {
  reference: string;
  tournamentReference: string;
  name: string;
  /** The day's label within the tournament: "1A". */
  day: string;
  nrOfDays: number;
  game: string;
  buyin: number;
  startStack: number;
  maxReEntries: number;
  levelDurationInMinutes: number;
  tableSize: number;
  isBounty?: boolean;
  /** Whether new players may join on this day. */
  registerable: boolean;
}

interface FestivalRow {
  reference: string;
  start: number;
  end: number;
  nr_of_tournaments: number;
  content: string;
}

const EARTH_RADIUS_IN_KM = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** As the crow flies. */
function distanceInKm(a: CoordinateInput, b: CoordinateInput) {
  const h =
    Math.sin(radians(b.lat - a.lat) / 2) ** 2 +
    Math.cos(radians(a.lat)) * Math.cos(radians(b.lat)) * Math.sin(radians(b.lon - a.lon) / 2) ** 2;
  return 2 * EARTH_RADIUS_IN_KM * Math.asin(Math.sqrt(h));
}

function toFestival(
  { reference, start, end, nr_of_tournaments, content }: FestivalRow,
  from?: CoordinateInput | null,
): BasicTournamentStop {
  const { isHidden: _, currency: __, ...festival }: Festival = JSON.parse(content);
  const distance = from ? distanceInKm(from, festival.coordinate) : null;
  return {
    ...festival,
    id: reference,
    startDate: new Date(start).toISOString(),
    startDateEpoch: start,
    startDateString: formatDate(start, 'yyyy-MM-dd', festival.timezoneIana),
    endDate: new Date(end).toISOString(),
    endDateEpoch: end,
    endDateString: formatDate(end, 'yyyy-MM-dd', festival.timezoneIana),
    nrOfTournaments: nr_of_tournaments,
    comingSoon: nr_of_tournaments === 0,
    distanceInKm: distance,
    // Roads wind, and nobody drives at full speed all the way.
    drivingHours: distance && (1.25 * distance) / 85,
  };
}

export function findFestival({ sql }: Context, reference: string): BasicTournamentStop | null {
  const row = sql.get`SELECT * FROM festival_list WHERE reference = ${reference}`;
  return row ? toFestival(row as unknown as FestivalRow) : null;
}

/** Rows of playing_days with their festival's content. */
export function toPlayingDay(row: Row): PlayingDay {
  const festival: Festival = JSON.parse(String(row.festival));
  const day: TournamentDay = JSON.parse(String(row.content));
  const { coordinate, timezoneIana, location, bannerUrl, currency, webLink } = festival;
  const start = Number(row.start);
  return {
    isBounty: false,
    ...day,
    coordinate,
    timezoneIana,
    location,
    bannerUrl,
    currency,
    webLink,
    tournamentId: day.tournamentReference,
    tournamentStopReference: festival.reference,
    stopName: festival.name,
    title: day.name,
    descriptionLines: [],
    startDate: new Date(start).toISOString(),
    startDateEpoch: start,
    dateString: formatDate(start, 'yyyy-MM-dd', timezoneIana),
    hourString: formatDate(start, 'HH:mm', timezoneIana),
    isMultiday: day.nrOfDays > 1,
    tableDrawId: row.table_draw_id as string | null,
    chipCountTableId: row.chip_count_table_id as string | null,
  };
}

export function findPlayingDay({ sql }: Context, reference: string): PlayingDay | null {
  const row = sql.get`SELECT * FROM day_list WHERE reference = ${reference}`;
  return row ? toPlayingDay(row) : null;
}

export const daysOfFestival = ({ sql }: Context, reference: string): PlayingDay[] =>
  sql.all`SELECT * FROM day_list WHERE festival_reference = ${reference} ORDER BY start`.map(toPlayingDay);

/** Days with the same date stand together. */
export function groupByDate(days: PlayingDay[]) {
  const dates = Map.groupBy(days, ({ dateString }) => dateString);
  return [...dates].map(([dateString, playingDays]) => ({ dateString, playingDays }));
}

function toWholeFestival(context: Context, row: Row): TournamentStop {
  const { webLink: _, ...festival } = toFestival(row as unknown as FestivalRow);
  return { ...festival, playingDays: daysOfFestival(context, festival.reference) };
}

export const schedule: Feature = {
  resolvers: {
    tournamentCalendar({ input: { query, includeHidden, coordinate, sortMethod } }, context) {
      const rows = context.sql.all`SELECT * FROM festival_list
        WHERE instr(lower((content ->> 'name') || ' ' || (content ->> 'location')), ${query.trim().toLowerCase()})
          AND (NOT coalesce(content ->> 'isHidden', 0) OR ${Number(!!includeHidden && isAdmin(context))})
        ORDER BY start`;
      const festivals = (rows as unknown as FestivalRow[]).map((row) => toFestival(row, coordinate));
      // Without a position, the next ones come first in either order.
      if (sortMethod === 'Distance' && coordinate)
        festivals.sort((a, b) => a.distanceInKm! - b.distanceInKm!);
      const now = context.now();
      const past = festivals.filter(({ endDateEpoch }) => endDateEpoch < now);
      return {
        current: festivals.filter((each) => each.startDateEpoch <= now && each.endDateEpoch >= now),
        upcoming: festivals.filter(({ startDateEpoch }) => startDateEpoch > now),
        past: sortMethod === 'Distance' && coordinate ? past : past.reverse(),
      };
    },

    tournamentStop({ input: { reference, id } }, context) {
      const row = context.sql.get`SELECT * FROM festival_list WHERE reference = ${reference ?? id ?? null}`;
      return row ? toWholeFestival(context, row) : null;
    },

    tournamentStopList({ input: { limit, offset } }, context) {
      const rows = context.sql.all`SELECT * FROM festival_list WHERE NOT coalesce(content ->> 'isHidden', 0)
        ORDER BY start DESC LIMIT ${limit} OFFSET ${offset}`;
      return rows.map((row) => toWholeFestival(context, row));
    },

    tournamentStopsOfUser({ input: { handle, limit, offset, minEpoch } }, context) {
      const rows = context.sql.all`SELECT * FROM festival_list
        WHERE organiser_id = (SELECT id FROM users WHERE handle = ${handle}) AND end >= ${minEpoch}
          AND NOT coalesce(content ->> 'isHidden', 0)
        ORDER BY start LIMIT ${limit} OFFSET ${offset}`;
      return (rows as unknown as FestivalRow[]).map((row) => toFestival(row));
    },

    /** The next ones with the most to play. */
    featuredTournamentStops({ input: { limit } }, context) {
      const rows = context.sql.all`SELECT * FROM festival_list
        WHERE end >= ${context.now()} AND NOT coalesce(content ->> 'isHidden', 0)
        ORDER BY nr_of_tournaments DESC, start LIMIT ${limit}`;
      return (rows as unknown as FestivalRow[]).map((row) => toFestival(row));
    },

    tournamentSchedule({ input: { tournamentReference } }, context) {
      const rows = context.sql.all`SELECT * FROM day_list
        WHERE tournament_reference = ${tournamentReference} ORDER BY start`;
      return { days: groupByDate(rows.map(toPlayingDay)) };
    },
  },
};
