/**
 * The value of seven cards, by tables. Without a flush only the ranks count, and there are 49,205 ways to hold
 * seven ranks. Each rank adds its own power of five to a key: the low half of the key, of the ranks 2 to 7, tells
 * the place within a block of values, and the high half tells where that block begins.
 */

/** 4 × rank + suit; the two is rank 0, the ace rank 12. */
export type CardCode = number;

const RANKS = '23456789TJQKA';
const SUITS = 'cdhs';

export function parseCard(card: string): CardCode | undefined {
  const rank = RANKS.indexOf(card[0] ?? '?');
  const suit = SUITS.indexOf(card[1] ?? '?');
  return rank < 0 || suit < 0 || card.length !== 2 ? undefined : 4 * rank + suit;
}

const LOW_BITS = 14;
const LOW_RANKS = 6;
const LOW_KEYS = (1 << LOW_BITS) - 1;

/** What each card adds to the key of the ranks. */
export const RANK_KEY = Int32Array.from({ length: 52 }, (_, card) => {
  const rank = card >> 2;
  return rank < LOW_RANKS ? 5 ** rank : (5 ** (rank - LOW_RANKS)) << LOW_BITS;
});
/** What each card adds to the four counters of the suits, of four bits each. */
export const SUIT_KEY = Int32Array.from({ length: 52 }, (_, card) => 1 << (4 * (card & 3)));
/** Added to the counters, it carries five of a suit into the bits of FLUSH_BITS. */
export const FLUSH_START = 0x3333;
export const FLUSH_BITS = 0x8888;

const blocks = new Uint16Array(71_876);
const places = new Uint16Array(15_625);
const values = new Int32Array(49_205);
/** By the set of ranks of one suit; 0 for fewer than five. */
const flushValues = new Int32Array(8192);
const sizes = new Uint8Array(8192);
let isPrepared = false;

export const getRankValue = (key: number): number =>
  values[blocks[key >> LOW_BITS]! + places[key & LOW_KEYS]!]!;
export const getFlushValue = (ranks: number): number => flushValues[ranks]!;
export const countRanks = (ranks: number): number => sizes[ranks]!;

export const getRankOfSuit = (card: CardCode, suit: number): number =>
  (card & 3) === suit ? 1 << (card >> 2) : 0;

/** Compares as a number: the greater one wins, equal ones tie. */
export function getHandValue(
  a: CardCode,
  b: CardCode,
  c: CardCode,
  d: CardCode,
  e: CardCode,
  f: CardCode,
  g: CardCode,
): number {
  if (!isPrepared) prepare();
  const suits =
    SUIT_KEY[a]! + SUIT_KEY[b]! + SUIT_KEY[c]! + SUIT_KEY[d]! + SUIT_KEY[e]! + SUIT_KEY[f]! + SUIT_KEY[g]!;
  const flush = (suits + FLUSH_START) & FLUSH_BITS;
  if (flush) {
    const suit = (31 - Math.clz32(flush)) >> 2;
    const ranks =
      getRankOfSuit(a, suit) |
      getRankOfSuit(b, suit) |
      getRankOfSuit(c, suit) |
      getRankOfSuit(d, suit) |
      getRankOfSuit(e, suit) |
      getRankOfSuit(f, suit) |
      getRankOfSuit(g, suit);
    return flushValues[ranks]!;
  }
  const key =
    RANK_KEY[a]! + RANK_KEY[b]! + RANK_KEY[c]! + RANK_KEY[d]! + RANK_KEY[e]! + RANK_KEY[f]! + RANK_KEY[g]!;
  return values[blocks[key >> LOW_BITS]! + places[key & LOW_KEYS]!]!;
}

/** 0 for a high card up to 8 for a straight flush. */
export const getCategory = (value: number): number => value >> 26;

/** The category, the ranks that make it, then the others that count. */
const makeValue = (category: number, ranks: number, kickers: number) =>
  (category << 26) | (ranks << 13) | kickers;

function getHighest(ranks: number, count: number): number {
  let rest = ranks;
  for (let size = countRanks(ranks); size > count; size--) rest &= rest - 1;
  return rest;
}

/** The highest rank of every straight; below the two, the ace counts once more. */
function getStraights(ranks: number): number {
  const run = (ranks << 1) | (ranks >> 12);
  return run & (run >> 1) & (run >> 2) & (run >> 3) & (run >> 4);
}

/** Ranks by how often they are held at least: `held[0]` once, `held[3]` four times. */
type HeldRanks = readonly [number, number, number, number];

function workOutValue([once, twice, thrice, four]: HeldRanks): number {
  if (four) return makeValue(7, four, getHighest(once & ~four, 1));
  const three = getHighest(thrice, 1);
  const pair = getHighest(twice & ~three, 1);
  if (three && pair) return makeValue(6, three, pair);
  const straights = getStraights(once);
  if (straights) return makeValue(4, getHighest(straights, 1), 0);
  if (three) return makeValue(3, three, getHighest(once & ~three, 2));
  const pairs = getHighest(twice, 2);
  const count = countRanks(pairs);
  return makeValue(count, pairs, getHighest(once & ~pairs, 5 - 2 * count));
}

/** All ways to hold up to seven cards of some ranks, by their number. */
function listHeldRanks(firstRank: number, count: number): { key: number; held: HeldRanks }[][] {
  const bySize: ReturnType<typeof listHeldRanks> = Array.from({ length: 8 }, () => []);
  const add = (at: number, size: number, key: number, held: HeldRanks) => {
    if (at === count) {
      bySize[size]!.push({ key, held });
      return;
    }
    const rank = 1 << (firstRank + at);
    for (let times = 0; times <= 4 && size + times <= 7; times++) {
      const [once, twice, thrice, four] = held;
      add(at + 1, size + times, key + times * 5 ** at, [
        times > 0 ? once | rank : once,
        times > 1 ? twice | rank : twice,
        times > 2 ? thrice | rank : thrice,
        times > 3 ? four | rank : four,
      ]);
    }
  };
  add(0, 0, 0, [0, 0, 0, 0]);
  return bySize;
}

/** Fills the tables at their first use: at the start of the app they would cost time that few need. */
export function prepare(): void {
  if (isPrepared) return;
  isPrepared = true;
  for (let ranks = 1; ranks < sizes.length; ranks++) sizes[ranks] = sizes[ranks >> 1]! + (ranks & 1);
  for (let ranks = 0; ranks < sizes.length; ranks++) {
    const straights = getStraights(ranks);
    if (straights) flushValues[ranks] = makeValue(8, getHighest(straights, 1), 0);
    else if (countRanks(ranks) > 4) flushValues[ranks] = makeValue(5, getHighest(ranks, 5), 0);
  }
  const lows = listHeldRanks(0, LOW_RANKS);
  const highs = listHeldRanks(LOW_RANKS, RANKS.length - LOW_RANKS);
  for (const low of lows) for (const [place, { key }] of low.entries()) places[key] = place;
  let next = 0;
  for (const [size, ofSize] of highs.entries()) {
    for (const high of ofSize) {
      blocks[high.key] = next;
      for (const low of lows[7 - size]!) {
        values[next++] = workOutValue([
          high.held[0] | low.held[0],
          high.held[1] | low.held[1],
          high.held[2] | low.held[2],
          high.held[3] | low.held[3],
        ]);
      }
    }
  }
}
