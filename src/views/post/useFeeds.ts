import type { TypedDocumentNode } from '@apollo/client';
import { useAuthContext } from '@/api/auth';
import {
  FeedDocument,
  type PostItemFragmentFragment as PostItem,
  ProfileFeedDocument,
  PublicFeedDocument,
  type SessionUpdateItemFragmentFragment as SessionUpdateItem,
} from '@/api/operations';
import { type Pages, usePages } from '@/api/usePages';

export type FeedRecord = PostItem | SessionUpdateItem;
export type PagedFeed = Pages<FeedRecord>;

/** How many items of the followed players' feed come at once. */
export const FEED_LIMIT = 20;
const PROFILE_FEED_LIMIT = 8;

/** A feed's item is known by the post, or by the one event that it shows of a session. */
export const getFeedItemId = (item: FeedRecord): string =>
  item.__typename === 'PostItem' ? item.post.id : (item.session.events[0]?.id ?? item.referenceId);

interface Options<Data, Input> {
  input: Omit<Input, 'offset' | 'limit'>;
  limit: number;
  getList: (data: Data) => readonly FeedRecord[];
  skip?: boolean;
}

/** Any feed of the server's, page by page. */
export const usePagedFeed = <Data, Input>(
  document: TypedDocumentNode<Data, { input: Input }>,
  options: Options<Data, Input>,
): PagedFeed => usePages(document, { ...options, count: 'offset', getId: getFeedItemId });

/** What the players do whom the player follows. */
export function useFeed(skip = false): PagedFeed {
  const { user } = useAuthContext();
  return usePagedFeed(FeedDocument, {
    input: {},
    limit: FEED_LIMIT,
    getList: ({ feed }) => feed,
    skip: skip || !user,
  });
}

/** What everybody shares with everybody. */
export const usePublicFeed = (skip = false): PagedFeed =>
  usePagedFeed(PublicFeedDocument, {
    input: {},
    limit: 12,
    getList: ({ publicFeed }) => publicFeed,
    skip,
  });

/** All that one player shares. */
export const useProfileFeed = (handle: string): PagedFeed =>
  usePagedFeed(ProfileFeedDocument, {
    input: { handle },
    limit: PROFILE_FEED_LIMIT,
    getList: ({ profileFeed }) => profileFeed,
    skip: !handle,
  });
