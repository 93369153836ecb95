import { intervalToDuration } from 'date-fns/intervalToDuration';
import { sum } from '../lists.ts';
import { memoizeByIdentity } from '../memo.ts';
import { fromISO, now, toDate, toISO } from '../time/index.ts';
import type { Moment, Session } from './types.ts';

const MINUTE = 60_000;

export const isFinished = ({ end }: Pick<Session, 'end'>): boolean => Boolean(end);
export { isFinished as finished };
export const running = (session: Pick<Session, 'end'>): boolean => !isFinished(session);

/** Infinite, as later than all others, where it can't be read. */
const startEpoch = memoizeByIdentity(({ start }: Pick<Session, 'start'>) => {
  const epoch = toDate(start).getTime();
  return Number.isNaN(epoch) ? Number.POSITIVE_INFINITY : epoch;
});

/** Now where it can't be read, like the end. */
export function getStartDate(session: Pick<Session, 'start'>): Date {
  const epoch = startEpoch(session);
  return Number.isFinite(epoch) ? new Date(epoch) : now();
}

export const getEndDate = ({ end }: Pick<Session, 'end'>): Date | undefined =>
  end ? fromISO(end) : undefined;

/** One that has ended was played, though the clock ran ahead when it began. */
export const isScheduled = (session: Pick<Session, 'start' | 'end'>): boolean =>
  !isFinished(session) && getStartDate(session) > now();

/** Newest first, of two. It calls none equal, by which engines sort a list in different ways: see `orderByStart`. */
export const sortSessionsByStart = (a: Pick<Session, 'start'>, b: Pick<Session, 'start'>): number =>
  startEpoch(a) < startEpoch(b) ? 1 : -1;

/** Newest first; of those that start together, the one added last. */
export const orderByStart = <Item extends Pick<Session, 'start'>>(sessions: readonly Item[]): Item[] =>
  sessions
    .toReversed()
    .sort((a, b) => Number(startEpoch(a) < startEpoch(b)) - Number(startEpoch(b) < startEpoch(a)));

/** A pause that began before the session did counts from its start on. */
export const getPauseStart = ({ pausedSince, start }: Session): string | undefined =>
  pausedSince && toDate(pausedSince) < toDate(start) ? start : pausedSince;

/** The whole minutes that the player had paused by then. */
export function getPauseMinutes(session: Session, until: Date): number {
  const start = getPauseStart(session);
  const pause = start ? until.getTime() - toDate(start).getTime() : 0;
  return Math.max(0, Math.trunc(pause / MINUTE) || 0);
}

/** Breaks and a pause that still lasts. */
export const getBreakMinutes = (session: Session): number =>
  sum(session.events, (event) => (event.type === 'BREAK' ? event.minutes : 0)) +
  (session.end ? 0 : getPauseMinutes(session, now()));

const YEAR_IN_MINUTES = 365 * 24 * 60;

/**
 * While a session runs, a break is entered as it begins, and a pasted phone number is none; in one that has ended,
 * nothing lasts longer than itself.
 */
export function hasRoomForBreaks(session: Session, addedMinutes = 0): boolean {
  const end = getEndDate(session);
  if (!end) return addedMinutes <= YEAR_IN_MINUTES;
  const minutes = getBreakMinutes(session) + addedMinutes;
  return minutes * MINUTE <= end.getTime() - getStartDate(session).getTime();
}

/** The pause or break that the player is in; a pause has no end yet. */
export function getBreak(session: Session | null | undefined): { start: Date; end?: Date } | undefined {
  if (session?.pausedSince) return { start: toDate(session.pausedSince) };
  for (const event of session?.events ?? []) {
    if (event.type !== 'BREAK') continue;
    const start = toDate(event.timestamp);
    const end = new Date(start.getTime() + (event.minutes ?? 0) * MINUTE);
    if (start < now() && end > now()) return { start, end };
  }
}

/** The playing time as it is now; never 0, since figures are divided by it. */
export function getSessionDurationWithoutBreaksInMillisecondsNonMemoized(session: Session): number {
  const end = getEndDate(session) ?? now();
  const gross = Math.max(1, end.getTime() - getStartDate(session).getTime());
  return Math.max(1, gross - getBreakMinutes(session) * MINUTE);
}

