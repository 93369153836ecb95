import { sources } from '../sources.ts';
import {
  addDays,
  addMonths,
  countDays,
  formatDay,
  getFestivalDateDescription,
  getFestivalDateDescriptionIconName,
  getNbOfDotsForDate,
  getPlayingDaysForDate,
  getReentriesText,
  getTournamentStopSchedule,
  getTournamentStopsForDate,
  getTournamentStopsSchedule,
  getWeekOf,
  isDay,
  toDay,
} from './index.ts';

const aDay = (name: string, dateString: string, start: string) => ({
  name,
  dateString,
  startDateEpoch: Date.parse(start),
});
const write = (schedule: { dateString: string; playingDays: readonly { name: string }[] }[]) =>
  schedule.map(({ dateString, playingDays }) =>
    [dateString.slice(5), ...playingDays.map(({ name }) => name)].join(' '),
  );

test('days follow each other whatever the clocks do', () => {
  // They change in Los Angeles on 9 March, in Berlin on 30 March and in Sydney on 6 April.
  expect([addDays('2025-03-08', 1), addDays('2025-03-30', 1), addDays('2025-04-07', -1)]).toEqual([
    '2025-03-09',
    '2025-03-31',
    '2025-04-06',
  ]);
  expect(countDays('2025-03-01', '2025-11-30')).toBe(274);
  expect([addMonths('2025-01-31', 1), addMonths('2025-01-31', -1)]).toEqual(['2025-02-01', '2024-12-01']);
  // 2 March 2025 was a Sunday.
  expect(getWeekOf('2025-03-02', true)[0]).toBe('2025-02-24');
  expect(getWeekOf('2025-03-02', false).at(-1)).toBe('2025-03-08');
  expect(formatDay('2025-03-30', 'EEEE d')).toBe('Sunday 30');
  expect(['2025-02-29', '2025-3-1', '', 'soon'].filter(isDay)).toEqual([]);
});

// Noon in Los Angeles is 21:00 in Berlin, and 20:00 in the week in which only Berlin's clocks have changed.
test.each([
  ['Los Angeles', '2025-10-25T12:00-07:00', '2025-10-26T23:30-07:00', '2025-11-02T12:00-08:00'],
  ['Sydney', '2025-10-25T09:00+11:00', '2025-10-26T23:30+11:00', '2025-11-02T00:15+11:00'],
  ['Berlin', '2025-10-25T00:30+02:00', '2025-10-26T23:30+01:00', '2025-11-02T12:00+01:00'],
])('a festival in %s has each of its dates once', (_, first, second, last) => {
  const playingDays = [
    aDay('Final', '2025-11-02', last),
    aDay('Turbo', '2025-10-26', second),
    aDay('Opener', '2025-10-25', first),
  ];
  expect(write(getTournamentStopSchedule({ timezoneIana: 'UTC', playingDays }))).toEqual([
    '10-25 Opener',
    '10-26 Turbo',
    '10-27',
    '10-28',
    '10-29',
    '10-30',
    '10-31',
    '11-01',
    '11-02 Final',
  ]);
});

test('a date that can’t be right neither loses its tournament nor fills the list', () => {
  const playingDays = [
    aDay('Late', '2025-03-05', '2025-03-05T20:00Z'),
    aDay('Early', '2025-03-05', '2025-03-05T10:00Z'),
    aDay('Unread', 'soon', '2025-03-05T22:00Z'),
    aDay('Far', '2125-03-05', '2025-03-05T12:00Z'),
  ];
  expect(write(getTournamentStopSchedule({ timezoneIana: 'Asia/Tokyo', playingDays }))).toEqual([
    '03-05 Early Late',
    '03-06 Unread',
    '03-05 Far',
  ]);
  expect(getTournamentStopSchedule({ timezoneIana: 'UTC', playingDays: [] })).toEqual([]);
});

test('festivals that share a date share its place, and each day tells its festival', () => {
  const dunes = {
    name: 'Dunes',
    timezoneIana: 'UTC',
    playingDays: [aDay('Main', '2025-03-06', '2025-03-06T19:00Z')],
  };
  const quay = {
    name: 'Quay',
    timezoneIana: 'UTC',
    playingDays: [
      aDay('Warm-up', '2025-03-05', '2025-03-05T10:00Z'),
      aDay('Turbo', '2025-03-06', '2025-03-06T10:00Z'),
    ],
  };
  const schedule = getTournamentStopsSchedule([dunes, quay]);
  expect(write(schedule)).toEqual(['03-06 Main Turbo', '03-05 Warm-up']);
  const onSixth = getPlayingDaysForDate('2025-03-06', schedule);
  expect(onSixth.map(({ name, stop }) => `${name}: ${stop.name}`)).toEqual(['Turbo: Quay', 'Main: Dunes']);
  expect([6, 7].map((day) => getNbOfDotsForDate(`2025-03-0${day}`, schedule))).toEqual([2, 0]);
});

test('a festival runs from its first date to its last, and on where none is known', () => {
  const festivals = [
    { name: 'open', startDateString: '2025-05-01' },
    { name: 'short', startDateString: '2025-05-01', endDateString: '2025-05-01' },
  ];
  const runningOn = (day: string) => getTournamentStopsForDate(day, festivals).map(({ name }) => name);
  expect(['2025-04-30', '2025-05-01', '2025-05-02'].map(runningOn)).toEqual([
    [],
    ['open', 'short'],
    ['open'],
  ]);
  expect(getNbOfDotsForDate('2025-05-01', festivals)).toBe(2);
  expect(getNbOfDotsForDate('2025-05-01', [])).toBe(0);
});

test('a moment has the date of the place', () => {
  const evening = '2025-03-05T20:00-05:00';
  expect(['America/New_York', 'Australia/Sydney'].map((zone) => toDay(evening, zone))).toEqual([
    '2025-03-05',
    '2025-03-06',
  ]);
});

// Seen on 29 March at noon; the clocks of Brussels change in the night.
test.each([
  [new Date(2025, 2, 20), new Date(2025, 2, 29, 11), 'Finished', 'History'],
  [new Date(2025, 2, 29, 18), new Date(2025, 3, 2), 'Starts today', 'Start'],
  [new Date(2025, 2, 30, 0, 30), new Date(2025, 3, 2), 'Starts in 1 day', 'Start'],
  [new Date(2025, 3, 1, 23), new Date(2025, 3, 2), 'Starts in 3 days', 'Start'],
  [new Date(2025, 2, 20), new Date(2025, 2, 29, 23), 'Ends today', 'Loading'],
  [new Date(2025, 2, 20), new Date(2025, 2, 30, 1), '1 day left', 'Loading'],
  [new Date(2025, 2, 20), new Date(2025, 2, 31), '2 days left', 'Loading'],
])('from %s to %s: %s', (start, end, text, icon) => {
  sources.now = () => new Date(2025, 2, 29, 12).getTime();
  expect(getFestivalDateDescription(start, end)).toBe(text);
  expect(getFestivalDateDescriptionIconName(start, end)).toBe(icon);
});

test.each([
  [undefined, undefined],
  [-1, undefined],
  [0, 'freezeout'],
  [1, '1 re-entry'],
  [10, '10 re-entries'],
  [11, 'unl. re-entry'],
])('%s re-entries: %s', (count, text) => expect(getReentriesText(count)).toBe(text));
