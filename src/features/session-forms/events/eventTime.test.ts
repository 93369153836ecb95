import { anExpense, aSession } from '@/domain/session/aSession';
import { sources } from '@/domain/sources';
import { getDefaultTime, getMinimumTime } from './eventTime';
import { isWonWith } from './result';

const at = (time: string) => new Date(`2024-06-01T${time}Z`);
const sessionWithEntryAt = (time: string) =>
  aSession({ expenses: [anExpense(500, { id: 'entry', timestamp: at(time).toISOString() })] });

test.each([
  ['20:00:00', 60, '21:00:00'],
  ['20:59:30', 60, '21:00:30'],
  ['22:00:00', 60, '22:01:00'],
  ['22:00:00', 1, '22:00:01'],
])('after an entry at %s a new event, %d seconds apart, is at %s', (entry, apart, time) => {
  sources.now = () => at('21:00:00').getTime() + 400;
  expect(getDefaultTime(sessionWithEntryAt(entry), apart)).toEqual(at(time));
});

test('what comes next in order is a minute later at least', () => {
  expect(getMinimumTime(sessionWithEntryAt('20:00:00'))).toEqual(at('20:01:00'));
});

test.each([
  [600, 0, true],
  [500, 0, false],
  [0, 0, false],
  // 400 had been cashed out; corrected to 450, the 500 bought in are still not back.
  [450, 400, false],
])('cashing out %d in place of %d wins: %s', (result, replaced, isWon) => {
  const events = [{ id: 'x', type: 'CASHOUT', amount: replaced, timestamp: '' } as const];
  expect(isWonWith({ ...sessionWithEntryAt('20:00:00'), events }, result, replaced)).toBe(isWon);
});