/** The same for lists and sums; that of a running session stands still until the session changes. */
export const getSessionDurationWithoutBreaksInMilliseconds: (session: Session) => number = memoizeByIdentity(
  getSessionDurationWithoutBreaksInMillisecondsNonMemoized,
);

export function minutesRunning(session: Session): number {
  const end = getEndDate(session) ?? now();
  const minutes = (end.getTime() - getStartDate(session).getTime()) / MINUTE;
  return Math.max(minutes - getBreakMinutes(session), 1);
}

/** A break as the oldest records kept it. */
export interface LegacyBreak {
  start?: Moment;
  end?: Moment;
}

/** 0 for a break that can't be read, which is handed to `onError`. */
export function getDurationForBreak({ start, end }: LegacyBreak, onError?: (error: unknown) => void): number {
  if (!start || !end) return 0;
  try {
    // Dates count in whole seconds, as they were written.
    const epoch = (moment: Moment) => toDate(typeof moment === 'string' ? moment : toISO(moment)).getTime();
    const length = epoch(end) - epoch(start);
    if (Number.isNaN(length)) throw new RangeError(`Unreadable break: ${JSON.stringify({ start, end })}`);
    return length;
  } catch (error) {
    onError?.(error);
    return 0;
  }
}

export const getTotalDurationForSessionBreaksInMilliseconds = (
  { breaks }: { breaks?: readonly LegacyBreak[] | null },
  onError?: (error: unknown) => void,
): number => sum(breaks, (one) => getDurationForBreak(one, onError));

/** Whole hours, also beyond a day. */
function split(milliseconds: number): { hours: number; minutes: number; seconds: number } {
  const seconds = Math.trunc(milliseconds / 1000);
  return {
    hours: Math.trunc(seconds / 3600),
    minutes: Math.trunc(seconds / 60) % 60,
    seconds: seconds % 60,
  };
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

const clock = (milliseconds: number) => {
  const { hours, minutes, seconds } = split(milliseconds);
  return [hours, minutes, seconds].map(twoDigits).join(':');
};

/** "26:03:04" */
export const getSessionDurationTextWithSecondsForLiveSession = (session: Session): string =>
  clock(getSessionDurationWithoutBreaksInMillisecondsNonMemoized(session));

/** "00:01:30", how far away the moment is. */
export const getTimeUntilDate = (moment: Moment): string =>
  clock(Math.abs(toDate(moment).getTime() - now().getTime()));

/** "26h3m" */
export function getSessionDurationTextReadable(session: Session): string {
  const { hours, minutes } = split(getSessionDurationWithoutBreaksInMillisecondsNonMemoized(session));
  return `${hours}h${minutes}m`;
}

/** "2:05" */
export function getSessionDurationText(session: Session): string {
  const { hours, minutes } = split(getSessionDurationWithoutBreaksInMilliseconds(session));
  return `${hours}:${twoDigits(minutes)}`;
}

/** "Playing for 2 hours 5 minutes", "Played 1 day 3 minutes" */
export function getRunningDurationLabel(session: Session): string {
  const { hours, minutes } = split(getSessionDurationWithoutBreaksInMillisecondsNonMemoized(session));
  const parts: [number, string][] = [
    [Math.trunc(hours / 24), 'day'],
    [hours % 24, 'hour'],
    [minutes, 'minute'],
  ];
  const words = parts
    .filter(([count]) => count > 0)
    .map(([count, unit]) => `${count} ${unit}${count > 1 ? 's' : ''}`);
  return `${isFinished(session) ? 'Played' : 'Playing for'} ${words.join(' ') || '1 minute'}`;
}

/** "2h5m"; months and minutes share their letter. */
export function getCompactRunningDurationLabel(session: Session): string {
  const {
    years,
    months,
    days,
    hours,
    minutes = 0,
    seconds = 0,
  } = intervalToDuration({
    start: 0,
    end: getSessionDurationWithoutBreaksInMillisecondsNonMemoized(session),
  });
  const long = [years && `${years}y`, months && `${months}m`, days && `${days}d`, hours && `${hours}h`]
    .filter(Boolean)
    .join('');
  if (minutes) return `${long}${minutes}m`;
  return long || `${seconds}s`;
}
