import { sources } from '../sources.ts';
import { aSession } from './aSession.ts';
import {
  createBreakEvent,
  getBreak,
  getBreakMinutes,
  getCompactRunningDurationLabel,
  getRunningDurationLabel,
  getSessionDurationText,
  getSessionDurationTextReadable,
  getSessionDurationTextWithSecondsForLiveSession,
  getSessionDurationWithoutBreaksInMilliseconds,
  getTimeUntilDate,
  getTotalDurationForSessionBreaksInMilliseconds,
  isScheduled,
  minutesRunning,
  sortSessionsByStart,
} from './index.ts';

const NOW = Date.UTC(2024, 5, 2);
beforeEach(() => {
  sources.now = () => NOW;
});
const ago = (seconds: number) => new Date(NOW - seconds * 1000).toISOString();
const breakOf = (minutes: number, timestamp = ago(3600)) => createBreakEvent({ minutes, timestamp });
const [HOUR, DAY] = [3600, 86_400];

test.each([
  // seconds played, live timer, in short, on cards, in words, compact
  [30, '00:00:30', '0h0m', '0:00', '1 minute', '30s'],
  [45 * 60, '00:45:00', '0h45m', '0:45', '45 minutes', '45m'],
  [2 * HOUR + 300, '02:05:00', '2h5m', '2:05', '2 hours 5 minutes', '2h5m'],
  [26 * HOUR + 184, '26:03:04', '26h3m', '26:03', '1 day 2 hours 3 minutes', '1d2h3m'],
  [DAY + 420, '24:07:00', '24h7m', '24:07', '1 day 7 minutes', '1d7m'],
  [40 * DAY, '960:00:00', '960h0m', '960:00', '40 days', '1m9d'],
])('%i seconds of play are written everywhere', (seconds, timer, short, card, words, compact) => {
  const session = aSession({ start: ago(seconds) });
  expect(getSessionDurationTextWithSecondsForLiveSession(session)).toBe(timer);
  expect(getSessionDurationTextReadable(session)).toBe(short);
  expect(getSessionDurationText(session)).toBe(card);
  expect(getRunningDurationLabel(session)).toBe(`Playing for ${words}`);
  expect(getRunningDurationLabel({ ...session, end: ago(0) })).toBe(`Played ${words}`);
  expect(getCompactRunningDurationLabel(session)).toBe(compact);
  expect(getTimeUntilDate(new Date(NOW + seconds * 1000))).toBe(timer);
});

test('breaks and a pause that still lasts are no playing time', () => {
  const session = aSession({ start: ago(2 * HOUR), events: [breakOf(15)], pausedSince: ago(90) });
  expect(getBreakMinutes(session)).toBe(16);
  expect(minutesRunning(session)).toBe(104);
  expect(getSessionDurationWithoutBreaksInMilliseconds(session)).toBe(104 * 60_000);
  expect(getBreakMinutes({ ...session, end: ago(0) })).toBe(15);
  // Paused before the planned start, which is a minute ago
  expect(getBreakMinutes({ ...session, start: ago(60), pausedSince: ago(HOUR) })).toBe(16);
});

test('only what has not ended can be scheduled', () => {
  const start = ago(-HOUR);
  expect([{ start }, { start, end: ago(-2 * HOUR) }, { start: ago(1) }].map(isScheduled)).toEqual([
    true,
    false,
    false,
  ]);
});

test('playing time is never 0', () => {
  const session = aSession({ start: ago(HOUR), end: ago(0), events: [breakOf(600)] });
  expect(getSessionDurationWithoutBreaksInMilliseconds(session)).toBe(1);
  expect(minutesRunning(session)).toBe(1);
});

test('the night when the clocks change is as long as it was', () => {
  const start = '2024-03-30T22:00:00+01:00';
  const end = '2024-03-31T06:00:00+02:00';
  expect(getSessionDurationText(aSession({ start, end }))).toBe('7:00');
});

test('the player is in the first break that covers now, or paused', () => {
  const [past, running] = [breakOf(10), breakOf(90)];
  expect(getBreak(aSession({ events: [past, running] }))).toEqual({
    start: new Date(NOW - HOUR * 1000),
    end: new Date(NOW + 1800_000),
  });
  expect(getBreak(aSession({ events: [past] }))).toBeUndefined();
  expect(getBreak(aSession({ events: [running], pausedSince: ago(60), end: ago(0) }))).toEqual({
    start: new Date(NOW - 60_000),
  });
});

test('the newest start comes first', () => {
  const [old, recent] = [aSession({ start: ago(DAY) }), aSession({ start: '2024-06-02T00:30:00+02:00' })];
  const unreadable = aSession({ start: 'soon' });
  expect([old, unreadable, recent].sort(sortSessionsByStart)).toEqual([unreadable, recent, old]);
});

test('breaks of the oldest records add up; one that cannot be read is reported and counts nothing', () => {
  const report = jest.fn();
  const breaks = [
    { start: ago(HOUR), end: ago(0) },
    { start: new Date(NOW - 60_000), end: new Date(NOW) },
    { start: ago(HOUR) },
    { start: 'soon', end: 'later' },
  ];
  expect(getTotalDurationForSessionBreaksInMilliseconds({ breaks }, report)).toBe(61 * 60_000);
  expect(report).toHaveBeenCalledTimes(1);
  expect(getTotalDurationForSessionBreaksInMilliseconds({}, report)).toBe(0);
});
