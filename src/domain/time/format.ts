import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInHours } from 'date-fns/differenceInHours';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { differenceInYears } from 'date-fns/differenceInYears';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { now, toDate } from './moments.ts';

type Moment = string | number | Date;

/** Has the parts that it has in UTC, wherever the device is. */
class UtcDate extends Date {}
for (const part of ['FullYear', 'Month', 'Date', 'Day', 'Hours', 'Minutes'] as const)
  UtcDate.prototype[`get${part}`] = Date.prototype[`getUTC${part}`];

const clocks = new Map<string, Intl.DateTimeFormat>();

/** What the clocks there show, read from their face: phones can't write how far they are ahead. */
function toZone(date: Date, timeZone: string): Date {
  let clock = clocks.get(timeZone);
  if (!clock) {
    clock = new Intl.DateTimeFormat('en-US', {
      timeZone,
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      hourCycle: 'h23',
    });
    clocks.set(timeZone, clock);
  }
  const [month, day, year, hour, minute] = clock.format(date).match(/\d+/g)!.map(Number);
  return new UtcDate(Date.UTC(year!, month! - 1, day, hour, minute));
}

/**
 * In the device's zone unless one is named ("Europe/Brussels"). An older phone doesn't know the latest names
 * ("Europe/Kyiv"): there its own zone has to do. With a zone, patterns for weeks ("w"), seconds ("ss") and offsets
 * ("xxx") write something wrong.
 */
export function formatDate(moment: Moment, pattern: string, timezone?: string | null): string {
  let date = toDate(moment);
  try {
    if (timezone) date = toZone(date, timezone);
  } catch {}
  return format(date, pattern);
}

export interface HumanReadableDateOptions {
  hideWeekday?: boolean;
  includeTime?: boolean;
  /** Replaces all of the usual form. */
  stringFormat?: string;
  timezone?: string | null;
}

/** "Mon, Mar 4", with the year where it isn't this one. What can't be read is handed to `onError` and is "". */
export function dateToHumanReadable(
  value: Moment | null | undefined,
  { hideWeekday, includeTime, stringFormat, timezone }: HumanReadableDateOptions = {},
  onError?: (error: unknown) => void,
): string {
  if (!value) return '';
  try {
    const date = toDate(value);
    const year = date.getFullYear() === now().getFullYear() ? '' : " ''yy";
    const usual = `${hideWeekday ? '' : 'EEE, '}MMM d${year}${includeTime ? " 'at' p" : ''}`;
    return formatDate(date, stringFormat ?? usual, timezone);
  } catch (error) {
    onError?.(error);
    return '';
  }
}

/** The largest unit that fits at least once, a minute for anything shorter. */
function distanceInOneUnit(start: Date, end: Date): [count: number, unit: string] {
  const days = differenceInDays(end, start);
  const counts: [number, string][] = [
    [differenceInYears(end, start), 'year'],
    [Math.trunc(days / 7), 'week'],
    [days, 'day'],
    [differenceInHours(end, start), 'hour'],
    [differenceInMinutes(end, start), 'minute'],
  ];
  return counts.find(([count]) => count > 0) ?? [1, 'minute'];
}

/** "5w" */
export function formatDistanceShortAndFuzzy(start: Date, end: Date, suffix = ''): string {
  const [count, unit] = distanceInOneUnit(start, end);
  return `${count}${unit[0]} ${suffix}`.trimEnd();
}

/** "5 weeks" */
export function formatDistanceFuzzy(start: Date, end: Date, suffix = ''): string {
  const [count, unit] = distanceInOneUnit(start, end);
  return `${count} ${unit}${count > 1 ? 's' : ''} ${suffix}`.trimEnd();
}

const PARTS = ['years', 'months', 'weeks', 'days', 'hours', 'minutes', 'seconds'] as const;
export type DurationParts = { [part in (typeof PARTS)[number]]?: number };

/** "2d 3h": the longer it lasts, the fewer units count. One that doesn't count leaves its blank. */
export function formatDistancePretty(duration: DurationParts): string {
  const { months = 0, days = 0 } = duration;
  const long = months > 1 || days > 7;
  const units: Partial<Record<keyof DurationParts, string>> = {
    months: ' months',
    days: long ? ' days' : 'd',
    hours: long ? undefined : 'h',
    minutes: long || days > 0 ? undefined : 'm',
  };
  return PARTS.filter((part) => duration[part])
    .map((part) => (units[part] ? `${duration[part]}${units[part]}` : ''))
    .join(' ');
}

/** The time of day. */
export const formatTime = (moment: Moment, timeFormat: string): string =>
  formatDate(moment, timeFormat === '12h' ? 'h:mm a' : 'HH:mm');

/** When something was posted, seen from now. */
export function formatPostDate(moment: Moment, onlyTime: boolean, timeFormat: string): string {
  const date = toDate(moment);
  const time = formatTime(date, timeFormat);
  if (onlyTime) return time;
  const minutes = differenceInMinutes(now(), date);
  if (minutes <= 0) return 'Now';
  if (minutes < 60) return `${minutes} min ago`;
  return isSameDay(date, now()) ? time : `${formatDate(date, "eee',' dd MMM")} at ${time}`;
}

/** "Yesterday at 21:30", "Friday at 21:30": a day of the last week, of which the player still knows the evening. */
export function formatRelativeDate(moment: Moment, timeFormat: string): string {
  const days = differenceInCalendarDays(toDate(moment), now());
  const near = new Map([
    [-1, 'Yesterday'],
    [0, 'Today'],
    [1, 'Tomorrow'],
  ]);
  const thisYear = toDate(moment).getFullYear() === now().getFullYear();
  const far = days < 0 && days > -7 ? 'EEEE' : `EEE, MMM d${thisYear ? '' : " ''yy"}`;
  return `${near.get(days) ?? formatDate(moment, far)} at ${formatTime(moment, timeFormat)}`;
}

/** "Mon Mar 4, 3:05 PM", with the year where it isn't this one. */
export const formatCardDate = (moment: Moment, timeFormat: string): string =>
  `${formatDate(moment, 'E PP').replace(`, ${now().getFullYear()}`, '')}, ${formatTime(moment, timeFormat)}`;
