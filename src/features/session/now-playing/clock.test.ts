import { aSession } from '@/domain/session/aSession';
import { sources } from '@/domain/sources';
import { getClock } from './clock';

const breakAt = (timestamp: string, minutes: number) =>
  ({ id: 'b', type: 'BREAK', timestamp, minutes }) as const;

test.each([
  ['runs', {}, '02:05:09'],
  ['leaves breaks out', { events: [breakAt('2024-06-01T19:00:00Z', 20)] }, '01:45:09'],
  ['stands still in a pause', { pausedSince: '2024-06-01T20:00:39Z' }, '02:00:39'],
  ['counts a timed break down', { events: [breakAt('2024-06-01T20:00:00Z', 20)] }, '00:14:51'],
  ['waits for the start', { start: '2024-06-01T21:00:00Z' }, '00:00:00'],
])('the clock of a running session %s', (_, fields, clock) => {
  sources.now = () => Date.parse('2024-06-01T20:05:09Z');
  expect(getClock(aSession(fields))).toBe(clock);
});
