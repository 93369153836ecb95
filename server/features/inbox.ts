import { randomUUID } from 'node:crypto';
import { shorten } from '../../src/domain/text/index.ts';
import { type Context, type Feature, signedIn } from '../context.ts';
import type { InboxMessage } from '../schema.ts';
import { basicUser } from './people.ts';
import { push } from './push.ts';

/** The ids select what the message opens. */
type Notice = Pick<
  InboxMessage,
  | 'type'
  | 'packageId'
  | 'sessionId'
  | 'targetId'
  | 'commentTargetId'
  | 'followerId'
  | 'followerHandle'
  | 'postId'
> & {
  message: string;
  subjectId: string;
  /** The comment that it tells of, with which it goes. */
  aboutId?: string;
};

/** What a notice tells of a text that may be as long as a page. */
export const quote = (text: string): string => shorten(text.replace(/\s+/g, ' ').trim(), 200);

/** Puts a message into the user's inbox and on their devices. What users do to their own things is no news. */
export function notify(context: Context, userId: string, { subjectId, ...notice }: Notice) {
  if (userId === subjectId) return;
  const id = randomUUID();
  context.sql.run`INSERT INTO inbox_messages (id, user_id, subject_id, created_at, content)
    VALUES (${id}, ${userId}, ${subjectId}, ${context.now()}, ${JSON.stringify(notice)})`;
  push(context, userId, { body: notice.message, data: { id, subjectId, ...textsOf(notice) } });
}

/** For what may be done, undone and done again: the same notice comes a single time. */
export function notifyOnce(context: Context, userId: string, { subjectId, ...notice }: Notice) {
  const isKnown = context.sql.get`SELECT 1 FROM inbox_messages
    WHERE user_id = ${userId} AND subject_id = ${subjectId} AND content = ${JSON.stringify(notice)}`;
  if (!isKnown) notify(context, userId, { subjectId, ...notice });
}

/** A push message's data holds texts only. */
export const textsOf = (fields: object): Record<string, string> =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => typeof value === 'string'));

export const inbox: Feature = {
  resolvers: {
    /** What was said below a session's update can be read there only while the player shares it. */
    inbox({ input: { limit, offset } }, context) {
      const userId = signedIn(context);
      const rows = context.sql.all`SELECT * FROM inbox_messages WHERE user_id = ${userId}
        AND (content ->> 'sessionId' IS NULL OR (
          SELECT deleted_at IS NULL AND CASE WHEN data ->> 'public' THEN content ->> 'type' <> 'NEW_COMMENT'
            OR content ->> 'targetId' IN (SELECT id FROM session_updates WHERE session_id = shown_records.id)
            ELSE user_id = ${userId} END FROM shown_records
          WHERE kind = 'sessions' AND id = content ->> 'sessionId' ORDER BY place LIMIT 1))
        ORDER BY created_at DESC, rowid DESC LIMIT ${limit} OFFSET ${offset}`;
      return {
        messages: rows.map((row) => ({
          ...JSON.parse(String(row.content)),
          id: row.id,
          userId,
          read: !!row.read,
          createdAt: row.created_at,
          subjectUser: basicUser(context, String(row.subject_id)),
        })),
      };
    },

    markAsRead({ input: { id } }, context) {
      context.sql.run`UPDATE inbox_messages SET read = 1 WHERE id = ${id} AND user_id = ${signedIn(context)}`;
      return true;
    },

    markAllAsRead(_args, context) {
      context.sql.run`UPDATE inbox_messages SET read = 1 WHERE user_id = ${signedIn(context)}`;
      return true;
    },
  },
};
