import { randomUUID } from 'node:crypto';
import { summarizeHand } from '../../src/domain/hand/blurb.ts';
import type { Hand } from '../../src/domain/hand/types.ts';
import { isReadableHand } from '../../src/domain/readable.ts';
import { type Context, type Feature, refuse, signedIn } from '../context.ts';
import type { PublicHandBlurb } from '../schema.ts';
import { measureBets } from './handAnalysis.ts';
import { publicUser } from './people.ts';
import { findRecord, readEach, type Stored } from './records.ts';

/** A reference is a hand's id, a link's token or the whole link. Only a link shows the players' names. */
function findHand(context: Context, reference: string): Stored<'hands'> | undefined {
  const id = reference.split('/').at(-1)!;
  const link = context.sql.get`SELECT hand_id FROM hand_links WHERE token = ${id}`;
  const stored = findRecord(context, 'hands', String(link?.hand_id ?? id));
  if (!stored || !isReadableHand(stored.record)) return;
  return !link ? { ...stored, record: withoutNames(stored.record) } : stored;
}

function withoutNames(hand: Hand): Hand {
  const seats = Object.entries(hand.history.seatInfo).map(([position, { playerName: _, ...seat }]) => [
    position,
    seat,
  ]);
  return { ...hand, history: { ...hand.history, seatInfo: Object.fromEntries(seats) } };
}

/**
 * The card of a hand in a message; pressing it asks for the same reference again. One that makes no sense would take its
 * whole conversation along.
 */
export function findHandBlurb(context: Context, reference: string): PublicHandBlurb | null {
  const [blurb] = readEach([reference], (each) => {
    const hand = findHand(context, each)?.record;
    return hand && { ...summarizeHand(hand), id: reference.split('/').at(-1)! };
  });
  return blurb ?? null;
}

export const hands: Feature = {
  resolvers: {
    hand({ input: { id } }, context) {
      const stored = findHand(context, id);
      if (!stored) return null;
      const data = JSON.stringify({ data: JSON.stringify(stored.record) });
      return { id, data, user: publicUser(context, stored.ownerId) };
    },

    createHandShareLink({ input: { id } }, context) {
      const user = signedIn(context);
      const owner = findRecord(context, 'hands', id)?.ownerId;
      if (!owner) refuse('This hand has not reached the server yet.');
      if (owner !== user) refuse('Only its player may share the names in a hand.');
      const link = context.sql.get`INSERT INTO hand_links VALUES (${randomUUID()}, ${id}, ${user})
        ON CONFLICT (hand_id) DO UPDATE SET hand_id = excluded.hand_id RETURNING token`;
      return `${context.origin}/hand/${link!.token}`;
    },

    analyzeHand({ input: { handText } }, context) {
      signedIn(context);
      return { analysis: measureBets(handText), handText, timestamp: context.now() };
    },
  },
};
