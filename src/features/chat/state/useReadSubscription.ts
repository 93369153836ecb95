import { useApolloClient } from '@apollo/client/react';
import { noteReading } from '@/api/chat';
import { useReadUpdateSubscription } from '@/api/operations';

/** Marks what the others have read. */
export function useReadSubscription(chatIds: readonly string[]): void {
  const client = useApolloClient();
  useReadUpdateSubscription({
    variables: { input: { chatIds: [...chatIds] } },
    skip: chatIds.length === 0,
    onData({ data: { data } }) {
      const { chatId, sender, readUntil } = data?.readUpdate ?? {};
      // Some servers write the time as a text.
      const until = new Date(readUntil ?? Number.NaN).getTime();
      if (chatId && sender && until) noteReading(client.cache, chatId, sender.id, until);
    },
  });
}
