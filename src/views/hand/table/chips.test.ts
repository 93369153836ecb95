/*
 * Checks, by tables of examples, how an amount is broken into chips and how a location is broken
 * into lines.
 */
import { getChipStacksForAmount } from './chips';
import { splitLocation } from './splitLocation';

// 2600 is 260000 cents: two chips of 1000, one of 500 and one of 100. For 0.004 rounding gives 0
// cents, which is raised to 1.
test.each([
  [2600, 'yellow 2, purple 1, black 1'],
  [1_750_000, 'blue 1, orange 1, burgundy 2, pink 2'],
  [0.5, 'orange 2'],
  [0.1, 'navyblue 2'],
  [0.3, 'orange 1, navyblue 1'], // not a cent more for 0.3 - 0.25
  [0.004, 'yellow 1'],
  [0, ''],
  [-5, ''],
  [2.5e18, 'blue 2500000000000'], // at once: a bet's zeros are soon typed
])('%s lies there as %s', (amount, chips) => {
  expect(
    getChipStacksForAmount(amount)
      .map(({ chip, count }) => `${chip} ${count}`)
      .join(', '),
  ).toBe(chips);
});

// The first name has 39 characters, so its first line may hold 19.5: three words make 19, a fourth
// would make 28.
test.each([
  ['Grand Casino Summer Festival Main Event', ['Grand Casino Summer', 'Festival Main Event']],
  ['Sunday Deepstack Championship Event', ['Sunday Deepstack', 'Championship Event']],
  ['Kartenspielgesellschaftshausverein', ['Kartenspielgesellschaftshausverein']],
  ['A Kartenspielgesellschaftshausverein', ['A', 'Kartenspielgesellschaftshausverein']],
  ['Grand Casino', ['Grand Casino']],
  ['', []],
])('the felt says "%s" in lines', (location, lines) => {
  expect(splitLocation(location)).toEqual(lines);
});
