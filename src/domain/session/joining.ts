import { type Copies, createJoining, getChangedAt, type Removal, type Stamped } from '../joining.ts';
import { none } from '../lists.ts';
import { isSame } from '../memo.ts';
import { isReadableSession } from '../readable.ts';
import { toDate } from '../time/index.ts';
import { endPause, getShift, moveAlong, moveEntry } from './breaks.ts';
import { isBreakEvent, isBustEvent, isCashoutEvent } from './events.ts';
import type { BreakEvent, Moment, Session, SessionEvent } from './types.ts';

const shape = {
  isReadable: isReadableSession,
  entries: ['expenses', 'events', 'bounties', 'photos', 'documentScanUrls'],
  references: ['hands', 'players'],
  together: [
    // A rate leads from one currency into another.
    ['currency', 'exchangeRateOverride', 'exchangeRateOverrideCurrency'],
    ['packageId', 'packageTournamentId'],
  ],
};
const { noteChange: noteLink, join } = createJoining<Session>(shape);
/** Who may see it is one choice. The link to a package adds its stakers, and leaves that choice alone. */
const { noteChange } = createJoining<Session>({
  ...shape,
  together: [...shape.together, ['public', 'showOnProfile', 'followerWhitelist']],
});

export function noteSessionChange(before: Session, after: Session): Session {
  const moved = (before.moved ?? 0) + getShift(before, after);
  const note = before.packageTournamentId === after.packageTournamentId ? noteChange : noteLink;
  return markMoved(before, note(before, moved === (after.moved ?? 0) ? after : { ...after, moved }));
}

/** Entries that got another time with their session were not changed themselves: what was taken out stays away. */
function markMoved(before: Session, session: Session): Session {
  const timesAt = ({ changed = {} }: Session) => Math.max(changed.start ?? 0, changed.end ?? 0);
  const at = timesAt(session);
  if (at === timesAt(before)) return session;
  return mapEntries(session, (entry) =>
    entry.changed?.timestamp === at ? { ...entry, changed: { ...entry.changed, moved: at } } : entry,
  );
}

function mapEntries(
  session: Session,
  change: <Entry extends Stamped & { timestamp: Moment }>(entry: Entry) => Entry,
): Session {
  const { expenses, events, bounties } = session;
  return {
    ...session,
    ...(expenses && { expenses: expenses.map(change) }),
    ...(events && { events: events.map(change) }),
    ...(bounties && { bounties: bounties.map(change) }),
  };
}

/** As all records are joined, but what both devices tell of the end or of a pause is one. */
export function joinSessions({ earlier, later }: Copies<Session>): Session {
  if (![later, earlier].every(isReadableSession)) return later;
  const isEarlierMovedLast = (earlier.changed?.moved ?? 0) > (later.changed?.moved ?? 0);
  const { moved } = isEarlierMovedLast ? earlier : later;
  const [movedLater, movedEarlier] = [moveTo(later, moved), moveTo(earlier, moved)];
  // Each as if it had known of the other's end.
  const copies = { earlier: endAs(movedEarlier, movedLater), later: endAs(movedLater, movedEarlier) };
  const joined = join(copies, findDoubles(copies));
  // It was paused on one device and ended on the other.
  const isPaused = ({ end, pausedSince }: Session) => Boolean(end && pausedSince);
  const isOver = isPaused(joined) && ![later, earlier].some(isPaused);
  const ended = isOver ? endPause(joined, toDate(joined.end!)) : joined;
  return isSame(ended, later) ? later : ended;
}

/**
 * The session with the other copy's end, or running again as that one does, if what it ended with was taken out there.
 */
function endAs(session: Session, other: Session): Session {
  const endings = session.events?.filter(isClosing(session)) ?? none;
  if (!endings.length || !endings.every(isGoneFrom(other))) return session;
  const { end: _, ...running } = session;
  const { end, changed } = other;
  const stamps = { ...session.changed, end: changed?.end ?? 0 };
  return { ...running, ...(end && { end }), changed: stamps };
}

/** What was entered while another device moved the session to another day moves along. */
function moveTo(session: Session, moved = 0): Session {
  const shift = moved - (session.moved ?? 0);
  if (!shift) return session;
  const along = mapEntries(session, (entry) => moveEntry(entry, session, shift));
  for (const name of ['start', 'end', 'pausedSince'] as const) {
    const moment = session[name];
    if (moment) along[name] = moveAlong(moment, session, shift);
  }
  return along;
}

/** Each is compared with each, and no evening has so many. */
const MOST_BREAKS = 200;
const breaksOf = (events: readonly SessionEvent[]) => events.filter(isBreakEvent).slice(0, MOST_BREAKS);

/**
 * Of what was entered on both devices about one fact, that which goes: a session ends once, with what was taken from the
 * table then, and a pause that was ended on both is one break.
 */
function findDoubles({ earlier, later }: Copies<Session>): Removal[] {
  const [own, other] = [getNews(later, earlier), getNews(earlier, later)];
  const [ownEnd, otherEnd] = [own.filter(isClosing(later)), other.filter(isClosing(earlier))];
  const isOtherLast = (earlier.changed?.end ?? 0) > (later.changed?.end ?? 0);
  const at = Math.max(later.lastUpdatedAt ?? 0, earlier.lastUpdatedAt ?? 0);
  const ends = ownEnd.length && otherEnd.length ? (isOtherLast ? ownEnd : otherEnd) : none;
  // Whichever copy is the later one, the same of the two goes. Play went on when the first device said so, unless the
  // player has corrected that: also the one that goes, on a device that hasn't heard of the other.
  const ownBreaks = breaksOf(own);
  const pauses = breaksOf(other).flatMap((event) => {
    const twin = ownBreaks.find((one) => isSamePause(one, event));
    if (!twin) return [];
    const [kept, { id }] = [event, twin].sort(byTrust) as [BreakEvent, BreakEvent];
    return { id, at: getChangedAt(kept) };
  });
  return [...ends.map(({ id }) => ({ id, at })), ...pauses];
}

/** What the other one doesn't have, and didn't take out either: what is gone can't be in the place of anything. */
function getNews({ events = none }: Session, other: Session): SessionEvent[] {
  const known = new Set(other.events?.map(({ id }) => id));
  const isGone = isGoneFrom(other);
  return events.filter((event) => !known.has(event.id) && !isGone(event));
}

function isGoneFrom({ removed = none }: Session) {
  const gone = new Map(removed.filter(({ isBack }) => !isBack).map(({ id, at }) => [id, at]));
  return (event: SessionEvent): boolean =>
    getChangedAt(event) <= (gone.get(event.id) ?? Number.NEGATIVE_INFINITY);
}

/** A correction may have given it another start: nobody rests twice at a time. */
function isSamePause(one: BreakEvent, other: BreakEvent): boolean {
  const [start, otherStart] = [secondOf(one.timestamp), secondOf(other.timestamp)];
  const isCorrected = [one, other].some(({ changed }) => changed?.timestamp);
  const lasts = ({ minutes = 0 }: BreakEvent) => 60 * minutes;
  const isBoth = start < otherStart + lasts(other) && otherStart < start + lasts(one);
  return start === otherStart || (isCorrected && isBoth);
}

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
