import { randomUUID } from 'node:crypto';
import { getMessageBlurb } from '../../src/domain/text/messageBlurb.ts';
import { type Context, type Feature, listen, type Row, refuse, signedIn } from '../context.ts';
import type {
  ActionButton,
  ChatUpdate,
  Message,
  ReadUpdate,
  SendMessageInput,
  TypingUpdate,
} from '../schema.ts';
import { membersOf, othersIn } from './chatMembers.ts';
import { getUploads } from './files.ts';
import { findHandBlurb } from './hands.ts';
import { quote } from './inbox.ts';
import { packageBlurb } from './packages.ts';
import { basicUser, nameOf } from './people.ts';
import { push } from './push.ts';
import { checkReaction } from './reactions.ts';

/** What the sender wrote. Cards of hands and packages are drawn from their present state. */
type Content = Omit<SendMessageInput, 'chatId'> & { actionButton?: ActionButton };

const contentOf = (row: Row): Content => JSON.parse(String(row.content));

export const blurbOf = (row: Row): string => getMessageBlurb(contentOf(row));

/** A message as another one quotes it. */
function toQuote(context: Context, row: Row) {
  const { text, imgUris, imgAspectRatios, handId, stakingPackageId, actionButton } = contentOf(row);
  const handBlurb = handId ? findHandBlurb(context, handId) : null;
  const stakingPackageBlurb = stakingPackageId ? packageBlurb(context, stakingPackageId) : null;
  return {
    id: String(row.id),
    senderId: String(row.sender_id),
    // A card whose hand or package was deleted leaves its line: a message without anything isn't drawn.
    text: text || imgUris?.length || handBlurb || stakingPackageBlurb ? text : blurbOf(row),
    ...getUploads({ imgUris, imgAspectRatios }),
    sentAt: Number(row.sent_at),
    handBlurb,
    stakingPackageBlurb,
    actionButton,
  };
}

function toMessage(context: Context, row: Row): Message {
  const { sql } = context;
  const { replyToMessageId } = contentOf(row);
  const replied = replyToMessageId
    ? sql.get`SELECT * FROM messages WHERE id = ${replyToMessageId} AND chat_id = ${String(row.chat_id)}`
    : undefined;
  const readers = sql.all`SELECT user_id AS id FROM chat_members
    WHERE chat_id = ${String(row.chat_id)} AND read_until >= ${Number(row.sent_at)} AND user_id != ${String(row.sender_id)}`;
  return {
    ...toQuote(context, row),
    edited: !!row.edited,
    seenByUserIds: readers.map(({ id }) => String(id)),
    likes: sql.all`SELECT type, user_id AS userId FROM message_likes
      WHERE message_id = ${String(row.id)} ORDER BY rowid` as unknown as Message['likes'],
    repliedToMessage: replied ? toQuote(context, replied) : null,
  };
}

function tellOthers(context: Context, chatId: string, event: object) {
  for (const id of othersIn(context, chatId)) context.events.emit(id, event);
}

/** The sender may have other devices. */
function tellAll(context: Context, chatId: string, event: { chatUpdate: ChatUpdate }) {
  for (const { id } of membersOf(context, chatId)) context.events.emit(id, event);
}

function tellOfChange(context: Context, row: Row) {
  const changedMessage = toMessage(context, row);
  const chatUpdate: ChatUpdate = { __typename: 'ChangedMessageUpdate', type: 'CHANGED', changedMessage };
  tellAll(context, String(row.chat_id), { chatUpdate });
  return changedMessage;
}

export function send(context: Context, chatId: string, written: Content): Message {
  const senderId = signedIn(context);
  const others = othersIn(context, chatId);
  const content = { ...written, ...getUploads(written) };
  if (written.imgUris?.length && !content.imgUris.length) refuse('These pictures were not uploaded here.');
  if (content.handId && !findHandBlurb(context, content.handId))
    refuse('This hand has not reached the server yet.');
  if (content.stakingPackageId && !packageBlurb(context, content.stakingPackageId))
    refuse('This package has not reached the server yet.');
  // Pages are cut by time, so no two messages of a conversation may share theirs.
  const row = context.sql.get`INSERT INTO messages (id, chat_id, sender_id, content, sent_at)
    SELECT ${randomUUID()}, ${chatId}, ${senderId}, ${JSON.stringify(content)},
      max(${context.now()}, coalesce(max(sent_at) + 1, 0))
    FROM messages WHERE chat_id = ${chatId} RETURNING *`!;
  const newMessage = toMessage(context, row);
  const sender = basicUser(context, senderId);
  const chatUpdate: ChatUpdate = { __typename: 'NewMessageUpdate', type: 'NEW', newMessage, chatId, sender };
  tellAll(context, chatId, { chatUpdate });

  const muted = context.sql
    .all`SELECT user_id AS id FROM chat_members WHERE chat_id = ${chatId} AND is_muted`;
  for (const id of others) {
    if (muted.some((member) => member.id === id)) continue;
    const data = { type: 'NEW_MESSAGE', chatId, threadId: chatId };
    push(context, id, { title: nameOf(context, senderId), body: quote(blurbOf(row)), data });
  }
  return newMessage;
}

