import { getBigBlindForStake, getSmallBlindForStake, getTags, shortenGameString } from './index.ts';

test.each([
  ['10/20', 10, 20],
  ['1/2/5', 2, 5],
  ['25', 0, 25],
  ['0.5/1k', 0.5, 1],
  ['', 0, Number.NaN],
])('"%s" has the blinds %d and %d', (stake, small, big) => {
  expect([getSmallBlindForStake(stake), getBigBlindForStake(stake)]).toEqual([small, big]);
});

test.each([
  ['Pot Limit Omaha Hi-Lo', 'PLO Hi-Lo'],
  ["No Limit Texas Hold'em", 'NLHE'],
  ['POT  limit holdem', 'PL HE'],
  ['No Limit Omaha', 'NL O'],
  ["Texas Hold'em", ' HE'],
  ['PLO5', 'PLO5'],
])('%s is %s in short', (game, short) => {
  expect(shortenGameString(game)).toBe(short);
});

test('tags are told apart without regard to case and blanks', () => {
  expect(getTags({ keywords: ' nl ,Live,nl,, ' })).toEqual(['NL', 'LIVE']);
  expect(getTags({})).toEqual([]);
});
