import { settle } from '@/domain/lists';
import { rawProfit } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { useFireworks } from '@/ui/celebration';
import { useSessionWonModal } from '@/views/session';

/** It would go on record as all that was bought in being lost. */
export const NO_AMOUNT = 'Please enter a valid number as a cashout.';

/** Whether that result leaves a session in profit. `replaced` is what an earlier one, now corrected, had counted. */
export const isWonWith = (session: Session | undefined, result: number, replaced = 0): boolean =>
  session !== undefined && result !== 0 && settle(rawProfit(session) - replaced + result) > 0;

/** Fireworks, and then the card with the result. */
export function useCelebration(): (session: Session) => void {
  const { showFireworks } = useFireworks();
  const { showSessionWonModal } = useSessionWonModal();
  return (session) => {
    showFireworks();
    showSessionWonModal({ session, delayInMs: 1000 });
  };
}
