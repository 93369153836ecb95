/*
 * Checks the prize shares of a deal against worked values, then the two ways of computing them
 * against each other. A last case takes a field large enough for the time integral.
 */
import { calculateICM, shareByGroups, shareByTime } from './index.ts';

const icm = (stacks: number[], payouts: number[]) =>
  calculateICM(stacks.map((stack, at) => ({ stack, payout: payouts[at] ?? 0 }))).map((row) =>
    row.icm.toFixed(2),
  );

// With a stack of 0, two players are left for the first two prizes, (50 + 30) / 2 = 40 each, and
// the third goes to nobody.
test.each([
  // First with 1/2, second with 3/10 · 5/7 + 2/10 · 5/8, else third.
  [
    [5000, 3000, 2000],
    [50, 30, 20],
    ['38.39', '32.75', '28.86'],
  ],
  [
    [1000, 1000],
    [60, 40],
    ['50.00', '50.00'],
  ],
  [[3000, 1000], [100], ['75.00', '25.00']],
  [
    [5000, 0, 5000],
    [50, 30, 20],
    ['40.00', '0.00', '40.00'],
  ],
  [
    [0, 0],
    [50, 30],
    ['0.00', '0.00'],
  ],
  [
    [1e20, 3000, 2000],
    [50, 30, 20],
    ['50.00', '26.00', '24.00'],
  ],
  [[100], [80], ['80.00']],
  [[Number.NaN, 100], [80], ['0.00', '80.00']],
  [[], [], []],
])('stacks %j share %j as %j', (stacks, payouts, expected) => {
  expect(icm(stacks, payouts)).toEqual(expected);
});

// Eight players would go by groups in calculateICM, so both functions are called directly, with
// chips scaled to sum to 1.
test('both ways agree, and large fields share all the prizes', () => {
  const stacks = [9e6, 1, 20, 300, 5000, 77, 4e5, 12];
  const total = stacks.reduce((sum, stack) => sum + stack, 0);
  const chips = stacks.map((stack) => stack / total);
  const payouts = [50, 30, 20, 10, 5];
  const byTime = shareByTime(chips, payouts);
  shareByGroups(chips, payouts).forEach((share, at) => {
    expect(byTime[at]).toBeCloseTo(share, 8);
  });

  const field = calculateICM(
    Array.from({ length: 40 }, (_, at) => ({ stack: 1000 + at * 313, payout: 40 - at })),
  );
  // The prizes 40 down to 1 add up to 40 · 41 / 2 = 820.
  expect(field.reduce((sum, row) => sum + row.icm, 0)).toBeCloseTo(820, 6);
});
