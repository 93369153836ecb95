import { CombinedGraphQLErrors } from '@apollo/client';
import { log } from '@/platform/log';
import { showToast } from '@/ui/toast';

/** The server tells why it refuses a deal. Other errors tell nothing to a player. */
export function showStakeFailure(error: unknown, title: string): void {
  log.info(title, error);
  showToast(
    CombinedGraphQLErrors.is(error)
      ? { type: 'error', title: error.message }
      : { type: 'error', title, message: 'Check your internet connection or try again later.' },
  );
}
