/*
 * Puts a confirm dialog between a press and the deletion of a hand: calling the returned function
 * only opens the dialog, and the delete action is dispatched when Delete is pressed.
 */
import type { Hand } from '@/domain/hand/types';
import { track } from '@/platform/analytics';
import { deleteHand } from '@/state/hands';
import { useAppDispatch } from '@/state/store';
import { useConfirm } from '@/ui/modals';

/** Asks first. */
export function useDeleteHand({ id }: Hand, onDeleted?: () => void): () => void {
  const dispatch = useAppDispatch();
  const { showConfirm } = useConfirm();
  const remove = () => {
    track('DELETE_HAND');
    dispatch(deleteHand(id));
    // Comes right after the dispatch, without waiting for a result; Cancel never gets here.
    onDeleted?.();
  };
  return () =>
    showConfirm({
      title: 'Delete Hand',
      text: 'Are you sure you want to delete this hand?',
      buttons: [
        { text: 'Delete', type: 'destructive', onPress: remove },
        { text: 'Cancel', type: 'cancel' },
      ],
    });
}
