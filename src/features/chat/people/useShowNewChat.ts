import { afterTransition, useChatsSheet } from '@/navigation';
import type { ChatTarget } from '../types';

/** Closes the steps that led to a new conversation, and shows it. */
export function useShowNewChat() {
  const { chatNavigationRef: chats } = useChatsSheet();
  return (target: ChatTarget): void => {
    chats.current?.navigate('ChatConversationList', undefined, { pop: true });
    afterTransition(() => chats.current?.navigate('ChatConversation', { target }));
  };
}
