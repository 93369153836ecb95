import { randomUUID } from 'node:crypto';
import { type Context, type Feature, listen, refuse, signedIn } from '../context.ts';
import type { ChatUpdate, Message } from '../schema.ts';
import { basicUser } from './users.ts';

/** The other members of a conversation; refuses whoever is not one of them. */
function othersIn(context: Context, chatId: string) {
  const rows = context.sql.all`SELECT user_id FROM chat_members WHERE chat_id = ${chatId}`;
  const members = rows.map((row) => String(row.user_id));
  if (!members.includes(signedIn(context))) refuse('You are not a member of this conversation.');
  return members.filter((id) => id !== context.viewer);
}

/** The sender itself learns of the change from the answer to its request. */
function tellOthers(context: Context, chatId: string, chatUpdate: ChatUpdate) {
  for (const id of othersIn(context, chatId)) context.events.emit(id, { chatUpdate });
}

interface MessageRow {
  id: string;
  sender_id: string;
  sent_at: number;
  edited: number;
  content: string;
}

function toMessage(row: object): Message {
  const { id, sender_id: senderId, sent_at: sentAt, edited, content } = row as MessageRow;
  return { ...JSON.parse(content), id, senderId, sentAt, edited: !!edited, seenByUserIds: [], likes: [] };
}

export const chat: Feature = {
  tables: `CREATE TABLE IF NOT EXISTS chat_members (
    chat_id TEXT NOT NULL, user_id TEXT NOT NULL, PRIMARY KEY (chat_id, user_id)
  ) STRICT;
  CREATE TABLE IF NOT EXISTS messages (
    id TEXT PRIMARY KEY, chat_id TEXT NOT NULL, sender_id TEXT NOT NULL, sent_at REAL NOT NULL,
    edited INTEGER NOT NULL DEFAULT 0, content TEXT NOT NULL, UNIQUE (chat_id, sent_at)
  ) STRICT;`,

  resolvers: {
    sendMessage({ input: { chatId, text, imgUris, imgAspectRatios } }, context) {
      othersIn(context, chatId);
      const content = JSON.stringify({
        text,
        imgUris: imgUris ?? [],
        imgAspectRatios: imgAspectRatios ?? [],
      });
      // Pages are cut by time, so no two messages of a conversation may share theirs.
      const row = context.sql.get`INSERT INTO messages (id, chat_id, sender_id, content, sent_at)
        SELECT ${randomUUID()}, ${chatId}, ${signedIn(context)}, ${content}, max(${Date.now()}, coalesce(max(sent_at) + 1, 0))
        FROM messages WHERE chat_id = ${chatId} RETURNING *`;
      const newMessage = toMessage(row!);
      const sender = basicUser(context, newMessage.senderId);
      tellOthers(context, chatId, {
        __typename: 'NewMessageUpdate',
        type: 'NEW',
        newMessage,
        chatId,
        sender,
      });
      return newMessage;
    },

    editMessage({ input }, context) {
      const row = context.sql
        .get`UPDATE messages SET edited = 1, content = json_set(content, '$.text', ${input.text})
        WHERE id = ${input.messageId} AND sender_id = ${signedIn(context)} RETURNING *`;
      if (!row) refuse('Only its sender may change a message.');
      const changedMessage = toMessage(row);
      tellOthers(context, String(row.chat_id), {
        __typename: 'ChangedMessageUpdate',
        type: 'CHANGED',
        changedMessage,
      });
      return changedMessage;
    },

    chatUpdate: (_args, context) => listen<{ chatUpdate: ChatUpdate }>(context, 'chatUpdate'),
  },
};
