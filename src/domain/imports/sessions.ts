import { truthy } from '../lists.ts';
import { joinGame as join } from '../migrations/index.ts';
import { hasRoomForBreaks } from '../session/duration.ts';
import { createBustEvent, createCashoutEvent } from '../session/events.ts';
import type { Expense, Session } from '../session/types.ts';
import { sources } from '../sources.ts';
import { validateSession } from '../validation/index.ts';
import type { FoundSessions } from './types.ts';

type Played = Pick<Session, 'type' | 'start' | 'game' | 'stake' | 'currency' | 'expenses'> &
  Partial<Session> & { end: string; cashedOut: number };

/** A finished session, paid out at its end. */
export function createSession({ cashedOut, events = [], ...fields }: Played): Session {
  const { type, end: timestamp } = fields;
  const close =
    type === 'Tournament'
      ? createBustEvent({ timestamp, amountCashed: cashedOut })
      : createCashoutEvent({ timestamp, amount: cashedOut });
  return {
    version: 3,
    id: sources.newId(),
    environment: 'Live',
    tableSize: 9,
    bounties: [],
    hands: [],
    players: [],
    ...fields,
    location: fields.location || undefined,
    events: [...events, close],
  };
}

export const createExpense = (
  category: Expense['category'],
  amount: number,
  timestamp: string,
  fromStack = false,
): Expense => ({ id: sources.newId(), category, amount, timestamp, fromStack });

/** A session without a game is one all the same; records need some name there. */
export const joinGame = (limit?: string, game?: string): string => join({ limit, game }) || ' ';

/** The sessions that may enter, and how many of the rows made none. One that ends before it starts has a slip. */
export function keepValid(candidates: readonly (Session | undefined)[]): FoundSessions {
  const sessions = candidates
    .map((session) => validateSession(session) as Session | undefined)
    .filter(truthy)
    .filter((session) => hasRoomForBreaks(session));
  return { sessions, sessionsFailed: candidates.length - sessions.length };
}
