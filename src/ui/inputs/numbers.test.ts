import { cleanNumberString, keepNumberText, numberOf, roundTo } from './numbers';

test.each([
  ['1,5', 2, '1.5'],
  ['1.50', 2, '1.50'],
  ['1.234', 2, 'kept'],
  ['007', 2, '7'],
  ['0.0', 2, '0.0'],
  ['12.', 2, '12.'],
  ['12.', 0, '12'],
  ['12.5', 0, 'kept'],
  ['10,000', 0, '10000'],
  ['1.2.3', 2, '1.2'],
  ['-', 2, ''],
  ['.', 2, ''],
  ['-5', 2, '-5'],
  ['5abc', 2, '5'],
  ['100', 2, '100'],
])('a field keeps "%s" with %d decimals as "%s"', (typed, precision, kept) => {
  expect(keepNumberText(typed, 'kept', precision)).toBe(kept);
});

test.each([
  ['--5', '-5', -5],
  ['5-', '5', 5],
  ['12abc3', '123', 123],
  ['1.', '1.', 1],
  ['1,', '1.', 1],
  ['1.5.', '1.5', 1.5],
  ['1.5,', '1.5', 1.5],
  ['1.2.3', '12.3', 12.3],
  ['1,234.56', '1234.56', 1234.56],
  ['1.234,56', '1234,56', 1234.56],
  ['1,5', '1,5', 1.5],
  ['.', '.', undefined],
  ['-.', '-.', undefined],
  ['', '', undefined],
])('"%s" is cleaned to "%s"', (typed, cleaned, number) => {
  expect(cleanNumberString(typed)).toBe(cleaned);
  expect(numberOf(cleaned)).toBe(number);
});

test('halves are rounded up', () => {
  expect([roundTo(2.5, 0), roundTo(-2.5, 0), roundTo(0.12345, 4)]).toEqual([3, -2, 0.1235]);
});
