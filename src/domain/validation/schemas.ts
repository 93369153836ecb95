import { z } from 'zod';
import { sources } from '../sources.ts';
import { freeText, id, listOf, moment, number, text } from './fields.ts';

/** An amount counts even where the time of its entry can't be read: it takes the session's start. */
const entryTime = moment.catch('');
const datedFrom = <Entry extends { timestamp: string }>(start: string, entries: Entry[]): Entry[] =>
  entries.map((entry) => (entry.timestamp ? entry : { ...entry, timestamp: start }));
const withDatedExpenses = <Record extends { start: string; expenses: { timestamp: string }[] }>(
  record: Record,
) => ({ ...record, expenses: datedFrom(record.start, record.expenses) });

const expense = z.looseObject({
  id: text.catch(() => sources.newId()),
  timestamp: entryTime,
  category: z
    .enum([
      'rebuy',
      'addon',
      'travel',
      'food',
      'massage',
      'door_fee',
      'tip',
      'other',
      'varia',
      'drinks',
      'hotel',
    ])
    .catch('rebuy'),
  fromStack: z.boolean().catch(false),
  amount: number,
});
const bounty = z.looseObject({ timestamp: entryTime, amount: number });
const legacyBreak = z.looseObject({ start: moment, end: moment.optional(), id: text });
const photo = z.looseObject({
  id: text,
  uri: text.optional(),
  thumbnailUri: text.optional(),
  filePath: text.optional(),
});

const start = {
  id,
  start: moment,
  end: moment.optional(),
  setting: text.default('Live'),
  type: z.enum(['Cashgame', 'Tournament']).catch('Cashgame'),
  game: text,
};
const middle = { stake: text, location: text.optional(), currency: text, cashout: number.nullish() };
const end = {
  nrOfTournamentPlayers: number.optional().catch(100),
  tournamentRank: number.optional().catch(1),
  expenses: listOf(expense),
  hands: listOf(text),
  note: freeText,
  keywords: freeText,
  players: listOf(text),
};

// Sessions keep what isn't listed here. Their fields stand in the order in which they are checked.
export const sessionSchemaV1 = z
  .looseObject({
    ...start,
    table: text,
    limit: text,
    ...middle,
    location: text,
    breaks: listOf(legacyBreak),
    ...end,
  })
  .transform(withDatedExpenses);
export const sessionSchemaV2 = z
  .looseObject({
    version: number,
    ...start,
    tableSize: number,
    limit: text,
    ...middle,
    breakMinutes: number.optional(),
    bounties: listOf(number),
    ...end,
  })
  .transform(withDatedExpenses);
export const sessionSchemaV3 = z
  .looseObject({
    version: number,
    ...start,
    tableSize: number,
    ...middle,
    breakMinutes: number.optional(),
    pausedSince: moment.optional(),
    // A name that was cleared may be left empty.
    mttName: z.string().optional(),
    bounties: listOf(bounty),
    ...end,
    photos: listOf(photo),
  })
  .transform(withDatedExpenses)
  .transform((session) => ({ ...session, bounties: datedFrom(session.start, session.bounties) }));

export const playerSchema = z.object({
  id,
  name: text,
  avatar: text,
  note: freeText,
  tags: listOf(text),
  hands: listOf(text),
});

const hand = {
  id,
  timestamp: moment,
  game: text,
  limit: text,
  location: text,
  currency: text,
  heroHandName: text,
  uploadedID: text.optional(),
  sb: number,
  bb: number,
  heroSeat: number,
  holeCards: number,
  heroProfit: number,
  hand: z.unknown().refine((value) => value !== undefined),
  note: freeText,
  // By seat, so every entry keeps its place.
  playerIds: z.array(text.nullable().catch(null)).catch([]),
  heroCards: listOf(text),
};
export const handSchemaV1 = z.object({ ...hand, table: text });
export const handSchemaV2 = z.object({ version: number, ...hand, table: number });
