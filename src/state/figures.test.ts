import { reported } from '@/platform/crash-reports/double';
import { dateToHumanReadable, getFigures } from './figures';
import { store } from './store';

test('an unreadable date is shown as nothing, and reported', () => {
  expect(dateToHumanReadable('soon')).toBe('');
  expect(reported).toHaveLength(1);
});

test('times are in the twelve-hour form until the player chooses', () => {
  const { formatTimeForLocale } = getFigures(store.getState());
  expect(formatTimeForLocale(new Date(2024, 2, 4, 15, 5))).toBe('3:05 PM');
});
