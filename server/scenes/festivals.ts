import { TZDate } from '@date-fns/tz';
import { type Context, HERE } from '../context.ts';
import type { Festival, TournamentDay } from '../features/schedule.ts';
import { as, DAY, HOUR } from './actor.ts';
import { ANN, HARBOUR } from './players.ts';

interface Tournament {
  name: string;
  buyin: number;
  /** The label of each day, and when it starts: days after the festival's first, and the hour. */
  days: [label: string, day: number, hour: number][];
  game?: string;
  startStack?: number;
  level?: number;
  reEntries?: number;
  isBounty?: boolean;
}

const HOLDEM = "No Limit Hold'em";

const series: Tournament[] = [
  { name: 'Quay Warm-up', buyin: 150, days: [['1', 0, 18]], startStack: 20_000, level: 20, reEntries: 2 },
  {
    name: 'Harbour Main Event',
    buyin: 1100,
    days: [
      ['1A', 1, 12],
      ['1B', 2, 12],
      ['1C', 3, 12],
      ['2', 4, 12],
      ['3', 5, 13],
    ],
    startStack: 50_000,
    level: 45,
    reEntries: 1,
  },
  {
    name: 'Lighthouse Bounty',
    buyin: 330,
    days: [['1', 2, 17]],
    startStack: 30_000,
    level: 25,
    reEntries: 20,
    isBounty: true,
  },
  {
    name: 'Pot Limit Omaha Open',
    buyin: 550,
    days: [['1', 3, 16]],
    game: 'Pot Limit Omaha',
    startStack: 40_000,
    level: 30,
    reEntries: 1,
  },
  {
    name: 'Deepwater High Roller',
    buyin: 5300,
    days: [
      ['1', 4, 15],
      ['2', 5, 15],
    ],
    startStack: 100_000,
    level: 40,
    reEntries: 1,
  },
  { name: 'Ladies Event', buyin: 220, days: [['1', 5, 16]], startStack: 25_000, level: 25, reEntries: 0 },
  { name: 'Last Ferry Turbo', buyin: 250, days: [['1', 6, 17]], startStack: 20_000, level: 15, reEntries: 3 },
];

/** The first day counts from today. */
const festivals: (Festival & { firstDay: number; length: number; tournaments: Tournament[] })[] = [
  {
    reference: 'harbour-series',
    name: 'Harbour Series',
    location: 'Harbour Hall, Rotterdam',
    coordinate: { lat: 51.9055, lon: 4.4862 },
    timezoneIana: 'Europe/Amsterdam',
    currency: 'EUR',
    bannerUrl: `${HERE}files/harbour.jpg`,
    color: '#0f3d5c',
    webLink: 'https://harbour-hall.example.org/series',
    firstDay: -2,
    length: 7,
    tournaments: series,
  },
  {
    reference: 'dune-classic',
    name: 'Dune Classic',
    location: 'Dune Pavilion, Ostend',
    coordinate: { lat: 51.2254, lon: 2.9126 },
    timezoneIana: 'Europe/Brussels',
    currency: 'EUR',
    bannerUrl: `${HERE}files/dunes.jpg`,
    color: '#b45309',
    firstDay: 12,
    length: 4,
    tournaments: series.slice(0, 3).map((tournament) => ({
      ...tournament,
      name: tournament.name.replace(/^\w+/, 'Dune'),
      buyin: Math.round(tournament.buyin / 2),
      days: tournament.days.filter(([, day]) => day < 4),
    })),
  },
  {
    reference: 'river-city-open',
    name: 'River City Open',
    location: 'Riverside Card Room, Pittsburgh',
    coordinate: { lat: 40.4443, lon: -80.0017 },
    timezoneIana: 'America/New_York',
    currency: 'USD',
    color: '#166534',
    firstDay: 40,
    length: 5,
    tournaments: [],
  },
  {
    reference: 'winter-harbour',
    name: 'Winter Harbour',
    location: 'Harbour Hall, Rotterdam',
    coordinate: { lat: 51.9055, lon: 4.4862 },
    timezoneIana: 'Europe/Amsterdam',
    currency: 'EUR',
    color: '#1e3a8a',
    firstDay: -60,
    length: 3,
    tournaments: [
      { name: 'Winter Opener', buyin: 220, days: [['1', 0, 12]], startStack: 25_000, reEntries: 1 },
    ],
  },
];

