import { useConfirm } from '@/ui/modals';

/** Every way to delete a session asks this first. */
export function useAskToDeleteSession(): (remove: () => void) => void {
  const { showConfirm } = useConfirm();
  return (remove) =>
    showConfirm({
      title: 'Delete Session',
      text: 'Are you sure you want to delete this session?',
      buttons: [
        { text: 'Delete', type: 'destructive', onPress: () => remove() },
        { text: 'Cancel', type: 'cancel' },
      ],
    });
}
