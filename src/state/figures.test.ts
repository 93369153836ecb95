import { reported } from '@/platform/crash-reports/double';
import { dateToHumanReadable, formatTimeForLocale } from './figures';

test('an unreadable date is shown as nothing, and reported', () => {
  expect(dateToHumanReadable('soon')).toBe('');
  expect(reported).toHaveLength(1);
});

test('times are in the twelve-hour form until the player chooses', () => {
  expect(formatTimeForLocale(new Date(2024, 2, 4, 15, 5))).toBe('3:05 PM');
});
