import { renderHook } from '@testing-library/react';
import { getRecordedImpressions } from '@/state/device';
import { store } from '@/state/store';
import type { FeedRecord } from './useFeeds';
import { useImpressionRecorder } from './useImpressionRecorder';

const post = (id: string) => ({ __typename: 'PostItem', post: { id } }) as FeedRecord;
const update = (sessionId: string, eventId: string) =>
  ({ __typename: 'SessionUpdateItem', session: { id: sessionId, events: [{ id: eventId }] } }) as FeedRecord;

test('a list notes each item once, and only what has come into sight', () => {
  const { onViewableItemsChanged } = renderHook(useImpressionRecorder).result.current;
  const report = (isViewable: boolean, ...items: (FeedRecord | string)[]) =>
    onViewableItemsChanged({ changed: items.map((item) => ({ item, isViewable })) });
  report(true, 'amid', post('a'), update('s', '1'));
  report(false, post('a'), post('unseen'));
  report(true, post('a'), update('s', '2'));

  const seen = getRecordedImpressions(store.getState());
  expect(seen.map((one) => (one.type === 'Post' ? one.postId : `${one.sessionId} ${one.targetId}`))).toEqual([
    'a',
    's 1',
    's 2',
  ]);
});
