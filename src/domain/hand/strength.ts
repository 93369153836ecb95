import { splitCardStringByCards } from './cards.ts';

/** Weakest first. */
const HAND_NAMES = [
  'high card',
  'pair',
  'two pair',
  'three of a kind',
  'straight',
  'flush',
  'full house',
  'four of a kind',
  'straight flush',
] as const;

export interface MadeHand {
  /** Compares as a number: the greater one wins, equal ones tie. */
  strength: number;
  name: (typeof HAND_NAMES)[number];
  /** The cards it is made of. */
  cards: string;
}

/** A rank counts its place: 2 to 14, and 0 when it isn't known. */
const RANKS = 'x-23456789TJQKA';
const SUITS = 'hdcs';

/** Of up to five cards, as one number: the category, then the ranks, those held most first. */
function getStrength(cards: readonly string[]): number {
  const held = new Uint8Array(RANKS.length);
  for (const card of cards) held[Math.max(0, RANKS.indexOf(card[0]!))]!++;
  const order: number[] = [];
  for (let times = 4; times; times--) {
    for (let rank = 14; rank; rank--) {
      if (held[rank] === times) for (let n = 0; n < times; n++) order.push(rank);
    }
  }
  const most = held[order[0]!];
  const next = held[order[most!]!];

  const isSpread = order.length === 5 && most === 1;
  const isWheel = isSpread && order[0] === 14 && order[1] === 5;
  const isStraight = isWheel || (isSpread && order[0]! - order[4]! === 4);
  const suit = cards[0]?.[1] ?? '';
  const isFlush = cards.length === 5 && SUITS.includes(suit) && cards.every((card) => card[1] === suit);

  let category = 0;
  if (isStraight && isFlush) category = 8;
  else if (most === 4) category = 7;
  else if (most === 3 && next === 2) category = 6;
  else if (isFlush) category = 5;
  else if (isStraight) category = 4;
  else if (most === 3) category = 3;
  else if (most === 2) category = next === 2 ? 2 : 1;

  // Below the five, an ace is the lowest card.
  const decisive = isWheel ? [5, 4, 3, 2, 1] : order;
  let strength = category;
  for (let at = 0; at < 5; at++) strength = strength * RANKS.length + (decisive[at] ?? 0);
  return strength;
}

const combinations = <Item>(items: readonly Item[], size: number): Item[][] =>
  size
    ? items.flatMap((item, at) => combinations(items.slice(at + 1), size - 1).map((rest) => [item, ...rest]))
    : [[]];

/** What can be played. With four hole cards or more, exactly two of them are. */
function getChoices(hole: readonly string[], board: readonly string[]): string[][] {
  const all = [...hole, ...board];
  if (all.length <= 5) return [all];
  if (hole.length < 4) return combinations(all, 5);
  const ofBoard = combinations(board, Math.min(3, board.length));
  return combinations(hole, 2).flatMap((two) => ofBoard.map((three) => [...two, ...three]));
}

/** Boards may be unfinished and cards unknown, so that a hand can be entered in any order. */
export function getBestHand(holeCards: string, board = ''): MadeHand {
  let best: string[] = [];
  let strength = -1;
  for (const cards of getChoices(splitCardStringByCards(holeCards), splitCardStringByCards(board))) {
    const found = getStrength(cards);
    if (found > strength) [best, strength] = [cards, found];
  }
  return { strength, name: HAND_NAMES[Math.floor(strength / RANKS.length ** 5)]!, cards: best.join('') };
}

/** The cards of every hand that ties for the best. */
export function getWinner(hands: readonly string[], board?: string): string[] {
  const made = hands.map((cards) => getBestHand(cards, board));
  const best = Math.max(...made.map(({ strength }) => strength));
  return made.filter(({ strength }) => strength === best).map(({ cards }) => cards);
}

/** -1 when the first is stronger, 1 when the second is, 0 when they tie. */
export const compareHands = (a: string, b: string, board?: string): number =>
  Math.sign(getBestHand(b, board).strength - getBestHand(a, board).strength);
