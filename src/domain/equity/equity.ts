import {
  type CardCode,
  countRanks,
  FLUSH_BITS,
  FLUSH_START,
  getFlushValue,
  getHandValue,
  getRankOfSuit,
  getRankValue,
  parseCard,
  prepare,
  RANK_KEY,
  SUIT_KEY,
} from './value.ts';

interface Result {
  /** By hand: the boards that it wins, and its part of those that it shares. */
  won: Float64Array;
  boards: number;
}

/** Deals every board that is still possible. */
export function dealAllBoards(hands: readonly (readonly CardCode[])[], dealt: readonly CardCode[]): Result {
  prepare();
  const count = hands.length;
  const won = new Float64Array(count);
  const values = new Int32Array(count);
  const rankKeys = Int32Array.from(hands, (hand) => RANK_KEY[hand[0]!]! + RANK_KEY[hand[1]!]!);
  const suitKeys = Int32Array.from(hands, (hand) => SUIT_KEY[hand[0]!]! + SUIT_KEY[hand[1]!]! + FLUSH_START);
  const deck = Int32Array.from(getDeck([...dealt, ...hands.flat()]));
  const board = new Int32Array(5);
  board.set(dealt);
  let boards = 0;

  const score = (rankKey: number, suitKey: number) => {
    let best = 0;
    let winner = 0;
    let winners = 0;
    for (let at = 0; at < count; at++) {
      const value =
        (suitKey + suitKeys[at]!) & FLUSH_BITS
          ? getHandValue(
              board[0]!,
              board[1]!,
              board[2]!,
              board[3]!,
              board[4]!,
              hands[at]![0]!,
              hands[at]![1]!,
            )
          : getRankValue(rankKey + rankKeys[at]!);
      values[at] = value;
      if (value > best) {
        best = value;
        winner = at;
        winners = 1;
      } else if (value === best) winners++;
    }
    boards++;
    if (winners === 1) won[winner]!++;
    else for (let at = 0; at < count; at++) if (values[at] === best) won[at]! += 1 / winners;
  };

  const deal = (from: number, at: number, rankKey: number, suitKey: number) => {
    if (at === 5) {
      score(rankKey, suitKey);
      return;
    }
    for (let next = from; next < deck.length; next++) {
      const card = deck[next]!;
      board[at] = card;
      deal(next + 1, at + 1, rankKey + RANK_KEY[card]!, suitKey + SUIT_KEY[card]!);
    }
  };
  const sum = (keys: Int32Array) => dealt.reduce((total, card) => total + keys[card]!, 0);
  deal(0, dealt.length, sum(RANK_KEY), sum(SUIT_KEY));
  return { won, boards };
}

const getDeck = (used: readonly CardCode[]): CardCode[] =>
  [...RANK_KEY.keys()].filter((card) => !used.includes(card));

/** In how many ways some of up to four cards can be taken. */
const WAYS = [[1], [1, 1], [1, 2, 1], [1, 3, 3, 1], [1, 4, 6, 4, 1]];

/**
 * The same for an empty board, without a visit to each of the 1.7 million boards. They count by their ranks alone,
 * as if there were no flushes; then, suit by suit, the boards that make one are put right.
 */
export function dealAllBoardsBeforeFlop(hands: readonly (readonly CardCode[])[]): Result {
  prepare();
  const count = hands.length;
  const won = new Float64Array(count);
  const rankKeys = Int32Array.from(hands, (hand) => RANK_KEY[hand[0]!]! + RANK_KEY[hand[1]!]!);
  const suited = new Int32Array(count);
  const values = new Int32Array(count);
  const flushValues = new Int32Array(count);
  const free = new Uint8Array(52);
  for (const card of getDeck(hands.flat())) free[card] = 1;
  let boards = 0;

  const add = (ways: number, made: Int32Array) => {
    let best = 0;
    let winners = 0;
    for (let at = 0; at < count; at++) {
      if (made[at]! > best) {
        best = made[at]!;
        winners = 1;
      } else if (made[at] === best) winners++;
    }
    for (let at = 0; at < count; at++) if (made[at] === best) won[at]! += ways / winners;
  };

  const score = (ways: number, rankKey: number) => {
    for (let at = 0; at < count; at++) values[at] = getRankValue(rankKey + rankKeys[at]!);
    boards += ways;
    add(ways, values);
  };

  const correct = (ways: number, rankKey: number, ranksOfSuit: number) => {
    let isFlush = false;
    for (let at = 0; at < count; at++) {
      const flush = getFlushValue(suited[at]! | ranksOfSuit);
      values[at] = getRankValue(rankKey + rankKeys[at]!);
      flushValues[at] = flush || values[at]!;
      if (flush) isFlush = true;
    }
    if (!isFlush) return;
    add(-ways, values);
    add(ways, flushValues);
  };

  // Rank by rank: so many cards of the suit in question (none at first), so many of the others.
  const deal = (
    suit: number,
    rank: number,
    left: number,
    others: number,
    ways: number,
    rankKey: number,
    ranksOfSuit: number,
  ) => {
    if (!left) {
      if (suit < 0) score(ways, rankKey);
      else correct(ways, rankKey, ranksOfSuit);
      return;
    }
    if (rank > 12) return;
    const card = 4 * rank;
    const own = suit < 0 ? 0 : free[card + suit]!;
    const rest = free[card]! + free[card + 1]! + free[card + 2]! + free[card + 3]! - own;
    for (let ofSuit = 0; ofSuit <= own; ofSuit++) {
      for (let more = 0; more <= rest && more <= others && more <= left - ofSuit; more++) {
        deal(
          suit,
          rank + 1,
          left - ofSuit - more,
          others - more,
          ways * WAYS[rest]![more]!,
          rankKey + (ofSuit + more) * RANK_KEY[card]!,
          ofSuit ? ranksOfSuit | (1 << rank) : ranksOfSuit,
        );
      }
    }
  };
  deal(-1, 0, 5, 5, 1, 0, 0);
  for (let suit = 0; suit < 4; suit++) {
    for (const [at, hand] of hands.entries()) {
      suited[at] = getRankOfSuit(hand[0]!, suit) | getRankOfSuit(hand[1]!, suit);
    }
    const mostHeld = Math.max(...Array.from(suited, countRanks));
    deal(suit, 0, 5, mostHeld, 1, 0, 0);
  }
  return { won, boards };
}

/**
 * What each of these hands of two cards wins on average, in percent. The board has none, three, four or five
 * cards.
 */
export function calculateEquity({ hands, board }: { hands: string[][]; board: string[] }): number[] {
  const used = new Set<CardCode>();
  const read = (card: string): CardCode => {
    const code = parseCard(card);
    if (code === undefined || used.has(code)) throw new Error(`Card unknown or used twice: ${card}`);
    used.add(code);
    return code;
  };
  const dealt = board.map(read);
  const held = hands.map((hand) => hand.map(read));
  if (dealt.length === 1 || dealt.length === 2 || dealt.length > 5) throw new Error('No such board');
  if (held.some((hand) => hand.length !== 2)) throw new Error('A hand has two cards');
  const { won, boards } = dealt.length ? dealAllBoards(held, dealt) : dealAllBoardsBeforeFlop(held);
  if (!boards) throw new Error('Too few cards are left for a board');
  return Array.from(won, (share) => Math.round((share / boards) * 10_000) / 100);
}
