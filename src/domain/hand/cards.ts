/** Card text: two characters a card, rank and suit, joined. "x" stands for what is not known. */
export const getCardString = (...parts: (string | null | undefined)[]): string => parts.join('');

export const splitCardStringByCards = (cards: string | null | undefined): string[] =>
  cards?.match(/../g) ?? [];

export const removeWildcardCards = (cards: string): string =>
  splitCardStringByCards(cards)
    .filter((card) => !card.includes('x'))
    .join('');

export const getFlop = (board: string | undefined): string => board?.slice(0, 6) ?? '';
export const getTurn = (board: string | undefined): string => board?.slice(6, 8) ?? '';
export const getRiver = (board: string | undefined): string => board?.slice(8, 10) ?? '';

const SYMBOLS: Record<string, string> = { h: '\u2665\uFE0F', d: '\u2666', c: '\u2663', s: '\u2660' };

/** With the symbols of the suits. */
export const enrichCardString = (cards: string | undefined): string | undefined =>
  cards ? cards.replace(/[hdcs]/g, (suit) => SYMBOLS[suit]!) : undefined;

/** With the ranks in upper case. */
export const capitalizeValues = (cards: string | undefined): string | undefined =>
  cards ? cards.replace(/(.)(.?)/g, (_, rank: string, suit: string) => rank.toUpperCase() + suit) : undefined;
