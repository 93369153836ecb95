/*
 * Builds the entries of a share sheet for one hand. The text entries export the hand right here,
 * while the message and the replayer link work from the hand's id, or first ask the server through
 * createLink when player names are to be included. What opens a screen, a prompt or a share dialog
 * goes through afterTransition, because the same press also closes the sheet. Toasts and the
 * clipboard do not wait for that.
 */
import { useAuthContext } from '@/api/auth';
import { useCreateHandShareLinkMutation } from '@/api/operations';
import { exportToPokerStarsHandHistory, exportToPostText, exportToText } from '@/domain/hand';
import type { Hand } from '@/domain/hand/types';
import type { Session } from '@/domain/session/types';
import { afterTransition, useHomeNavigation } from '@/navigation';
import { copyText } from '@/platform/clipboard';
import { log } from '@/platform/log';
import { webHost } from '@/platform/settings';
import { getHandById } from '@/state/hands';
import { useFeatureFlag } from '@/state/remote-config';
import { useAppSelector } from '@/state/store';
import { hapticSuccess } from '@/ui/buttons';
import {
  CopyIcon,
  GridNineIcon,
  LinkIcon,
  PaperPlaneTiltIcon,
  PencilLineIcon,
  ShareNetworkIcon,
} from '@/ui/icons';
import { type ActionSheetOption, useLoginConfirm } from '@/ui/modals';
import { shareMessage, showToast } from '@/ui/toast';

/** Where everybody can replay a hand. The names in it are left out there. */
const getHandLink = (id: string): string => `${webHost}/hand/${encodeURIComponent(id)}`;

const tellUnknownSuit = () =>
  showToast({
    type: 'error',
    title: 'Export failed',
    message: 'GTOWizard does not support unknown suits. To solve this, edit the hand so every suit is known.',
  });

/** In which ways a hand can be passed on. Each is for a press that also closes the list. */
export function useWaysToShare(
  hand: Hand,
  session: Session | undefined,
  includePlayerNames: boolean,
): ActionSheetOption[] {
  const { id } = hand;
  const { user } = useAuthContext();
  const { navigate } = useHomeNavigation();
  const { showLoginConfirm } = useLoginConfirm();
  const [createShareLink] = useCreateHandShareLinkMutation();
  const hasGtoWizard = useFeatureFlag('gtowizard_export');
  // Being in the local store is what counts as one's own here. The selector gives a boolean rather
  // than the hand, so an edit of the stored hand causes no redraw through it.
  const isOwn = useAppSelector((state) => getHandById(state, id) !== undefined);

  const askToSignIn = () =>
    afterTransition(() => showLoginConfirm({ text: 'You need to be signed in to share your hand.' }));

  /** Only this link shows the names. */
  const createLink = async () => {
    // A failed request is caught here and ends in a toast, so the callers get undefined instead of
    // a rejection and need only check for a missing value.
    try {
      const { data } = await createShareLink({ variables: { input: { id, showPlayerNames: true } } });
      return data?.createHandShareLink;
    } catch (error) {
      log.warn('No link to a hand', error);
      showToast({
        type: 'error',
        title: 'Error creating hand share link',
        message: 'Please try again later.',
      });
    }
  };

  const sendMessage = async () => {
    // Stands before createLink so that no request goes out without an account. A message needs one
    // whether or not names are included, unlike the replayer link.
    if (!user) return askToSignIn();
    const handId = includePlayerNames ? await createLink() : id;
    if (!handId) return;
    afterTransition(() =>
      navigate('ShareToChatScreen', {
        messageInput: { handId, text: '' },
        title: 'Share Hand via DM',
        successMessage: 'Hand shared',
      }),
    );
  };

  const shareReplayer = async () => {
    // Without an account one's own hands never reach the server, and a link to them would lead nowhere.
    if (!user && (isOwn || includePlayerNames)) return askToSignIn();
    // Without names the link is put together here and needs no request. For somebody else's hand
    // with the id "a/b" and no account, the check above lets it through and the path becomes
    // /hand/a%2Fb.
    const link = includePlayerNames ? await createLink() : getHandLink(id);
    if (link) afterTransition(() => void shareMessage(link, 'Stackory Hand Replayer'));
  };

  // The result of copyText is dropped, so the haptic does not wait for the write.
  const copy = (text: string) => {
    void copyText(text);
    hapticSuccess();
  };

  const copyForGtoWizard = () => {
    // The export can throw, so it stands inside the try together with the success toast, which is
    // then skipped. An error with the message UNKNOWN_SUIT gets its own explanation; others go to
    // the log.
    try {
      copy(exportToPokerStarsHandHistory(hand, { includePlayerNames }));
      showToast({
        type: 'success',
        title: 'Copied to clipboard',
        message: 'Hand copied in GTOWizard format',
      });
    } catch (error) {
      log.info('A hand could not be exported', error);
      if (error instanceof Error && error.message === 'UNKNOWN_SUIT') tellUnknownSuit();
    }
  };

  const shareText = () => {
    // Exported before the wait, so only the share dialog itself is put off.
    const text = exportToText(hand, { includePlayerNames });
    afterTransition(() => void shareMessage(text, 'Stackory Hand History'));
  };

  const writePost = () => {
    const text = exportToPostText(hand, { includePlayerNames });
    // The entry is listed only when there is a session; the check also narrows the type for
    // navigate.
    if (session) afterTransition(() => navigate('CreatePost', { session, text }));
  };

  // A flag that is off or a missing session leaves false or undefined in the array, and the filter
  // drops these because their typeof is not 'object'. With neither there are four entries, with
  // both six, in this order.
  return [
    { text: 'Share via DM', IconComponent: PaperPlaneTiltIcon, onPress: sendMessage },
    {
      text: 'Copy to text to clipboard',
      IconComponent: CopyIcon,
      onPress: () => copy(exportToText(hand, { includePlayerNames })),
    },
    hasGtoWizard && {
      text: 'Copy GTOWizard format (beta)',
      IconComponent: GridNineIcon,
      onPress: copyForGtoWizard,
    },
    { text: 'Share handhistory (text)', IconComponent: ShareNetworkIcon, onPress: shareText },
    session && { text: 'Share as session update', IconComponent: PencilLineIcon, onPress: writePost },
    { text: 'Share replayer', IconComponent: LinkIcon, onPress: shareReplayer },
  ].filter((way) => typeof way === 'object');
}
