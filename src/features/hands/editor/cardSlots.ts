import { splitCardStringByCards } from '@/domain/hand';

/** Cards being entered, rank by rank and suit by suit. */
export interface CardSlots {
  /** Two characters each, "x" for what isn't known. */
  cards: readonly string[];
  /** The place that is written to; right after the last card a new one begins. */
  focus: number;
  /** The next rank belongs to the next card. */
  hasRank: boolean;
  most: number;
}

const HIDDEN = 'xx';

export function openSlots(cards = '', least = 0, most = 52, focus = 0): CardSlots {
  const given = splitCardStringByCards(cards);
  const missing = Math.max(0, least - given.length);
  return { cards: [...given, ...Array<string>(missing).fill(HIDDEN)], focus, hasRank: false, most };
}

export const focusSlot = (slots: CardSlots, focus: number): CardSlots => ({
  ...slots,
  focus,
  hasRank: false,
});

function write({ cards, ...slots }: CardSlots, place: number, change: (card: string) => string): CardSlots {
  const written = [...cards];
  written[place] = change(cards[place] ?? HIDDEN);
  return { ...slots, cards: written };
}

export function enterRank(slots: CardSlots, rank: string): CardSlots {
  const isNext = slots.hasRank && slots.focus < slots.most - 1;
  const focus = slots.focus + (isNext ? 1 : 0);
  return { ...write(slots, focus, (card) => rank + card[1]), focus, hasRank: true };
}

export function enterSuit(slots: CardSlots, suit: string): CardSlots {
  const focus = Math.min(slots.focus + 1, slots.most - 1);
  return { ...write(slots, slots.focus, (card) => card[0] + suit), focus, hasRank: false };
}

/** Takes back the last card; one in the middle is hidden, so that the others keep their places. */
export function eraseCard(slots: CardSlots): CardSlots {
  const { cards, focus } = slots;
  const last = cards.length - 1;
  if (last < 0) return slots;
  if (focus > last) return focusSlot(slots, last);
  const left = focus === last ? { ...slots, cards: cards.slice(0, -1) } : write(slots, focus, () => HIDDEN);
  return focusSlot(left, Math.max(0, focus - 1));
}
