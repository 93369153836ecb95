import { useAuthContext } from '@/api/auth';
import { latestChats } from '@/api/chat/lists';
import { useChatsQuery } from '@/api/operations';

/** How many conversations hold something new, as far as the device knows: nothing is fetched for it. */
export function useUnreadChats(): number {
  const { user } = useAuthContext();
  const { data } = useChatsQuery({
    variables: latestChats,
    fetchPolicy: 'cache-only',
    skip: !user,
  });
  if (!user) return 0;
  return data?.chats.filter(({ unreadCount }) => unreadCount > 0).length ?? 0;
}
