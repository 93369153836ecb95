import type { ApolloCache } from '@apollo/client';
import { memoizeByIdentity } from '../domain/memo.ts';
import type { BasicChatFragmentFragment as BasicChat } from './operations.ts';

/** Which messages a conversation's unread count holds: those that its last answer knew, and those counted since. */
interface Tally {
  toldUntil: number;
  counted: Set<string>;
}
const talliesOf = memoizeByIdentity((_: ApolloCache) => new Map<string, Tally>());

export function getTally(cache: ApolloCache, chat: BasicChat): Tally {
  const all = talliesOf(cache);
  const tally = all.get(chat.id) ?? { toldUntil: chat.lastMessageAt ?? 0, counted: new Set() };
  all.set(chat.id, tally);
  return tally;
}

const isSummary = (value: unknown): value is BasicChat =>
  (value as { __typename?: string } | null)?.__typename === 'BasicChat';

/** An answer brings the server's own unread counts: what was counted since the one before begins again. */
export function noteAnswer(cache: ApolloCache, data: object | null | undefined): void {
  for (const chat of Object.values(data ?? {}).flat()) {
    if (isSummary(chat)) talliesOf(cache).delete(chat.id);
  }
}
