import { useAuthContext } from '@/api/auth';
import { useChangeLike } from '@/api/likes';
import { t } from '@/i18n';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { hapticSoft } from '@/ui/buttons';
import { useLoginConfirm } from '@/ui/modals';
import { useReactionPicker } from './ReactionPicker';
import { getTypeOf, type ReactionCount } from './reactions';
import { getLikeTarget, type TweetRoot } from './tweetRoot';

/** The viewer's own reactions to a post or to an event of a session. */
export function useReact(root: TweetRoot, counts: readonly ReactionCount[]) {
  const signedIn = useSignedIn();
  const { showReactionPicker } = useReactionPicker();
  const changeLike = useChangeLike(getLikeTarget(root));

  function change(type: string, isNew: boolean, location: string) {
    track(isNew ? 'ADD_LIKE' : 'DELETE_LIKE', { location });
    hapticSoft();
    changeLike(type, isNew).catch((error) => log.warn('A reaction did not arrive', error));
  }
  return {
    toggle: signedIn((type: string, isGiven: boolean) => change(type, !isGiven, 'tweet-inline')),
    choose: signedIn(() =>
      showReactionPicker({
        onSelect: (emoji) => change(getTypeOf(emoji, counts), true, 'tweet-reaction-picker'),
      }),
    ),
  };
}

/** Asks to sign in, in place of what needs an account. */
export function useSignedIn() {
  const { user } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  return <Input extends unknown[]>(work: (...input: Input) => unknown) =>
    (...input: Input): void => {
      if (user) work(...input);
      else showLoginConfirm({ text: t('Social.youNeedToBeSignedInToReact') });
    };
}
