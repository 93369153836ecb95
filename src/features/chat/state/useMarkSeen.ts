import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { liveOf, useMarkChatRead } from '@/api/chat';
import { clearNotificationsForThreadId } from '@/api/push';
import { useChatsSheet } from '@/navigation';
import { useAppState } from '@/state/useAppState';
import type { EnrichedChat } from './useEnrichedChat';

/** Marks what the others wrote as read, as soon as the player has it in front of them. */
export function useMarkSeen({ chat, messages, participants }: EnrichedChat): void {
  const client = useApolloClient();
  const markChatRead = useMarkChatRead();
  const isInApp = useAppState() === 'active';
  const isSeen = useChatsSheet().isOpen && isInApp;

  const ownId = participants.find(({ isMe }) => isMe)?.id;
  const last = messages.find(
    (each) => each.type === 'message' && each.status !== 'pending' && each.senderId !== ownId,
  );
  const lastMessageAt = last?.type === 'message' ? last.sentAt.getTime() : 0;
  const chatId = ownId ? chat?.id : undefined;

  const until = isSeen ? lastMessageAt : 0;
  const mark = useEffectEvent((input: { chatId: string; lastMessageAt: number }) => markChatRead(input));
  useEffect(() => {
    if (!chatId || !until) return;
    let isTold = false;
    const tell = () => {
      if (isTold) return;
      isTold = true;
      void clearNotificationsForThreadId(chatId);
      mark({ chatId, lastMessageAt: until }).catch(() => {
        isTold = false;
      });
    };
    tell();
    // Without a connection the server didn't hear of it: tell it again.
    return liveOf(client).onMissed(tell);
  }, [client, chatId, until]);
}
