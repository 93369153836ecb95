import type { ApolloCache, Reference } from '@apollo/client';
import { memoizeByIdentity } from '../../domain/memo.ts';
import { getMessageBlurb } from '../../domain/text/messageBlurb.ts';
import { insert, type Timeline } from '../messageTimeline.ts';
import {
  type BasicChatFragmentFragment as BasicChat,
  BasicChatFragmentFragmentDoc,
  ChatFragmentFragmentDoc,
  GetProfileDocument,
  type MessageFragmentFragment as Message,
  MessageFragmentFragmentDoc,
  type SendMessageInput,
} from '../operations.ts';
import { getTally } from '../unreadTallies.ts';

/*
 * What the cache holds of conversations, and how it changes beside the answers to queries. Each of these changes may
 * be made again: see changes.ts.
 */

export const getOwnId = (cache: ApolloCache): string | undefined =>
  cache.readQuery({ query: GetProfileDocument })?.profile.id;

export type MessageContent = Omit<SendMessageInput, 'chatId'>;

/** What its sender put into a message. */
export const contentOf = (message: Message): MessageContent => ({
  text: message.text,
  imgUris: message.imgUris,
  replyToMessageId: message.repliedToMessage?.id,
  handId: message.handBlurb?.id,
  stakingPackageId: message.stakingPackageBlurb?.id,
});

const blurbOf = (message: Message) => getMessageBlurb(contentOf(message));

const messageRecord = (id: string) => ({ id: `Message:${id}`, fragment: MessageFragmentFragmentDoc });
export const readMessage = (cache: ApolloCache, id: string): Message | null =>
  cache.readFragment(messageRecord(id));
const changeMessage = (cache: ApolloCache, id: string, change: (held: Message) => Message) =>
  cache.updateFragment(messageRecord(id), (held) => held && change(held));

const summaryRecord = (id: string) => ({ id: `BasicChat:${id}`, fragment: BasicChatFragmentFragmentDoc });
const readSummary = (cache: ApolloCache, id: string): BasicChat | null =>
  cache.readFragment(summaryRecord(id));
const changeSummary = (cache: ApolloCache, id: string, change: (held: BasicChat) => Partial<BasicChat>) =>
  cache.updateFragment(summaryRecord(id), (held) => held && { ...held, ...change(held) });

const PREFIX = 'messages:';
type Read = <Value>(field: string, item: Reference) => Value;

/** Does nothing where no list of the conversation is held. */
function changeTimeline(
  cache: ApolloCache,
  chatId: string,
  change: (held: Timeline, read: Read) => Timeline,
) {
  const field = `${PREFIX}${JSON.stringify({ input: { chatId } })}`;
  cache.modify<Record<string, object>>({
    fields: { [field]: (held, { readField }) => change(held as Timeline, readField as Read) },
  });
}

/** Of a held message, what can be read without its whole record. */
export interface HeldMessage {
  id: string;
  senderId: string;
  sentAt: number;
  seenByUserIds: readonly string[];
}

/** The held messages of a conversation that are newer than the given time, newest first. */
export function readMessages(cache: ApolloCache, chatId: string, after = 0): HeldMessage[] {
  const found: HeldMessage[] = [];
  changeTimeline(cache, chatId, (held, read) => {
    for (const item of held.items) {
      const sentAt = read<number>('sentAt', item);
      if (sentAt <= after) break;
      found.push({
        id: read('id', item),
        senderId: read('senderId', item),
        sentAt,
        seenByUserIds: read('seenByUserIds', item),
      });
    }
    return held;
  });
  return found;
}

/** When the newest known message of the conversation was sent. */
export function readLastTime(cache: ApolloCache, chatId: string): number {
  const chat = cache.readFragment({
    id: `Chat:${chatId}`,
    fragment: ChatFragmentFragmentDoc,
    fragmentName: 'ChatFragment',
  });
  const told = Math.max(chat?.lastMessageAt ?? 0, readSummary(cache, chatId)?.lastMessageAt ?? 0);
  return readMessages(cache, chatId, told)[0]?.sentAt ?? told;
}

/** Until when answers told of every message of the conversation; nothing where none is held. */
export function readToldUntil(cache: ApolloCache, chatId: string): number | undefined {
  let toldUntil: number | undefined;
  changeTimeline(cache, chatId, (held) => {
    toldUntil = held.toldUntil;
    return held;
  });
  return toldUntil;
}

/** A time that is later than that of every known message, whatever the device's clock says. */
export function getNextTime(cache: ApolloCache): number {
  let newest = Date.now();
  cache.modify<{ chats: string }>({
    fields: {
      chats(held, { readField }) {
        for (const chat of held as unknown as readonly Reference[])
          newest = Math.max(newest, (readField<number>('lastMessageAt', chat) ?? 0) + 1);
        return held;
      },
    },
  });
  return newest;
}

/** What is on its way to the server stands for the conversation already. */
export const showAsNewest = (cache: ApolloCache, chatId: string, message: Message) =>
  changeSummary(cache, chatId, ({ lastMessageAt }) => ({
    blurb: blurbOf(message),
    lastMessageAt: Math.max(message.sentAt, lastMessageAt ?? 0),
  }));

