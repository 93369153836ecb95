import { getLatestTimelineElementWithSequentialRequirement, getStartDate } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { now, toDate, toWholeSeconds } from '@/domain/time';

/** When the newest entry, bust, cash-out or bag was, which what comes next in order has to follow. */
const getLatest = (session: Session) => getLatestTimelineElementWithSequentialRequirement(session)?.epoch;

/** The earliest moment that a picker offers for what comes next in order. */
export function getMinimumTime(session: Session): Date | undefined {
  const latest = getLatest(session);
  return latest === undefined ? undefined : toWholeSeconds(new Date(latest + 60_000));
}

/** A new event happens now, unless the one before it was entered ahead of time: then it follows that one. */
export function getDefaultTime(session: Session, secondsApart = 60): Date {
  const next = (getLatest(session) ?? Number.NEGATIVE_INFINITY) + secondsApart * 1000;
  return toWholeSeconds(new Date(Math.max(next, now().getTime())));
}

/** What is remembered once the session is over happened within it: a break that lasted to its end. */
export function getForgottenBreakStart(session: Session, end: string, minutes: number): Date {
  const latest = toDate(end).getTime() - minutes * 60_000;
  return toWholeSeconds(new Date(Math.max(latest, getStartDate(session).getTime() + 1000)));
}
