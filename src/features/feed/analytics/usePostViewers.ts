import { useAuthContext } from '@/api/auth';
import { type PostAnalyticsInput, PostViewersDocument } from '@/api/operations';
import { usePages } from '@/api/usePages';
import type { UserSearch } from '@/views/user';

const USER_LIMIT = 12;

/** Who has seen a post or an update, for the list that searches draw with. */
export function usePostViewers(input: PostAnalyticsInput): UserSearch {
  const { user } = useAuthContext();
  const pages = usePages(PostViewersDocument, {
    input,
    limit: USER_LIMIT,
    getList: ({ postViewers }) => postViewers,
    count: 'offset',
    skip: !user,
  });
  // Nothing can be typed here.
  return { ...pages, query: '', setQuery: () => undefined };
}
