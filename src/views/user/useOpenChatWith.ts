import { useAuthContext } from '@/api/auth';
import type {
  PublicProfileQuery,
  UserSearchResultFragmentFragment as UserSearchResult,
} from '@/api/operations';
import { useOpenConversation } from '@/navigation';
import { useLoginConfirm } from '@/ui/modals';

type User = NonNullable<PublicProfileQuery['user']>;

/** By this kind the chat knows that it is given a person, and finds their conversation. */
const mapUserToUserSearchResult = (user: User): UserSearchResult => ({
  ...user,
  __typename: 'UserSearchResult',
});

/** Opens the conversation with somebody. */
export function useOpenChatWith(user: User): () => void {
  const { user: self } = useAuthContext();
  const openConversation = useOpenConversation();
  const { showLoginConfirm } = useLoginConfirm();
  return () => {
    if (!self) return showLoginConfirm({ text: 'You need to be logged in to send messages.' });
    openConversation(mapUserToUserSearchResult(user));
  };
}
