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
