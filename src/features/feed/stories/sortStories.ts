import type { StoriesQuery } from '@/api/operations';
import { sources } from '@/domain/sources';
import type { StoryTimes } from '@/state/storyViews';

export type Story = StoriesQuery['stories'][number];
export type StoryItem = Story['items'][number];

interface Options {
  query: { data?: StoriesQuery };
  lastKnownEndTimestampOfStory: StoryTimes;
  hideEmptyStories?: boolean;
  showSuggested?: boolean;
}

const WEEK = 7 * 24 * 60 * 60 * 1000;

/**
 * The player's own story, then those with the newest items. What was seen to its end ranks as if it were a week
 * older, and who is only suggested as if it were two.
 */
export function sortStories({ query, lastKnownEndTimestampOfStory: ends, ...options }: Options): Story[] {
  const rank = ({ isSelf, isSuggested, user, items }: Story): number => {
    if (isSelf) return sources.now();
    const last = items.at(-1)?.timestamp ?? 0;
    const isAllSeen = last <= (ends[user.id] ?? Number.NEGATIVE_INFINITY);
    return last - (isSuggested ? 2 * WEEK : 0) - (isAllSeen ? WEEK : 0);
  };
  return (query.data?.stories ?? [])
    .filter(({ isSelf, isSuggested, items }) => {
      if (isSuggested && !options.showSuggested) return false;
      return items.length > 0 || (isSelf && !options.hideEmptyStories);
    })
    .map((story) => ({ story, rank: rank(story) }))
    .sort((a, b) => a.rank - b.rank)
    .reverse()
    .map(({ story }) => story);
}

/** Where a story goes on; -1 when all of it was seen. */
export const findFirstUnseen = ({ user, items }: Story, views: StoryTimes): number =>
  items.findIndex(({ timestamp }) => timestamp > (views[user.id] ?? 0));
