import type { CalendarChanges, WrittenEvent } from '@/domain/schedule';
import { sources } from '@/domain/sources';
import { openFile } from '../sharing';
import { toIcs } from './ics';

/** A page reaches no calendar. Whoever writes into one all the same gets a file for it. */
export const getCalendars = async (): Promise<{ id: string; title: string; isVisible: boolean }[]> => [];
export const createCalendar = async (title: string): Promise<string> => title;
export const getEvents = async (
  _calendarId: string,
  _from: number,
  _to: number,
): Promise<WrittenEvent[]> => [];

export async function writeEvents(title: string, { added }: CalendarChanges): Promise<void> {
  if (!added.length) return;
  const bytes = new TextEncoder().encode(toIcs(title, added, sources.now()));
  await openFile({ name: 'stackory.ics', type: 'text/calendar', bytes });
}
