import { useDeleteCommentMutation, useDeletePostCommentMutation } from '@/api/operations';
import { t } from '@/i18n';
import { log } from '@/platform/log';
import { hapticSuccess } from '@/ui/buttons';
import { useConfirm } from '@/ui/modals';
import type { CommentRecord, Subject } from './useComments';

/** Asks first. */
export function useCommentDelete(subject: Subject, comment: CommentRecord, refresh: () => Promise<unknown>) {
  const { showConfirm } = useConfirm();
  const [deleteComment] = useDeleteCommentMutation();
  const [deletePostComment] = useDeletePostCommentMutation();

  const remove = async () => {
    const commentId = comment.id;
    try {
      await ('postId' in subject
        ? deletePostComment({ variables: { input: { postId: subject.postId, commentId } } })
        : deleteComment({ variables: { input: { sessionId: subject.sessionId, commentId } } }));
      await refresh();
      hapticSuccess();
    } catch (error) {
      log.warn('A comment could not be deleted', error);
      // It may have gone all the same, and only the answer was lost.
      await refresh().catch(() => undefined);
    }
  };
  const onDelete = () =>
    showConfirm({
      title: t('Comment.deleteComment'),
      text: t('Comment.deleteCommentConfirm'),
      buttons: [
        { text: t('Common.delete'), type: 'destructive', onPress: () => void remove() },
        { text: t('Common.cancel'), type: 'secondary' },
      ],
    });
  return { onDelete };
}
