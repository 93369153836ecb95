import { type Context, type Feature, isAdmin, refuse, signedIn, transaction } from '../context.ts';
import type { PostAnalyticsInput } from '../schema.ts';
import { userSearchResult } from './people.ts';
import { findPost } from './posts.ts';
import { findRecord } from './records.ts';

/** The item's id and its session's, for its author and for administrators. */
function ownItem(context: Context, { postId, sessionId, targetId }: PostAnalyticsInput) {
  const viewer = signedIn(context);
  const owner = postId
    ? findPost(context, postId)?.author_id
    : sessionId && findRecord(context, 'sessions', sessionId)?.ownerId;
  const id = postId ?? targetId;
  return id && (owner === viewer || isAdmin(context))
    ? { id, session: postId ? '' : sessionId! }
    : refuse('Only its author may see who viewed this.');
}

export const impressions: Feature = {
  resolvers: {
    /** A batch whose answer was lost comes again and counts once. */
    reportImpressions({ input: { postImpressions, sessionUpdateImpressions } }, context) {
      const seen = [
        ...postImpressions.map(({ postId, epoch }) => ({ session: '', id: postId, epoch })),
        ...sessionUpdateImpressions.map(({ sessionId, targetId, epoch }) => ({
          session: sessionId,
          id: targetId,
          epoch,
        })),
      ];
      // One write to the disk for all: everybody would wait while each makes its own.
      transaction(context, () => {
        for (const { session, id, epoch } of seen) {
          context.sql.run`INSERT OR IGNORE INTO impressions
            VALUES (${session}, ${id}, ${context.deviceId}, ${epoch}, ${context.viewer ?? null})`;
        }
      });
      return true;
    },

    postAnalytics({ input }, context) {
      const { session, id } = ownItem(context, input);
      const counts = context.sql.get`SELECT count(*) AS impressionCount,
          count(DISTINCT device_id) AS uniqueDevices, count(DISTINCT user_id) AS uniqueUsers
        FROM impressions WHERE session_id = ${session} AND item_id = ${id}`;
      return counts as { impressionCount: number; uniqueDevices: number; uniqueUsers: number };
    },

    postViewers({ input: { offset, limit, ...item } }, context) {
      const { session, id } = ownItem(context, item);
      const rows = context.sql.all`SELECT user_id AS id FROM impressions
        WHERE session_id = ${session} AND item_id = ${id} AND user_id IS NOT NULL
        GROUP BY user_id ORDER BY max(epoch) DESC LIMIT ${limit} OFFSET ${offset}`;
      return rows.map(({ id }) => userSearchResult(context, String(id)));
    },
  },
};
