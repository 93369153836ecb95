import { createBreakEvent, createCashoutEvent } from '../session';
import { anExpense, aSession } from '../session/aSession';
import type { Session } from '../session/types';
import { getSessionsInPeriod, PERIODS } from './periods';
import { CSV_COLUMNS, toSessionsCsv } from './sessionsCsv';

const now = new Date(2027, 2, 31, 12);
const toCsv = (sessions: Session[], columns = CSV_COLUMNS as readonly (typeof CSV_COLUMNS)[number][]) =>
  toSessionsCsv(sessions, columns, 'all', now, { packages: [] });

test('a session is a line of what the player chose', () => {
  const session = aSession({
    start: '2027-03-01T18:00:00Z',
    end: '2027-03-01T23:00:00Z',
    location: 'Aria',
    currency: 'USD',
    expenses: [anExpense(100), anExpense(20, { category: 'food' })],
    events: [
      createBreakEvent({ timestamp: '2027-03-01T20:00:00Z', minutes: 15 }),
      createCashoutEvent({ timestamp: '2027-03-01T23:00:00Z', amount: 250 }),
    ],
  });
  expect(toCsv([session, { ...session, end: undefined, location: undefined }])).toBe(
    `start;end;breakMinutes;location;currency;expenses;profit
2027-03-01T18:00:00Z;2027-03-01T23:00:00Z;15;Aria;USD;20;130
2027-03-01T18:00:00Z;;15;;USD;20;130`,
  );
  expect(toCsv([session], ['start', 'profit'])).toBe('start;profit\n2027-03-01T18:00:00Z;130');
  expect(toCsv([], ['start'])).toBe('start\n');
});

test.each([
  [[600, 400], 1094.8, 94.8], // 94.79999999999995
  [[100_000], 100_000.1, 0.1], // 0.10000000000582077
  [[12_345_678_901.25], 0, -12_345_678_901.25],
])('buy-ins of %j and a cash-out of %d are %d', (buyins, amount, profit) => {
  const events = [createCashoutEvent({ timestamp: '2027-03-01T23:00:00Z', amount })];
  const session = aSession({ expenses: buyins.map((buyin) => anExpense(buyin)), events });
  expect(toCsv([session], ['profit'])).toBe(`profit\n${profit}`);
});

test.each([
  ['Bob’s, upstairs', 'Bob’s, upstairs'],
  ['Aria; Las Vegas', '"Aria; Las Vegas"'],
  ['The "Rio"', '"The ""Rio"""'],
  ['Aria\nroom 2', '"Aria\nroom 2"'],
  ['=HYPERLINK("x";"y")', `"'=HYPERLINK(""x"";""y"")"`],
  ['+1 Club', "'+1 Club"],
  ['-', "'-"],
  ['@home', "'@home"],
  ['\t=1+1', "'\t=1+1"],
  ['\r=1+1', `"'\r=1+1"`],
  ['\n=1+1', `"'\n=1+1"`],
  ['＝1+1', "'＝1+1"],
])('the venue %s stays one field, and is no formula', (location, field) => {
  expect(toCsv([aSession({ location })], ['location'])).toBe(`location\n${field}`);
});

test.each([
  ['lastmonth', '2027-02-28'], // the last day of a shorter month
  ['last3months', '2026-12-31'],
  ['lastyear', '2026-03-31'],
] as const)('%s begins on %s, at the same time', (timespan, day) => {
  const starts = [`${day}T12:00:00`, `${day}T12:00:01`].map((start) => aSession({ start }));
  expect(toSessionsCsv(starts, ['start'], timespan, now, { packages: [] })).toBe(`start\n${day}T12:00:01`);
});

test.each([
  ['last_quarter', '2024-12-17', '2024-07-01', '2024-09-30'],
  ['last_month', '2025-01-15', '2024-12-01', '2024-12-31'],
  ['last_month', '2025-03-31', '2025-02-01', '2025-02-28'],
  ['this_year', '2025-01-01', '2025-01-01', '2025-12-31'],
] as const)('%s on %s is from %s to %s, both days whole', (name, today, first, last) => {
  const sessions = [`${first}T00:00:00`, `${last}T23:59:59`].map((start) => aSession({ start, end: start }));
  const period = PERIODS[name](new Date(`${today}T12:00:00`));
  expect(getSessionsInPeriod(sessions, period)).toEqual(sessions);
  expect([period.start, period.end]).toEqual([
    new Date(`${first}T00:00:00`),
    new Date(`${last}T23:59:59.999`),
  ]);
});
