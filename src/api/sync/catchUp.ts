import { syncWithServer } from './syncWithServer';

/** How long somebody who has pressed a button waits for a slow network. */
const PATIENCE = 4000;

/**
 * Brings the records up to date with what other devices did, and waits for other news besides. Goes on without them
 * where there is no network. Never fails.
 */
export async function catchUp(...news: Promise<unknown>[]): Promise<void> {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise((done) => {
    timer = setTimeout(done, PATIENCE);
  });
  await Promise.race([limit, Promise.allSettled([syncWithServer({ atOnce: true }), ...news])]);
  clearTimeout(timer!);
}
