/*
 * Checks which hand is made from hole cards and board, how two hands compare and which cards win.
 * Incomplete input counts as well: an empty board, unknown cards and more than two hole cards.
 */
import { compareHands, getBestHand, getWinner } from './index.ts';

test.each([
  ['5d9h', 'Ah2c3d4sKh', 'straight', 'an ace also counts low'],
  ['QhAd', 'KcAs2s3h4c', 'pair', 'but no straight runs past it'],
  ['AhKh', 'QhJhTh2c2d', 'straight flush', ''],
  ['AhKc', 'QhJhTh9h2d', 'flush', 'before the straight'],
  ['2c2d', 'AhAdAcKsKd', 'full house', ''],
  ['AhKhQhJh', '2h3h9cTsTd', 'pair', 'four cards: only two play, and three of the board'],
  ['AhKsQsJs9s', '2h3h8h7h4c', 'high card', 'five cards too'],
  ['xhxc', 'AhKhQh2c3d', 'high card', 'what is unknown makes nothing'],
  ['AhAd', '', 'pair', 'before the flop'],
  ['2c3c', '4d5h', 'high card', 'four cards are no straight'],
])('%s on %s makes a %s %s', (hole, board, name) => {
  expect(getBestHand(hole, board).name).toBe(name);
});

// The result is negative when the first hand wins, positive when the second does and 0 for a tie.
test.each([
  ['5h9c', '5d6d', 'Ah2c3d4sKh', 1, 'the higher straight'],
  ['5h9c', 'AdAc', 'Ah2c3d4sKh', -1, 'the lowest straight beats three of a kind'],
  ['AhQc', 'AdJs', 'As7c4d2h9s', -1, 'the kicker'],
  ['AhQc', 'AdQs', 'As7c4d2h9s', 0, 'the same'],
  ['2h2c', '3d4s', 'AhKhQhJhTh', 0, 'both play the board'],
  ['KhKc', 'QdQs', '', -1, 'pairs without a board'],
])('%s against %s on %s', (a, b, board, result) => {
  expect(compareHands(a, b, board)).toBe(result);
  // Swapping the hands flips the sign. Negating 0 gives -0, which `toBe` tells apart from 0, hence
  // the fallback.
  expect(compareHands(b, a, board)).toBe(-result || 0);
});

test('the winners are told by the cards they play', () => {
  // Tied players each get an entry, even where both play the same five cards.
  expect(getWinner(['2h2c', '3d4s'], 'AhKhQhJhTh')).toEqual(['AhKhQhJhTh', 'AhKhQhJhTh']);
  expect(getWinner([], 'AhKhQhJhTh')).toEqual([]);
});
