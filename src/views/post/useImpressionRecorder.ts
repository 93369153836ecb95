import { useState } from 'react';
import { sources } from '@/domain/sources';
import { log } from '@/platform/log';
import { recordImpressions } from '@/state/device';
import { store } from '@/state/store';
import type { Impression } from '@/state/types';
import { type FeedRecord, getFeedItemId } from './useFeeds';

/** A row has been seen once a third of it was on the screen. */
export const VIEWABILITY_CONFIG = { itemVisiblePercentThreshold: 33 };

export function createImpressionForItem(item: FeedRecord): Impression | undefined {
  const epoch = sources.now();
  if (item.__typename === 'PostItem') return { type: 'Post', postId: item.post.id, epoch };
  const [event] = item.session.events;
  return event && { type: 'SessionUpdate', sessionId: item.session.id, targetId: event.id, epoch };
}

interface Change {
  changed: readonly { item: FeedRecord | string; isViewable: boolean }[];
}

function createRecorder() {
  const seen = new Set<string>();
  return ({ changed }: Change): void => {
    try {
      const impressions = changed.flatMap(({ item, isViewable }) => {
        if (!isViewable || typeof item === 'string' || seen.has(getFeedItemId(item))) return [];
        return createImpressionForItem(item) ?? [];
      });
      if (impressions.length === 0) return;
      for (const one of impressions) seen.add(one.type === 'Post' ? one.postId : one.targetId);
      store.dispatch(recordImpressions(impressions));
    } catch (error) {
      log.error('What was seen could not be noted', error);
    }
  };
}

/** Notes what a list has shown, each item once. */
export function useImpressionRecorder() {
  const [onViewableItemsChanged] = useState(createRecorder);
  return { onViewableItemsChanged };
}
