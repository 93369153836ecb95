import { isSameDay } from 'date-fns/isSameDay';
import { subHours } from 'date-fns/subHours';
import { getBreak, getEndDate, getStartDate } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { formatDate, now, toDate, toISO } from '@/domain/time';
import { dateToHumanReadable, type Figures } from '@/state/figures';

/** "Mar 4, 8:00 PM - 3:10 AM": a night counts with the evening that it began on. */
export function getDateLine(session: Session, { formatTimeForLocale }: Figures): string {
  const start = getStartDate(session);
  const end = getEndDate(session);
  const day = formatDate(start, 'MMM d yyyy').replace(` ${now().getFullYear()}`, '');
  const line = `${day}, ${formatTimeForLocale(start)}`;
  if (!end) return line;
  const endDay = isSameDay(subHours(end, 6), start) ? '' : `${formatDate(end, 'MMM d')}, `;
  return `${line} - ${endDay}${formatTimeForLocale(end)}`;
}

/** What the player is told during a break or a pause. */
export function getBreakLines(session: Session): string[] | undefined {
  const pause = !session.end && getBreak(session);
  if (!pause) return undefined;
  const stringFormat = isSameDay(pause.start, now()) ? 'p' : 'p (MMM d)';
  const write = (date: Date) => dateToHumanReadable(date, { stringFormat });
  return pause.end
    ? ['Currently on break', `${write(pause.start)} - ${write(pause.end)}`]
    : [`Paused since ${write(pause.start)}`];
}

/** On a break, the session as it stood when the break began: the time played stands still. */
export function asPlayed(session: Session): Session {
  const start = !session.end && getBreak(session)?.start;
  if (!start) return session;
  const { pausedSince, ...played } = session;
  const events = session.events?.filter(
    ({ type, timestamp }) => type !== 'BREAK' || toDate(timestamp) < start,
  );
  return { ...played, events, end: toISO(start) };
}
