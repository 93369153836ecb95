import { t } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { hapticSuccess } from '@/ui/buttons';
import { CopyIcon } from '@/ui/icons';
import { deleteOrCancel, useActionSheet, useConfirm } from '@/ui/modals';
import { shareMessage } from '@/ui/toast';

interface NoteMenu {
  note: string;
  onDelete: () => void;
  onEdit: () => void;
}

export function useNoteScreenActionSheet({ note, onDelete, onEdit }: NoteMenu) {
  const { showActionSheet } = useActionSheet();
  const { showConfirm } = useConfirm();

  const share = () => void shareMessage(note, 'Stackory Session Notes');
  const copy = () => {
    void copyText(note);
    hapticSuccess();
  };
  const askToDelete = () =>
    showConfirm({
      title: t('SessionScreen.confirmDeleteNoteTitle'),
      text: t('SessionScreen.confirmDeleteNoteDescription'),
      buttons: deleteOrCancel(onDelete),
    });
  return {
    showActionSheet: () =>
      showActionSheet({
        title: t('SessionScreen.sessionNotes'),
        options: [
          [
            { text: t('Common.share'), iconName: 'Share', onPress: () => share },
            { text: t('Common.copyToClipboard'), IconComponent: CopyIcon, onPress: copy },
          ],
          [{ text: t('SessionScreen.editSessionNote'), iconName: 'Edit', onPress: () => onEdit }],
          { text: t('Common.delete'), type: 'destructive', iconName: 'Trash', onPress: () => askToDelete },
        ],
      }),
  };
}
