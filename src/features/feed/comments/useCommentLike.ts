import { useChangeLike } from '@/api/likes';
import { useProfile } from '@/api/profile';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { hapticSuccess } from '@/ui/buttons';
import { getReaction, useReactionPicker, useSignedIn } from '@/views/post';
import type { CommentRecord, Subject } from './useComments';

/** What reactions to a comment belong to. */
export const getCommentTarget = (subject: Subject, { id }: CommentRecord) =>
  'postId' in subject
    ? { postId: subject.postId, targetId: id }
    : { sessionId: subject.sessionId, targetId: id };

/** The viewer's own reactions to a comment. */
export function useCommentLike(subject: Subject, comment: CommentRecord) {
  const userId = useProfile().data?.profile.id;
  const signedIn = useSignedIn();
  const { showReactionPicker } = useReactionPicker();
  const changeLike = useChangeLike(getCommentTarget(subject, comment));

  const onLikeToggle = async (type: string) => {
    const own = comment.likes.find(
      (like) => like.userId === userId && getReaction(like.type) === getReaction(type),
    );
    track(own ? 'DELETE_LIKE' : 'ADD_LIKE', { location: 'comment' });
    try {
      await changeLike(own?.type ?? type, !own);
      hapticSuccess();
    } catch (error) {
      log.warn('A reaction did not arrive', error);
    }
  };
  return {
    onLikeToggle: signedIn(onLikeToggle),
    onLikePress: signedIn(() => showReactionPicker({ onSelect: onLikeToggle })),
  };
}
