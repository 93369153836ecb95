import type { MarkedDay } from '@/domain/schedule';
import { calendars, permission } from '@/platform/calendar/double';
import { syncSchedule } from '.';

const day = (reference: string): MarkedDay => ({
  reference,
  name: reference,
  startDateEpoch: Date.now(),
  timezoneIana: 'Europe/Vienna',
});
const ann = { userId: '1', handle: 'ann' };
const getTitles = () =>
  calendars.map(({ title, events }) => `${title}: ${events.map((event) => event.title)}`);

beforeEach(() => calendars.splice(0));

test('the schedule fills a calendar of its own, one for each handle', async () => {
  calendars.push({ id: 'work', title: 'Work', isVisible: true, events: [] });
  const days = [day('a'), day('b')];
  // At once: the second run has to see what the first wrote.
  await Promise.all([syncSchedule(ann, days), syncSchedule(ann, days)]);
  await syncSchedule({ userId: '1', handle: '' }, days);
  await syncSchedule(ann, [days[1]!]);
  expect(getTitles()).toEqual(['Work: ', 'Stackory @ann: b', 'Stackory: a,b']);
});

test('a calendar that the player hides is left alone: its events can’t be seen', async () => {
  calendars.push({ id: 'own', title: 'Stackory @ann', isVisible: false, events: [] });
  await syncSchedule(ann, [day('a')]);
  expect(getTitles()).toEqual(['Stackory @ann: ']);
});

test('a run that fails doesn’t keep the next one waiting', async () => {
  permission.isGranted = false;
  await expect(syncSchedule(ann, [day('a')])).rejects.toThrow('No permission');
  permission.isGranted = true;
  await syncSchedule(ann, [day('a')]);
  expect(getTitles()).toEqual(['Stackory @ann: a']);
});
