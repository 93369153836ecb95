import { isReaction } from '../../src/domain/text/isReaction.ts';
import { type Context, refuse } from '../context.ts';

/** A like without its root, which is the post or the session that the target belongs to. */
export interface Like {
  userId: string;
  targetId: string;
  type: string;
}

export interface Comment {
  id: string;
  targetId: string;
  userId: string;
  /** The comment that this one answers. */
  commentId: string | null;
  text: string;
  ts: number;
  likes: Like[];
}

export const checkReaction = (type: string) => isReaction(type) || refuse('A reaction is one emoji.');

/** Both below one root: all, or those of one target. */
export const likesOf = ({ sql }: Context, rootId: string, targetId: string | null = null) =>
  sql.all`SELECT user_id AS userId, target_id AS targetId, type FROM likes
    WHERE root_id = ${rootId} AND (${targetId} IS NULL OR target_id = ${targetId})
    ORDER BY rowid` as unknown as Like[];

export const commentsOf = (context: Context, rootId: string, targetId: string | null = null) => {
  const rows = context.sql
    .all`SELECT id, target_id AS targetId, user_id AS userId, comment_id AS commentId, text, ts
    FROM comments WHERE root_id = ${rootId} AND (${targetId} IS NULL OR target_id = ${targetId})
    ORDER BY ts, rowid` as unknown as Comment[];
  return rows.map((row) => ({ ...row, likes: likesOf(context, rootId, row.id) }));
};

/** To be called when a post or a comment goes: nothing refers to it from outside. */
export function deleteReactions({ sql }: Context, rootId: string) {
  sql.run`DELETE FROM likes WHERE root_id = ${rootId}`;
  sql.run`DELETE FROM comments WHERE root_id = ${rootId}`;
}
