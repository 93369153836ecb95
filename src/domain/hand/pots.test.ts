/*
 * Checks how the chips of a hand are divided into pots and paid out. Short hands written as text
 * go through `aHand`, and their pots come back as strings that are compared in order. The last
 * test lets random players act until the hand ends and compares the payout with a second count,
 * made one chip at a time without building pots.
 */
import { aHand } from './aHand.ts';
import {
  areActionsForStreetFinal,
  compareHands,
  getActionsForCurrentStreet,
  getAmountInvestedForPosition,
  getAmountWonByPosition,
  getHighestAmount,
  getInvolvedPositions,
  getLastBettingAmount,
  getNextDealerAction,
  getPotSizesAndContestants,
  getSeatedPositions,
  getTotalPotSizeForActions,
  hasPositionFolded,
  isPositionAllIn,
} from './index.ts';
import type { HandAction } from './types.ts';

const pots = (hand: ReturnType<typeof aHand>, amountInFronOfPlayers?: number) =>
  getPotSizesAndContestants(hand, { amountInFronOfPlayers }).map(
    ({ potSize, contestants }) => `${potSize} ${contestants.join(' ')}`,
  );

// An amount is the level a player reaches on the street, not the chips added: with SB out at 1 and
// two players at 6, the pot is 1 + 6 + 6 = 13. Bets of several streets add up before they are cut
// into pots, so above an all-in of 50 a flop bet of 30 and a raise to 80 make a side pot of 110.
test.each([
  ['three stacks', 'SB ALLIN 50, BB ALLIN 100, BTN CALL 100', ['150 SB BB BTN', '100 BB BTN']],
  ['an unmatched all-in', 'SB ALLIN 100, BB ALLIN 60, BTN FOLD', ['120 SB BB', '40 SB']],
  ['two alike', 'SB ALLIN 50, BB ALLIN 50, BTN CALL 50', ['150 SB BB BTN']],
  [
    'a side pot grows on a later street',
    'SB ALLIN 20, BB CALL 20, BTN CALL 20, FLOP, BB BET 30, BTN CALL 30',
    ['60 SB BB BTN', '60 BB BTN'],
  ],
  [
    'a folded player contests nothing',
    'SB BET 1, BB RAISE 2, BTN RAISE 6, SB FOLD, BB CALL 6',
    ['13 BB BTN'],
  ],
  [
    'the ante of the big blind belongs to the main pot',
    'BB ANTE 2, SB BET 1, BB RAISE 2, BTN ALLIN 40, SB FOLD, BB CALL 40',
    ['83 BB BTN'],
  ],
  [
    'the side pot that both give up goes to the main pot',
    'SB ALLIN 50, BB CALL 100, BTN CALL 100, FLOP, TURN, RIVER, SHOWDOWN, SB SHOW, BB MUCK, BTN MUCK',
    ['250 SB'],
  ],
  [
    'who mucks last has won',
    'SB ALLIN 50, BB CALL 50, BTN CALL 50, FLOP, TURN, RIVER, SHOWDOWN, SB MUCK, BB MUCK, BTN MUCK',
    ['150 BTN'],
  ],
  [
    'who mucks keeps what nobody called',
    'SB ALLIN 100, BB ALLIN 60, BTN FOLD, FLOP, TURN, RIVER, SHOWDOWN, SB MUCK, BB SHOW',
    ['120 BB', '40 SB'],
  ],
  [
    'a side pot that only one is left in is won before the showdown',
    'SB ALLIN 50, BB CALL 50, BTN CALL 50, FLOP, BB BET 30, BTN RAISE 80, BB FOLD, TURN, RIVER, SHOWDOWN, SB SHOW, BTN MUCK',
    ['150 SB', '110 BTN'],
  ],
  [
    'decimal blinds leave no dust',
    'SB ALLIN 0.1, BB CALL 0.1, BTN FOLD, FLOP, SB ALLIN 0.2, BB ALLIN 0.2',
    ['0.6 SB BB'],
  ],
])('%s', (_, actions, expected) => {
  expect(pots(aHand({ actions }))).toEqual(expected);
});

test('chips in front of the players come off the last pots', () => {
  const hand = aHand({ actions: 'SB ALLIN 50, BB ALLIN 100, BTN CALL 100' });
  // The 30 come off the side pot of 100. The 120 use that pot up, which drops it from the list,
  // and take their last 20 from the main pot.
  expect(pots(hand, 30)).toEqual(['150 SB BB BTN', '70 BB BTN']);
  expect(pots(hand, 120)).toEqual(['130 SB BB BTN']);
});

test('the big blind takes an uncontested pot, its own uncalled chip included', () => {
  const hand = aHand({ actions: 'SB BET 1, BB RAISE 2, BTN FOLD, SB FOLD', cards: { BB: '7c2d' } });
  expect(getTotalPotSizeForActions(hand.history.actions, true)).toBe(2);
  expect(getTotalPotSizeForActions(hand.history.actions, false)).toBe(3);
  expect(getAmountWonByPosition(hand, 'BB')).toBe(3);
});

