import type { ApolloCache, ApolloClient, TypedDocumentNode } from '@apollo/client';
import { changesOf } from '../cacheChanges.ts';
import {
  AddMessageLikeDocument,
  type AddMessageLikeInput,
  DeleteMessageLikeDocument,
  type DeleteMessageLikeInput,
  EditMessageDocument,
  type EditMessageInput,
  MarkChatReadDocument,
  type MarkChatReadInput,
} from '../operations.ts';
import { outboxOf } from './outbox.ts';
import { editMessage, markReadUntil, noteReader, react } from './records.ts';

interface Change {
  show: (cache: ApolloCache) => void;
  /** Requests of the same turn reach the server in their order. */
  turn: string;
}

/** Shows a change at once. When the server doesn't take it, it takes it back and fails. */
const action =
  <Data extends object, Input extends { messageId: string } | { chatId: string }>(
    mutation: TypedDocumentNode<Data, { input: Input }>,
    describe: (input: Input) => Change,
  ) =>
  async (client: ApolloClient, given: Input): Promise<void> => {
    const input =
      'messageId' in given ? { ...given, messageId: outboxOf(client).getSentId(given.messageId) } : given;
    const { show, turn } = describe(input);
    const end = changesOf(client.cache).propose(show);
    try {
      const { data } = await client.mutate({
        mutation,
        variables: { input },
        // Events that came meanwhile may be newer than this answer, which would overwrite them.
        fetchPolicy: 'no-cache',
        context: { turn },
      });
      end(Object.values(data ?? {}).every(Boolean));
    } catch (error) {
      end(false);
      throw error;
    }
  };

export const edit = action(EditMessageDocument, ({ messageId, text }: EditMessageInput) => ({
  show: (cache) => editMessage(cache, messageId, text),
  turn: messageId,
}));

export const addReaction = action(AddMessageLikeDocument, ({ messageId, type }: AddMessageLikeInput) => ({
  show: (cache) => react(cache, messageId, type, true),
  turn: `${messageId} ${type}`,
}));

export const deleteReaction = action(
  DeleteMessageLikeDocument,
  ({ messageId, type }: DeleteMessageLikeInput) => ({
    show: (cache) => react(cache, messageId, type, false),
    turn: `${messageId} ${type}`,
  }),
);

export const markRead = action(MarkChatReadDocument, ({ chatId, lastMessageAt }: MarkChatReadInput) => ({
  show: (cache) => markReadUntil(cache, chatId, lastMessageAt),
  turn: chatId,
}));

/** Another member has read what was sent until then. */
export const noteReading = (cache: ApolloCache, chatId: string, readerId: string, until: number): void =>
  changesOf(cache).make((root) => noteReader(root, chatId, readerId, until));
