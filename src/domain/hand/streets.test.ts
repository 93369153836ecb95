/*
 * Checks the course of a hand: how seats get their names, what bet has to be matched, when a
 * street is complete and what the dealer does then. Action strings are parsed into histories, and
 * the dealer is asked only once the street is final, just as a caller has to do it.
 */
import { aHand, parseActions } from './aHand.ts';
import {
  areActionsForStreetFinal,
  getLastBettingAmount,
  getNextDealerAction,
  getPositionsForNbOfSeatsAndButton,
} from './index.ts';

// Names follow the button around the table and wrap at the last seat: with the button on 6 of 9
// seats, SB and BB take 7 and 8, and seat 0 is UTG.
test.each([
  [3, 2, 'SB BB BTN'],
  [6, 5, 'SB BB LJ HJ CO BTN'],
  [6, 0, 'BTN SB BB LJ HJ CO'],
  [9, 6, 'UTG MP MP+1 LJ HJ CO BTN SB BB'],
  [12, 11, 'SB BB UTG UTG+1 UTG+2 MP MP+1 MP+2 LJ HJ CO BTN'],
])('%i seats with the button on %i are %s', (seats, button, positions) => {
  expect(getPositionsForNbOfSeatsAndButton(seats, button).join(' ')).toBe(positions);
});

// A short all-in doesn't lower the bet, and an ante of 5 doesn't raise it above an all-in of 2.
test.each([
  ['SB BET 10, BB ALLIN 6', 10],
  ['SB BET 10, BB ALLIN 25', 25],
  ['SB ALLIN 600, BB ALLIN 250, BTN ALLIN 250', 600],
  ['BB ANTE 5, SB ALLIN 2, BB ALLIN 1', 2],
  ['SB CHECK', 0],
])('%s: the bet is %i', (actions, level) => {
  expect(getLastBettingAmount(parseActions(actions))).toBe(level);
});

// Three seats; the second column is what the dealer does next, nothing where a player has to act.
const called = 'SB BET 1, BB RAISE 2, BTN CALL 2, SB CALL 2';
/**
 * Only BB still has chips here and has matched the 40, so the dealer goes on street by street
 * without another player action.
 */
const allIn = 'SB BET 1, BB RAISE 2, BTN FOLD, SB ALLIN 40, BB CALL 40';
// When all have called, the big blind or a straddler may still raise, so the street stays open
// until that player checks. In the last row BB is all-in for 3 and needn't match the 4.
test.each([
  ['SB ANTE 2, BB ANTE 2, BTN ANTE 2', undefined],
  [called, undefined],
  [`${called}, BB CHECK`, 'FLOP'],
  [`${called}, BB RAISE 8, BTN FOLD`, undefined],
  [`${called}, BB RAISE 8, BTN FOLD, SB CALL 8`, 'FLOP'],
  ['BB ANTE 3, SB BET 1, BB RAISE 2, BTN CALL 2, SB CALL 2, BB CHECK', 'FLOP'],
  ['SB BET 1, BB RAISE 2, BTN STRADDLE 4, SB CALL 4, BB CALL 4', undefined],
  ['SB BET 1, BB RAISE 2, BTN STRADDLE 4, SB CALL 4, BB CALL 4, BTN CHECK', 'FLOP'],
  ['SB BET 1, BB RAISE 2, BTN STRADDLE 4, SB RAISE 12, BB FOLD, BTN CALL 12', 'FLOP'],
  ['SB BET 1, BB RAISE 2, BTN FOLD, SB ALLIN 40', undefined],
  [allIn, 'FLOP'],
  [`${allIn}, FLOP`, 'TURN'],
  [`${allIn}, FLOP, TURN`, 'RIVER'],
  [`${allIn}, FLOP, TURN, RIVER`, 'SHOWDOWN'],
  [`${called}, BB CHECK, FLOP`, undefined],
  [`${called}, BB CHECK, FLOP, SB BET 4, BB ALLIN 3, BTN CALL 4`, 'TURN'],
])('after %s comes %s', (text, next) => {
  const { history } = aHand({ actions: text });
  expect(areActionsForStreetFinal(history) ? getNextDealerAction(history)?.type : undefined).toBe(next);
});

test('the showdown ends when all have shown or mucked, and nothing follows', () => {
  const shown = aHand({ actions: `${allIn}, FLOP, TURN, RIVER, SHOWDOWN, SB SHOW` }).history;
  expect(areActionsForStreetFinal(shown)).toBe(false);
  // SB has shown already; the muck of BB is the last thing the showdown waits for.
  const mucked = { ...shown, actions: [...shown.actions, ...parseActions('BB MUCK')] };
  expect(areActionsForStreetFinal(mucked)).toBe(true);
  expect(getNextDealerAction(mucked)).toBeUndefined();
});

test('all but one folded: the hand is over', () => {
  const { history } = aHand({ actions: 'SB BET 1, BB RAISE 2, BTN FOLD, SB FOLD' });
  // The big blind's option to raise doesn't hold the street open once nobody else is left.
  expect(areActionsForStreetFinal(history)).toBe(true);
  expect(getNextDealerAction(history)).toBeUndefined();
});
