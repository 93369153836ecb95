import type { Hand, HandHistory, Position } from './types.ts';

/** What the rules read of a hand. */
export type PlayedHand = Pick<Hand, 'history'>;

/**
 * Who acts after the blinds, in the order of play, and the number of seats from which on the table has that
 * position. Hands are stored by these names: they never change.
 */
export const POSITIONS: readonly (readonly [name: Position, fromSeats: number])[] = [
  ['UTG', 7],
  ['UTG+1', 10],
  ['UTG+2', 11],
  ['MP', 8],
  ['MP+1', 9],
  ['MP+2', 12],
  ['LJ', 6],
  ['HJ', 5],
  ['CO', 4],
  ['BTN', 3],
];

/** From the small blind to the button. */
export function getPositionsForNbOfSeats(nbOfSeats: number): Position[] {
  if (nbOfSeats < 3) throw new Error('Only 3+ players are supported in this version');
  return ['SB', 'BB', ...POSITIONS.filter(([, fromSeats]) => fromSeats <= nbOfSeats).map(([name]) => name)];
}

/** The position of every seat. */
export function getPositionsForNbOfSeatsAndButton(nbOfSeats: number, buttonSeatIndex: number): Position[] {
  const positions = getPositionsForNbOfSeats(nbOfSeats);
  return [...positions.slice(-buttonSeatIndex - 1), ...positions.slice(0, -buttonSeatIndex - 1)];
}

export const getSeatedPositions = (history: HandHistory): Position[] =>
  getPositionsForNbOfSeatsAndButton(history.nbOfSeats, history.buttonSeatIndex);

const hasActed = (
  type: 'ALLIN' | 'FOLD' | 'SHOW' | 'MUCK',
  history: HandHistory,
  position: Position,
): boolean => history.actions.some((action) => action.type === type && action.position === position);

export const isPositionAllIn = (hand: PlayedHand, position: Position): boolean =>
  hasActed('ALLIN', hand.history, position);

export const hasPositionFolded = (hand: PlayedHand, position: Position): boolean =>
  hasActed('FOLD', hand.history, position);

export const hasPositionMucked = (hand: PlayedHand, position: Position): boolean =>
  hasActed('MUCK', hand.history, position);

export const hasPositionShown = (hand: PlayedHand, position: Position): boolean =>
  hasActed('SHOW', hand.history, position);

export const isPositionInvolved = (hand: PlayedHand, position: Position): boolean =>
  !hasPositionFolded(hand, position);

export const getInvolvedPositions = (hand: PlayedHand): Position[] =>
  getSeatedPositions(hand.history).filter((position) => isPositionInvolved(hand, position));

export const getAllInPositions = (hand: PlayedHand): Position[] =>
  getSeatedPositions(hand.history).filter((position) => isPositionAllIn(hand, position));

/** Who can still win. The last one left has won, and may muck, too. */
export function getContenders(hand: PlayedHand): Position[] {
  const mucked = hand.history.actions.flatMap((action) => (action.type === 'MUCK' ? action.position : []));
  const left = getInvolvedPositions(hand).filter((position) => !mucked.includes(position));
  return left.length ? left : mucked.slice(-1);
}

export const shouldHaveShowdown = (hand: PlayedHand): boolean => getInvolvedPositions(hand).length > 1;

export const getPositionNamesOfPlayersStillInvolvedInTheHand = (history: HandHistory): Position[] =>
  getInvolvedPositions({ history });

export const getPositionNamesOfPlayersStillInvolvedInTheHandWithoutBeingAllin = (
  history: HandHistory,
): Position[] =>
  getInvolvedPositions({ history }).filter((position) => !isPositionAllIn({ history }, position));
