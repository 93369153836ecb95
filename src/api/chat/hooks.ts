import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { useFromBackgroundEffect } from '@/state/useAppState';
import { useAuthContext } from '../auth';
import { addReaction, deleteReaction, edit, markRead } from './actions';
import { liveOf } from './live';

/** Keeps the records of conversations up to date with what the others do. */
export function useChatUpdateSubscriptionHandler({ skip = false } = {}): void {
  const client = useApolloClient();
  const uid = useAuthContext().user?.uid;
  useEffect(() => (skip || !uid ? undefined : liveOf(client).hold()), [client, skip, uid]);
  useFromBackgroundEffect(() => liveOf(client).resume());
}

/** Each hook below answers a function that shows its change at once, and fails when the server didn't take it. */
function useAction<Input>(act: (client: ApolloClient, input: Input) => Promise<void>) {
  const client = useApolloClient();
  return (input: Input): Promise<void> => act(client, input);
}
export const useEditMessage = () => useAction(edit);
export const useAddMessageReaction = () => useAction(addReaction);
export const useDeleteMessageReaction = () => useAction(deleteReaction);
export const useMarkChatRead = () => useAction(markRead);
