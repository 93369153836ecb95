import { useConfirm } from '@/ui/modals';

export function useAskToDeletePlayer(remove: () => void): () => void {
  const { showConfirm } = useConfirm();
  return () =>
    showConfirm({
      title: 'Delete Player',
      text: 'Are you sure you want to delete this player?',
      buttons: [
        { text: 'Delete', type: 'destructive', onPress: remove },
        { text: 'Cancel', type: 'cancel' },
      ],
    });
}
