import { type Feature, signedIn } from '../context.ts';
import type { Story } from '../schema.ts';
import { toFeedItem } from './feed.ts';
import { basicUser } from './people.ts';

/** The app ranks a story that was seen as if it were this much older, so nothing older belongs into one. */
const STORY_AGE = 7 * 24 * 60 * 60 * 1000;
const STORY_LENGTH = 20;

export const stories: Feature = {
  resolvers: {
    /** The user's own story comes always, so that they can add to it. */
    stories({ input: { limit, includeSuggested } }, context): Story[] {
      const { sql } = context;
      const viewer = signedIn(context);
      const since = context.now() - STORY_AGE;
      const authors = sql.all`SELECT author_id AS id, is_suggested FROM (
          SELECT author_id, max(timestamp) AS newest, max(id NOT IN (SELECT id FROM hidden_items)) AS is_open,
            author_id != ${viewer} AND author_id NOT IN (SELECT followed_id FROM follows WHERE follower_id = ${viewer})
              AND NOT max(session_id IN (SELECT session_id FROM session_followers WHERE user_id = ${viewer}) IS TRUE)
              AS is_suggested
          FROM feed_items
          WHERE timestamp > ${since} AND timestamp <= ${context.now()} AND author_id != ${viewer}
            AND (on_profile OR session_id IN (SELECT session_id FROM session_followers WHERE user_id = ${viewer}))
          GROUP BY author_id)
        WHERE NOT is_suggested OR (is_open AND ${Number(includeSuggested)})
        ORDER BY is_suggested, newest DESC LIMIT ${limit}`;

      return [{ id: viewer, is_suggested: 0 }, ...authors].map((author) => {
        const id = String(author.id);
        const items = sql.all`SELECT * FROM feed_items
          WHERE author_id = ${id} AND timestamp > ${since} AND timestamp <= ${context.now()}
            AND (NOT ${author.is_suggested!} OR id NOT IN (SELECT id FROM hidden_items))
            AND (on_profile OR author_id = ${viewer}
              OR session_id IN (SELECT session_id FROM session_followers WHERE user_id = ${viewer}))
          ORDER BY timestamp DESC, id LIMIT ${STORY_LENGTH}`;
        return {
          user: basicUser(context, id),
          isSelf: id === viewer,
          isSuggested: !!author.is_suggested,
          items: items.reverse().map((row) => ({
            id: String(row.id),
            shareMode: row.on_profile ? 'PUBLIC' : 'CUSTOM',
            timestamp: Number(row.timestamp),
            item: toFeedItem(context, row),
          })),
        };
      });
    },
  },
};
