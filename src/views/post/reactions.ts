import type { Like } from '@/api/likes';

/** What the server's oldest reactions stand for. Newer ones are the emoji itself. */
const reactions = new Map([
  ['like', '\u{1F44D}'],
  ['fire', '\u{1F525}'],
  ['chef', '\u{1F468}\u200D\u{1F373}'],
  ['cold', '\u{1F976}'],
  ['lucky', '\u{1F340}'],
  ['eyes', '\u{1F440}'],
  ['sigh', '\u{1F62E}\u200D\u{1F4A8}'],
  ['sad', '\u{1F61E}'],
  ['trophy', '\u{1F3C6}'],
  ['strong', '\u{1F4AA}'],
  ['chief', '\u{1FAE1}'],
  ['melt', '\u{1FAE0}'],
  ['moneySmile', '\u{1F911}'],
  ['money', '\u{1F4B0}'],
  ['cantLook', '\u{1FAE3}'],
  ['noLaugh', '\u{1F611}'],
  ['think', '\u{1F914}'],
  ['pray', '\u{1F64F}'],
  ['heart', '\u2764\uFE0F'],
  ['doubleDab', '\u{1F645}\u200D\u2642\uFE0F'],
]);

export const getReaction = (type: string): string => reactions.get(type) ?? type;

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
