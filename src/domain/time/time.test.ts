import { sources } from '../sources.ts';
import {
  type DurationParts,
  dateToHumanReadable,
  formatCardDate,
  formatDate,
  formatDistanceFuzzy,
  formatDistancePretty,
  formatDistanceShortAndFuzzy,
  formatPostDate,
  formatRelativeDate,
  formatTime,
  fromISO,
  getStartOfDay,
  getStreakWeekForDate,
  getStreakWeekForSession,
  keepOffset,
  toISO,
  toWholeMinutes,
} from './index.ts';

const monday = new Date(2024, 2, 4, 15, 5, 9, 700);
const setNow = (date: Date) => {
  sources.now = () => date.getTime();
};
beforeEach(() => setNow(new Date(2024, 5, 1)));

test.each([
  [monday, '2024-03-04T15:05:09'],
  [new Date(2024, 6, 1, 0, 30), '2024-07-01T00:30:00'],
])('records keep the time of the device with its offset, summer or winter: %s', (date, local) => {
  const text = toISO(date);
  expect(text).toMatch(
    date.getTimezoneOffset() === 0 ? `${local}Z` : new RegExp(`^${local}[+-]\\d\\d:\\d\\d$`),
  );
  expect(new Date(text).getTime()).toBe(date.setMilliseconds(0));
});

test('text is read as the moment it names, anything else as now', () => {
  expect(fromISO('2024-03-31T03:00:00+02:00').getTime()).toBe(Date.UTC(2024, 2, 31, 1));
  expect(fromISO('2024-03-04T15:05:09')).toEqual(new Date(2024, 2, 4, 15, 5, 9));
  for (const value of [undefined, '', 5, 'soon', '2024-13-45', '2024-02-30T00:00:00Z'])
    expect(fromISO(value)).toEqual(new Date(2024, 5, 1));
});

test.each([
  '2026-11-01T05:30:00Z', // 1:30 comes twice in New York,
  '2026-11-01T06:30:00Z',
  '2026-10-25T00:30:00Z', // and 2:30 in Brussels
  '2026-10-25T01:30:00Z',
])('while the clock is set back, %s stays itself in a form', (text) => {
  const moment = new Date(text);
  expect(toWholeMinutes(new Date(moment.getTime() + 59_999))).toEqual(moment);
  const written = new Date(moment);
  written.setHours(moment.getHours(), moment.getMinutes());
  expect(keepOffset(written, moment)).toEqual(moment);
  const hourBefore = new Date(moment);
  hourBefore.setHours(moment.getHours() - 1);
  expect(keepOffset(hourBefore, moment)).toEqual(hourBefore);
});

describe('a readable date', () => {
  const fail = (error: unknown) => {
    throw error;
  };

  test('names the year only where it is another one', () => {
    expect(dateToHumanReadable(monday, {}, fail)).toBe('Mon, Mar 4');
    expect(dateToHumanReadable(toISO(monday), { hideWeekday: true, includeTime: true }, fail)).toBe(
      'Mar 4 at 3:05 PM',
    );
    setNow(new Date(2025, 0, 1));
    expect(dateToHumanReadable(monday, { includeTime: true }, fail)).toBe("Mon, Mar 4 '24 at 3:05 PM");
    expect(formatCardDate(monday, '24h')).toBe('Mon Mar 4, 2024, 15:05');
  });

  test.each([
    [new Date(2024, 2, 5, 0, 10), 'Yesterday at 15:05'],
    [new Date(2024, 2, 4, 0, 10), 'Today at 15:05'],
    [new Date(2024, 2, 3, 23, 50), 'Tomorrow at 15:05'],
    [new Date(2024, 2, 10, 23, 50), 'Monday at 15:05'],
    [new Date(2024, 2, 11), 'Mon, Mar 4 at 15:05'],
    [new Date(2024, 1, 28), 'Mon, Mar 4 at 15:05'],
    [new Date(2025, 0, 1), "Mon, Mar 4 '24 at 15:05"],
  ])('can be told as seen from %s', (from, text) => {
    setNow(from);
    expect(formatRelativeDate(monday, '24h')).toBe(text);
  });

  test('can be told in another zone', () => {
    const options = { stringFormat: 'd MMM HH:mm', timezone: 'Asia/Tokyo' };
    expect(dateToHumanReadable('2024-03-04T20:00:00Z', options, fail)).toBe('5 Mar 05:00');
    expect(formatDate('2024-07-01T12:00:00Z', 'p', 'America/New_York')).toBe('8:00 AM');
  });

  test('is empty for what cannot be read, which is reported', () => {
    const report = jest.fn();
    expect(dateToHumanReadable('', {}, report)).toBe('');
    expect(report).not.toHaveBeenCalled();
    expect(dateToHumanReadable('soon', {}, report)).toBe('');
    expect(report).toHaveBeenCalledTimes(1);
  });
});

