import type { CalendarChanges, CalendarEvent, WrittenEvent } from '@/domain/schedule';

interface Kept {
  id: string;
  title: string;
  isVisible: boolean;
  events: WrittenEvent[];
}

/** The device's calendars, for tests to read and fill. */
export const calendars: Kept[] = [];
/** Without it nothing can be read or written. */
export const permission = { isGranted: true };

function find(calendarId: string): Kept {
  if (!permission.isGranted) throw new Error('No permission');
  return calendars.find(({ id }) => id === calendarId)!;
}

export async function getCalendars(): Promise<{ id: string; title: string; isVisible: boolean }[]> {
  find('');
  return calendars;
}

export async function createCalendar(title: string): Promise<string> {
  calendars.push({ id: title, title, isVisible: true, events: [] });
  return title;
}

export const getEvents = async (calendarId: string, from: number, to: number): Promise<WrittenEvent[]> =>
  find(calendarId).events.filter(({ start, end }) => end >= from && start <= to);

const toDetails = ({ title, start, end }: CalendarEvent) => ({ title, start, end });

export async function writeEvents(
  calendarId: string,
  { added, changed, removed }: CalendarChanges,
): Promise<void> {
  const { events } = find(calendarId);
  for (const event of added) events.push({ ...toDetails(event), id: event.link, notes: event.link });
  for (const { id, event } of changed) Object.assign(events.find((one) => one.id === id)!, toDetails(event));
  for (const id of removed)
    events.splice(
      events.findIndex((one) => one.id === id),
      1,
    );
}
