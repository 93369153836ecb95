import type { ChatMessageItem, ChatParticipant } from '../types';

type Likes = ChatMessageItem['likes'];

/** The emoji that were given most often, and how many were given in all, also by people who have left since. */
export function summarizeReactions(likes: Likes): { emojis: string[]; total: number } {
  const counts = new Map<string, number>();
  for (const { type } of likes) counts.set(type, (counts.get(type) ?? 0) + 1);
  const emojis = [...counts.keys()].sort((one, other) => counts.get(other)! - counts.get(one)!);
  return { emojis: emojis.slice(0, 3), total: likes.length };
}

/** Who gave each emoji. */
export function getReactors(
  likes: Likes,
  participants: readonly ChatParticipant[],
): [emoji: string, people: ChatParticipant[]][] {
  const reactors = new Map<string, Set<ChatParticipant>>();
  for (const { type, userId } of likes) {
    const person = participants.find(({ id }) => id === userId);
    if (person) reactors.set(type, (reactors.get(type) ?? new Set()).add(person));
  }
  return [...reactors].map(([emoji, people]) => [emoji, [...people]]);
}
