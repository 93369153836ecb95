import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useAuthContext } from './auth';
import { useChatsQuery } from './operations';

/** How many of the player's latest conversations hold something unread; with "cache-only" nothing is asked. */
export function useUnreadChats(fetchPolicy?: WatchQueryFetchPolicy) {
  const { user } = useAuthContext();
  const { data, refetch } = useChatsQuery({
    variables: { input: { offset: 0, limit: 100 } },
    skip: !user,
    fetchPolicy,
  });
  const count = user ? (data?.chats.filter(({ unreadCount }) => unreadCount > 0).length ?? 0) : 0;
  return { count, refetch };
}
