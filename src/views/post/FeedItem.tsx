import { memo } from 'react';
import type {
  PostItemFragmentFragment as PostItem,
  SessionUpdateItemFragmentFragment as SessionUpdateItem,
} from '@/api/operations';
import { toDate } from '@/domain/time';
import { useHomeNavigation } from '@/navigation';
import { useI18n } from '@/state/useI18n';
import { FeedSessionUpdateItem } from './FeedSessionUpdateItem';
import { Tweet } from './Tweet';
import { PostID } from './tweetRoot';
import { useBlockedUser } from './useBlockedUser';

interface FeedItemProps<Item = PostItem | SessionUpdateItem> {
  item: Item;
  /** No sign beside the name of an organiser. */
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
  return (
    <Tweet
      isPublic
      enableEllipsize
      root={PostID(post)}
      author={{
        avatarUrl: post.playerAvatarUrl,
        name: post.playerName,
        handle: post.playerHandle ?? '',
        isCompany: post.playerIsCompany && !disableProfileBadge,
      }}
      createdAt={toDate(post.createdAt)}
      text={post.text}
      tableJson={post.tableJson}
      tournamentStop={post.tournamentStop}
      playingDay={post.playingDay}
      webLinks={post.webLinks}
      suggestedLikes={post.suggestedLikes}
      likes={post.likes}
      mediaUrls={post.imgUris}
      mediaAspectRatios={post.imgAspectRatios}
      commentCount={post.nrOfComments}
      onEdit={() => navigation.navigate('CreatePublicPost', { postToEdit: post })}
    />
  );
}
