import { getCompactRunningDurationLabel } from '@/domain/session';
import { aSession } from '@/domain/session/aSession';
import { sources } from '@/domain/sources';
import { toISO } from '@/domain/time';
import { useFigures } from '@/state/figures';
import { callInApp } from '../../../test/render';
import { asPlayed, getBreakLines, getDateLine } from './sessionTimes';

const at = (day: number, hours: number, minutes = 0, year = 2024) =>
  toISO(new Date(year, 5, day, hours, minutes));

test.each([
  [at(1, 22), undefined, 'Jun 1, 10:00 PM'],
  [at(1, 22), at(2, 3), 'Jun 1, 10:00 PM - 3:00 AM'],
  [at(1, 22), at(2, 7), 'Jun 1, 10:00 PM - Jun 2, 7:00 AM'],
  [at(1, 1), at(1, 5), 'Jun 1, 1:00 AM - Jun 1, 5:00 AM'],
  [at(1, 22, 0, 2023), undefined, 'Jun 1 2023, 10:00 PM'],
])('a session from %s to %s reads %s', (start, end, line) => {
  sources.now = () => new Date(2024, 5, 20).getTime();
  expect(getDateLine(aSession({ start, end }), callInApp(useFigures))).toBe(line);
});

test.each([
  [{ pausedSince: at(1, 23, 50) }, ['Paused since 11:50 PM (Jun 1)']],
  [{ pausedSince: at(2, 0, 5) }, ['Paused since 12:05 AM']],
  [
    { events: [{ id: 'b', type: 'BREAK', timestamp: at(2, 0, 5), minutes: 20 } as const] },
    ['Currently on break', '12:05 AM - 12:25 AM'],
  ],
  [{}, undefined],
])('ten past midnight the player is told of %j', (fields, lines) => {
  sources.now = () => new Date(2024, 5, 2, 0, 10).getTime();
  expect(getBreakLines(aSession(fields))).toEqual(lines);
});

const dinner = { id: 'b', type: 'BREAK', timestamp: at(1, 20), minutes: 30 } as const;

test.each([
  ['at play', 20, 45, { events: [dinner] }, '2h14m'],
  ['on a timed break', 20, 10, { events: [dinner] }, '2h'],
  ['paused for 50 seconds', 21, 0, { events: [dinner], pausedSince: at(1, 20, 59) }, '2h29m'],
])('%s, the time played is right', (_, hours, minutes, fields, label) => {
  sources.now = () => new Date(2024, 5, 1, hours, minutes).getTime() - 10_000;
  const session = aSession({ start: at(1, 18), ...fields });
  expect(getCompactRunningDurationLabel(asPlayed(session))).toBe(label);
});
