import { randomUUID } from 'node:crypto';
import { type Context, type Feature, refuse, signedIn, transaction } from '../context.ts';
import type { BasicChat, Chat } from '../schema.ts';
import { addMember, membersOf, removeMember } from './chatMembers.ts';
import { blurbOf } from './messages.ts';
import { findPerson, nameOf, userSearchResult } from './people.ts';

interface ChatRow {
  id: string;
  title: string | null;
  is_group: number;
  created_at: number;
  is_archived: number;
  is_muted: number;
  read_until: number;
  cleared_at: number;
  joined_at: number;
}

function readChat(context: Context, chatId: string): BasicChat {
  const { sql } = context;
  const members = membersOf(context, chatId);
  const others = members.filter(({ id }) => id !== context.viewer);
  const chat = sql.get`SELECT * FROM chats JOIN chat_members ON chat_id = id
    WHERE id = ${chatId} AND user_id = ${signedIn(context)}` as unknown as ChatRow;
  const last = sql.get`SELECT * FROM messages
    WHERE chat_id = ${chatId} AND sent_at > ${chat.cleared_at} ORDER BY sent_at DESC LIMIT 1`;
  const unread = sql.get`SELECT count(*) AS count FROM messages
    WHERE chat_id = ${chatId} AND sender_id != ${signedIn(context)}
      AND sent_at > max(${chat.read_until}, ${chat.cleared_at}, ${chat.joined_at})`;
  const people = others.map(({ id }) => findPerson(context, id)!);
  const size = members.length === 1 ? '1 member' : `${members.length} members`;
  return {
    id: chatId,
    title: chat.title?.trim() || others.map(({ id }) => nameOf(context, id)).join(', ') || 'Empty chat',
    subtitle: chat.is_group ? size : people[0]?.handle && `@${people[0].handle}`,
    blurb: last && blurbOf(last),
    avatarUrls: people.map(({ avatarUrl }) => avatarUrl || `${context.origin}/default-avatar.jpg`),
    lastMessageAt: Number(last?.sent_at ?? chat.created_at),
    unreadCount: Number(unread!.count),
    isArchived: !!chat.is_archived,
    isMuted: !!chat.is_muted,
    isGroup: !!chat.is_group,
    adminIds: members.filter(({ isAdmin }) => isAdmin).map(({ id }) => id),
  };
}

const readWholeChat = (context: Context, chatId: string): Chat => ({
  ...readChat(context, chatId),
  participants: membersOf(context, chatId).map(({ id }) => userSearchResult(context, id)),
});

function requireGroupAdmin(context: Context, chatId: string) {
  const members = membersOf(context, chatId);
  if (!members.some(({ id, isAdmin }) => isAdmin && id === context.viewer))
    refuse('Only an admin of the group may do this.');
  return members;
}

/** Two people have one conversation, whoever of them opens it. */
function findPair({ sql }: Context, one: string, other: string) {
  const row = sql.get`SELECT id FROM chats WHERE NOT is_group
    AND id IN (SELECT chat_id FROM chat_members WHERE user_id = ${one})
    AND id IN (SELECT chat_id FROM chat_members WHERE user_id = ${other})`;
  return row && String(row.id);
}

/** The conversation with one other user, or a new group with several or with a title. Answers its id. */
export const openChat = (context: Context, userIds: string[], title?: string | null): string =>
  transaction(context, () => {
    const viewer = signedIn(context);
    const others = [...new Set(userIds)].filter((id) => id !== viewer);
    const [first] = others;
    if (!first || !others.every((id) => findPerson(context, id))) refuse('There is nobody to talk to.');
    const isGroup = others.length > 1 || !!title;
    const known = isGroup ? undefined : findPair(context, viewer, first);
    if (known) return known;

    const id = randomUUID();
    context.sql.run`INSERT INTO chats VALUES (${id}, ${title ?? null}, ${Number(isGroup)}, ${context.now()})`;
    addMember(context, id, viewer, isGroup);
    for (const other of others) addMember(context, id, other);
    return id;
  });

export const chats: Feature = {
  resolvers: {
    chats({ input: { offset, limit, unreadOnly } }, context) {
      const viewer = signedIn(context);
      const rows = context.sql.all`SELECT chats.id FROM chat_members JOIN chats ON chats.id = chat_id
        WHERE user_id = ${viewer} AND (NOT ${Number(!!unreadOnly)} OR EXISTS (
          SELECT 1 FROM messages WHERE messages.chat_id = chats.id AND sender_id <> ${viewer}
            AND sent_at > max(read_until, cleared_at, joined_at)))
        ORDER BY coalesce(
          (SELECT max(sent_at) FROM messages WHERE messages.chat_id = chats.id AND sent_at > cleared_at), created_at
        ) DESC, chat_members.rowid LIMIT ${limit} OFFSET ${offset}`;
      return rows.map(({ id }) => readChat(context, String(id)));
    },

    chat({ input: { id } }, context) {
      const isMember = context.sql.get`SELECT 1 FROM chat_members
        WHERE chat_id = ${id} AND user_id = ${signedIn(context)}`;
      return isMember ? readWholeChat(context, id) : null;
    },

    createChat: ({ input: { userIds, title } }, context) =>
      readWholeChat(context, openChat(context, userIds, title)),

    setChatTitle({ input: { chatId, title } }, context) {
      requireGroupAdmin(context, chatId);
      context.sql.run`UPDATE chats SET title = ${title} WHERE id = ${chatId}`;
      return readWholeChat(context, chatId);
    },

    editChatMembers: ({ input: { chatId, userIds } }, context) =>
      transaction(context, () => {
        for (const { id } of requireGroupAdmin(context, chatId)) {
          if (!userIds.includes(id)) removeMember(context, chatId, id);
        }
        for (const id of new Set(userIds)) if (findPerson(context, id)) addMember(context, chatId, id);
        return readWholeChat(context, chatId);
      }),

    leaveChat({ input: { chatId } }, context) {
      const isAdmin = membersOf(context, chatId).some(
        (member) => member.isAdmin && member.id === context.viewer,
      );
      if (isAdmin) refuse('An admin cannot leave the group.');
      if (!context.sql.get`SELECT 1 FROM chats WHERE id = ${chatId} AND is_group`)
        refuse('Only a group can be left.');
      removeMember(context, chatId, signedIn(context));
      return true;
    },

    archiveChat({ input: { chatId, archived } }, context) {
      context.sql.run`UPDATE chat_members SET is_archived = ${Number(archived)}
        WHERE chat_id = ${chatId} AND user_id = ${signedIn(context)}`;
      return readChat(context, chatId);
    },

    muteChat({ input: { chatId, muted } }, context) {
      context.sql.run`UPDATE chat_members SET is_muted = ${Number(muted)}
        WHERE chat_id = ${chatId} AND user_id = ${signedIn(context)}`;
      return readChat(context, chatId);
    },

    /** Empties the user's own view; the others keep theirs. */
    clearChat({ input: { chatId } }, context) {
      membersOf(context, chatId);
      context.sql.run`UPDATE chat_members
        SET cleared_at = (SELECT coalesce(max(sent_at), 0) FROM messages WHERE chat_id = ${chatId})
        WHERE chat_id = ${chatId} AND user_id = ${signedIn(context)}`;
      return true;
    },
  },
};
