import { changePart, type DatePart, listValues } from './dateParts';

const min = new Date(2026, 2, 10, 18, 30);
const max = new Date(2026, 5, 20, 23, 0);

test.each<[DatePart, Date, number, number]>([
  ['day', new Date(2028, 1, 5), 1, 29],
  ['year', new Date(2026, 3, 1), 2026, 2026],
  ['month', new Date(2026, 3, 1), 2, 5],
  ['day', new Date(2026, 2, 15), 10, 31],
  ['day', new Date(2026, 3, 15), 1, 30],
  ['hour', new Date(2026, 2, 10, 20), 18, 23],
  ['minute', new Date(2026, 2, 10, 18, 45), 30, 59],
  ['minute', new Date(2026, 2, 10, 19, 45), 0, 59],
  ['minute', new Date(2026, 5, 20, 23), 0, 0],
])('the wheel of the %s on %s runs from %i to %i', (part, date, from, to) => {
  const bounds = date.getFullYear() === 2026 ? { min, max } : {};
  const values = listValues(part, date, bounds);
  expect([values[0], values.at(-1)]).toEqual([from, to]);
});

test.each<[string, Date, DatePart, number, Date]>([
  [
    'a day that the month lacks becomes its last',
    new Date(2026, 0, 31, 20, 15),
    'month',
    1,
    new Date(2026, 1, 28, 20, 15),
  ],
  ['so does a leap day', new Date(2028, 1, 29), 'year', 2027, new Date(2027, 1, 28)],
  ['the rest of the date stays', new Date(2026, 3, 5, 9, 41, 7), 'hour', 22, new Date(2026, 3, 5, 22, 41, 7)],
])('%s', (_rule, date, part, value, changed) => {
  expect(changePart(date, part, value, {})).toEqual(changed);
});

test('no part leads past a bound', () => {
  expect(changePart(new Date(2026, 3, 5, 9), 'month', 2, { min, max })).toEqual(min);
  expect(changePart(new Date(2026, 3, 25), 'month', 5, { min, max })).toEqual(max);
});

test('each hour that the wheel offers can be chosen, also when the clock is set ahead', () => {
  for (let day = 1; day <= 365; day += 1) {
    const date = new Date(2026, 0, day, 12);
    const hours = listValues('hour', date, {});
    expect(hours.map((hour) => changePart(date, 'hour', hour, {}).getHours())).toEqual(hours);
  }
});
