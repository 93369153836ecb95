/*
 * Plays hands through the functions that enter, undo and skip actions, and compares the resulting
 * histories as short strings. The helper enter asks getNextStep whose turn it is and hands the
 * answer to enterAction, so the two are tested against each other, with the pots read from the
 * final history. The later tables start from recorded actions and check single operations on them.
 */
import { aHand, parseActions } from './aHand.ts';
import {
  enterAction,
  enterStraddle,
  foldToPosition,
  getMomentOfFold,
  getNextStep,
  getPotSizes,
  skipToFlop,
  undoAction,
} from './index.ts';
import type { HandAction, HandHistory, Position } from './types.ts';

/**
 * Dealer markers have no position and no amount and shrink to their type, as in FLOP. The amount
 * becomes a string before the filter, which would otherwise swallow a 0.
 */
const writeAction = (action: HandAction) =>
  ['position' in action && action.position, action.type, 'amount' in action && String(action.amount)]
    .filter(Boolean)
    .join(' ');
const write = ({ actions }: HandHistory) => actions.map(writeAction).join(', ');

/** What a player presses, seat by seat. A number is typed: the total that the seat bets or raises to. */
function enter(history: HandHistory, presses: string): HandHistory {
  // Each press works on the history that the one before it left, so the seat to act never has to
  // be written down.
  return presses.split(' ').reduce((played, press) => {
    const step = getNextStep(played);
    // Dealer markers are added by enterAction itself. A press that finds no betting seat is
    // therefore one too many in the table, and the message shows how far the hand had come.
    if (step.kind !== 'betting') throw new Error(`${press} after ${write(played)}`);
    const { position, stay, isRaise } = step;
    if (press === 'stay') return enterAction(played, stay);
    if (press === 'fold') return enterAction(played, { type: 'FOLD', position });
    // Before the flop the blinds already count as betting, so a number is a RAISE there; the first
    // one on a later street is a BET. One that reaches the seat's whole stack comes back as ALLIN,
    // like the 200 in the first case.
    return enterAction(played, { type: isRaise ? 'RAISE' : 'BET', position, amount: Number(press) });
  }, history);
}

/**
 * What the dealer adds without any press once no further betting is possible before the flop.
 */
const runOut = 'FLOP, TURN, RIVER, SHOWDOWN';

// In the case with the ante, all four seats match the 1000 of the button, and the ante of 200
// makes that pot 4200. Three seats put in another 1000 each for 3000, and the last 1000 each of CO
// and BB forms the 2000. Where a short all-in of 250 follows one of 600, the big blind still has
// to call 600: 4 × 250 = 1000 and 2 × 350 = 700.
test.each([
  {
    name: 'a big blind who calls with all it has counts the chips in front',
    stacks: { SB: 200, BB: 200, BTN: 200 },
    presses: '200 fold stay',
    entered: `BTN ALLIN 200, SB FOLD, BB ALLIN 200, ${runOut}`,
    pots: [401],
  },
  {
    name: 'short all-ins don’t lower what is to be called',
    stacks: { SB: 250, BB: 1000, CO: 600, BTN: 250 },
    presses: '600 stay stay stay',
    entered: `CO ALLIN 600, BTN ALLIN 250, SB ALLIN 250, BB CALL 600, ${runOut}`,
    pots: [1000, 700],
  },
  {
    name: 'three ways with side pots and an ante',
    posts: 'BB ANTE 200, SB BET 100, BB RAISE 200',
    stacks: { SB: 2000, BB: 5200, CO: 3000, BTN: 1000 },
    presses: '500 1000 2000 stay stay stay 1000 stay',
    entered:
      'CO RAISE 500, BTN ALLIN 1000, SB ALLIN 2000, BB CALL 2000, CO CALL 2000, FLOP, ' +
      'BB CHECK, CO ALLIN 1000, BB CALL 1000, TURN, RIVER, SHOWDOWN',
    pots: [4200, 3000, 2000],
  },
  {
    name: 'the last straddler may raise what was only called',
    posts: 'SB BET 1, BB RAISE 2, LJ STRADDLE 4, HJ STRADDLE 8',
    stacks: { SB: 500, BB: 500, LJ: 500, HJ: 500, CO: 500, BTN: 500 },
    presses: 'stay fold fold stay stay stay',
    entered: 'CO CALL 8, BTN FOLD, SB FOLD, BB CALL 8, LJ CALL 8, HJ CHECK, FLOP',
    pots: [33],
  },
  {
    name: 'a blind that took the last chip is all in',
    stacks: { SB: 100, BB: 2, BTN: 100 },
    presses: 'stay stay stay 10 stay',
    entered: 'BTN CALL 2, SB CALL 2, BB ALLIN 2, FLOP, SB BET 10, BTN CALL 10, TURN',
    pots: [6, 20],
  },
  {
    name: 'so is a straddler',
    posts: 'SB BET 1, BB RAISE 2, CO STRADDLE 4',
    stacks: { SB: 100, BB: 100, CO: 4, BTN: 100 },
    presses: 'stay fold stay stay 10 stay',
    entered: 'BTN CALL 4, SB FOLD, BB CALL 4, CO ALLIN 4, FLOP, BB BET 10, BTN CALL 10, TURN',
    pots: [13, 20],
  },
  {
    name: 'the small blind of two equal ones checks',
    posts: 'SB BET 2, BB RAISE 2',
    stacks: { SB: 100, BB: 100, BTN: 100 },
    presses: 'stay stay stay',
    entered: 'BTN CALL 2, SB CHECK, BB CHECK, FLOP',
    pots: [6],
  },
  {
    name: 'stacks of 0 are unknown ones',
    stacks: { SB: 0, BB: 0, BTN: 0 },
    presses: '6 fold stay',
    entered: 'BTN RAISE 6, SB FOLD, BB CALL 6, FLOP',
    pots: [13],
  },
])('$name', ({ posts = 'SB BET 1, BB RAISE 2', stacks, presses, entered, pots }) => {
  const seatInfo = Object.fromEntries(
    Object.entries(stacks).map(([position, startingStack]) => [position, { startingStack }]),
  );
  // The number of stacks sets the table size, so a case must name just the positions that exist at
  // that size.
  const { history } = aHand({ nbOfSeats: Object.keys(stacks).length, actions: posts, seatInfo });
  const played = enter(history, presses);
  expect(write(played)).toBe(`${posts}, ${entered}`);
  expect(getPotSizes({ history: played })).toEqual(pots);
});

