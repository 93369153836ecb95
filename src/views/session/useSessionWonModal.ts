import type { Session } from '@/domain/session/types';

/** The card with the result of a session. It isn't drawn yet. */
export const useSessionWonModal = () => ({
  showSessionWonModal: (_options: { session: Session; delayInMs?: number }): void => undefined,
});
