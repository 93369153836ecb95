import type { BasicChatFragmentFragment as BasicChat } from '@/api/operations';

/** The newest first. Of those of the same time, the last one known. */
const sortConversations = (chats: readonly BasicChat[]): BasicChat[] =>
  [...chats].reverse().sort((a, b) => (b.lastMessageAt ?? 0) - (a.lastMessageAt ?? 0));

/** Two people's conversation begins with its first message, a group's with the group. */
export const getConversations = (chats: readonly BasicChat[]): BasicChat[] =>
  sortConversations(chats).filter(({ blurb, isGroup, isArchived }) => !isArchived && (blurb || isGroup));

export const getArchivedConversations = (chats: readonly BasicChat[]): BasicChat[] =>
  sortConversations(chats).filter(({ blurb, isArchived }) => isArchived && blurb);
