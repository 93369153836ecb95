import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useMemo, useSyncExternalStore } from 'react';
import {
  type Attempt,
  InDoubt,
  outboxOf,
  useChatUpdateSubscriptionHandler,
  useEditMessage,
  useMessages,
} from '@/api/chat';
import type { ChatFragmentFragment as Chat } from '@/api/operations';
import { useProfile } from '@/api/profile';
import { distinct, none } from '@/domain/lists';
import { useChatsSheet } from '@/navigation';
import { noteChatWith } from '@/navigation/chatKeys';
import { getChatId } from '@/navigation/routes/chat';
import { log } from '@/platform/log';
import type { PickedImage } from '@/ui/forms';
import { showToast } from '@/ui/toast';
import type { ChatMessageItem, ChatParticipant, ChatTarget, Outcome, TypingItem } from '../types';
import { getItemsOf } from './items';
import { getChatAvatars, getChatSubtitle, getChatTitle, getParticipants, getPerson } from './target';
import { useChat } from './useChat';
import { useReadSubscription } from './useReadSubscription';
import { useSendMessage } from './useSendMessage';
import { useTypingSubscription } from './useTyping';

interface Written {
  text: string;
  images?: readonly PickedImage[];
  replyingToMessageId?: string;
  handId?: string;
  stakingPackageId?: string;
  onTry?: (attempt: Attempt) => void;
}

export interface EnrichedChat {
  /** The person's, while there is no conversation with them. */
  id: string;
  title: string;
  subtitle: string;
  avatarUrls: readonly string[];
  participants: readonly ChatParticipant[];
  /** Newest first. What is on its way to the server stands before all others, who types before that. */
  messages: readonly (ChatMessageItem | TypingItem)[];
  /** What messages that didn't arrive are kept under: the conversation, and whom it is with. */
  places: readonly string[];
  /** Both answer whether the server took it. The player is told when it didn't. */
  send: (written: Written) => Promise<Outcome>;
  edit: (change: { messageId: string; text: string }) => Promise<Outcome>;
  /** The conversation or its first messages are on their way. */
  loading: boolean;
  messagesError?: Error;
  messagesLoading: boolean;
  messagesLoadingMore: boolean;
  messagesRefresh: () => Promise<void>;
  messagesFetchMore: () => Promise<void>;
  messagesBringUpToDate: (from: number) => Promise<void>;
  chat?: Chat;
  /** The server has no such conversation for the player. */
  isGone: boolean;
  /** Asks anew for the messages, and for the members and the title, which change without an event. */
  refresh: () => Promise<void>;
}

async function report(request: Promise<void>, title: string): Promise<Outcome> {
  try {
    await request;
    return { hasArrived: true };
  } catch (error) {
    log.info(title, error);
    showToast({ type: 'error', title, message: 'Please try again.' });
    return { hasArrived: false, doubt: error instanceof InDoubt ? error.attempt : undefined };
  }
}

/** All that a conversation's screen draws and does. */
export function useEnrichedChat(target: ChatTarget): EnrichedChat {
  const { isOpen } = useChatsSheet();
  const { chat, isGone, loading, open, refresh: refreshChat } = useChat(target);
  const known = chat ?? target;
  const id = getChatId(known);
  const chatId = getPerson(known) ? undefined : id;

  useChatUpdateSubscriptionHandler({ skip: !isOpen });
  const live = useMemo(() => (isOpen && chatId ? [chatId] : none), [isOpen, chatId]);
  const typing = useTypingSubscription(live);
  useReadSubscription(live);

  const ownId = useProfile().data?.profile.id;
  const participants = useMemo(() => getParticipants(known, { myUserId: ownId }), [known, ownId]);

  // Whoever comes from the person's profile next finds this screen again.
  const partnerId = chat?.isGroup ? undefined : participants.find(({ isMe }) => !isMe)?.id;
  useEffect(() => {
    if (partnerId && chatId) noteChatWith(partnerId, chatId);
  }, [partnerId, chatId]);

  const messages = useMessages(chatId);
  const { results } = messages;
  const outbox = outboxOf(useApolloClient());
  const pending = useSyncExternalStore(outbox.subscribe, outbox.getPending);
  const place = getChatId(target);
  const items = useMemo(() => {
    const getItem = getItemsOf(outbox);
    const unsent = pending.filter(
      (each) =>
        (each.place === place || (chatId && each.chatId === chatId)) &&
        !(each.sentId && results.some((message) => message.id === each.sentId)),
    );
    return [...unsent.map(({ message }) => message), ...results].map(getItem);
  }, [results, pending, outbox, place, chatId]);

  const sender = typing[0]?.sender;
  const shown = useMemo<EnrichedChat['messages']>(
    () => (sender ? [{ type: 'typing', sender, senderId: sender.id }, ...items] : items),
    [sender, items],
  );

  const refreshMembers = useEffectEvent(() => void refreshChat());
  const lastSenderId = results[0]?.senderId;
  const isStranger = participants.length > 0 && !participants.some(({ id }) => id === lastSenderId);
  const strangerId = isStranger ? lastSenderId : undefined;
  useEffect(() => {
    if (strangerId) refreshMembers();
  }, [strangerId]);

  const sendMessage = useSendMessage();
  const editMessage = useEditMessage();

  async function send({ text, images, replyingToMessageId, handId, stakingPackageId, onTry }: Written) {
    const content = {
      text,
      imgUris: images?.map(({ uri }) => uri),
      imgAspectRatios: images?.map(({ aspectRatio }) => aspectRatio),
      replyToMessageId: replyingToMessageId,
      handId,
      stakingPackageId,
    };
    return report(sendMessage({ chatId: place, ...content }, open, onTry), 'Failed to send message');
  }

  return {
    id,
    title: getChatTitle(known),
    subtitle: getChatSubtitle(known),
    avatarUrls: getChatAvatars(known),
    participants,
    messages: shown,
    places: distinct([id, partnerId ?? id]),
    send,
    edit: (change) => report(editMessage(change), 'Failed to edit message'),
    loading: loading || messages.loading,
    messagesError: messages.error,
    messagesLoading: messages.loading,
    messagesLoadingMore: messages.loadingMore,
    messagesRefresh: messages.refresh,
    messagesFetchMore: messages.fetchMore,
    messagesBringUpToDate: messages.bringUpToDate,
    chat,
    isGone,
    refresh: async () => void (await Promise.all([messages.refresh(), refreshChat()])),
  };
}
