import type { Hand } from '../hand/types.ts';
import { memoizeByIdentity } from '../memo.ts';
import { toDate, toISO, toWholeSeconds } from '../time/index.ts';
import type { Bounty, BreakEvent, Expense, Session, SessionEvent } from './types.ts';

/** One row of a session's history. `epoch` is its moment in milliseconds. */
export type TimelineElement = { epoch: number } & (
  | { type: 'EVENT'; item: SessionEvent }
  | { type: 'EXPENSE'; item: Expense }
  | { type: 'BOUNTY'; item: Bounty }
  | { type: 'HAND'; item: Hand }
);
/** Newest first: what comes before an index in time stands after it. */
export type Timeline = readonly TimelineElement[];

const endOf = ({ timestamp, minutes = 0 }: BreakEvent) => toDate(timestamp).getTime() + minutes * 60_000;

/** A break that begins with the bust is the time away after it. */
const newestFirst = (elements: TimelineElement[]) =>
  elements.sort((a, b) => b.epoch - a.epoch || Number(isBreak(b)) - Number(isBreak(a)));

export function getTimelineElements(
  session: Session | null | undefined,
  hands: readonly Hand[] = [],
): TimelineElement[] {
  if (!session) return [];
  const epochOf = ({ timestamp }: { timestamp: string | number | Date }) => toDate(timestamp).getTime();
  const handsById = new Map(hands.map((hand) => [hand.id, hand]));
  const timeline = newestFirst([
    ...(session.events ?? []).map((item) => ({ type: 'EVENT', item, epoch: epochOf(item) }) as const),
    ...session.expenses.map((item) => ({ type: 'EXPENSE', item, epoch: epochOf(item) }) as const),
    ...(session.bounties ?? []).map((item) => ({ type: 'BOUNTY', item, epoch: epochOf(item) }) as const),
    ...session.hands.flatMap((id) => {
      const item = handsById.get(id);
      return item ? [{ type: 'HAND', item, epoch: epochOf(item) } as const] : [];
    }),
  ]);
  // The night between two days stands where play goes on.
  return newestFirst(
    timeline.map((element, index) => {
      if (!isBreak(element) || getBreakVisualizationMethod(timeline, index) !== 'night') return element;
      const epoch = endOf(element.item);
      return { type: 'EVENT', item: { ...element.item, timestamp: toISO(epoch) }, epoch };
    }),
  );
}

const isBreak = (element: TimelineElement): element is TimelineElement & { item: BreakEvent } =>
  element.type === 'EVENT' && element.item.type === 'BREAK';

const isEvent = (element: TimelineElement | undefined, type: SessionEvent['type']): boolean =>
  element?.type === 'EVENT' && element.item.type === type;

const isEntry = (element: TimelineElement | undefined): boolean =>
  element?.type === 'EXPENSE' && element.item.category === 'rebuy';

/** Entries and what ends them must follow each other in time. */
export const isElementSequentiallyBound = (element: TimelineElement): boolean =>
  isEntry(element) ||
  (element.type === 'EVENT' && element.item.type !== 'BREAK' && element.item.type !== 'POST');

/** For each element the nearest one of a kind that stands before it. */
function findPrevious(elements: Timeline, isSought: (element: TimelineElement) => boolean) {
  let last: TimelineElement | undefined;
  return elements.map((element) => {
    const found = last;
    if (isSought(element)) last = element;
    return found;
  });
}

/** What is nearest to each element in time. Others may share a session with thousands of breaks, and all of them ask. */
const findNearest = memoizeByIdentity((timeline: Timeline) => {
  const oldestFirst = [...timeline].reverse();
  return {
    later: findPrevious(timeline, isElementSequentiallyBound),
    earlier: findPrevious(oldestFirst, isElementSequentiallyBound).reverse(),
    earlierOrBreak: findPrevious(
      oldestFirst,
      (each) => isBreak(each) || isElementSequentiallyBound(each),
    ).reverse(),
  };
});

export const getLatestTimelineElementWithSequentialRequirement = (
  session: Session,
): TimelineElement | undefined => getTimelineElements(session).find(isElementSequentiallyBound);

