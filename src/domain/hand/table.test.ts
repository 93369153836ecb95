/*
 * Checks the table as drawn at chosen moments of a hand, and the helpers for straddles, hole cards
 * and cards in use. One three-handed hand, built once, serves several tests: it is cut after a
 * number of actions, and chips, next seat and dealt cards are compared. Other hands are built
 * where mucks, names or straddles matter.
 */
import type { Player } from '../player/types.ts';
import { aHand } from './aHand.ts';
import {
  getDeadCards,
  getNbOfHoleCards,
  getPositionsForWhichAStraddleIsPossible,
  getTableStateProps,
} from './index.ts';

/**
 * The stacks of 100 are gone after 6 preflop and 94 on the flop. The board has four cards, so the
 * river is drawn as "?x".
 */
const { history } = aHand({
  actions:
    'SB BET 1, BB RAISE 2, BTN RAISE 6, SB CALL 6, BB FOLD, FLOP, SB CHECK, BTN ALLIN 94, SB CALL 94, TURN, RIVER, SHOWDOWN, SB SHOW, BTN SHOW',
  cards: { BTN: 'AhAd', SB: 'KhKd' },
  board: 'Qc7c2d9s',
  effectiveStackSize: 100,
});

// After 6 actions the middle holds 6 + 6 + 2 = 14, and after 11 it is 14 + 94 + 94 = 202. At
// showdown SB is next although all-in, as cards are still to be shown. With no index the hand is
// over, and the 202 lie in front of BTN.
test.each([
  // after, active, middle, pots, in front of SB BB BTN, behind, dealt cards
  [0, 'SB', 0, [], [0, 0, 0], [100, 100, 100], ''],
  [3, 'SB', 0, [], [1, 2, 6], [99, 98, 94], ''],
  [6, 'SB', 14, [14], [0, 0, 0], [94, 98, 94], 'Qc7c2d'],
  [8, 'SB', 14, [14], [0, 0, 94], [94, 98, 0], 'Qc7c2d'],
  [9, undefined, 14, [14], [94, 0, 94], [0, 98, 0], 'Qc7c2d'],
  [11, undefined, 202, [202], [0, 0, 0], [0, 98, 0], 'Qc7c2d9s?x'],
  [12, 'SB', 202, [202], [0, 0, 0], [0, 98, 0], 'Qc7c2d9s?x'],
  [undefined, undefined, 202, [], [0, 0, 202], [0, 98, 0], 'Qc7c2d9s?x'],
])('after %s actions %s is next', (index, active, potSize, potSizes, inFront, behind, dealt) => {
  const table = getTableStateProps(history, index, []);
  expect(table).toMatchObject({ activePosition: active, potSize, potSizes, dealerSeatIndex: 2 });
  expect(table.players.map((seat) => seat.currentInvestment)).toEqual(inFront);
  expect(table.players.map((seat) => seat.currentStack)).toEqual(behind);
  expect(table.dealtCommunityCards.join('')).toBe(dealt);
  expect(table.players.find((seat) => seat.active)?.position).toBe(active);
});

test('the replayer marks who acted, and the editor draws the end like any moment', () => {
  // After 8 actions SB is next, but the marked seat is the one that was next after 7.
  expect(getTableStateProps(history, 8, [], true).activePosition).toBe('BTN');
  const edited = getTableStateProps(history, undefined, [], false, true);
  expect(edited.potSizes).toEqual([202]);
  expect(edited.players[2]!.currentInvestment).toBe(0);
});

test('the replay pays who mucked last, cards or none', () => {
  const actions = `SB BET 1, BB RAISE 2, BTN FOLD, SB CALL 2, BB CHECK, FLOP, TURN, RIVER, SHOWDOWN, SB MUCK, BB MUCK`;
  const { players } = getTableStateProps(aHand({ actions }).history, undefined, []);
  expect(players.map((seat) => seat.currentInvestment)).toEqual([0, 4, 0]);
});

test('seats are called by their players', () => {
  const seated = aHand({
    seatInfo: {
      SB: { linkedPlayerId: 'ann', playerName: 'Ann' },
      BB: { playerName: 'Nine long' },
      BTN: { playerName: 'Me' },
    },
  }).history;
  // The name of the linked player goes before the one stored in the seat. Its 12 characters are
  // cut to 7 and dots, while a name of exactly 9 stays whole.
  const ann = { id: 'ann', name: 'Annabella Q.', avatar: '4' } as Player;
  const { players } = getTableStateProps(seated, 0, [ann]);
  expect(players.map(({ name, avatar }) => [name, avatar])).toEqual([
    ['Annabel...', '4'],
    ['Nine long', undefined],
    ['HERO', undefined],
  ]);
});

// Antes are skipped, so the blinds still count as the first two actions. A call, or a straddle
// from the button, ends the straddling.
test.each([
  ['BB ANTE 2, SB BET 1, BB RAISE 2', 'LJ BTN'],
  ['SB BET 1, BB RAISE 2, LJ STRADDLE 4', 'HJ'],
  ['SB BET 1, BB RAISE 2, BTN STRADDLE 4', ''],
  ['SB BET 1, BB RAISE 2, LJ CALL 2', ''],
  ['SB BET 1', ''],
])('after %s may straddle: %s', (actions, positions) => {
  const straddled = aHand({ nbOfSeats: 6, actions }).history;
  expect(getPositionsForWhichAStraddleIsPossible(straddled).join(' ')).toBe(positions);
});

test('the most cards of a seat tell the game; cards in use are all seats’ and the board’s', () => {
  expect(getNbOfHoleCards(aHand().history)).toBe(2);
  expect(getNbOfHoleCards(aHand({ cards: { SB: 'AhKd', BB: '2c3c4c5c' } }).history)).toBe(4);
  expect(getDeadCards(history).join('')).toBe('AhAdKhKdQc7c2d9s?x');
});
