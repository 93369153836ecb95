import type { Like } from '@/api/likes';
import { namedReactions } from '@/domain/text/reactions';

export const getReaction = (type: string): string => namedReactions.get(type) ?? type;

export interface ReactionCount {
  type: string;
  /** 0 for one that is only suggested. */
  count: number;
  /** The viewer gave it. */
  isSelf: boolean;
}

interface Reactions {
  likes: readonly Pick<Like, 'type' | 'userId'>[];
  selfUserId?: string;
  suggestedLikes?: readonly string[];
}

/**
 * The most frequent first; suggestions fill up what too few players have given. An emoji and its old name are one
 * reaction, known by what the viewer gave of them, or else by what came first.
 */
export function getReactionCounts({ likes, selfUserId, suggestedLikes = [] }: Reactions): ReactionCount[] {
  const groups = new Map<string, { type: string; userIds: Set<string> }>();
  for (const { type, userId } of likes) {
    const group = groups.get(getReaction(type)) ?? { type, userIds: new Set() };
    if (userId === selfUserId) group.type = type;
    groups.set(getReaction(type), group);
    group.userIds.add(userId);
  }
  for (const type of suggestedLikes) {
    if (!groups.has(getReaction(type)) && groups.size < suggestedLikes.length) {
      groups.set(getReaction(type), { type, userIds: new Set() });
    }
  }
  return [...groups.values()]
    .map(({ type, userIds }) => ({
      type,
      count: userIds.size,
      isSelf: selfUserId !== undefined && userIds.has(selfUserId),
    }))
    .sort((one, other) => other.count - one.count);
}

/** The picker knows only emoji. One that stands there already joins it, under its name. */
export const getTypeOf = (emoji: string, counts: readonly ReactionCount[]): string =>
  counts.find(({ type }) => getReaction(type) === emoji)?.type ?? emoji;
