import * as Calendar from 'expo-calendar';
import type { CalendarChanges, CalendarEvent, WrittenEvent } from '@/domain/schedule';

/** The calendars that the device shows. */
export async function getCalendars(): Promise<{ id: string; title: string; isVisible: boolean }[]> {
  const calendars = await Calendar.getCalendars(Calendar.EntityTypes.EVENT);
  return calendars.map(({ id, title, isVisible }) => ({ id, title, isVisible: isVisible !== false }));
}

/** A calendar that stays on the device. Answers its id. */
export async function createCalendar(title: string): Promise<string> {
  const { id } = await Calendar.createCalendar({
    title,
    name: title,
    isSynced: true,
    isVisible: true,
    isPrimary: false,
    source: { isLocalAccount: true, name: 'Stackory', type: 'LOCAL' },
    accessLevel: Calendar.CalendarAccessLevel.OWNER,
    color: '#9333ea',
    ownerAccount: 'Stackory',
  });
  return id;
}

/** All that touch the time between the two moments. */
export async function getEvents(calendarId: string, from: number, to: number): Promise<WrittenEvent[]> {
  const calendar = await Calendar.ExpoCalendar.get(calendarId);
  const events = await calendar.listEvents(new Date(from), new Date(to));
  return events.map(({ id, title, startDate, endDate, notes }) => ({
    id,
    title,
    start: new Date(startDate).getTime(),
    end: new Date(endDate).getTime(),
    notes,
  }));
}

const toDetails = ({ title, start, end, timeZone }: CalendarEvent) => ({
  title,
  startDate: new Date(start),
  endDate: new Date(end),
  timeZone,
});

/** One after the other; the first that fails ends it. */
export async function writeEvents(
  calendarId: string,
  { added, changed, removed }: CalendarChanges,
): Promise<void> {
  const calendar = await Calendar.ExpoCalendar.get(calendarId);
  for (const event of added) {
    const { timeZone: endTimeZone, link: notes } = event;
    await calendar.createEvent({ ...toDetails(event), endTimeZone, notes });
  }
  for (const { id, event } of changed) {
    // The notes stay: the player may have written something beside the link.
    await (await Calendar.ExpoCalendarEvent.get(id)).update(toDetails(event));
  }
  for (const id of removed) await (await Calendar.ExpoCalendarEvent.get(id)).delete();
}
