import { type Context, type Feature, type Row, signedIn } from '../context.ts';
import type { FeedItem } from '../schema.ts';
import { findPost, toPost } from './posts.ts';
import { findPackage } from './records.ts';
import { publicSession, requireSession } from './sessions.ts';

export function toFeedItem(context: Context, { id, session_id: sessionId }: Row): FeedItem {
  const referenceId = String(id);
  if (sessionId === null) {
    const post = toPost(context, findPost(context, referenceId)!);
    return { __typename: 'PostItem', type: 'POST', referenceId, post };
  }
  const session = publicSession(context, requireSession(context, String(sessionId)), referenceId);
  return { __typename: 'SessionUpdateItem', type: session.events[0]!.type, referenceId, session };
}

const toFeed = (context: Context, rows: Row[]) => rows.map((row) => toFeedItem(context, row));

export const feed: Feature = {
  resolvers: {
    /** The user's own things, those of the players they follow, and sessions shared with them. */
    feed({ input: { offset, limit } }, context) {
      const viewer = signedIn(context);
      const rows = context.sql.all`SELECT id, session_id FROM feed_items
        WHERE timestamp <= ${context.now()} AND (author_id = ${viewer}
          OR (on_profile AND author_id IN (SELECT followed_id FROM follows WHERE follower_id = ${viewer}))
          OR session_id IN (SELECT session_id FROM session_followers WHERE user_id = ${viewer}))
        ORDER BY timestamp DESC, id LIMIT ${limit} OFFSET ${offset}`;
      return toFeed(context, rows);
    },

    publicFeed({ input: { offset, limit } }, context) {
      const rows = context.sql.all`SELECT id, session_id FROM feed_items
        WHERE timestamp <= ${context.now()} AND on_profile AND id NOT IN (SELECT id FROM hidden_items)
        ORDER BY timestamp DESC, id LIMIT ${limit} OFFSET ${offset}`;
      return toFeed(context, rows);
    },

    mentionsFeed({ input: { offset, limit } }, context) {
      const viewer = signedIn(context);
      const { handle } = context.sql.get`SELECT handle FROM users WHERE id = ${viewer}`!;
      if (!handle) return [];
      const rows = context.sql.all`SELECT id, session_id FROM feed_items
        WHERE timestamp <= ${context.now()} AND lower(text) || ' ' GLOB ${`*@${String(handle).toLowerCase()}[^a-z0-9_-]*`}
          AND (on_profile OR session_id IN (SELECT session_id FROM session_followers WHERE user_id = ${viewer}))
        ORDER BY timestamp DESC, id LIMIT ${limit} OFFSET ${offset}`;
      return toFeed(context, rows);
    },

    profileFeed({ input: { handle, offset, limit } }, context) {
      const rows = context.sql.all`SELECT id, session_id FROM feed_items
        WHERE timestamp <= ${context.now()} AND on_profile AND author_id = (SELECT id FROM users WHERE handle = ${handle})
        ORDER BY timestamp DESC, id LIMIT ${limit} OFFSET ${offset}`;
      return toFeed(context, rows);
    },

    /**
     * For the seller and the stakers, whom the sessions of the package are shared with. Whoever has its link can name it
     * in a session of their own.
     */
    packageFeed({ input: { packageId, offset, limit } }, context) {
      const viewer = context.viewer ?? null;
      const seller = findPackage(context, packageId)?.ownerId ?? null;
      const rows = context.sql.all`SELECT id, session_id FROM feed_items
        WHERE timestamp <= ${context.now()} AND package_id = ${packageId} AND author_id = ${seller}
          AND (on_profile OR author_id = ${viewer}
            OR session_id IN (SELECT session_id FROM session_followers WHERE user_id = ${viewer}))
        ORDER BY timestamp DESC, id LIMIT ${limit} OFFSET ${offset}`;
      return toFeed(context, rows);
    },
  },
};
