/*
 * Checks what a new hand takes from its stake and from the hand before it, and how odd table sizes
 * are brought into range.
 */
import { aHand } from './aHand.ts';
import { fitTableSize, startHand } from './index.ts';

const facts = {
  id: 'new',
  timestamp: 0,
  stake: '1/2/5',
  game: 'PLO5',
  tableSize: 6,
  effectiveStackSize: 500,
  hasAnte: true,
};
/**
 * The hero's seat has cards but no linked player, so nothing of it is carried over; of Ann's seat
 * only the link is.
 */
const last = aHand({
  nbOfSeats: 6,
  heroPosition: 'HJ',
  seatInfo: { HJ: { cards: 'AhAd' }, SB: { cards: '2c2d', linkedPlayerId: 'ann', playerName: 'Ann' } },
});

test('a hand starts with its posts, and with the hero and the opponents of the last one', () => {
  expect(startHand(facts, last).history).toEqual({
    nbOfSeats: 6,
    buttonSeatIndex: 0,
    heroPosition: 'HJ',
    effectiveStackSize: 500,
    seatInfo: { SB: { linkedPlayerId: 'ann' } },
    actions: [
      { type: 'ANTE', position: 'BB', amount: 5 },
      { type: 'BET', position: 'SB', amount: 2 },
      { type: 'RAISE', position: 'BB', amount: 5 },
    ],
  });
});

// The first row keeps the hero's position but drops the opponents, as 9 seats are not the 6 of the
// last hand.
test.each([
  [9, last, 'HJ', {}],
  [4, last, 'BTN', {}], // which has no HJ
  [4, undefined, 'BTN', {}],
])('at a table of %s the hero sits on the %s', (tableSize, lastHand, hero, seatInfo) => {
  expect(startHand({ ...facts, tableSize }, lastHand).history).toMatchObject({
    heroPosition: hero,
    seatInfo,
  });
});

// NaN is falsy after rounding and so becomes the smallest table.
test.each([
  [2, 3],
  [3, 3],
  [11, 11],
  [20, 11],
  [Number.NaN, 3],
])('%s seats become %s', (size, fitted) => {
  expect(fitTableSize(size)).toBe(fitted);
});
