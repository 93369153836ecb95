/*
 * Builds the action sheet of the profile page and carries out what its options start. Logging out
 * and deleting the account both pass through a dialog first, and only its confirming button acts.
 * The caller gets the function that opens the sheet, and a flag that is true while a deletion is
 * running.
 */
import { useState } from 'react';
import { Strings } from '@/api/account';
import { deleteAccount, logout } from '@/api/account/leave';
import { t } from '@/i18n';
import { useOpenInTab, useSettingsStackNavigation } from '@/navigation';
import { captureException } from '@/platform/crash-reports';
import { useActionSheet, useConfirm } from '@/ui/modals';
import { showToast } from '@/ui/toast';
import { useSyncAll } from '../useSyncAll';

/** What can be done with the whole account. */
export function useProfileMenu(handle: string | null | undefined) {
  const navigation = useSettingsStackNavigation();
  const openInTab = useOpenInTab();
  const syncAll = useSyncAll();
  const { showActionSheet } = useActionSheet();
  const { showConfirm } = useConfirm();
  const [isDeleting, setIsDeleting] = useState(false);

  // Goes back first and logs out afterwards, so the outcome may arrive when the page is already
  // gone. That is why a refused logout is reported in a toast.
  const leave = async () => {
    navigation.goBack();
    if (await logout()) return;
    showToast({ type: 'error', message: 'You are still signed in, because your changes could not be kept.' });
  };
  const askToLeave = () =>
    showConfirm({
      title: t('Settings.logoutConfirmationTitle'),
      text: t('Settings.logoutConfirmationDescription'),
      buttons: [
        { text: t('Settings.logout'), type: 'primary', onPress: () => void leave() },
        { text: t('Common.cancel'), type: 'cancel' },
      ],
    });

  // Goes back only after the deletion has succeeded, unlike `leave`. On a failure the page stays,
  // the error is reported, and the toast shows its message, or a general one if the thrown value
  // is no Error.
  const deleteForGood = async () => {
    setIsDeleting(true);
    try {
      await deleteAccount();
      navigation.goBack();
    } catch (error) {
      captureException(error);
      const reason = error instanceof Error ? error.message : Strings.General.GeneralErrorMessage;
      showToast({ type: 'error', title: 'Your account was not deleted.', message: reason });
    } finally {
      // Runs after success and failure alike, so the flag can't stay on after a failed attempt.
      setIsDeleting(false);
    }
  };
  const askToDelete = () =>
    showConfirm({
      title: t('Settings.deleteAccountConfirmationTitle'),
      verticalButtons: true,
      text: t('Settings.deleteAccountConfirmationDescription'),
      buttons: [
        { text: t('Settings.deletePermanently'), type: 'destructive', onPress: () => void deleteForGood() },
        { text: t('Common.cancel'), type: 'cancel' },
      ],
    });

  // Without a handle there is no public profile to open, and the first entry is then a falsy value
  // instead of an option.
  const openMenu = () =>
    showActionSheet({
      title: t('Settings.profile'),
      options: [
        handle && {
          text: t('Settings.viewMyPublicProfile'),
          // An `onPress` in this sheet doesn't act but returns the action. Here that takes two
          // arrows; `syncAll`, `askToDelete` and `askToLeave` are functions already and are
          // returned without being called. A new option has to follow the same pattern.
          onPress: () => () => openInTab('PublicProfileScreen', { handle }, 'SocialStack'),
        },
        {
          text: t('Settings.viewMyBackups'),
          onPress: () => () => navigation.navigate('BackupsListScreen'),
        },
        { text: t('Settings.forceServerSync'), onPress: () => syncAll },
        { text: t('Settings.deleteMyAccount'), type: 'destructive', onPress: () => askToDelete },
        { text: t('Settings.logout'), onPress: () => askToLeave },
      ],
    });
  return { openMenu, isDeleting };
}
