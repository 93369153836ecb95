import { getCardString, removeWildcardCards, splitCardStringByCards } from './cards.ts';
import { getContenders, type PlayedHand } from './positions.ts';
import { getCardsForPosition, getTotalPotSizeForActions, getWinnings } from './pots.ts';
import { areActionsForStreetFinal } from './streets.ts';
import { getBestHand } from './strength.ts';
import type { Hand } from './types.ts';

/** A stored hand whose summary has another version gets a new one at the next start. */
export const CURRENT_EXTENDED_HAND_INFO_VERSION = '3';

/** Who gave up has lost, and the last one left has won, whatever the cards. */
function isDecidedByCards(hand: PlayedHand): boolean {
  const contenders = getContenders(hand);
  return contenders.length > 1 && contenders.includes(hand.history.heroPosition);
}

/** Chips that only came back uncalled are no win. */
export function hasHeroWon(hand: PlayedHand): boolean {
  const { heroPosition } = hand.history;
  if (!isDecidedByCards(hand)) return getContenders(hand).includes(heroPosition);
  return getWinnings(hand).some(({ position, isReturned }) => position === heroPosition && !isReturned);
}

/** A rank without its suit is known. */
const isWholeBoard = (board: string | undefined) =>
  splitCardStringByCards(board).filter((card) => !/^x/i.test(card)).length >= 5;

/**
 * What the known ones of these cards make. In Omaha the first of them are the hole cards, four unless told
 * otherwise, of which exactly two play.
 */
export function getPokerRankNameForCards(
  cards: string,
  { isOmaha = false, nbOfHoleCards = 4 }: { isOmaha?: boolean; nbOfHoleCards?: number } = {},
): string {
  const known = removeWildcardCards(cards);
  if (!known) return cards;
  // As a board, of which any five play.
  if (!isOmaha) return getBestHand('', known).name;
  const all = splitCardStringByCards(cards);
  const hole = all.slice(0, nbOfHoleCards).map((card) => (card.includes('x') ? 'xx' : card));
  const board = removeWildcardCards(all.slice(nbOfHoleCards).join(''));
  return getBestHand(hole.join(''), board.padEnd(6, 'x')).name;
}

/** The hand with a fresh summary, for lists, filters and cards. */
export function extendHandInfo(hand: Hand): Hand {
  const { actions, board, heroPosition } = hand.history;
  const isFinal = areActionsForStreetFinal(hand.history);
  const hasResult = isFinal && (isWholeBoard(board) || !isDecidedByCards(hand));
  const heroCards = getCardsForPosition(hand, heroPosition) ?? '';
  const nbOfHoleCards = splitCardStringByCards(heroCards).length;
  return {
    ...hand,
    extendedData: {
      _v: CURRENT_EXTENDED_HAND_INFO_VERSION,
      potSize: getTotalPotSizeForActions(actions, isFinal),
      ...(hasResult && { hasHeroWon: hasHeroWon(hand) }),
      heroCards,
      heroHandName: getPokerRankNameForCards(getCardString(heroCards, board), {
        isOmaha: nbOfHoleCards > 3,
        nbOfHoleCards,
      }),
    },
  };
}
