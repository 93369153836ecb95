import { useState } from 'react';
import { type BackupEntry, deleteBackup, restoreBackup } from '@/api/backups';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useSettingsStackNavigation } from '@/navigation';
import { captureException } from '@/platform/crash-reports';
import { log } from '@/platform/log';
import { hapticFail, hapticSuccess } from '@/ui/buttons';
import { ClockCounterClockwiseIcon, TrashIcon } from '@/ui/icons';
import { deleteOrCancel, useActionSheet, useConfirm } from '@/ui/modals';
import { showToast } from '@/ui/toast';
import { formatBackupDate, formatCounts } from './format';

interface Options {
  userId: string;
  scrollToTop: () => void;
  /** Loads the list anew. */
  refresh: () => Promise<void>;
}

/** What can be done with a backup, each after a question. */
export function useBackupActionScheet({ userId, scrollToTop, refresh }: Options) {
  const navigation = useSettingsStackNavigation();
  const { showActionSheet } = useActionSheet();
  const { showConfirm } = useConfirm();
  const [isRestoring, setIsRestoring] = useState(false);
  const [backupIdThatsBeingRemoved, setBackupIdThatsBeingRemoved] = useState<string>();

  // The player may have left the screen by the time that a long restore ends.
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  /** Never answers when something else takes the question away. */
  const askToGoOn = () =>
    new Promise<boolean>((answer) => {
      setIsRestoring(false);
      showConfirm({
        title: t('Common.areYouSure'),
        text: say(
          'The latest changes of your other devices couldn’t be loaded. They will join the restored data later.',
        ),
        buttons: [
          {
            text: t('Settings.restore'),
            type: 'primary',
            onPress() {
              setIsRestoring(true);
              answer(true);
            },
          },
          { text: t('Common.cancel'), type: 'cancel', onPress: () => answer(false) },
        ],
      });
    });

  async function restore(entry: BackupEntry) {
    setIsRestoring(true);
    try {
      const unreadable = await restoreBackup(userId, entry, askToGoOn);
      if (unreadable === undefined) return;
      hapticSuccess();
      close();
      if (!unreadable) return;
      showConfirm({
        title: say('Not everything was restored'),
        text: say(
          'Entries of this backup that can’t be read: {count}. What your device had of them is kept.',
          {
            count: String(unreadable),
          },
        ),
        buttons: [{ text: t('Common.ok'), type: 'primary' }],
      });
    } catch (error) {
      captureException(error);
      hapticFail();
      showConfirm({
        title: t('Settings.oops'),
        text: t('Settings.somethingWentWrongRestoringBackup'),
        buttons: [{ text: t('Common.ok'), type: 'primary', onPress: close }],
      });
    } finally {
      setIsRestoring(false);
    }
  }

  async function remove({ id }: BackupEntry) {
    scrollToTop();
    setBackupIdThatsBeingRemoved(id);
    try {
      await deleteBackup(userId, id);
      await refresh();
      hapticSuccess();
    } catch (error) {
      log.warn('A backup was not deleted', error);
      hapticFail();
      showToast({
        type: 'error',
        title: say('The backup was not deleted.'),
        message: error instanceof Error ? error.message : undefined,
      });
    } finally {
      setBackupIdThatsBeingRemoved(undefined);
    }
  }

  const askToRestore = (entry: BackupEntry) =>
    showConfirm({
      title: t('Settings.restoreThisBackup'),
      text: [
        formatBackupDate(entry.data.timestamp),
        formatCounts(entry),
        t('Settings.allCurrentSessionsHandsAndPlayersWillBeDeleted'),
      ].join('\n'),
      buttons: [
        { text: t('Settings.restore'), type: 'primary', onPress: () => void restore(entry) },
        { text: 'Cancel', type: 'cancel' },
      ],
    });

  const askToRemove = (entry: BackupEntry) =>
    showConfirm({
      title: t('Settings.permanentlyDeleteThisBackup'),
      text: [
        t('Settings.permanentlyDeleteThisBackupDescription'),
        formatBackupDate(entry.data.timestamp),
        formatCounts(entry),
      ].join('\n'),
      buttons: deleteOrCancel(() => void remove(entry)),
    });

  const showActionSheetForBackup = (entry: BackupEntry) =>
    showActionSheet({
      title: formatBackupDate(entry.data.timestamp),
      text: formatCounts(entry),
      options: [
        {
          text: t('Settings.restoreBackup'),
          IconComponent: ClockCounterClockwiseIcon,
          onPress: () => () => askToRestore(entry),
        },
        {
          text: t('Settings.deleteBackup'),
          IconComponent: TrashIcon,
          onPress: () => () => askToRemove(entry),
        },
      ],
    });

  return {
    showActionSheetForBackup,
    backupIdThatsBeingRemoved,
    isDeleting: backupIdThatsBeingRemoved !== undefined,
    isRestoring,
  };
}