/** Until when the members of each conversation have read, also what has yet to reach this device. */
const marksOf = memoizeByIdentity((_: ApolloCache) => new Map<string, Map<string, number>>());

function getMarks(cache: ApolloCache, chatId: string): Map<string, number> {
  const chats = marksOf(cache);
  const members = chats.get(chatId) ?? new Map<string, number>();
  chats.set(chatId, members);
  return members;
}

/** Events may arrive late: a member's mark only moves forward. Answers where it stands. */
function setMark(cache: ApolloCache, chatId: string, readerId: string, until: number): number {
  const members = getMarks(cache, chatId);
  const mark = Math.max(until, members.get(readerId) ?? 0);
  members.set(readerId, mark);
  return mark;
}

interface NewMessage {
  chatId: string;
  newMessage: Message;
  cache: ApolloCache;
  incrementUnreadCount: boolean;
}

export function updateCacheForNewMessage({
  chatId,
  newMessage,
  cache,
  incrementUnreadCount,
}: NewMessage): void {
  const { id, senderId, sentAt } = newMessage;
  // An event that comes late or twice doesn't know what became of the message since.
  if (!readMessage(cache, id)) writeMessage(cache, newMessage);
  const members = getMarks(cache, chatId);
  for (const [readerId, until] of members) if (until >= sentAt) markSeen(cache, newMessage, readerId);
  const ownId = getOwnId(cache) ?? '';
  changeTimeline(cache, chatId, (held, read) =>
    insert(held, { __ref: `Message:${id}` }, (item) => read('sentAt', item)),
  );
  changeSummary(cache, chatId, (chat) => {
    const { toldUntil, counted } = getTally(cache, chat);
    const isCounted = sentAt <= toldUntil || counted.has(id);
    counted.add(id);
    const isRead = senderId === ownId || sentAt <= (members.get(ownId) ?? 0);
    const isUnread = incrementUnreadCount && !isCounted && !isRead;
    const isNewest = sentAt >= (chat.lastMessageAt ?? 0);
    return {
      ...(isNewest && { lastMessageAt: sentAt, blurb: blurbOf(newMessage) }),
      unreadCount: chat.unreadCount + Number(isUnread),
    };
  });
}

const writeMessage = (cache: ApolloCache, message: Message) =>
  cache.writeFragment({ ...messageRecord(message.id), data: message });

export function updateCacheForChangedMessage({
  changedMessage,
  cache,
}: {
  changedMessage: Message;
  cache: ApolloCache;
}): void {
  writeMessage(cache, changedMessage);
  const ref = `Message:${changedMessage.id}`;
  let chatId: string | undefined;
  cache.modify<{ messages: object }>({
    fields: {
      messages(held, { storeFieldName }) {
        if ((held as Timeline).items[0]?.__ref === ref)
          chatId = JSON.parse(storeFieldName.slice(PREFIX.length)).input.chatId;
        return held;
      },
    },
  });
  if (chatId) changeSummary(cache, chatId, () => ({ blurb: blurbOf(changedMessage) }));
}

export function editMessage(cache: ApolloCache, id: string, text: string): void {
  const held = readMessage(cache, id);
  if (held) updateCacheForChangedMessage({ cache, changedMessage: { ...held, text, edited: true } });
}

/** Gives the message the user's reaction, or takes it back. */
export function react(cache: ApolloCache, messageId: string, type: string, isNew: boolean): void {
  const userId = getOwnId(cache);
  if (!userId) return;
  changeMessage(cache, messageId, (held) => {
    const others = held.likes.filter((like) => like.userId !== userId || like.type !== type);
    const likes = isNew ? [...others, { __typename: 'MessageLike' as const, type, userId }] : others;
    return { ...held, likes };
  });
}

/** The user has read what was sent until then. */
export function markReadUntil(cache: ApolloCache, chatId: string, until: number): void {
  const ownId = getOwnId(cache) ?? '';
  const mark = setMark(cache, chatId, ownId, until);
  const unread = readMessages(cache, chatId, mark).filter(({ senderId }) => senderId !== ownId);
  changeSummary(cache, chatId, () => ({ unreadCount: unread.length }));
}

function markSeen(cache: ApolloCache, { id, senderId }: Pick<Message, 'id' | 'senderId'>, readerId: string) {
  if (senderId === readerId) return;
  // Lists of these only grow: see cache.ts.
  cache.modify<{ seenByUserIds: string }>({
    id: `Message:${id}`,
    fields: {
      seenByUserIds: (ids) => (ids.includes(readerId) ? ids : ([...ids, readerId] as unknown as string)),
    },
  });
}

/** Another member has read what was sent until then. */
export function noteReader(cache: ApolloCache, chatId: string, readerId: string, until: number): void {
  setMark(cache, chatId, readerId, until);
  for (const message of readMessages(cache, chatId))
    if (message.sentAt <= until && !message.seenByUserIds.includes(readerId))
      markSeen(cache, message, readerId);
}
