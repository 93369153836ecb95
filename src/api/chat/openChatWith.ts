import type { ApolloClient } from '@apollo/client';
import { type ChatFragmentFragment as Chat, CreateChatDocument } from '../operations';
import { refreshChats } from './lists';

/** Finds the conversation with a person, or begins it. */
export async function openChatWith(client: ApolloClient, personId: string): Promise<Chat> {
  const { data } = await client.mutate({
    mutation: CreateChatDocument,
    variables: { input: { userIds: [personId] } },
  });
  void refreshChats(client);
  return data!.createChat;
}
