import { getStartOfDay, keepOffset } from '@/domain/time';

const ORDER = ['year', 'month', 'day', 'hour', 'minute'] as const;
export type DatePart = (typeof ORDER)[number];

interface Bounds {
  min?: Date;
  max?: Date;
}

const read = (date: Date): Record<DatePart, number> => ({
  year: date.getFullYear(),
  month: date.getMonth(),
  day: date.getDate(),
  hour: date.getHours(),
  minute: date.getMinutes(),
});

const daysIn = (year: number, month: number) => getStartOfDay(year, month + 1, 0).getDate();

export function keepWithin(date: Date, { min, max }: Bounds): Date {
  if (min && date < min) return min;
  return max && date > max ? max : date;
}

/** What a wheel offers for one part of a date while the parts before it stay as they are. */
export function listValues(part: DatePart, date: Date, { min, max }: Bounds): number[] {
  const now = read(date);
  const [lowest, highest] = {
    year: [Math.min(1970, now.year), Math.max(new Date().getFullYear() + 10, now.year)] as const,
    month: [0, 11] as const,
    day: [1, daysIn(now.year, now.month)] as const,
    hour: [0, 23] as const,
    minute: [0, 59] as const,
  }[part];
  const before = ORDER.slice(0, ORDER.indexOf(part));
  const isAtEdge = (edge: Date) =>
    before.every((earlier) => read(edge)[earlier] === now[earlier]) &&
    // The hour in which the clock is set back comes twice.
    (part !== 'minute' || edge.getTimezoneOffset() === date.getTimezoneOffset());
  const from = min && isAtEdge(min) ? read(min)[part] : lowest;
  const to = max && isAtEdge(max) ? read(max)[part] : highest;
  const values = Array.from({ length: Math.max(1, to - from + 1) }, (_, step) => from + step);
  // In the night in which the clock is set ahead it leaves one out.
  const exists = (hour: number) => new Date(now.year, now.month, now.day, hour).getHours() === hour;
  return part === 'hour' ? values.filter(exists) : values;
}

/** The date with one part changed; a day that the month lacks becomes its last. */
export function changePart(date: Date, part: DatePart, value: number, bounds: Bounds): Date {
  const parts = read(date);
  parts[part] = value;
  const { year, month, day, hour, minute } = parts;
  const changed = new Date(date);
  changed.setFullYear(year, month, Math.min(day, daysIn(year, month)));
  changed.setHours(hour, minute);
  return keepWithin(keepOffset(changed, date), bounds);
}

export const getPart = (date: Date, part: DatePart): number => read(date)[part];
