import type { Session } from '@/domain/session/types';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { deleteSessionWithBookings } from '@/state/casino-balances';
import { useAppDispatch } from '@/state/store';
import { useAskToDeleteSession } from '@/views/session';

/** Asks first, and leaves the screen of the session that is gone. */
export function useDeleteSession({ id }: Session): () => void {
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const ask = useAskToDeleteSession();
  const leaveAndDelete = () => {
    navigation.goBack();
    dispatch(deleteSessionWithBookings(id));
  };
  return () => {
    track('SESSION_SHEET_DELETE_SESSION');
    ask(leaveAndDelete);
  };
}
