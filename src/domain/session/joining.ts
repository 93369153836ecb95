import { createJoining, type Removal, type Stamped } from '../joining.ts';
import { none } from '../lists.ts';
import { isSame } from '../memo.ts';
import { isReadableSession } from '../readable.ts';
import { toDate } from '../time/index.ts';
import { endPause, getShift, moveAlong, moveEntry } from './breaks.ts';
import { isBreakEvent, isBustEvent, isCashoutEvent } from './events.ts';
import type { BreakEvent, Moment, Session, SessionEvent } from './types.ts';

const { noteChange, join } = createJoining<Session>({
  isReadable: isReadableSession,
  entries: ['expenses', 'events', 'bounties', 'photos', 'documentScanUrls'],
  references: ['hands', 'players'],
  together: [
    // A rate leads from one currency into another.
    ['currency', 'exchangeRateOverride', 'exchangeRateOverrideCurrency'],
    ['packageId', 'packageTournamentId'],
  ],
});

export function noteSessionChange(before: Session, after: Session): Session {
  const moved = (before.moved ?? 0) + getShift(before, after);
  return noteChange(before, moved === (after.moved ?? 0) ? after : { ...after, moved });
}

/** As all records are joined, but what both devices tell of the end or of a pause is one. */
export function joinSessions(later: Session, earlier: Session): Session {
  if (![later, earlier].every(isReadableSession)) return later;
  const isOtherMoved = (earlier.changed?.moved ?? 0) > (later.changed?.moved ?? 0);
  const { moved } = isOtherMoved ? earlier : later;
  const [own, other] = [moveTo(later, moved), moveTo(earlier, moved)];
  const joined = join(own, other, findDoubles(own, other));
  // It was paused on one device and ended on the other.
  const isPaused = ({ end, pausedSince }: Session) => Boolean(end && pausedSince);
  const isOver = isPaused(joined) && ![later, earlier].some(isPaused);
  const ended = isOver ? endPause(joined, toDate(joined.end!)) : joined;
  return isSame(ended, later) ? later : ended;
}

/** What was entered while another device moved the session to another day moves along. */
function moveTo(session: Session, moved = 0): Session {
  const shift = moved - (session.moved ?? 0);
  if (!shift) return session;
  const along: Session = { ...session };
  for (const name of ['start', 'end', 'pausedSince'] as const) {
    const moment = session[name];
    if (moment) along[name] = moveAlong(moment, session, shift);
  }
  const move = <Entry extends { timestamp: Moment }>(entry: Entry) => moveEntry(entry, session, shift);
  if (session.expenses) along.expenses = session.expenses.map(move);
  if (session.events) along.events = session.events.map(move);
  if (session.bounties) along.bounties = session.bounties.map(move);
  return along;
}

/**
 * One fact that was entered on both: the end of play holds with what was taken from the table then, and a pause that
 * was ended on both is one break.
 */
function findDoubles(later: Session, earlier: Session): Removal[] {
  const [own, other] = [getNews(later, earlier), getNews(earlier, later)];
  const [ownEnd, otherEnd] = [own.filter(isClosing(later)), other.filter(isClosing(earlier))];
  const isOtherLast = (earlier.changed?.end ?? 0) > (later.changed?.end ?? 0);
  const ends = ownEnd.length && otherEnd.length ? (isOtherLast ? ownEnd : otherEnd) : none;
  const breaks = new Map(own.filter(isBreakEvent).map((event) => [secondOf(event.timestamp), event]));
  // Whichever copy is the later one, the same of the two goes. Play went on when the first device said so, unless the
  // player has corrected that.
  const pauses = other.filter(isBreakEvent).flatMap((event) => {
    const twin = breaks.get(secondOf(event.timestamp));
    return twin ? [event, twin].sort(byTrust)[1]! : [];
  });
  const at = Math.max(later.lastUpdatedAt ?? 0, earlier.lastUpdatedAt ?? 0);
  return [...ends, ...pauses].map(({ id }) => ({ id, at }));
}

/** What the other one doesn't have, and didn't take out either: what is gone can't be in the place of anything. */
function getNews(
  { events = none }: Session,
  { events: known = none, removed = none }: Session,
): SessionEvent[] {
  const isGone = (event: SessionEvent) =>
    removed.some(({ id, at, isBack }) => id === event.id && !isBack && getChangedAt(event) <= at);
  return events.filter((event) => !known.some(({ id }) => id === event.id) && !isGone(event));
}

const getChangedAt = ({ changed = {} }: Stamped): number => Math.max(0, ...Object.values(changed));

const byTrust = (one: BreakEvent, other: BreakEvent) =>
  getChangedAt(other) - getChangedAt(one) ||
  (one.minutes ?? 0) - (other.minutes ?? 0) ||
  (one.id < other.id ? -1 : 1);

const secondOf = (moment: Moment): number => Math.trunc(toDate(moment).getTime() / 1000);

const isClosing =
  ({ end }: Session) =>
  (event: SessionEvent) =>
    (isCashoutEvent(event) || isBustEvent(event)) &&
    end !== undefined &&
    secondOf(event.timestamp) === secondOf(end);
