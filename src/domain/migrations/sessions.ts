import { isReadableSession } from '../readable.ts';
import { getTotalDurationForSessionBreaksInMilliseconds } from '../session/duration.ts';
import { createBreakEvent, createBustEvent, createCashoutEvent } from '../session/events.ts';
import type { Session } from '../session/types.ts';
import { sources } from '../sources.ts';
import { fromISO, toISO } from '../time/index.ts';
import type { AnySession, SessionV1, SessionV2 } from './types.ts';

type ReportError = (error: unknown) => void;
const ignore: ReportError = () => {};

const TABLES: Record<string, number> = { 'Heads-up': 2, '6-max': 6, 'Full ring': 9 };

/** The number of seats that an old table name or text means; a full table where it tells nothing. */
export function convertTableSize(table: unknown): number {
  if (typeof table === 'number') return table;
  if (typeof table !== 'string') return 9;
  return TABLES[table] ?? Number(/^\d+/.exec(table)?.[0] ?? 9);
}

export const migrateSessionsToV2 = (
  sessions: readonly AnySession[],
  onUnreadableBreak?: ReportError,
): (SessionV2 | Session)[] =>
  sessions.map((session) => (isV1(session) ? migrateV1ToV2(session, onUnreadableBreak) : session));

const isV1 = (session: AnySession): session is SessionV1 => !session.version || session.version < 2;

export const migrateV1ToV2 = (session: SessionV1, onUnreadableBreak = ignore): SessionV2 => ({
  version: 2,
  id: session.id,
  type: session.type,
  environment: (session.setting ?? 'Live') as Session['environment'],
  keywords: session.keywords,
  location: session.location,
  note: session.note,
  start: session.start,
  end: session.end,
  game: session.game,
  limit: session.limit,
  stake: session.stake,
  currency: session.currency,
  tableSize: convertTableSize(session.table),
  cashout: session.cashout ?? undefined,
  breakMinutes: Math.round(
    getTotalDurationForSessionBreaksInMilliseconds(session, onUnreadableBreak) / 60_000,
  ),
  expenses: session.expenses,
  hands: session.hands,
  players: session.players,
  nrOfTournamentPlayers: session.nrOfTournamentPlayers,
  tournamentRank: session.tournamentRank,
  bounties: [],
  ...syncStateOf(session),
});

/** Brings a session of any version up to date; a current one stays the same object. */
export function migrateSessionToV3(session: AnySession, onUnreadableBreak?: ReportError): Session {
  const v2 = isV1(session) ? migrateV1ToV2(session, onUnreadableBreak) : session;
  const v3 = v2.version === 2 ? migrateV2ToV3(v2) : v2;
  return withEssentials(mapOldBreakMinutesToBreakEvents(mapTournamentCashoutToBustoutEvent(v3)));
}

/** Whether the session can come up to date and be shown. */
export function isConvertible(session: AnySession): boolean {
  try {
    const converted = migrateSessionToV3(session);
    return converted.version >= 3 && isReadableSession(converted);
  } catch {
    return false;
  }
}

export const migrateSessionsToV3 = (sessions: readonly AnySession[]): Session[] =>
  sessions.map((session) => migrateSessionToV3(session));

export const migrateV2ToV3 = (session: SessionV2): Session => ({
  version: 3,
  id: session.id,
  type: session.type,
  environment: session.environment,
  keywords: session.keywords,
  location: session.location,
  note: session.note,
  mttName: session.mttName,
  ante: session.ante,
  bbAnte: session.bbAnte,
  start: session.start,
  end: session.end,
  game: joinGame(session),
  stake: session.stake,
  currency: session.currency,
  tableSize: session.tableSize,
  cashout: session.cashout,
  breakMinutes: session.breakMinutes,
  expenses: session.expenses,
  hands: session.hands,
  players: session.players,
  nrOfTournamentPlayers: session.nrOfTournamentPlayers,
  tournamentRank: session.tournamentRank,
  bounties: session.bounties,
  handsPerHourOverride: session.handsPerHourOverride,
  PBT: session.PBT,
  migrationBackupData: { oldLimitType: session.limit, oldGameType: session.game },
  ...syncStateOf(session),
});

/** A deleted session stays deleted. The stamp of its last change is left out, so that the server gets it anew. */
const syncStateOf = ({ deletedAt, lastSyncedAt }: SessionV1 | SessionV2) => ({
  ...(deletedAt && { deletedAt }),
  ...(lastSyncedAt && { lastSyncedAt }),
});

/** "No Limit" and "Hold'em" are one name now. */
export const joinGame = ({ limit, game }: { limit?: string; game?: string }): string =>
  [limit, game].filter(Boolean).join(' ');

export function mapTournamentCashoutToBustoutEvent(session: Session): Session {
  if (session.type !== 'Tournament' || !session.end || (!session.cashout && session.events)) return session;
  const { cashout, ...rest } = session;
  const bust = createBustEvent({ timestamp: session.end, amountCashed: cashout ?? undefined });
  return { ...rest, events: [...(session.events ?? []), bust] };
}

export function mapOldBreakMinutesToBreakEvents(session: Session): Session {
  if (!session.breakMinutes || session.breakMinutes < 0) return session;
  const { breakMinutes: minutes, ...rest } = session;
  const timestamp = toISO(fromISO(session.start).getTime() + 60_000);
  const pause = createBreakEvent({ timestamp, minutes, _isMigrated: true });
  return { ...rest, _migratedBreakMinutes: true, events: [...(session.events ?? []), pause] };
}

/** Titles count on a game, every figure on these lists, and on bounties that aren't bare amounts as they once were. */
function withEssentials(session: Session): Session {
  const { game, expenses, hands, players, bounties } = session;
  const hasAmounts = bounties?.some((bounty) => typeof bounty === 'number');
  if (game != null && expenses && hands && players && !hasAmounts) return session;
  return {
    ...session,
    game: game ?? '',
    expenses: expenses ?? [],
    hands: hands ?? [],
    players: players ?? [],
    bounties: bounties?.map((bounty) =>
      typeof bounty === 'number'
        ? { id: sources.newId(), amount: bounty, timestamp: session.end ?? session.start }
        : bounty,
    ),
  };
}

/** Makes an event of a cash game's old cash-out, once. */
export function migrateCashoutForSession(session: Session): Session {
  if (session._migratedCashout) return session;
  const { cashout, ...rest } = session;
  if (session.type !== 'Cashgame' || cashout === undefined) return { ...session, _migratedCashout: true };
  const event = createCashoutEvent({ timestamp: session.end, amount: cashout });
  return {
    ...rest,
    events: [...(session.events ?? []), event],
    _migratedCashout: true,
    lastUpdatedAt: sources.now(),
  };
}
