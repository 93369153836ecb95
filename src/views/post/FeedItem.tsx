import { memo } from 'react';
import type {
  PostItemFragmentFragment as PostItem,
  SessionUpdateItemFragmentFragment as SessionUpdateItem,
} from '@/api/operations';
import { useHomeNavigation } from '@/navigation';
import { useI18n } from '@/state/useI18n';
import { useBlockedUser } from '@/views/user';
import { FeedSessionUpdateItem } from './FeedSessionUpdateItem';
import { getPostProps } from './postProps';
import { Tweet } from './Tweet';

interface FeedItemProps<Item = PostItem | SessionUpdateItem> {
  item: Item;
  /** It stands among this player's alone: the list says whose they are, and whether that is an organiser. */
  disableProfileBadge?: boolean;
}

export const getPlayerIdFromFeedItem = (item: PostItem | SessionUpdateItem): string =>
  item.__typename === 'PostItem' ? item.post.playerId : item.session.playerId;

/** A row of every feed. */
export const FeedItem = memo(function FeedItem({ item, disableProfileBadge }: FeedItemProps) {
  useI18n();
  const { isBlocked } = useBlockedUser(getPlayerIdFromFeedItem(item));
  if (isBlocked) return null;
  return item.__typename === 'PostItem' ? (
    <FeedPostItem item={item} disableProfileBadge={disableProfileBadge} />
  ) : (
    <FeedSessionUpdateItem item={item} disableProfileBadge={disableProfileBadge} />
  );
});

export function FeedPostItem({ item: { post }, disableProfileBadge }: FeedItemProps<PostItem>) {
  const navigation = useHomeNavigation();
  const props = getPostProps(post);
  return (
    <Tweet
      {...props}
      enableEllipsize
      author={disableProfileBadge ? { ...props.author, isCompany: false } : props.author}
      suggestedLikes={post.suggestedLikes}
      onEdit={() => navigation.navigate('CreatePublicPost', { postToEdit: post })}
    />
  );
}
