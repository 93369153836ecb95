import { createPersistedAtom } from './persistedAtom';

/** Epoch milliseconds for each user's id. */
export type StoryTimes = Readonly<Record<string, number>>;

/** The newest item that was seen of each user's story. */
export const lastViewedItemTimestampOfStoryAtom = createPersistedAtom<StoryTimes>(
  'lastViewedItemTimestampOfStory',
  {},
);

/** The newest item that each user's story had when it was last looked at. */
export const lastKnownEndTimestampOfStoryAtom = createPersistedAtom<StoryTimes>(
  'lastKnownEndTimestampOfStory',
  {},
);

export function setLastKnownEnd(userId: string, timestamp: number) {
  lastKnownEndTimestampOfStoryAtom.set((ends) => ({ ...ends, [userId]: timestamp }));
}

export function markStoryItemAsViewed(userId: string, timestamp: number, end: number) {
  lastViewedItemTimestampOfStoryAtom.set((views) => ({
    ...views,
    [userId]: Math.max(views[userId] ?? 0, timestamp),
  }));
  setLastKnownEnd(userId, end);
}

export function resetStoryState() {
  lastViewedItemTimestampOfStoryAtom.set({});
  lastKnownEndTimestampOfStoryAtom.set({});
}
