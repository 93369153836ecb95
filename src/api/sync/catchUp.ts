import { sources } from '@/domain/sources';
import { auth } from '@/platform/identity';
import { getLastSyncedAt } from '@/state/device';
import { store } from '@/state/store';
import { syncWithServer } from './syncWithServer';

/** How long somebody who has pressed a button waits for a slow network. */
const PATIENCE = 4000;
/** And how long for what can't be undone. */
const GREAT_PATIENCE = 30_000;

/**
 * Brings the records up to date with what other devices did, and waits for other news besides. Goes on without them
 * where there is no network. Never fails.
 */
export const catchUp = (...news: Promise<unknown>[]): Promise<void> => waitFor(news, PATIENCE);

/** The same, and whether it worked. A run that was under way already may have missed the latest. */
export async function hasCaughtUp(): Promise<boolean> {
  const asked = sources.now();
  const known = getLastSyncedAt(store.getState());
  await waitFor([], GREAT_PATIENCE);
  const last = getLastSyncedAt(store.getState());
  // Where the clock was set back, the last one may be later than now.
  return last !== known && last >= asked;
}

async function waitFor(news: Promise<unknown>[], time: number): Promise<void> {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise((done) => {
    timer = setTimeout(done, time);
  });
  // A message that starts the app asks before it is known whose records these are.
  const synced = auth.restored.then(() => syncWithServer({ atOnce: true }));
  await Promise.race([limit, Promise.allSettled([synced, ...news])]);
  clearTimeout(timer!);
}
