import { endOfDay } from 'date-fns/endOfDay';
import { getHeatMapDayData, getStreakHeatMapDayData, getStreakHeatMapLabels } from './heatMap.ts';

const at = (...moment: [year: number, month: number, day: number, hours?: number, minutes?: number]) => ({
  startEpoch: new Date(...moment).getTime(),
});

test.each([
  ['spring', new Date(2024, 0, 1), at(2024, 6, 1, 0, 30), 182],
  ['autumn', new Date(2024, 6, 1), at(2024, 11, 31, 23, 30), 183],
])(
  'a session counts on its day of the calendar, after the clocks changed in %s too',
  (_, start, session, day) => {
    const days = getHeatMapDayData([session], start, endOfDay(session.startEpoch));
    expect(days).toHaveLength(day + 1);
    expect(days.indexOf(1)).toBe(day);
  },
);

test('weeks shine by how they kept the streak, under the months of their last days', () => {
  const start = new Date(2024, 0, 15);
  const sessions = [at(2024, 0, 17, 20), at(2024, 1, 1, 20)];
  const week = 2820; // that of 15 January 2024
  const days = getStreakHeatMapDayData(sessions, start, new Date(2024, 1, 13), 1, [week + 1]);
  expect(days).toEqual([
    ...[0, 0, 1, 0.25, 0.25, 0.25, 0.25],
    ...[0.125, 0.125, 0.125, 0.125, 0.125, 0.125, 0.125], // filled by a saver
    ...[0.25, 0.25, 0.25, 1, 0.25, 0.25, 0.25], // the streak ran on into it
    ...[0, 0, 0, 0, 0, 0, 0],
    ...[0, 0],
  ]);
  expect(getStreakHeatMapLabels(start, 5, 7)).toEqual([
    { label: '', cols: 2 },
    { label: 'Feb', cols: 3 },
  ]);
});
