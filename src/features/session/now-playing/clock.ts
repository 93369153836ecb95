import {
  getBreak,
  getSessionDurationTextWithSecondsForLiveSession,
  getTimeUntilDate,
  isScheduled,
} from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { asPlayed } from '../sessionTimes';

/** The time played, or what is left of a break that ends by itself. */
export function getClock(session: Session): string {
  if (isScheduled(session)) return '00:00:00';
  const end = getBreak(session)?.end;
  if (end) return getTimeUntilDate(end);
  return getSessionDurationTextWithSecondsForLiveSession(asPlayed(session));
}
