import { now } from '../time/index.ts';
import { countDays, getToday, toDay } from './days.ts';

const writeDays = (count: number) => `${count} day${count > 1 ? 's' : ''}`;

/** Where a festival stands in time, seen from the device. */
export function getFestivalDateDescription(start: Date, end: Date): string {
  if (end < now()) return 'Finished';
  const hasBegun = start <= now();
  const days = countDays(getToday(), toDay(hasBegun ? end : start));
  if (hasBegun) return days > 0 ? `${writeDays(days)} left` : 'Ends today';
  return days > 0 ? `Starts in ${writeDays(days)}` : 'Starts today';
}

export function getFestivalDateDescriptionIconName(start: Date, end: Date) {
  if (end < now()) return 'History';
  return start > now() ? 'Start' : 'Loading';
}

/** Nothing where the organiser doesn't tell. */
export function getReentriesText(maxReEntries: number | null | undefined): string | undefined {
  if (typeof maxReEntries !== 'number' || maxReEntries < 0) return undefined;
  if (maxReEntries > 10) return 'unl. re-entry';
  if (maxReEntries === 0) return 'freezeout';
  return maxReEntries === 1 ? '1 re-entry' : `${maxReEntries} re-entries`;
}
