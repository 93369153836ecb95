import { useNavigation } from '@react-navigation/native';
import type { Session } from '@/domain/session/types';
import { track } from '@/platform/analytics';
import { deleteSession } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { useConfirm } from '@/ui/modals';

/** Asks first, and leaves the screen before its session goes. */
export function useDeleteSession({ id }: Session): () => void {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { showConfirm } = useConfirm();
  const leaveAndDelete = () => {
    navigation.goBack();
    setTimeout(() => dispatch(deleteSession(id)), 700);
  };
  return () => {
    track('SESSION_SHEET_DELETE_SESSION');
    showConfirm({
      title: 'Delete Session',
      text: 'Are you sure you want to delete this session?',
      buttons: [
        { text: 'Delete', type: 'destructive', onPress: leaveAndDelete },
        { text: 'Cancel', type: 'cancel' },
      ],
    });
  };
}