/**
 * Three posts, so the first real decision has index 3; the moments below count from there.
 */
const posts = 'BB ANTE 2, SB BET 1, BB RAISE 2';
const four = (actions: string) => aHand({ nbOfSeats: 4, effectiveStackSize: 200, actions }).history;

// Moment 4 keeps the posts and the raise to 6. Moment 1 points into the posts and is lifted to 3.
// Without a moment the call goes to the end, closes the betting and brings the flop.
test.each([
  // recorded, moment, entered there, what is left
  ['CO RAISE 6, BTN FOLD, SB FOLD, BB FOLD', 4, 'BTN CALL 6', 'CO RAISE 6, BTN CALL 6'],
  ['CO ALLIN 50, BTN FOLD', 3, 'CO RAISE 100', 'CO RAISE 100'], // the stack isn't 50 yet
  ['CO RAISE 6', 1, 'CO FOLD', 'CO FOLD'], // the strip shows a post: all of them stay
  ['CO RAISE 6, BTN FOLD, SB FOLD', undefined, 'BB CALL 6', 'CO RAISE 6, BTN FOLD, SB FOLD, BB CALL 6, FLOP'],
])('%s, at %s %s', (recorded, moment, entered, left) => {
  const history = four(`${posts}, ${recorded}`);
  expect(write(enterAction(history, parseActions(entered)[0]!, moment))).toBe(`${posts}, ${left}`);
});

// The flop follows only where two seats are left. After the raise to 20 all others fold and the
// hand simply ends. A big blind already all in for 8 is not folded.
test.each([
  // the big blind folds only when it is to act
  ['CO RAISE 6, BTN CALL 6', 'SB FOLD, BB FOLD, FLOP'],
  ['CO RAISE 6, BTN CALL 6, SB FOLD, BB RAISE 20', 'CO FOLD, BTN FOLD'],
  ['CO CALL 2, BTN RAISE 10, SB CALL 10, BB ALLIN 8', 'CO FOLD, FLOP'],
  ['CO RAISE 6, BTN CALL 6, SB RAISE 20, BB FOLD', 'CO FOLD, BTN FOLD'],
])('skipping to the flop after %s', (actions, added) => {
  expect(write(skipToFlop(four(`${posts}, ${actions}`)))).toBe(`${posts}, ${actions}, ${added}`);
});

test.each<[string, Position, string]>([
  [posts, 'SB', 'CO FOLD, BTN FOLD'],
  [posts, 'CO', ''],
  [`${posts}, CO ALLIN 200, BTN CALL 200, SB FOLD, BB FOLD, ${runOut}`, 'BTN', ''],
])('after %s all fold to the %s', (actions, position, added) => {
  // The filter avoids a trailing comma when no fold was added.
  expect(write(foldToPosition(four(actions), position))).toBe([actions, added].filter(Boolean).join(', '));
});

test('undoing ends at the posts; straddles double; a fold is found again', () => {
  const straddled = enterStraddle(enterStraddle(four(posts), 'CO'), 'BTN');
  expect(write(straddled)).toBe(`${posts}, CO STRADDLE 4, BTN STRADDLE 8`);
  // The third undo finds nothing but posts and changes nothing.
  expect(write(undoAction(undoAction(undoAction(straddled))))).toBe(posts);
  // The fold's own index, which is also the number of actions before it.
  expect(getMomentOfFold(four(`${posts}, CO FOLD`), 'CO')).toBe(3);
  expect(getMomentOfFold(four(posts), 'CO')).toBeUndefined();
});
