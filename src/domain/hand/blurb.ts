import type { Hand } from './types.ts';

/** A hand as a message shows it. The server answers the same fields. */
interface HandBlurb {
  id: string;
  nrOfCards: number;
  heroCardString: string;
  description: string;
  currency: string | null;
  potSize: number;
  timestamp: number;
}

/** The ranks of the cards: "AK" of "AhKd". Who showed without entering any has "xxxx". */
export const createHandNameFromCards = (cards: string | undefined): string =>
  !cards || /^x+$/.test(cards) ? 'Unknown hand' : cards.replace(/(.)./g, '$1');

export function summarizeHand({ id, history, extendedData, currency, timestamp }: Hand): HandBlurb {
  const { heroCards = '', potSize = 0 } = extendedData ?? {};
  const nrsOfCards = Object.values(history.seatInfo).map(({ cards = '' }) => cards.length / 2);
  return {
    id,
    nrOfCards: Math.max(2, ...nrsOfCards),
    heroCardString: heroCards,
    description: `${createHandNameFromCards(heroCards)} in ${history.heroPosition}`,
    currency: currency ?? null,
    potSize,
    timestamp,
  };
}
