/*
 * Pins down the exact wording of a hand's three text exports. One shared hand goes through the
 * plain text, the post and the PokerStars format, each compared whole, so a changed space or line
 * break fails too. Smaller hands then probe antes, unknown suits and where the blinds are taken
 * from.
 */
import { aHand } from './aHand.ts';
import { exportToPokerStarsHandHistory, exportToPostText, exportToText } from './index.ts';

/**
 * The board holds a river card that the actions never reach, so the 3h must not show up in an
 * export. The big blind names no stack and gets the 100 of effectiveStackSize. Ann's 6, 30 and 44
 * use up her 80.
 */
const hand = aHand({
  timestamp: new Date(2024, 2, 4, 21, 5).getTime(),
  currency: 'USD',
  location: 'Aria',
  effectiveStackSize: 100,
  seatInfo: {
    SB: { cards: 'KhKd', playerName: 'Ann', startingStack: 80 },
    BTN: { cards: 'AsKs' },
    BB: {},
  },
  board: 'Qc7c2d9s3h',
  actions:
    'SB BET 1, BB RAISE 2, BTN RAISE 6, SB CALL 6, BB FOLD, FLOP, SB CHECK, BTN BET 10.5, SB RAISE 30, BTN CALL 30, TURN, SB ALLIN 44, BTN FOLD',
});

test('a hand to read', () => {
  // Each pot is a running sum: 6 + 6 + 2 = 14, then 60 more make 74, and the 44 that nobody called
  // still counts towards 118.
  expect(exportToText(hand, { includePlayerNames: true })).toBe(
    `Recorded with Stackory

Mar 4, 2024 9:05 PM
1/2 No Limit Hold'em at Aria

SB (Ann) starts with $80.
BB starts with $100.
BTN starts with $100.

Hero is BTN with A♠K♠.

Preflop ($3):
BTN raise $6
SB (Ann) call $6

Flop ($14): Q♣7♣2♦
SB (Ann) check
BTN bet $10.5
SB (Ann) raise $30
BTN call $30

Turn ($74): Q♣7♣2♦9♠
SB (Ann) allin $44
BTN fold

Total pot: $118

SB (Ann) shows K♥️K♦
BTN (hero) shows A♠K♠`,
  );
});

test('a hand to post, up to some action', () => {
  // A counter of 7 keeps the first seven actions, up to the check at index 6; the bet of 10.5 is
  // missing from both text and pot.
  expect(exportToPostText(hand, { replayCounter: 7 })).toBe(
    `1/2 No Limit Hold'em

Hero is BTN with AsKs.

Preflop ($3):
BTN raise $6
SB call $6

Flop ($14): Qc7c2d
SB check

Total pot: $14

SB shows KhKd
BTN (hero) shows AsKs`,
  );
});

test('antes count from the start', () => {
  const seats = ['SB', 'BB', 'UTG', 'MP', 'MP+1', 'LJ', 'HJ', 'CO', 'BTN'];
  const antes = seats.map((position) => `${position} ANTE 1`).join(', ');
  const folds = seats.slice(3).map((position) => `${position} FOLD`);
  const text = exportToPostText(
    aHand({
      nbOfSeats: 9,
      stake: '',
      actions: `${antes}, SB BET 1, BB RAISE 2, UTG CALL 2, ${folds.join(', ')}, SB CALL 2, BB CHECK, FLOP`,
    }),
  );
  // Nine antes and blinds of 3 make 12; UTG adds 2 and the small blind 1 more.
  expect(text).toBe(`No Limit Hold'em

Hero is BTN (Cards Unknown).

Preflop (12):
UTG call 2
SB call 2
BB check

Flop (15):

Total pot: 15`);
});

test('a hand for tools that read the format of PokerStars', () => {
  expect(exportToPokerStarsHandHistory(hand, { includePlayerNames: true })).toBe(
    `PokerStars Hand #000000000001: No Limit Hold'em (1/2) - 2024/03/04 21:05:00 CET
Table 'Stackory' 3-max Seat #3 is the button
Seat 1: Ann (80 in chips)
Seat 2: BB (100 in chips)
Seat 3: Hero (100 in chips)
Ann: posts small blind 1
BB: posts big blind 2
*** HOLE CARDS ***
Dealt to Hero [As Ks]
Hero: raises 4 to 6
Ann: calls 5
BB: folds
*** FLOP *** [Qc 7c 2d]
Ann: checks
Hero: bets 10.5
Ann: raises 19.5 to 30
Hero: calls 19.5
*** TURN *** [Qc 7c 2d] [9s]
Ann: raises 44 to 44 and is all-in
Hero: folds
*** SUMMARY ***
Total pot 118 | Rake 0
Board [Qc 7c 2d 9s]
Seat 1: Ann (small blind) showed [Kh Kd]
Seat 2: BB (big blind) folded before Flop (didn't bet)
Seat 3: Hero (button) folded on the Turn`,
  );
});

test('unknown suits are refused, but not those of cards that were never dealt', () => {
  // Gives back a function, because toThrow has to make the call itself.
  const onTheTurn =
    (board: string, cards = {}) =>
    () =>
      exportToPokerStarsHandHistory(
        aHand({
          board,
          cards,
          actions: 'SB BET 1, BB RAISE 2, BTN FOLD, SB CALL 2, BB CHECK, FLOP, TURN, SB FOLD',
        }),
      );
  expect(onTheTurn('Qc7c2d9sxx')()).toContain('Board [Qc 7c 2d 9s]');
  // An unknown rank passes: only the suit, a card's last character, is checked.
  expect(onTheTurn('Qc7c2d9s', { SB: 'xhKd' })()).toContain('Seat');
  expect(onTheTurn('Qc7c2d9x')).toThrow('UNKNOWN_SUIT');
  expect(onTheTurn('Qc7c2d9s', { SB: 'KhKx' })).toThrow('UNKNOWN_SUIT');
});

// Only a stake of two non-zero parts is believed. With three parts, or a 0 among two, the amounts
// come from the posts.
test.each([
  ['1/2', 'SB BET 5, BB RAISE 10', '(1/2)'],
  ['1/2/4', 'SB BET 1, BB RAISE 2', '(1/2)'],
  ['0/2', 'SB BET 5, BB RAISE 10', '(5/10)'],
])('the blinds of a stake of %s', (stake, actions, blinds) => {
  expect(exportToPokerStarsHandHistory(aHand({ stake, actions }))).toContain(blinds);
});
