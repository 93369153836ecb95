import { useEffect } from 'react';
import { getApolloClient } from '@/api/apollo';
import { ReportImpressionsDocument } from '@/api/operations';
import { log } from '@/platform/log';
import { getRecordedImpressions, removeImpressions } from '@/state/device';
import { store } from '@/state/store';
import type { Impression } from '@/state/types';
import { withDelay } from './withDelay';

const AT_ONCE = 100;

const toInput = (impressions: Impression[]) => ({
  postImpressions: impressions.flatMap((one) =>
    one.type === 'Post' ? [{ postId: one.postId, epoch: one.epoch }] : [],
  ),
  sessionUpdateImpressions: impressions.flatMap((one) =>
    one.type === 'SessionUpdate'
      ? [{ sessionId: one.sessionId, targetId: one.targetId, epoch: one.epoch }]
      : [],
  ),
});

/** Tells what was seen in the feed. What doesn't arrive is told again. */
async function report() {
  const impressions = getRecordedImpressions(store.getState()).slice(0, AT_ONCE);
  if (!impressions.length) return;
  try {
    await getApolloClient().mutate({
      mutation: ReportImpressionsDocument,
      variables: { input: toInput(impressions) },
    });
    store.dispatch(removeImpressions(impressions));
  } catch (error) {
    log.warn('Impressions could not be reported', error);
  }
}

export const AnalyticsEffect = withDelay(
  function AnalyticsEffect() {
    useEffect(() => {
      const first = setTimeout(report, 3000);
      const timer = setInterval(report, 60_000);
      return () => {
        clearTimeout(first);
        clearInterval(timer);
      };
    }, []);
    return null;
  },
  { delay: 7000 },
);