function check({ text, imgUris, handId, stakingPackageId }: Content) {
  if (!text.trim() && !imgUris?.length && !handId && !stakingPackageId) refuse('A message needs a content.');
}

/** The message's row, for members of its conversation. */
function findMessage(context: Context, id: string) {
  const row = context.sql.get`SELECT * FROM messages WHERE id = ${id}`;
  if (!row) refuse('This message does not exist.');
  membersOf(context, String(row.chat_id));
  return row;
}

export const messages: Feature = {
  resolvers: {
    messages({ input: { chatId, limit, beforeTimestamp } }, context) {
      membersOf(context, chatId);
      const rows = context.sql.all`SELECT * FROM messages
        WHERE chat_id = ${chatId} AND sent_at < ${beforeTimestamp ?? Number.MAX_VALUE}
          AND sent_at > (SELECT cleared_at FROM chat_members
            WHERE chat_id = ${chatId} AND user_id = ${signedIn(context)})
        ORDER BY sent_at DESC LIMIT ${limit}`;
      return rows.map((row) => toMessage(context, row));
    },

    sendMessage({ input: { chatId, ...content } }, context) {
      check(content);
      return send(context, chatId, content);
    },

    editMessage({ input }, context) {
      check({ ...contentOf(findMessage(context, input.messageId)), text: input.text });
      const row = context.sql.get`UPDATE messages
        SET edited = 1, content = json_set(content, '$.text', ${input.text})
        WHERE id = ${input.messageId} AND sender_id = ${signedIn(context)} RETURNING *`;
      return row ? tellOfChange(context, row) : refuse('Only its sender may change a message.');
    },

    addMessageLike({ input: { messageId, type } }, context) {
      checkReaction(type);
      const row = findMessage(context, messageId);
      context.sql
        .run`INSERT OR IGNORE INTO message_likes VALUES (${messageId}, ${signedIn(context)}, ${type})`;
      tellOfChange(context, row);
      return true;
    },

    deleteMessageLike({ input: { messageId, type } }, context) {
      const row = findMessage(context, messageId);
      context.sql.run`DELETE FROM message_likes
        WHERE message_id = ${messageId} AND user_id = ${signedIn(context)} AND type = ${type}`;
      tellOfChange(context, row);
      return true;
    },

    markChatRead({ input: { chatId, lastMessageAt } }, context) {
      const readUpdate: ReadUpdate = {
        chatId,
        sender: basicUser(context, signedIn(context)),
        readUntil: lastMessageAt,
      };
      membersOf(context, chatId);
      const { changes } = context.sql.run`UPDATE chat_members SET read_until = ${lastMessageAt}
        WHERE chat_id = ${chatId} AND user_id = ${signedIn(context)} AND read_until < ${lastMessageAt}`;
      if (changes) tellOthers(context, chatId, { readUpdate });
      return true;
    },

    typing({ input: { chatId } }, context) {
      const sender = basicUser(context, signedIn(context));
      const typingUpdate: TypingUpdate = { chatId, sender, typingSince: context.now() };
      tellOthers(context, chatId, { typingUpdate });
      return true;
    },

    chatUpdate: (_args, context) => listen<{ chatUpdate: ChatUpdate }>(context, 'chatUpdate'),

    readUpdate: ({ input: { chatIds } }, context) =>
      listen<{ readUpdate: ReadUpdate }>(context, 'readUpdate', ({ readUpdate }) =>
        chatIds.includes(readUpdate.chatId),
      ),

    typingUpdate: ({ input: { chatIds } }, context) =>
      listen<{ typingUpdate: TypingUpdate }>(context, 'typingUpdate', ({ typingUpdate }) =>
        chatIds.includes(typingUpdate.chatId),
      ),
  },
};