test('random hands pay out what went in, as counted chip by chip', () => {
  // A fixed seed plays the same hands on every run, so a failure can be repeated.
  let seed = 7;
  const random = (below: number) => {
    // The product stays far below 2^53, so the remainder is exact.
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  for (let round = 0; round < 150; round++) {
    const hand = playHand(random);
    const { actions, board } = hand.history;
    const seats = getSeatedPositions(hand.history);
    const involved = getInvolvedPositions(hand);
    const ante = 2;
    // The ante is taken out here and added to the first chip below, because it matches nobody's
    // bet. It has to equal the ante that `playHand` posts.
    const paid = (position: string) =>
      getAmountInvestedForPosition(hand, position) - (position === 'BB' ? ante : 0);
    const cards = (position: string) => hand.history.seatInfo[position]!.cards!;

    const won = Object.fromEntries(seats.map((position) => [position, 0]));
    // Each chip level is a pot of its own, which works because all bets are whole numbers. With 1,
    // 2 and 2 paid, the first level holds 3 chips plus the ante, the second 2.
    for (let chip = 1; seats.some((position) => paid(position) >= chip); chip++) {
      const size = seats.filter((position) => paid(position) >= chip).length + (chip === 1 ? ante : 0);
      const rivals = involved.filter((position) => paid(position) >= chip);
      // A negative result means that the first hand is better, so this keeps everyone whom no
      // rival beats. Equal hands all stay and share the level.
      const best = rivals.filter((one) =>
        rivals.every((other) => compareHands(cards(one), cards(other), board) <= 0),
      );
      for (const position of best) won[position]! += size / best.length;
    }
    // Split pots give fractions, hence the comparison by closeness. Players who folded are checked
    // too, against zero.
    for (const position of seats)
      expect(getAmountWonByPosition(hand, position)).toBeCloseTo(won[position]!, 6);
    const total = seats.reduce((sum, position) => sum + getAmountWonByPosition(hand, position), 0);
    expect(total).toBeCloseTo(getTotalPotSizeForActions(actions, false), 6);
  }
});

/** Players of random stacks and cards who choose at random among what the rules allow. */
function playHand(random: (below: number) => number) {
  const deck = [...'23456789TJQKA'].flatMap((rank) => [...'cdhs'].map((suit) => rank + suit));
  // Dealt cards leave the deck, so no card turns up twice in a hand.
  const deal = (count: number) =>
    Array.from({ length: count }, () => deck.splice(random(deck.length), 1)).join('');
  const actions = 'BB ANTE 2, SB BET 1, BB RAISE 2';
  const hand = aHand({ nbOfSeats: 3 + random(4), board: deal(5), actions });
  const { history } = hand;
  const seats = getSeatedPositions(history);
  const nbOfHoleCards = random(3) ? 2 : 4;
  for (const position of seats) {
    // The smallest stack is 5 and the big blind posts 4 with the ante, so nobody is all-in before
    // the first choice.
    history.seatInfo[position] = { cards: deal(nbOfHoleCards), startingStack: 5 + random(60) };
  }

  const choose = (position: string): HandAction => {
    const bet = getLastBettingAmount(getActionsForCurrentStreet(history.actions));
    const own = getActionsForCurrentStreet(history.actions).filter((action) => action.position === position);
    const level = getHighestAmount(own.filter(({ type }) => type !== 'ANTE'));
    // Own level plus what is left is the highest amount that the player can reach on this street.
    // A stack of 20 after an ante of 2 and a blind of 2 has 16 left and goes all-in for 18.
    const left = history.seatInfo[position]!.startingStack! - getAmountInvestedForPosition(hand, position);
    const choice = random(10);
    const raise = bet + 2 + random(8);
    if (choice < 7 && bet === level) return { type: 'CHECK', position };
    if (choice < 2) return { type: 'FOLD', position };
    if (choice < 7 && bet < level + left) return { type: 'CALL', position, amount: bet };
    if (choice < 9 && raise < level + left) return { type: 'RAISE', position, amount: raise };
    // Also reached by a call that the stack can't cover: facing 30 with 12 to reach, the player is
    // all-in for 12. This is what creates side pots.
    return { type: 'ALLIN', position, amount: level + left };
  };

  // The first two seats are passed over at the start of the hand; after a dealer's action the
  // count begins at the first seat.
  let turn = 2;
  for (;;) {
    if (areActionsForStreetFinal(history)) {
      const next = getNextDealerAction(history);
      // The showdown is never added, so nobody shows or mucks and the cards alone decide.
      if (!next || next.type === 'SHOWDOWN') return hand;
      history.actions.push(next);
      turn = 0;
    } else {
      const position = seats[turn++ % seats.length]!;
      if (!hasPositionFolded(hand, position) && !isPositionAllIn(hand, position)) {
        history.actions.push(choose(position));
      }
    }
  }
}
