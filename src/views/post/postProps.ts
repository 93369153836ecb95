import type { PostFragmentFragment as Post } from '@/api/operations';
import { toDate } from '@/domain/time';
import type { TweetProps } from './tweetProps';
import { PostID } from './tweetRoot';

/** How the server's record of a post is drawn. */
export const getPostProps = (post: Post): TweetProps => ({
  isPublic: true,
  root: PostID(post),
  author: {
    avatarUrl: post.playerAvatarUrl,
    name: post.playerName,
    // Without any, it would be the signed-in player's.
    handle: post.playerHandle ?? '',
    isCompany: post.playerIsCompany,
  },
  createdAt: toDate(post.createdAt),
  text: post.text,
  tableJson: post.tableJson,
  tournamentStop: post.tournamentStop,
  playingDay: post.playingDay,
  webLinks: post.webLinks,
  likes: post.likes,
  mediaUrls: post.imgUris,
  mediaAspectRatios: post.imgAspectRatios,
  commentCount: post.nrOfComments,
});
