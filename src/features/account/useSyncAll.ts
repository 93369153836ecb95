import { syncWithServer } from '@/api/sync';
import { setLastSyncedAt } from '@/state/device';
import { useAppDispatch } from '@/state/store';

/** Sends every record anew, as if the server had none of them. */
export function useSyncAll() {
  const dispatch = useAppDispatch();
  return () => {
    dispatch(setLastSyncedAt(0));
    setTimeout(() => void syncWithServer(), 50);
  };
}
