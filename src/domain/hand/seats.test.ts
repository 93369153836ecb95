/*
 * Checks the edits of a recorded hand: moving the button, changing a seat and setting the board.
 * The tests share one four-handed history and compare each result with it, so they also rely on
 * the edits returning new objects.
 */
import { aHand } from './aHand.ts';
import { editSeat, getMissingCard, moveButton, setBoard } from './index.ts';

const { history } = aHand({
  nbOfSeats: 4,
  heroPosition: 'CO',
  effectiveStackSize: 200,
  actions: 'SB BET 1, BB RAISE 2, CO RAISE 6, BTN FOLD, SB FOLD, BB CALL 6, FLOP',
  seatInfo: {
    BB: { cards: 'AhKd', startingStack: 300, linkedPlayerId: 'ann', playerName: 'Ann' },
    CO: { cards: '2c2d' },
  },
});

test('the button moves, and everybody keeps seat, cards, stack and name', () => {
  // Seats 0 to 3 were SB, BB, CO and BTN.
  const moved = moveButton(history, 1);
  // The button goes from seat 3 to seat 1, so the player of seat 1 turns from BB to BTN and the
  // hero in seat 2 from CO to SB.
  expect(moved).toEqual({
    ...history,
    buttonSeatIndex: 1,
    heroPosition: 'SB',
    seatInfo: { BTN: history.seatInfo.BB, SB: history.seatInfo.CO },
  });
  expect(moveButton(moved, 3)).toEqual(history);
});

const ann = { id: 'ann', name: 'Ann' };
const same = { cards: 'AhKd', linkedPlayer: ann, isHero: false };
// The stack given is what lies behind, so the chips already paid are added: 100 + 6 = 106. Without
// a linked player the old link goes, but the starting stack stays.
test.each([
  ['nothing', 1, same, { BB: history.seatInfo.BB }],
  ['the stack behind', 1, { ...same, stack: 100 }, { BB: { ...history.seatInfo.BB, startingStack: 106 } }],
  ['an unlinked player', 1, { cards: '', isHero: false }, { BB: { cards: '', startingStack: 300 } }],
  [
    'a player who sat elsewhere',
    3,
    { ...same, cards: '' },
    {
      BB: { cards: 'AhKd', startingStack: 300 },
      BTN: { cards: '', linkedPlayerId: 'ann', playerName: 'Ann' },
    },
  ],
])('a seat is edited: %s', (_, seat, edit, seats) => {
  expect(editSeat(history, seat, edit)).toEqual({
    ...history,
    seatInfo: { ...history.seatInfo, ...seats },
  });
});

test('a stack is the one at the moment that was looked at', () => {
  // The moment cuts the actions after the first four, before the big blind calls 6.
  const { seatInfo } = editSeat(history, 1, { ...same, stack: 100 }, 4);
  expect(seatInfo.BB!.startingStack).toBe(102); // the big blind alone was in
});

test('the hero sits down', () => {
  const { heroPosition, seatInfo } = editSeat(history, 1, { cards: 'AhKd', isHero: true });
  expect([heroPosition, seatInfo.BB]).toEqual(['BB', { cards: 'AhKd', startingStack: 300 }]);
});

test.each([
  ['FLOP', 'xxxxxxxxxx', 0],
  ['FLOP', 'AhxxxxxxXX', undefined],
  ['FLOP, TURN', 'Ah2c3dXX', 3],
  ['FLOP, TURN', 'Ah2c3d4dxx', undefined],
  ['FLOP, TURN, RIVER', 'Ah2c3d4d', 4],
  ['FLOP, TURN, RIVER, SHOWDOWN', '', undefined],
])('after %s the board %s lacks card %s', (actions, board, missing) => {
  // A flop counts as known with a single card; turn and river look at their own place, 3 or 4.
  expect(getMissingCard(setBoard(aHand({ actions }).history, board))).toBe(missing);
});
