import { t } from '@/i18n';
import {
  businessEmail,
  INSTAGRAM_PAGE,
  PRIVACY_STATEMENT,
  STACKORY_WEBSITE,
  TERMS_AND_CONDITIONS,
} from '@/i18n/addresses';
import { track } from '@/platform/analytics';
import { openOutside, writeMail } from '@/platform/browser';
import { copyText } from '@/platform/clipboard';
import { hapticSuccess } from '@/ui/buttons';
import { CopyIcon, EnvelopeSimpleIcon } from '@/ui/icons';
import { useActionSheet, useConfirm } from '@/ui/modals';
import { joinDiscord } from '@/ui/sections';
import type { Row } from '@/ui/settings';
import { showToast } from '@/ui/toast';
import { useClearCopilotState } from '@/ui/walkthrough';

/** The rows that lead out of the app: to other players and to the makers. */
export function useLinkRows(): Row[] {
  const resetWalkthroughs = useClearCopilotState();
  const openTracked = (event: string, address: string) => () => {
    track(event);
    openOutside(address);
  };
  return [
    {
      label: 'Reset walkthroughs',
      onPress: () => {
        resetWalkthroughs();
        hapticSuccess();
        showToast({ type: 'success', message: 'The walkthroughs will show again.' });
      },
    },
    { label: t('Common.joinDiscord'), onPress: joinDiscord },
    { label: t('Settings.followUsOnInstagram'), onPress: () => openOutside(INSTAGRAM_PAGE) },
    { label: t('Settings.businessInquiries'), onPress: useBusinessInquiries() },
    { label: t('Settings.visitWebsite'), onPress: openTracked('OPEN_STACKORY_SITE', STACKORY_WEBSITE) },
    {
      label: t('Settings.privacyStatement'),
      onPress: openTracked('OPEN_PRIVACY_STATEMENT', PRIVACY_STATEMENT),
    },
    { label: t('Settings.eula'), onPress: openTracked('OPEN_TERMS_STATEMENT', TERMS_AND_CONDITIONS) },
  ];
}

function useBusinessInquiries() {
  const { showActionSheet } = useActionSheet();
  const { showConfirm } = useConfirm();
  const copyAddress = () => void copyText(businessEmail);
  const write = async () => {
    if (await writeMail(businessEmail)) return;
    showConfirm({
      title: t('Settings.oops'),
      text: t('Settings.noMailClientFound'),
      buttons: [
        { text: t('Settings.copyEmail'), type: 'primary', onPress: copyAddress },
        { text: t('Common.cancel'), type: 'cancel' },
      ],
    });
  };
  return () =>
    showActionSheet({
      title: t('Settings.businessInquiries'),
      text: t('Settings.businessInquiriesDescription'),
      options: [
        { text: t('Settings.openMailClient'), IconComponent: EnvelopeSimpleIcon, onPress: () => write },
        {
          text: t('Settings.copyEmail'),
          IconComponent: CopyIcon,
          onPress: () => {
            copyAddress();
            hapticSuccess();
          },
        },
      ],
    });
}
