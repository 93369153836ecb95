import { useRef } from 'react';
import { useAuthContext } from '@/api/auth';
import { useHomeNavigation } from '@/navigation';
import type { ViewRef } from '@/platform/capture';
import { copyText } from '@/platform/clipboard';
import { log } from '@/platform/log';
import { webHost } from '@/platform/settings';
import { ImagesIcon, LinkIcon, PaperPlaneTiltIcon } from '@/ui/icons';
import { useActionSheet, useLoginConfirm } from '@/ui/modals';
import { useShareImage } from '@/ui/share-image';
import { shareMessage } from '@/ui/toast';

/** Where others see a package, without its results and stakers. */
const getPackageLink = (id: string): string => `${webHost}/package/${encodeURIComponent(id)}`;

/** The ways to pass on somebody's package. The picture shows the view that `viewShotRef` is given to. */
export function useSharePackage(packageId: string, title: string) {
  const { navigate } = useHomeNavigation();
  const { user } = useAuthContext();
  const { showActionSheet } = useActionSheet();
  const { showLoginConfirm } = useLoginConfirm();
  const { showShareImage, capturing } = useShareImage();
  const viewShotRef: ViewRef = useRef(null);
  const link = getPackageLink(packageId);
  // Players paste it beside the picture.
  const copyLink = () => {
    copyText(link).catch((error) => log.info('The link to a package was not copied', error));
  };

  const sendMessage = () => {
    if (!user) return showLoginConfirm({ text: 'You need to be logged in to send messages.' });
    navigate('ShareToChatScreen', {
      messageInput: { stakingPackageId: packageId, text: '' },
      title: 'Share Package via DM',
      successMessage: 'Package shared',
    });
  };
  const shareImage = () => {
    copyLink();
    return () => void showShareImage({ ref: viewShotRef });
  };
  const share = () => {
    copyLink();
    showActionSheet({
      title: 'How do you want to share?',
      text: 'Anyone with the link will be able to see the overview of this package. Results and stakers are never shown.',
      options: [
        { text: 'Share via DM', IconComponent: PaperPlaneTiltIcon, onPress: () => sendMessage },
        { text: 'Share image', IconComponent: ImagesIcon, onPress: shareImage },
        {
          text: 'Share link',
          IconComponent: LinkIcon,
          onPress: () => () => void shareMessage(link, title, title),
        },
      ],
    });
  };
  return { share, viewShotRef, capturing };
}
