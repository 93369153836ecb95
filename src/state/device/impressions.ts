import type { Impression, RootState } from '../types';

type State = RootState['analytics'];
export const initialImpressionsState: State = { impressions: [] };

/** Seeing the same thing again within this time counts once. */
export const MIN_IMPRESSION_EPOCH_DELTA = 300_000;

export const recordImpressions = (impressions: Impression[]) => ({
  type: 'RECORD_IMPRESSIONS' as const,
  impressions,
});
export const removeImpressions = (impressions: Impression[]) => ({
  type: 'REMOVE_IMPRESSIONS' as const,
  impressions,
});

/** What was seen in the feed and not yet reported. */
export function impressionsReducer(
  state: State = initialImpressionsState,
  action: ReturnType<typeof recordImpressions | typeof removeImpressions>,
): State {
  const stored = state.impressions;
  switch (action.type) {
    case 'RECORD_IMPRESSIONS': {
      const isRepeat = (one: Impression) =>
        stored.some(
          (other) =>
            isSameTarget(one, other) && Math.abs(one.epoch - other.epoch) < MIN_IMPRESSION_EPOCH_DELTA,
        );
      const fresh = action.impressions.filter((one) => !isRepeat(one));
      return fresh.length ? { impressions: [...stored, ...fresh] } : state;
    }
    case 'REMOVE_IMPRESSIONS': {
      const isRemoved = (one: Impression) =>
        action.impressions.some((other) => isSameTarget(one, other) && one.epoch === other.epoch);
      return { impressions: stored.filter((one) => !isRemoved(one)) };
    }
    default:
      return state;
  }
}

function isSameTarget(a: Impression, b: Impression): boolean {
  if (a.type === 'Post') return b.type === 'Post' && a.postId === b.postId;
  return b.type === 'SessionUpdate' && a.sessionId === b.sessionId && a.targetId === b.targetId;
}

export const getAnalyticsState = (state: RootState): State => state.analytics;
export const getRecordedImpressions = (state: RootState): Impression[] => state.analytics.impressions;
