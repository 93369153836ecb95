/*
 * Checks the height found for an x, including both ends and places beside the curve, and the text
 * of a half-grown path.
 */
import type { GraphPath } from '@/domain/statistics';
import { getYForX, writeCurve } from './curve';

const curve: GraphPath = [
  ['M', 10, 100],
  ['C', 20, 100, 30, 0, 40, 0],
  ['C', 40, 0, 40, 0, 70, 30],
];

test.each([
  [10, 100],
  [25, 50],
  [40, 0],
  [70, 30],
  [5, undefined],
  [71, undefined],
])('at %d the curve stands at %s', (x, y) => {
  const found = getYForX(curve, x);
  if (y === undefined) expect(found).toBeUndefined();
  else expect(found).toBeCloseTo(y, 0);
});

// Around 50, the height 100 becomes 75 and 0 becomes 25.
test('half grown, it lies half-way between a flat line and its shape', () => {
  expect(writeCurve(curve.slice(0, 2), 50, 0.5)).toBe('M10 75 C20 75 30 25 40 25 ');
});