test.each<[DurationParts, string, string]>([
  [{ seconds: 30 }, '1m', '1 minute'],
  [{ minutes: 59 }, '59m', '59 minutes'],
  [{ days: 6, hours: 23 }, '6d', '6 days'],
  [{ days: 7 }, '1w', '1 week'],
  [{ days: 40 }, '5w', '5 weeks'], // across a change of the clock
  [{ days: 400 }, '1y', '1 year'],
  [{ days: -1 }, '1m', '1 minute'],
])('%o is %s or %s', ({ days = 0, hours = 0, minutes = 0, seconds = 0 }, short, long) => {
  const start = new Date(2024, 2, 1, 0, 0, 0);
  const end = new Date(2024, 2, 1 + days, hours, minutes, seconds);
  expect(formatDistanceShortAndFuzzy(start, end)).toBe(short);
  expect(formatDistanceFuzzy(start, end, 'ago')).toBe(`${long} ago`);
});

test.each([
  [{ hours: 12, minutes: 5 }, '12h 5m'],
  [{ days: 2, hours: 3 }, '2d 3h'],
  [{ days: 10, hours: 4 }, '10 days '],
  [{ months: 1, days: 3 }, '1 months 3d'],
  [{}, ''],
])('%o is written "%s"', (duration, text) => {
  expect(formatDistancePretty(duration)).toBe(text);
});

test.each([
  [new Date(2024, 2, 4, 0, 29, 30), 'Now'],
  [new Date(2024, 2, 4, 0, 35), 'Now'], // the poster's clock runs ahead
  [new Date(2024, 2, 3, 23, 50), '40 min ago'],
  [new Date(2024, 2, 3, 20, 0), 'Sun, 03 Mar at 8:00 PM'],
])('at half past midnight a post of %s shows %s', (moment, text) => {
  setNow(new Date(2024, 2, 4, 0, 30));
  expect(formatPostDate(moment, false, '12h')).toBe(text);
});

test('the time of day follows the chosen format', () => {
  expect([formatTime(monday, '12h'), formatTime(monday, '24h')]).toEqual(['3:05 PM', '15:05']);
  setNow(new Date(2024, 2, 4, 20));
  expect(formatPostDate(monday, false, '24h')).toBe('15:05');
  expect(formatCardDate(monday, '12h')).toBe('Mon Mar 4, 3:05 PM');
});

test.each([
  [new Date(1970, 0, 1), 0, 0],
  [new Date(1970, 0, 4), 0, 1],
  [new Date(1970, 0, 5), 1, 1],
  [new Date(2023, 11, 31, 23, 59), 2817, 2818],
  [new Date(2024, 0, 1), 2818, 2818],
  [new Date(2024, 2, 31, 23, 30), 2830, 2831], // the clocks of Brussels changed that night
])('%s is in week %i from Monday, %i from Sunday', (date, fromMonday, fromSunday) => {
  expect(getStreakWeekForDate(date)).toBe(fromMonday);
  expect(getStreakWeekForDate(date, { weekStartsOn: 0 })).toBe(fromSunday);
});

test('a session counts in the week of its local start, one without a readable start in none', () => {
  const newYear = '2024-01-01T00:30:00Z';
  const stillSunday = new Date(newYear).getDay() === 0;
  expect(getStreakWeekForSession({ start: newYear })).toBe(stillSunday ? 2817 : 2818);
  expect(getStreakWeekForSession({ start: 'soon' })).toBeUndefined();
});

test('a zone that the device has not heard of gives its own time', () => {
  expect(formatDate('2024-03-01T18:15:00Z', 'HH:mm', 'Europe/Atlantis')).toBe(
    formatDate('2024-03-01T18:15:00Z', 'HH:mm'),
  );
});

test('a day begins at one where the clock skips midnight', () => {
  const RealDate = Date;
  // As phones do it in Chile on 7 September 2025.
  globalThis.Date = class extends RealDate {
    constructor(year: number, month: number, day: number, hour = -1) {
      super(year, month, day, hour);
    }
  } as DateConstructor;
  const start = getStartOfDay(2025, 8, 7);
  globalThis.Date = RealDate;
  expect(start).toEqual(new Date(2025, 8, 7, 1));
});
