import { auth } from '@/platform/identity';
import { log } from '@/platform/log';
import { clearFcmState } from '../push';
import { forget, handOver } from '../sync';

/** What fails is logged, and the next step is taken. */
async function attempt(step: () => Promise<unknown>) {
  try {
    await step();
  } catch (error) {
    log.warn('A step of leaving the account failed', error);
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
  return true;
}

let leaving: Promise<boolean> | undefined;

/**
 * Leaves nothing of the account on this device but a file with what the server never had. Never fails; only when
 * the player's changes can neither be sent nor kept does the account stay, and it answers no.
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
  const uid = auth.getState().user?.uid;
  await auth.deleteAccount();
  if (uid) await attempt(() => forget(uid));
}
