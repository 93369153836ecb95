import type { LikeTarget } from '@/api/likes';
import type {
  PostFragmentFragment as Post,
  PublicSessionFragmentFragment as PublicSession,
  SingleEventPublicSessionFragmentFragment as SingleEventPublicSession,
} from '@/api/operations';

/** What a post row shows, and what reactions and comments to it belong to. */
export type TweetRoot =
  | { type: 'Post'; id: string; originalObject: Post }
  | {
      type: 'SessionUpdate';
      sessionId: string;
      /** The event's id. */
      targetId: string;
      sessionName: string;
      /** As the server told it; the player's own sessions have none. */
      originalObject?: SingleEventPublicSession | PublicSession;
    };

export const getTargetId = (root: TweetRoot): string => (root.type === 'Post' ? root.id : root.targetId);

export const getLikeTarget = (root: TweetRoot): LikeTarget =>
  root.type === 'Post'
    ? { postId: root.id, targetId: root.id }
    : { sessionId: root.sessionId, targetId: root.targetId };

export const PostID = (post: Post): TweetRoot => ({ type: 'Post', id: post.id, originalObject: post });

export const SessionUpdateID = (
  sessionId: string,
  targetId: string,
  sessionName: string,
  originalObject?: SingleEventPublicSession | PublicSession,
): TweetRoot => ({ type: 'SessionUpdate', sessionId, targetId, sessionName, originalObject });