const GIVEN = [
  'Mila',
  'Jonas',
  'Petra',
  'Owen',
  'Lucia',
  'Tariq',
  'Nora',
  'Emil',
  'Zoe',
  'Hugo',
  'Ines',
  'Karl',
];
const FAMILY = ['Valk', 'Moreau', 'Lindt', 'Okoro', 'Serra', 'Brandt', 'Haddad', 'Novak'];
const COUNTRIES = ['NL', 'FR', 'DE', 'GB', 'ES', 'BE', 'IT', 'SE'];

/** Who of the scene's players plays along, by rank. */
const REGISTERED: Record<number, string> = { 2: 'Bob Baker', 17: 'Ann Archer' };

/** Invented players at their seats, the largest stack first. One table has a name, another one an empty seat. */
function field(count: number, average: number) {
  const tables = Math.ceil(count / 8);
  return Array.from({ length: count }, (_, index) => {
    const table = index % tables;
    const row = Math.floor(index / tables);
    const rank = index + 1;
    return {
      name: REGISTERED[rank] ?? `${GIVEN[index % GIVEN.length]} ${FAMILY[(index * 3 + 1) % FAMILY.length]}`,
      chips: 500 * Math.round((average * (2.6 - (2.4 * index) / count)) / 500),
      rank,
      countryCode: COUNTRIES[index % COUNTRIES.length],
      tableNumber: table ? table + 1 : 'Feature',
      seatNumber: 1 + row + Number(table === 1 && row > 3),
    };
  });
}

function publish(
  context: Context,
  { firstDay, length, tournaments, ...festival }: (typeof festivals)[number],
) {
  const { sql } = context;
  const { timezoneIana: zone, reference } = festival;
  const today = new TZDate(context.now(), zone);
  const at = (day: number, hour: number) =>
    new TZDate(today.getFullYear(), today.getMonth(), today.getDate() + firstDay + day, hour, zone).getTime();
  sql.run`INSERT INTO festivals VALUES (${reference}, ${HARBOUR}, ${at(0, 10)}, ${at(length - 1, 23)},
    ${JSON.stringify(festival)})`;
  tournaments.forEach(
    ({ name, buyin, days, game = HOLDEM, startStack = 0, level = 30, reEntries = 0, isBounty }, number) => {
      const tournamentReference = `${reference}-${number + 1}`;
      for (const [label, day, hour] of days) {
        const content: TournamentDay = {
          reference: `${tournamentReference}-${label.toLowerCase()}`,
          tournamentReference,
          name,
          day: label,
          nrOfDays: days.length,
          game,
          buyin,
          startStack,
          maxReEntries: reEntries,
          levelDurationInMinutes: level,
          tableSize: 8,
          isBounty,
          registerable: label.startsWith('1'),
        };
        sql.run`INSERT INTO playing_days
        VALUES (${content.reference}, ${reference}, ${tournamentReference}, ${at(day, hour)}, ${JSON.stringify(content)})`;
      }
    },
  );
}

/** A festival in full swing, others before and after it, and what the organiser published of the main event. */
export function festivalScene(context: Context) {
  const { sql } = context;
  for (const festival of festivals) publish(context, festival);

  const seats = field(48, 62_000);
  const draw = {
    smallBlind: 500,
    bigBlind: 1000,
    bigBlindAnte: 1000,
    playersLeft: seats.length,
    avgStack: 62_000,
    totalEntries: 131,
    startEpoch: context.now() + 20 * HOUR,
    players: seats,
  };
  sql.run`INSERT INTO table_draws VALUES ('harbour-main-2', 'harbour-series-2-2', ${JSON.stringify(draw)})`;
  const counts = {
    smallBlind: 400,
    bigBlind: 800,
    bigBlindAnte: 800,
    players: seats.slice(0, 20).map(({ tableNumber: _, seatNumber: __, ...player }, index) => ({
      ...player,
      payout: index < 9 ? [52_000, 34_000, 24_500, 18_200, 14_000, 11_000, 8600, 6500, 4900][index] : null,
    })),
  };
  sql.run`INSERT INTO chip_count_tables VALUES ('harbour-main-1b', 'harbour-series-2-1b', ${JSON.stringify(counts)})`;

  as(context, ANN, context.now() - 20 * DAY).do('addTournamentStopToSchedule', {
    tournamentStopReference: 'harbour-series',
  });
}
