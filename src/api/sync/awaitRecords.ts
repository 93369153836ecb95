import { getLastSyncedAt } from '@/state/device';
import { store } from '@/state/store';
import { syncWithServer } from './syncWithServer';

/**
 * Right after a sign-in the account's records are still on their way. What is about all of them waits here, and
 * fails without them.
 */
export async function awaitRecords(): Promise<void> {
  const haveCome = () => getLastSyncedAt(store.getState()) > 0;
  if (!haveCome()) await syncWithServer();
  if (!haveCome()) throw new Error('Your sessions have not arrived on this device yet.');
}
