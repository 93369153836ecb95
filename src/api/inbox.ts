import { useMarkAsReadMutation } from './operations';

/** The one page of the inbox that the app asks for, so that all its readers share one cached answer. */
export const inboxVariables = { input: { limit: 32, offset: 0 } };

/** The message counts as read at once, and as unread again when the server didn't hear of it. */
export const useMarkAsRead = () =>
  useMarkAsReadMutation({
    optimisticResponse: { markAsRead: true },
    update: (cache, _answer, { variables }) =>
      cache.modify({
        id: cache.identify({ __typename: 'InboxMessage', id: variables?.input.id }),
        fields: { read: () => true },
      }),
  });
