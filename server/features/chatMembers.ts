import { type Context, refuse, signedIn } from '../context.ts';

/** Everybody in the conversation, in the order of joining; refuses whoever is not one of them. */
export function membersOf(context: Context, chatId: string) {
  const rows = context.sql.all`SELECT user_id AS id, is_admin FROM chat_members
    WHERE chat_id = ${chatId} ORDER BY rowid`;
  const members = rows.map(({ id, is_admin }) => ({ id: String(id), isAdmin: !!is_admin }));
  if (!members.some(({ id }) => id === signedIn(context)))
    refuse('You are not a member of this conversation.');
  return members;
}

export const othersIn = (context: Context, chatId: string) =>
  membersOf(context, chatId)
    .map(({ id }) => id)
    .filter((id) => id !== context.viewer);

/**
 * What was written before counts neither as unread for them nor as read by them, but for what they had read, or
 * cleared, when they were here last.
 */
export const addMember = ({ sql }: Context, chatId: string, userId: string, isAdmin = false) =>
  sql.run`INSERT OR IGNORE INTO chat_members (chat_id, user_id, is_admin, joined_at, read_until, cleared_at)
    SELECT ${chatId}, ${userId}, ${Number(isAdmin)},
      coalesce((SELECT max(sent_at) FROM messages WHERE chat_id = ${chatId}), 0),
      coalesce(max(read_until), 0), coalesce(max(cleared_at), 0)
    FROM former_chat_members WHERE chat_id = ${chatId} AND user_id = ${userId}`;

/** Admins stay whatever happens. */
export function removeMember({ sql }: Context, chatId: string, userId: string) {
  sql.run`INSERT OR REPLACE INTO former_chat_members SELECT chat_id, user_id, read_until, cleared_at
    FROM chat_members WHERE chat_id = ${chatId} AND user_id = ${userId}`;
  sql.run`DELETE FROM chat_members WHERE chat_id = ${chatId} AND user_id = ${userId} AND NOT is_admin`;
}
