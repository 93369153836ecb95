import { PackageFeedDocument } from '@/api/operations';
import { type PagedFeed, usePagedFeed } from '@/views/post';

export const PACKAGE_FEED_LIMIT = 8;

/** What the seller shares of the sessions that are played for a package. */
export const usePackageFeed = (packageId: string): PagedFeed =>
  usePagedFeed(PackageFeedDocument, {
    input: { packageId },
    limit: PACKAGE_FEED_LIMIT,
    getList: ({ packageFeed }) => packageFeed,
  });
