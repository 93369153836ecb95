import { formatISO } from 'date-fns/formatISO';
import { parseISO } from 'date-fns/parseISO';
import { sources } from '../sources.ts';

/**
 * The form that records keep. The engine reads it ten times as fast, which counts over thousands of sessions,
 * but takes 30 February for 1 March, so that the last days of a month are left to the exact way.
 */
const STORED = /^\d{4}-\d\d-(?:0[1-9]|1\d|2[0-8])T\d\d:\d\d:\d\d(?:\.\d{3})?(?:Z|[+-]\d\d:\d\d)$/;

/** Reads the forms that records hold: ISO-8601 text, epoch milliseconds, or a date as it is. */
export const toDate = (moment: string | number | Date): Date => {
  if (typeof moment === 'string') return STORED.test(moment) ? new Date(moment) : parseISO(moment);
  return moment instanceof Date ? moment : new Date(moment);
};

/** The form that records keep: the device's date and time to whole seconds, with its offset from UTC. */
export const toISO = (moment: string | number | Date): string => formatISO(toDate(moment));

/** For moments that a form takes: records keep no milliseconds, and a booking is found by its very moment. */
export const toWholeSeconds = (date: Date): Date => new Date(Math.floor(date.getTime() / 1000) * 1000);

/** Now, for anything that isn't readable text. */
export function fromISO(value: unknown): Date {
  const date = typeof value === 'string' ? toDate(value) : undefined;
  return date && !Number.isNaN(date.getTime()) ? date : now();
}

/** Without setting the seconds, which takes the first of two equal times when the clock is set back. */
export const toWholeMinutes = (date: Date): Date => new Date(Math.floor(date.getTime() / 60_000) * 60_000);

/** A date whose parts were set, at the second of two equal times if it was there before. */
export function keepOffset(changed: Date, before: Date): Date {
  const offset = before.getTimezoneOffset();
  const second = new Date(changed.getTime() + (offset - changed.getTimezoneOffset()) * 60_000);
  return second.getTimezoneOffset() === offset ? second : changed;
}

/** When a day begins on the device. Some clocks skip a midnight, for which phones take the hour before it. */
export function getStartOfDay(year: number, month: number, day = 1): Date {
  const [midnight, noon] = [new Date(year, month, day), new Date(year, month, day, 12)];
  return midnight.getDate() === noon.getDate() ? midnight : new Date(year, month, day, 1);
}

export const now = (): Date => new Date(sources.now());

/** The device's locale identifier: "en-US". */
export const getLocale = (): string => sources.locale();
