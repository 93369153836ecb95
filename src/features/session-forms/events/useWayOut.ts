import type { Session } from '@/domain/session/types';
import { useOpenInTab } from '@/navigation';

interface WayHere {
  session: Session;
  navigateToSessionOnComplete?: boolean;
}

/** Where an event's form leads when it has saved: on to its session if the way here asks for it, else back. */
export function useWayOut({ session, navigateToSessionOnComplete }: WayHere) {
  const openInTab = useOpenInTab();
  return navigateToSessionOnComplete ? () => openInTab('Live', { sessionId: session.id }) : undefined;
}
