/*
 * Shows the archived ones among the latest chats of the signed-in user. The query's answer goes
 * through getArchivedConversations, and onePage wraps the result with the loading and error state
 * for ConversationList, which draws the rows, the failure and the empty state.
 */
import { useMemo } from 'react';
import { useAuthContext } from '@/api/auth';
import { latestChats } from '@/api/chat';
import { useChatsQuery } from '@/api/operations';
import { onePage } from '@/api/usePages';
import { none } from '@/domain/lists';
import type { ScreenProps } from '@/navigation';
import { ArchiveIcon } from '@/ui/icons';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { getArchivedConversations } from '../conversations';
import { ConversationList } from './ConversationList';
import { EmptyState } from './states';

/** The conversations that the player has put aside. */
export function ChatArchivedConversationsScreen({ navigation }: ScreenProps<'ChatArchivedConversations'>) {
  const { user } = useAuthContext();
  // Without a user nothing is asked and the list stays empty. notifyOnNetworkStatusChange makes
  // loading true during a refetch too, and the list's useHasFailed relies on that to hold its
  // error banner steady meanwhile.
  const { data, loading, error, refetch } = useChatsQuery({
    variables: latestChats,
    skip: !user,
    notifyOnNetworkStatusChange: true,
  });
  // Falling back to the shared `none` keeps the memo below valid; a fresh `[]` would differ on
  // each render.
  const chats = data?.chats ?? none;
  const results = useMemo(() => getArchivedConversations(chats), [chats]);
  return (
    <ScreenContainer
      white
      wide
      withBackButton
      onClose={navigation.goBack}
      testID="ChatArchivedConversationsScreen"
    >
      <ScreenTitle>Archived Conversations</ScreenTitle>
      <ConversationList
        pages={onePage({ results, loading, error, refresh: () => refetch() })}
        failure="Could not load archived conversations."
        emptyState={
          <EmptyState
            Icon={ArchiveIcon}
            title="No Archived Conversations"
            description="Archived conversations will appear here."
          />
        }
      />
    </ScreenContainer>
  );
}