/** "night": between two days of a tournament. "away": between a bust and the next entry. */
type BreakVisualizationMethod = 'normal' | 'none' | 'night' | 'away';

/** Some breaks only fill a gap between two updates. */
export const isBreakDrawn = (method: string | null | undefined): boolean =>
  method !== 'none' && method !== 'away';

export function getBreakVisualizationMethod(timeline: Timeline, index: number): BreakVisualizationMethod {
  const element = timeline[index];
  if (!element || !isBreak(element)) return 'normal';
  if (element.item.minutes === 0) return 'none';

  const { later, earlier, earlierOrBreak } = findNearest(timeline);
  if (isEvent(earlier[index], 'BAGGED')) return isEvent(earlierOrBreak[index], 'BREAK') ? 'normal' : 'night';
  return isEvent(earlier[index], 'BUSTED') && isEntry(later[index]) ? 'away' : 'normal';
}

/** When the session ended by its history; nothing while the player is still in. */
export function getDerivedEndDateFromTimeline(
  timeline: Timeline,
  startIndex = 0,
  breakEnd?: Date,
): Date | undefined {
  let end = breakEnd;
  // The oldest element is the first buy-in.
  for (const element of timeline.slice(startIndex, -1)) {
    if (isBreak(element)) end = new Date(endOf(element.item));
    else if (isEvent(element, 'BUSTED') || isEvent(element, 'CASHOUT')) {
      return end ?? new Date(element.epoch);
    } else if (element.type === 'EVENT' || isEntry(element)) return undefined;
    // Only a break right after the end prolongs it.
    else end = undefined;
  }
}

/** The same without the items of those ids, as ISO-8601 text. */
export function getDerivedEndDate(session: Session, withoutIds: readonly string[] = []): string | undefined {
  const isLeft = ({ type, item }: TimelineElement) => type === 'BOUNTY' || !withoutIds.includes(item.id!);
  const end = getDerivedEndDateFromTimeline(getTimelineElements(session).filter(isLeft));
  return end && toISO(end);
}

/** The time away between the end of the session and that entry, which opened it again. */
export function getBreakIdForReEntryId(timeline: Timeline, reEntryId: string): string | undefined {
  const index = timeline.findIndex(({ type, item }) => type === 'EXPENSE' && item.id === reEntryId);
  const end = findNearest(timeline).earlier[index];
  // An earlier break of a session that ran on is none of its own.
  if (index < 0 || !(isEvent(end, 'BUSTED') || isEvent(end, 'CASHOUT'))) return undefined;
  return timeline.slice(index, timeline.indexOf(end!)).find(isBreak)?.item.id;
}

/** The day of the tournament that the player is on. */
export function getCurrentDayName(session: Session): string | undefined {
  for (const element of getTimelineElements(session)) {
    if (isEvent(element, 'POST') || isEvent(element, 'CASHOUT')) continue;
    if ('dayName' in element.item && element.item.dayName) return element.item.dayName;
  }
}

interface Pictured {
  imgUris?: readonly unknown[] | null;
}

/** How many rows a collapsed timeline shows: up to 8, and fewer when they have pictures. */
export function getMaxCollapsedIndex(
  source: Timeline | { events?: readonly (Pictured | SessionEvent)[] | null },
): number {
  const items = 'length' in source ? source.map(({ item }) => item) : (source.events ?? []);
  let pictures = 0;
  const full = items.findIndex((item) => {
    pictures += (item as Pictured).imgUris?.length ?? 0;
    return pictures >= 4;
  });
  return Math.min(8, full < 0 ? items.length : Math.max(full + 1, 3));
}

/**
 * Bookings on a venue's balance are known by their moment, so that no two elements of a session may share one.
 * `ids` are the elements that get the moment; one that keeps its second keeps its moment.
 */
export function findFreeMoment(session: Session, time: Date, ...ids: (string | undefined)[]): Date {
  const taken = new Set<number>();
  const own = new Set<number>();
  for (const { item, epoch } of getTimelineElements(session)) {
    (ids.includes(item.id) ? own : taken).add(toWholeSeconds(new Date(epoch)).getTime());
  }
  let free = toWholeSeconds(time).getTime();
  while (taken.has(free) && !own.has(free)) free += 1000;
  return new Date(free);
}
