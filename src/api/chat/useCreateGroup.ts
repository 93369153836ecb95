import { useApolloClient } from '@apollo/client/react';
import {
  type ChatFragmentFragment as Chat,
  ChatDocument,
  ChatsDocument,
  type CreateChatInput,
  useCreateChatMutation,
} from '../operations';
import { sendOrFind } from '../sendOrFind';
import { latestChats, refreshChats } from './lists';

/** Begins a group, once also where only the answer is lost: then the group is there already. */
export function useCreateGroup() {
  const client = useApolloClient();
  const [createChat] = useCreateChatMutation();

  async function findNew({ userIds, title }: CreateChatInput, known: Set<string>): Promise<Chat | undefined> {
    const { data } = await client.query({
      query: ChatsDocument,
      variables: latestChats,
      fetchPolicy: 'network-only',
    });
    for (const { id, isGroup, blurb } of data?.chats ?? []) {
      if (!isGroup || blurb || known.has(id)) continue;
      const answer = await client.query({ query: ChatDocument, variables: { input: { id } } });
      const chat = answer.data?.chat;
      const others = chat?.participants.filter((person) => !chat.adminIds.includes(person.id)) ?? [];
      const isSame =
        others.length === userIds.length && others.every((person) => userIds.includes(person.id));
      if (chat && isSame && (!title || chat.title === title)) return chat;
    }
  }

  return async (input: CreateChatInput): Promise<Chat | undefined> => {
    const held = client.readQuery({ query: ChatsDocument, variables: latestChats }, true);
    const known = new Set(held?.chats.map(({ id }) => id));
    const create = async () => {
      const { data } = await createChat({ variables: { input } });
      void refreshChats(client);
      return data?.createChat;
    };
    return sendOrFind(create, () => findNew(input, known));
  };
}
