import { say } from '@/i18n/phrases';
import { RequestError } from '@/platform/http';

/** Set by the sync, which comes after the first screen. */
export const changes: { send?: () => Promise<void> } = {};

/** Before the server writes something from what it has. */
export async function sendFirst(): Promise<void> {
  try {
    await changes.send!();
  } catch {
    throw new RequestError('changes-not-sent', say('Your last changes could not be sent. Please try again.'));
  }
}
