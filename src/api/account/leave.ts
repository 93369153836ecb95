import { auth } from '@/platform/identity';
import { log } from '@/platform/log';
import { store } from '@/state/store';
import { clearFcmState } from '../push';
import { handOver } from '../sync';

/** What fails is logged, and the next step is taken. */
async function attempt(step: () => Promise<unknown>) {
  try {
    await step();
  } catch (error) {
    log.warn('A step of signing out failed', error);
  }
}

async function leave(): Promise<boolean> {
  log.info('logging out');
  await attempt(clearFcmState);
  // Last, so that nothing changes between this and the end.
  try {
    await handOver();
  } catch (error) {
    log.error('Not signed out: changes would be lost', error);
    return false;
  }
  await attempt(auth.signOut);
  store.dispatch({ type: 'LOGOUT' });
  return true;
}

let leaving: Promise<boolean> | undefined;

/**
 * Leaves nothing of the account on this device but what the server never had. Never fails; only when the
 * player's changes can neither be sent nor kept does the account stay, and it answers no.
 */
export function logout(): Promise<boolean> {
  // A player who is quick to ask again may have signed in anew by the time that a second run ends.
  leaving ??= leave().finally(() => {
    leaving = undefined;
  });
  return leaving;
}

/** Ends the account with all that the server has of it. Fails when the server can't be asked. */
export async function deleteAccount(): Promise<void> {
  await auth.deleteAccount();
  store.dispatch({ type: 'LOGOUT' });
}
