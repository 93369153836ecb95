import { useAuthContext } from '@/api/auth';
import { useAddLike, useAddPostLike, useDeleteLike, useDeletePostLike } from '@/api/likes';
import { t } from '@/i18n';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { hapticSoft } from '@/ui/buttons';
import { useLoginConfirm } from '@/ui/modals';
import { useReactionPicker } from './ReactionPicker';
import type { TweetRoot } from './tweetRoot';

/** The viewer's own reactions to a post or to an event of a session. */
export function useReact(root: TweetRoot) {
  const { user } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  const { showReactionPicker } = useReactionPicker();
  const [addLike] = useAddLike();
  const [deleteLike] = useDeleteLike();
  const [addPostLike] = useAddPostLike();
  const [deletePostLike] = useDeletePostLike();

  function change(type: string, isNew: boolean, location: string) {
    track(isNew ? 'ADD_LIKE' : 'DELETE_LIKE', { location });
    hapticSoft();
    const answer =
      root.type === 'Post'
        ? (isNew ? addPostLike : deletePostLike)({
            variables: { input: { postId: root.id, targetId: root.id, type } },
          })
        : (isNew ? addLike : deleteLike)({
            variables: { input: { sessionId: root.sessionId, targetId: root.targetId, type } },
          });
    answer.catch((error) => log.warn('A reaction did not arrive', error));
  }
  return {
    toggle: (type: string, isGiven: boolean) => change(type, !isGiven, 'tweet-inline'),
    choose() {
      if (!user) return showLoginConfirm({ text: t('Social.youNeedToBeSignedInToReact') });
      showReactionPicker({ onSelect: (type) => change(type, true, 'tweet-reaction-picker') });
    },
  };
}
