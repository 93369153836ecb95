import { z } from 'zod';
import { getTableStateProps } from '../hand/index.ts';
import type { Hand } from '../hand/types.ts';

/** Far more than a hand can have. Whatever is longer would only freeze the app that draws it. */
const MOST_ACTIONS = 300;
const MOST_CARDS = 10;
const LONGEST = 100_000;

const text = z.string().nullish();
const cards = z
  .string()
  .max(2 * MOST_CARDS)
  .nullish();
const stack = z.number().min(0).nullish();
const position = z.string();

const sharedHandSchema = z.object({
  version: z.literal(3),
  id: z.string(),
  sessionId: text,
  stake: text,
  location: text,
  game: text,
  currency: text,
  note: text,
  mttName: text,
  timestamp: z.number().refine((time) => Number.isFinite(new Date(time).getTime())),
  history: z.object({
    nbOfSeats: z.int().min(3).max(12),
    buttonSeatIndex: z.int().min(0),
    heroPosition: position,
    effectiveStackSize: stack,
    seatInfo: z.record(
      position,
      z.object({ cards, startingStack: stack, linkedPlayerId: text, playerName: text }),
    ),
    board: cards,
    actions: z
      .array(
        z.union([
          z.object({ type: z.enum(['FLOP', 'TURN', 'RIVER', 'SHOWDOWN']) }),
          z.object({ type: z.enum(['CHECK', 'FOLD', 'SHOW', 'MUCK']), position }),
          z.object({
            type: z.enum(['ANTE', 'STRADDLE', 'BET', 'RAISE', 'CALL', 'ALLIN']),
            position,
            amount: z.number().min(0),
          }),
        ]),
      )
      .max(MOST_ACTIONS),
  }),
});

/** A hand as the server hands it out: a record in a text, in a text. Nothing when it can't be drawn. */
export function readSharedHand(data: string): Hand | undefined {
  if (data.length > LONGEST) return undefined;
  try {
    const hand = sharedHandSchema.parse(JSON.parse(JSON.parse(data).data)) as Hand;
    getTableStateProps(hand.history, undefined, []);
    return hand;
  } catch {
    return undefined;
  }
}
