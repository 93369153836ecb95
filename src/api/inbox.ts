import type { ApolloCache, ApolloClient } from '@apollo/client';
import { log } from '@/platform/log';
import { getBlockedUserIds } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import {
  InboxDocument,
  type InboxQuery,
  type InboxQueryVariables,
  useMarkAllAsReadMutation,
  useMarkAsReadMutation,
} from './operations';

/** The one page of the inbox that the app asks for, so that all its readers share one cached answer. */
export const inboxVariables = { input: { limit: 32, offset: 0 } };

export type InboxMessage = InboxQuery['inbox']['messages'][number];

/** What players do whom the player has blocked is no news, but for business with them. */
export const isFromBlocked = (
  blocked: readonly string[],
  userId: string | undefined,
  packageId: string | null | undefined,
): boolean => !packageId && blocked.includes(userId ?? '');

export function useShownMessages(data: InboxQuery | undefined): InboxMessage[] | undefined {
  const blocked = useAppSelector(getBlockedUserIds);
  return data?.inbox.messages.filter(
    ({ subjectUser, packageId }) => !isFromBlocked(blocked, subjectUser?.id, packageId),
  );
}

/** Brings a message that has just come to the open list and to the dot on the home screen. */
export const refreshInbox = (client: ApolloClient): Promise<unknown> =>
  client
    .query({ query: InboxDocument, variables: inboxVariables, fetchPolicy: 'network-only' })
    .catch((error) => log.info('The inbox could not be refreshed', error));

const setRead = (cache: ApolloCache, id: string | undefined) =>
  cache.modify({ id: cache.identify({ __typename: 'InboxMessage', id }), fields: { read: () => true } });

/** The message counts as read at once, and as unread again when the server didn't hear of it. */
export const useMarkAsRead = () =>
  useMarkAsReadMutation({
    optimisticResponse: { markAsRead: true },
    update: (cache, _answer, { variables }) => setRead(cache, variables?.input.id),
  });

/** The same for all messages. */
export const useMarkAllAsRead = () =>
  useMarkAllAsReadMutation({
    optimisticResponse: { markAllAsRead: true },
    update(cache) {
      const query = { query: InboxDocument, variables: inboxVariables };
      const held = cache.readQuery<InboxQuery, InboxQueryVariables>(query);
      for (const { id } of held?.inbox.messages ?? []) setRead(cache, id);
    },
  });
