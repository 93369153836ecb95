import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { type LikeTarget, useChangeLike } from '@/api/likes';
import {
  PostCommentsInfoDocument,
  SessionCommentsInfoDocument,
  useAddCommentMutation,
  useAddPostCommentMutation,
} from '@/api/operations';
import { useProfile } from '@/api/profile';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { holdUnsent } from '@/state/unsent';
import { hapticSuccess } from '@/ui/buttons';
import { type FeedRecord, getReaction } from '@/views/post';
import { getPlace, type UnsentComment } from '../comments/useComments';

/** What an answer to an item belongs to: a post, or the event that it shows of a session. */
const getTarget = (item: FeedRecord): LikeTarget =>
  item.__typename === 'PostItem'
    ? { postId: item.post.id, targetId: item.post.id }
    : { sessionId: item.session.id, targetId: item.session.events[0]?.id ?? '' };

const getLikes = (item: FeedRecord) =>
  (item.__typename === 'PostItem' ? item.post.likes : item.session.events[0]?.likes) ?? [];

export const useSocialInfo = (item: FeedRecord) => ({
  nrOfComments:
    item.__typename === 'PostItem' ? item.post.nrOfComments : (item.session.events[0]?.comments.length ?? 0),
});

/** Felt once the button has come to rest. */
const confirm = () => void setTimeout(hapticSuccess, 125);

export function useStoryComment(item: FeedRecord) {
  const [commentLoading, setCommentLoading] = useState(false);
  const [addComment] = useAddCommentMutation();
  const [addPostComment] = useAddPostCommentMutation();
  const hasArrived = useHasArrived();
  const { nrOfComments } = useSocialInfo(item);

  /** Answers whether there was something to send. */
  async function onComment(text: string): Promise<boolean> {
    if (!text.trim()) return false;
    track('ADD_COMMENT');
    setCommentLoading(true);
    const target = getTarget(item);
    const settle = holdUnsent(getPlace(target));
    try {
      await ('postId' in target
        ? addPostComment({ variables: { input: { postId: target.postId, text } } })
        : addComment({ variables: { input: { ...target, text } } })
      ).catch(async (error) => {
        if (!(await hasArrived(item, text, nrOfComments))) throw error;
      });
      settle();
      confirm();
      return true;
    } catch (error) {
      // The viewer may be closed by now: it stands below the item's comments.
      settle({ text, commentId: null } satisfies UnsentComment);
      throw error;
    } finally {
      setCommentLoading(false);
    }
  }
  return { onComment, commentLoading };
}

/** Where only the answer was lost, another press would send a comment twice. */
function useHasArrived() {
  const client = useApolloClient();
  const userId = useProfile().data?.profile.id;
  return async (item: FeedRecord, text: string, countBefore: number): Promise<boolean> => {
    const target = getTarget(item);
    const fetchPolicy = 'network-only';
    try {
      const comments =
        'postId' in target
          ? (
              await client.query({
                query: PostCommentsInfoDocument,
                variables: { input: { postId: target.postId } },
                fetchPolicy,
              })
            ).data?.postCommentsInfo.comments
          : (
              await client.query({
                query: SessionCommentsInfoDocument,
                variables: { input: target },
                fetchPolicy,
              })
            ).data?.sessionCommentsInfo.comments;
      const isOwn = (comment: { userId: string; text: string }) =>
        comment.userId === userId && comment.text === text;
      return comments !== undefined && comments.length > countBefore && comments.some(isOwn);
    } catch {
      return false;
    }
  };
}

export function useStoryLike(item: FeedRecord) {
  const userId = useProfile().data?.profile.id;
  const changeLike = useChangeLike(getTarget(item));
  /** Gives a reaction, or takes it back. */
  async function onLike(type: string): Promise<void> {
    const given = getLikes(item).find(
      (like) => like.userId === userId && getReaction(like.type) === getReaction(type),
    );
    const isNew = !given;
    track(isNew ? 'ADD_LIKE' : 'DELETE_LIKE', { location: 'story' });
    try {
      await changeLike(given?.type ?? type, isNew);
      confirm();
    } catch (error) {
      log.warn('A reaction did not arrive', error);
    }
  }
  return { onLike };
}
