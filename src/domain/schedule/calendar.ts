import { shortenTournamentName } from './names.ts';

/** A tournament day that the player has marked. */
export interface MarkedDay {
  reference: string;
  name: string;
  /** Its label within the tournament: "1A". */
  day?: string | null;
  startDateEpoch: number;
  timezoneIana: string;
}

/** An event as the app writes it into a calendar. Moments are epoch milliseconds. */
export interface CalendarEvent {
  title: string;
  start: number;
  end: number;
  timeZone: string;
  /** Opens the app, and tells which day the event stands for. */
  link: string;
}

/** An event as it stands in the calendar, where the player may have changed it. */
export interface WrittenEvent {
  id: string;
  title: string;
  start: number;
  end: number;
  notes?: string | null;
}

export interface CalendarChanges {
  added: CalendarEvent[];
  changed: { id: string; event: CalendarEvent }[];
  /** Their ids. */
  removed: string[];
}

const LINK = 'stackory://tournament-day/';
// No secret: it only makes references look alike. With another one every event would be written anew.
const KEY = 'stackory-game-days!';

const xorEncrypt = (text: string): string =>
  Array.from({ length: text.length }, (_, at) =>
    (text.charCodeAt(at) ^ KEY.charCodeAt(at % KEY.length)).toString(16).padStart(2, '0'),
  ).join('');

// Nobody knows when a day ends: this is how long one usually is.
const LENGTH = 8 * 60 * 60 * 1000;

const toEvent = ({ reference, name, day, startDateEpoch, timezoneIana }: MarkedDay): CalendarEvent => ({
  title: [shortenTournamentName(name), day && `Day ${day}`].filter(Boolean).join(' - '),
  start: startDateEpoch,
  end: startDateEpoch + LENGTH,
  timeZone: timezoneIana,
  link: LINK + xorEncrypt(reference),
});

/** The whole link: that of one day may begin like that of another. */
const findLink = (notes: string | null | undefined) =>
  notes?.match(/stackory:\/\/tournament-day\/[0-9a-f]+/)?.[0];

/**
 * What is to be done so that the calendar shows the marked days. `events` are those that it has between the two
 * moments; what the player wrote there is left alone.
 */
export function compareWithCalendar(
  days: readonly MarkedDay[],
  events: readonly WrittenEvent[],
  from: number,
  to: number,
): CalendarChanges {
  const wanted = new Map(days.map(toEvent).map((event) => [event.link, event]));
  const written = new Map<string, WrittenEvent>();
  const removed: string[] = [];
  for (const event of events) {
    const link = findLink(event.notes);
    if (!link) continue;
    if (!written.has(link)) written.set(link, event);
    // One that only ends within the time stands for a day that the schedule no longer tells of.
    if (!wanted.has(link) && event.start >= from) removed.push(event.id);
  }

  const changes: CalendarChanges = { added: [], changed: [], removed };
  for (const event of wanted.values()) {
    const old = written.get(event.link);
    if (!old) {
      // Events outside of that time can't be seen: each run would add them again.
      if (event.start >= from && event.start <= to) changes.added.push(event);
    } else if (old.title !== event.title || old.start !== event.start || old.end !== event.end) {
      changes.changed.push({ id: old.id, event });
    }
  }
  return changes;
}
