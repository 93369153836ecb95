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

export const resetStoryState = () => change(() => ({}));

function change(next: (times: StoryTimes) => StoryTimes) {
  lastViewedItemTimestampOfStoryAtom.set(next);
  lastKnownEndTimestampOfStoryAtom.set(next);
}

const rename = (times: StoryTimes, toName: (id: string) => string): StoryTimes =>
  Object.fromEntries(Object.entries(times).map(([id, time]) => [toName(id), time]));

/** Those of an account that has signed out stand behind its uid, where no story finds them. */
export const putAsideStoryViews = (uid: string) =>
  change((times) => rename(times, (id) => (id.includes('/') ? id : `${uid}/${id}`)));
export const bringBackStoryViews = (uid: string) =>
  change((times) => rename(times, (id) => (id.startsWith(`${uid}/`) ? id.slice(uid.length + 1) : id)));
/** Drops those of an account that was just deleted. Those of others stand behind their uids. */
export const dropStoryViews = () =>
  change((times) => Object.fromEntries(Object.entries(times).filter(([id]) => id.includes('/'))));
