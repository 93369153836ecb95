import { toDate, toISO } from '../time/index.ts';
import { getPauseMinutes, getPauseStart } from './duration.ts';
import { createBreakEvent } from './events.ts';
import type { BreakEvent, Moment, Session, SessionEvent } from './types.ts';

const MINUTE = 60_000;

type Times = Pick<Session, 'start' | 'end'>;
interface Span {
  from: number;
  to: number;
}
const spanOf = ({ start, end }: Times): Span => ({
  from: toDate(start).getTime() || Number.NEGATIVE_INFINITY,
  to: (end && toDate(end).getTime()) || Number.POSITIVE_INFINITY,
});

// Pickers leave the seconds out.
const isAsLong = (one: Span, other: Span) => Math.abs(one.to - one.from - (other.to - other.from)) < MINUTE;

/** How far all that happened in a session moves with it to another day, in milliseconds; 0 when it got other times. */
export function getShift(before: Times, after: Times): number {
  const [old, span] = [spanOf(before), spanOf(after)];
  const isElsewhere = span.from >= old.to || span.to <= old.from;
  const shift = span.from - old.from;
  return Number.isFinite(shift) && (isElsewhere || isAsLong(old, span)) ? shift : 0;
}

/** A moment within the session, after the session has moved. */
export function moveAlong<When extends Moment>(moment: When, before: Times, shift: number): When | string {
  const { from, to } = spanOf(before);
  const time = toDate(moment).getTime();
  return shift && time >= from && time <= to ? toISO(time + shift) : moment;
}

export const moveEntry = <Entry extends { timestamp: Moment }>(
  entry: Entry,
  before: Times,
  shift: number,
): Entry => (shift ? { ...entry, timestamp: moveAlong(entry.timestamp, before, shift) } : entry);

/**
 * The events of a session that got other times. No break that lay within it reaches out of it now. Those of older
 * records that were entered after the end stay as they are.
 */
export function fitBreaks(events: SessionEvent[], before: Times, after: Times): SessionEvent[] {
  const [old, span] = [spanOf(before), spanOf(after)];
  if (span.from <= old.from && span.to >= old.to) return events;
  const shift = getShift(before, after);
  return events.flatMap((event) => {
    if (event.type !== 'BREAK') return [event];
    const start = toDate(event.timestamp).getTime();
    if (!(start >= old.from && start < old.to)) return [event];
    const moved = shift ? { ...event, timestamp: toISO(start + shift) } : event;
    // Of the oldest breaks only the length is known.
    return event._isMigrated || isAsLong(old, span) ? [moved] : cutBreak(moved, start + shift, span);
  });
}

/** One that would have begun after the end never was; what it tells stays. */
function cutBreak(event: BreakEvent, start: number, { from, to }: Span): SessionEvent[] {
  const { minutes = 0, ...told } = event;
  const end = start + minutes * MINUTE;
  if (start >= from && end <= to) return [event];
  const left = Math.trunc((Math.min(end, to) - Math.max(start, from)) / MINUTE);
  if (left > 0) return [{ ...event, minutes: left, timestamp: start < from ? toISO(from) : event.timestamp }];
  return event.text || event.imgUris?.length ? [{ ...told, type: 'POST' }] : [];
}

/** It becomes a break; less than a minute is none. */
export function endPause(session: Session, until: Date): Session {
  const timestamp = getPauseStart(session);
  if (!timestamp) return session;
  const { pausedSince: _, ...played } = session;
  const minutes = getPauseMinutes(session, until);
  if (!minutes) return played;
  return { ...played, events: [...(session.events ?? []), createBreakEvent({ timestamp, minutes })] };
}
