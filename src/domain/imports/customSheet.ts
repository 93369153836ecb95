import { hasRoomForBreaks } from '../session/duration.ts';
import { createBreakEvent } from '../session/events.ts';
import { isValidStake } from '../session/titles.ts';
import type { Bounty, Expense, Session, SessionEvent } from '../session/types.ts';
import { sources } from '../sources.ts';
import { validateSessionOrThrow } from '../validation/index.ts';
import { readRows } from './csv.ts';
import { createExpense, createSession } from './sessions.ts';
import type { ImportResult } from './types.ts';
import {
  getCurrencyForCurrencyCode,
  getOptionalNumber,
  getRequiredISO,
  getRequiredNumber,
  minutesAfter,
  readStake,
  share,
} from './values.ts';

/** A row of the sheet that players fill in themselves. */
export type ImportableSessionObject = Partial<
  Record<
    | 'currency_code'
    | 'type'
    | 'stake'
    | 'location'
    | 'table_size'
    | 'game'
    | 'start'
    | 'end'
    | 'tournament_name'
    | 'note'
    | 'is_online'
    | 'tournament_position'
    | 'total_tournament_entries'
    | 'hands_per_hour'
    | 'buyin_amount'
    | 'total_rebuy_amount'
    | 'number_of_rebuys'
    | 'total_addon_amount'
    | 'number_of_addons'
    | 'expenses_amount'
    | 'expenses_from_stack_amount'
    | 'number_of_bounties'
    | 'total_bounties_amount'
    | 'total_break_minutes'
    | 'cashout',
    string
  >
>;

/** The sheet is taken whole or not at all. */
export const parseCustomSheet = (text: string): ImportResult => ({
  bankrolls: [],
  sessions: readRows(text).map((row) => {
    const session = validateSessionOrThrow(convertToUnvalidatedSession(row)) as Session;
    if (!hasRoomForBreaks(session)) throw new Error(`Invalid session: ${row.start}`);
    return session;
  }),
  sessionsFailed: 0,
});

const orNone = (text: string | undefined) => getOptionalNumber(text, { fallback: 0 });

export function convertToUnvalidatedSession(row: ImportableSessionObject): Session {
  const currency = getCurrencyForCurrencyCode(row.currency_code ?? 'USD');
  const isTournament = /^t/i.test(row.type ?? '');
  const stake = readStake(row.stake ?? '');
  if (!isTournament && !isValidStake(stake)) {
    throw new Error(`Invalid stake "${row.stake ?? ''}" provided for cashgame.`);
  }
  const start = getRequiredISO(row.start);
  return createSession({
    type: isTournament ? 'Tournament' : 'Cashgame',
    environment: row.is_online ? 'Online' : 'Live',
    start,
    end: getRequiredISO(row.end),
    game: row.game ?? 'NLHE',
    stake: isValidStake(stake) ? stake : '1/1',
    currency,
    tableSize: getRequiredNumber(row.table_size, { fallback: 9 }),
    location: row.location,
    mttName: row.tournament_name || undefined,
    note: row.note ?? '',
    tournamentRank: getOptionalNumber(row.tournament_position),
    nrOfTournamentPlayers: getOptionalNumber(row.total_tournament_entries),
    handsPerHourOverride: getOptionalNumber(row.hands_per_hour),
    cashedOut: orNone(row.cashout),
    events: getEventsFromObject(row, start),
    expenses: getExpensesFromObject(row, start),
    bounties: getBounties(row, start),
  });
}

function getEventsFromObject(
  { total_break_minutes }: ImportableSessionObject,
  start: string,
): SessionEvent[] {
  if (!total_break_minutes) return [];
  const timestamp = minutesAfter(start, 1);
  return [createBreakEvent({ timestamp, minutes: Math.abs(orNone(total_break_minutes)), _isMigrated: true })];
}

function getExpensesFromObject(row: ImportableSessionObject, start: string): Expense[] {
  const at = (minutes: number) => minutesAfter(start, minutes);
  const costs = orNone(row.expenses_amount);
  const costsFromStack = orNone(row.expenses_from_stack_amount);
  return [
    createExpense('rebuy', orNone(row.buyin_amount), start),
    ...share(orNone(row.total_rebuy_amount), orNone(row.number_of_rebuys)).map((amount) =>
      createExpense('rebuy', amount, at(1)),
    ),
    ...share(orNone(row.total_addon_amount), orNone(row.number_of_addons)).map((amount) =>
      createExpense('addon', amount, at(2)),
    ),
    ...(costs > 0 ? [createExpense('varia', costs, at(3))] : []),
    ...(costsFromStack > 0 ? [createExpense('varia', costsFromStack, at(4), true)] : []),
  ];
}

const getBounties = (row: ImportableSessionObject, timestamp: string): Bounty[] =>
  share(orNone(row.total_bounties_amount), orNone(row.number_of_bounties)).map((amount) => ({
    id: sources.newId(),
    timestamp,
    amount,
  }));
