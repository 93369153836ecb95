import type { CalendarEvent } from '@/domain/schedule';

const toText = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');
const toTime = (moment: number) => new Date(moment).toISOString().replace(/[-:]|\.\d+/g, '');

/** The text of a file that every calendar program can take in. */
export const toIcs = (title: string, events: readonly CalendarEvent[], now: number): string =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Stackory//Schedule//EN',
    `X-WR-CALNAME:${toText(title)}`,
    ...events.flatMap(({ title, start, end, link }) => [
      'BEGIN:VEVENT',
      `UID:${link}`,
      `DTSTAMP:${toTime(now)}`,
      `DTSTART:${toTime(start)}`,
      `DTEND:${toTime(end)}`,
      `SUMMARY:${toText(title)}`,
      `URL:${link}`,
      'END:VEVENT',
    ]),
    'END:VCALENDAR',
    '',
  ].join('\r\n');
