import type { Player } from '../player/types.ts';
import { sumChips } from './amounts.ts';
import { splitCardStringByCards } from './cards.ts';
import { getSeatedPositions } from './positions.ts';
import { getAmountInvestedForPosition } from './pots.ts';
import type { HandAction, HandHistory, SeatInfo } from './types.ts';

/** Everybody keeps seat, cards, stack and name; the actions stay with their positions. */
export function moveButton(history: HandHistory, buttonSeatIndex: number): HandHistory {
  const moved = { ...history, buttonSeatIndex };
  const before = getSeatedPositions(history);
  const after = getSeatedPositions(moved);
  const seats = before.flatMap((position, seat) => {
    const info = history.seatInfo[position];
    return info ? [[after[seat]!, info] as const] : [];
  });
  return {
    ...moved,
    heroPosition: after[before.indexOf(history.heroPosition)] ?? 'BTN',
    seatInfo: Object.fromEntries(seats),
  };
}

export interface SeatEdit {
  cards: string;
  /** What is behind at this moment; absent where it wasn't changed. */
  stack?: number;
  /** Who sits there; nobody else does, and this player sits nowhere else. */
  linkedPlayer?: Pick<Player, 'id' | 'name'>;
  isHero: boolean;
}

/** The moment is the one that the player looks at. */
export function editSeat(
  history: HandHistory,
  seatIndex: number,
  { cards, stack, linkedPlayer, isHero }: SeatEdit,
  moment?: number,
): HandHistory {
  const position = getSeatedPositions(history)[seatIndex]!;
  const seats = Object.entries(history.seatInfo).map(([at, info]): [string, SeatInfo] => [
    at,
    linkedPlayer && info.linkedPlayerId === linkedPlayer.id ? withoutPlayer(info) : info,
  ]);
  const seatInfo = Object.fromEntries(seats);
  const edited: SeatInfo = { ...withoutPlayer(seatInfo[position] ?? {}), cards };
  if (stack !== undefined) {
    const played = { history: { ...history, actions: history.actions.slice(0, moment) } };
    edited.startingStack = Math.max(0, sumChips([stack, getAmountInvestedForPosition(played, position)]));
  }
  if (linkedPlayer && !isHero) {
    edited.linkedPlayerId = linkedPlayer.id;
    edited.playerName = linkedPlayer.name;
  }
  return {
    ...history,
    heroPosition: isHero ? position : history.heroPosition,
    seatInfo: { ...seatInfo, [position]: edited },
  };
}

const withoutPlayer = ({ linkedPlayerId: _id, playerName: _name, ...info }: SeatInfo): SeatInfo => info;

const isUnknown = (card: string | undefined) => !card || card.toLowerCase() === 'xx';

/** A board of which no card is known is none. */
export const setBoard = (history: HandHistory, board: string): HandHistory => ({
  ...history,
  board: splitCardStringByCards(board).every(isUnknown) ? undefined : board,
});

const FIRST_CARDS: Partial<Record<string, number>> = { FLOP: 0, TURN: 3, RIVER: 4 };

/** The place on the board where the cards of a street begin. */
export const getFirstCard = ({ type }: HandAction): number | undefined => FIRST_CARDS[type];

/** The place of the card that was dealt last, where it isn't known yet. Of a flop any card will do. */
export function getMissingCard({ actions, board }: HandHistory): number | undefined {
  const last = actions.at(-1);
  const place = last && getFirstCard(last);
  const cards = splitCardStringByCards(board);
  return (place ? isUnknown(cards[place]) : cards.every(isUnknown)) ? place : undefined;
}
