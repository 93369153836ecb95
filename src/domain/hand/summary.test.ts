/*
 * Checks the summary extendHandInfo adds to a hand built by aHand from a short text of actions, a
 * board and cards by position. The first table compares whole summaries; the second varies
 * showdown order and board and looks at the result alone. The hero sits on BTN.
 */
import { aHand } from './aHand.ts';
import { extendHandInfo } from './index.ts';

const board = 'Ah7c2d9sJh';
const river = 'FLOP, TURN, RIVER, SHOWDOWN, SB SHOW, BTN SHOW';
/**
 * BTN puts in 100 against 60, so 40 come back uncalled and the pot is 60 + 60 + 2 = 122.
 */
const allIn = `SB BET 1, BB RAISE 2, BTN ALLIN 100, SB ALLIN 60, BB FOLD, ${river}`;

test.each([
  [
    'the hero wins',
    { actions: allIn, board, cards: { BTN: 'AsKs', SB: 'KhKd' } },
    { potSize: 122, hasHeroWon: true, heroCards: 'AsKs', heroHandName: 'pair' },
  ],
  [
    'five of seven cards have the name',
    { actions: allIn, board, cards: { BTN: '7s7h', SB: 'KhKd' } },
    { potSize: 122, hasHeroWon: true, heroCards: '7s7h', heroHandName: 'three of a kind' },
  ],
  [
    'own chips that only come back are no win',
    { actions: allIn, board, cards: { BTN: 'QsKs', SB: 'KhKd' } },
    { potSize: 122, hasHeroWon: false, heroCards: 'QsKs', heroHandName: 'high card' },
  ],
  [
    'a split pot is won',
    { actions: allIn, board, cards: { BTN: 'AsKs', SB: 'AcKd' } },
    { potSize: 122, hasHeroWon: true, heroCards: 'AsKs', heroHandName: 'pair' },
  ],
  [
    'an open street tells no result and counts the whole bet',
    { actions: 'SB BET 1, BB RAISE 2, BTN RAISE 10', cards: { BTN: 'AsKs' } },
    { potSize: 13, heroCards: 'AsKs', heroHandName: 'high card' },
  ],
  [
    'all fold to the hero, whose cards nobody recorded',
    { actions: 'SB BET 1, BB RAISE 2, BTN RAISE 10, SB FOLD, BB FOLD' },
    { potSize: 5, hasHeroWon: true, heroCards: '', heroHandName: '' },
  ],
  [
    'two of four hole cards play',
    { actions: allIn, board: 'Ah7h2d9s9h', cards: { BTN: 'KhKdKsQc', SB: 'Jh3h4c5c' } },
    { potSize: 122, hasHeroWon: false, heroCards: 'KhKdKsQc', heroHandName: 'two pair' },
  ],
  [
    'unknown cards play the board',
    { actions: allIn, board: 'AhAc2d9s9h', cards: { BTN: 'xxxx', SB: 'Jh3h' } },
    { potSize: 122, hasHeroWon: false, heroCards: 'xxxx', heroHandName: 'two pair' },
  ],
])('%s', (_, given, expected) => {
  const hand = extendHandInfo(aHand(given));
  expect(hand.extendedData).toEqual({ _v: '3', ...expected });
  // toEqual treats a key set to undefined like a missing one, so its absence needs a check of its
  // own.
  expect('hasHeroWon' in hand.extendedData!).toBe('hasHeroWon' in expected);
  // Extending twice must give the same summary as extending once.
  expect(extendHandInfo(hand)).toEqual(hand);
});

// On 7c2d9s3hJc the queens win when both show, yet the hero wins when SB mucks first, being the
// last one left. An unknown river leaves the result out: five known ranks are needed.
test.each([
  // the hero's ace and king suited against queens
  ['SB SHOW, BTN SHOW', '7c2d9s3hJc', false],
  ['SB SHOW, BTN SHOW', 'Kx2x9x3xJx', true], // ranks alone
  ['SB SHOW, BTN SHOW', undefined, undefined],
  ['SB SHOW, BTN SHOW', '7c2d9s3hxx', undefined],
  ['SB MUCK, BTN MUCK', '7c2d9s3hJc', true],
  ['SB MUCK, BTN SHOW', undefined, true],
  ['BTN MUCK, SB MUCK', undefined, false],
])('all in, %s on %s: won is %s', (shown, board, hasHeroWon) => {
  const actions = `SB BET 1, BB RAISE 2, BTN ALLIN 60, SB ALLIN 60, BB FOLD, FLOP, TURN, RIVER, SHOWDOWN, ${shown}`;
  const hand = aHand({ actions, board, cards: { BTN: 'AhKh', SB: 'QcQd' } });
  expect(extendHandInfo(hand).extendedData!.hasHeroWon).toBe(hasHeroWon);
});
