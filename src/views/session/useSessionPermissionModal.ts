import type { Session } from '@/domain/session/types';

/** Where the player chooses who may see a session. It has nothing to choose yet. */
export const useSessionPermissionModal = () => ({
  showSessionPermissionModal: (_options: { session: Session }): void => undefined,
});
