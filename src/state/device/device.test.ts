import { sources } from '@/domain/sources';
import { topLevelReducer } from '../rootReducer';
import type { Impression, RootState } from '../types';
import {
  addNotificationStackItem,
  filterWatchedSessions,
  getAllNotificationStates,
  getRecordedImpressions,
  getUnreadNotificationStates,
  getWatchedSessions,
  recordImpressions,
  removeImpressions,
  setFcmToken,
  setIsSyncing,
  setLocationBannerLastHiddenOn,
  setNotificationStackItemRead,
  shouldHideLocationBanner,
  watchSession,
} from '.';

const fresh = topLevelReducer(undefined, { type: 'START' });
const reduce = (state: RootState, ...actions: { type: string }[]) =>
  actions.reduce<RootState>(topLevelReducer, state);

let now = 1_700_000_000_000;
beforeEach(() => {
  sources.now = () => now;
});

test('seeing a post again within five minutes counts once', () => {
  const post = (epoch: number): Impression => ({ type: 'Post', postId: 'p', epoch });
  const update = (targetId: string): Impression => ({
    ...{ type: 'SessionUpdate', sessionId: 's', targetId, epoch: 10 },
  });
  const seen = reduce(
    fresh,
    recordImpressions([post(0), update('a')]),
    recordImpressions([post(299_999), update('a'), update('b')]),
    recordImpressions([post(300_000)]),
  );
  expect(getRecordedImpressions(seen)).toEqual([post(0), update('a'), update('b'), post(300_000)]);
  expect(getRecordedImpressions(reduce(seen, removeImpressions([post(0), update('a')])))).toEqual([
    update('b'),
    post(300_000),
  ]);
});

test('a one-time card can change until it was read, and never comes back', () => {
  const card = (title: string) => ({ type: 'regular', title, description: '' }) as const;
  const add = (title: string, replaceInsteadOfSkip?: boolean) =>
    addNotificationStackItem(card(title), { oneTimeId: 'welcome', replaceInsteadOfSkip });
  const titles = (state: RootState) =>
    getUnreadNotificationStates(state).map(({ item }) => item.type === 'regular' && item.title);

  const shown = reduce(fresh, add('Hi'), add('Ignored'));
  expect(titles(shown)).toEqual(['Hi']);
  expect(titles(reduce(shown, add('Hello', true)))).toEqual(['Hello']);
  const read = reduce(shown, setNotificationStackItemRead('welcome'), add('Again', true));
  expect(titles(read)).toEqual([]);
  expect(titles(reduce(read, setNotificationStackItemRead('welcome', false)))).toEqual(['Hi']);
  expect(getAllNotificationStates(reduce(read, { type: 'LOGOUT' })).map(({ id }) => id)).toEqual([
    'whats-new-23',
  ]);
});

test('a session is watched once, the last one first', () => {
  const watching = reduce(fresh, ...['a', 'b', 'a'].map((sessionId) => watchSession({ sessionId })));
  expect(getWatchedSessions(watching)).toEqual([{ sessionId: 'a' }, { sessionId: 'b' }]);
  expect(getWatchedSessions(reduce(watching, filterWatchedSessions(['b'])))).toEqual([{ sessionId: 'b' }]);
});

test('the location banner stays away for 14 days', () => {
  expect(shouldHideLocationBanner(fresh)).toBe(false);
  const hidden = reduce(fresh, setLocationBannerLastHiddenOn(new Date(now)));
  now += 14 * 86_400_000 - 1;
  expect(shouldHideLocationBanner(hidden)).toBe(true);
  now += 1;
  expect(shouldHideLocationBanner(hidden)).toBe(false);
});

test('a wipe or a sign-out makes the next sync send everything and the token known anew', () => {
  const used = reduce(fresh, setIsSyncing(true), setFcmToken('token'), { type: 'LOGOUT' });
  expect(used.sync).toEqual({ lastSyncedAt: 0 });
  expect(used.fcm).toEqual({ lastSyncedAt: 0 });
});
