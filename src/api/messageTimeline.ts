import type { FieldPolicy, Reference } from '@apollo/client';

/** What the cache holds of a conversation. */
export interface Timeline {
  /** Newest first. */
  items: readonly Reference[];
  /** Answers told of every message until then. Of later ones some may be missing: an event can get lost. */
  toldUntil: number;
}

type SentAt = (item: Reference) => number;

/**
 * The messages of a conversation without a hole. An answer without `beforeTimestamp` tells the newest ones, and what
 * is held behind them stays where the answer reaches back to what was told before.
 */
export const timeline: FieldPolicy<Timeline, readonly Reference[]> = {
  keyArgs: ['input', ['chatId']],
  read: (held) => held?.items,
  merge(held, incoming, { args, readField }) {
    const page = incoming as readonly Reference[];
    const { limit, beforeTimestamp } = args!.input;
    const sentAt: SentAt = (item) => readField<number>('sentAt', item)!;
    if (beforeTimestamp) {
      const last = held?.items.at(-1);
      // The list has begun anew since the page was asked for.
      if (!held || !last || sentAt(last) > beforeTimestamp) return held!;
      return { ...held, items: [...held.items, ...page.filter((item) => sentAt(item) < sentAt(last))] };
    }
    const [first] = page;
    const last = page.at(-1);
    const toldUntil = first ? sentAt(first) : 0;
    // A short page is the whole conversation.
    if (!held || !last || page.length < limit || sentAt(last) > held.toldUntil)
      return { items: page, toldUntil };
    const behind = held.items.findIndex((item) => sentAt(item) < sentAt(last));
    return { items: behind < 0 ? page : [...page, ...held.items.slice(behind)], toldUntil };
  },
};

/** Puts a message where its time places it; what is older than all that is held comes with its page. */
export function insert(held: Timeline, message: Reference, sentAt: SentAt): Timeline {
  const { items } = held;
  if (items.some(({ __ref }) => __ref === message.__ref)) return held;
  const place = items.findIndex((item) => sentAt(item) < sentAt(message));
  if (place < 0 && items.length > 0) return held;
  return { ...held, items: [...items.slice(0, place), message, ...items.slice(Math.max(place, 0))] };
}
