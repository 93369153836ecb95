import type { Player } from '../player/types.ts';
import { sumChips } from './amounts.ts';
import { splitCardStringByCards } from './cards.ts';
import {
  getSeatedPositions,
  hasPositionFolded,
  hasPositionMucked,
  hasPositionShown,
  isPositionAllIn,
  type PlayedHand,
} from './positions.ts';
import {
  getAmountInvestedForPosition,
  getCardsForPosition,
  getPotSizesAndContestants,
  getStartingStackForPosition,
  getTotalPotSizeForActions,
  getWinnings,
} from './pots.ts';
import {
  areActionsForStreetFinal,
  getActionsForCurrentStreet,
  getHighestAmount,
  hasPosition,
  hasSeenFlop,
  hasSeenRiver,
  hasSeenShowdown,
  hasSeenTurn,
  isPosition,
} from './streets.ts';
import type { HandAction, HandHistory, Position } from './types.ts';

/** The table as it is drawn after some of a hand's actions. */
export interface TableStateProps {
  /** Absent when the dealer is next. */
  activePosition?: Position;
  /** What lies in the middle. */
  potSize: number;
  /** The main pot, then the side pots; none once the hand is over. */
  potSizes: number[];
  /** Cards of each seat. */
  holeCards: number;
  /** "?x" where the hand doesn't say which card it was. */
  dealtCommunityCards: string[];
  upcomingCommunityCards: string[];
  dealerSeatIndex: number;
  /** By seat. */
  players: TableSeatState[];
}

export interface TableSeatState {
  name: string;
  avatar?: string;
  currentStack: number;
  position: Position;
  hasMucked: boolean;
  hasShown: boolean;
  startStack: number;
  cards: string[];
  /** In the whole hand so far. */
  invested: number;
  /** What lies in front of the seat: the bet, or at the end what it won. */
  currentInvestment: number;
  involved: boolean;
  allin: boolean;
  canStraddle: boolean;
  active: boolean;
}

export const isAtShowdown = ({ history }: PlayedHand): boolean => hasSeenShowdown(history.actions);

export const getNbOfHoleCards = ({ seatInfo }: HandHistory): number =>
  Math.max(2, ...Object.values(seatInfo).map(({ cards }) => splitCardStringByCards(cards).length));

function getCommunityCards(board: string | undefined, actions: readonly HandAction[]): string[] {
  if (!hasSeenFlop(actions)) return [];
  const count = 3 + Number(hasSeenTurn(actions)) + Number(hasSeenRiver(actions));
  const cards = splitCardStringByCards(board);
  return Array.from({ length: count }, (_, at) => cards[at] ?? '?x');
}

/** All cards in use, unknown ones included. */
export const getDeadCards = ({ seatInfo, board, actions }: HandHistory): string[] => [
  ...Object.values(seatInfo).flatMap(({ cards }) => splitCardStringByCards(cards)),
  ...getCommunityCards(board, actions),
];

export const getPotSizes = (hand: PlayedHand, options?: { amountInFronOfPlayers?: number }): number[] =>
  getPotSizesAndContestants(hand, options).map(({ potSize }) => potSize);

/** The seat after the big blind or the last straddler; right after the blinds the button may, too. */
export function getPositionsForWhichAStraddleIsPossible(history: HandHistory): Position[] {
  const actions = history.actions.filter(({ type }) => type !== 'ANTE').filter(hasPosition);
  const straddles = actions.slice(2);
  const isOpen =
    actions[0]?.position === 'SB' &&
    actions[1]?.position === 'BB' &&
    straddles.every(({ type, position }) => type === 'STRADDLE' && position !== 'BTN');
  if (!isOpen) return [];
  const seats = getSeatedPositions(history);
  const next = seats[(seats.indexOf(actions.at(-1)!.position) + 1) % seats.length]!;
  return straddles.length ? [next] : [next, 'BTN'];
}

const LONGEST_NAME = 9;

const ellipsizeString = (text: string) =>
  text.length > LONGEST_NAME ? `${text.slice(0, LONGEST_NAME - 2)}...` : text;

/**
 * The table after the first `actionIndex` actions, all of them when it is absent. The replayer marks who acted
 * last instead of who is next; while a hand is edited, its end is drawn as any other moment.
 */
export function getTableStateProps(
  history: HandHistory,
  actionIndex: number | undefined,
  players: readonly Player[],
  markLastActor = false,
  editing = false,
): TableStateProps {
  const actions = history.actions.slice(0, actionIndex);
  const hand = { history: { ...history, actions } };
  const isOver = !editing && (actionIndex ?? history.actions.length) === history.actions.length;
  const isShowdown = isAtShowdown(hand);
  const winnings = isShowdown && isOver ? getWinnings(hand) : [];
  const bets = isShowdown ? [] : getActionsForCurrentStreet(actions).filter(({ type }) => type !== 'ANTE');
  const straddlers = getPositionsForWhichAStraddleIsPossible(history);

  const seats = getSeatedPositions(history).map((position): TableSeatState => {
    const { linkedPlayerId, playerName } = history.seatInfo[position] ?? {};
    const player = linkedPlayerId ? players.find(({ id }) => id === linkedPlayerId) : undefined;
    const startStack = getStartingStackForPosition({ history }, position);
    const invested = getAmountInvestedForPosition(hand, position);
    const left = isPositionAllIn(hand, position) ? 0 : sumChips([startStack, -invested]);
    // Where the recorded amounts overdraw a stack, it was not that one: any stack will do.
    const currentStack = left < 0 ? 100 : left;
    const involved = !hasPositionFolded(hand, position);
    return {
      name:
        position === history.heroPosition ? 'HERO' : ellipsizeString(player?.name ?? playerName ?? position),
      avatar: player?.avatar,
      currentStack,
      position,
      hasMucked: hasPositionMucked(hand, position),
      hasShown: hasPositionShown(hand, position),
      startStack,
      cards: splitCardStringByCards(getCardsForPosition(hand, position)),
      invested,
      currentInvestment: isShowdown
        ? sumChips(winnings.filter((winning) => winning.position === position).map(({ amount }) => amount))
        : getHighestAmount(bets.filter((action) => isPosition(action, position))),
      involved,
      allin: involved && currentStack === 0,
      canStraddle: straddlers.includes(position),
      active: false,
    };
  });

  const activePosition =
    markLastActor && actionIndex
      ? getTableStateProps(history, actionIndex - 1, players).activePosition
      : getNextToAct(hand.history, seats);
  const inFront = isShowdown ? 0 : sumChips(seats.map(({ currentInvestment }) => currentInvestment));
  const dealt = getCommunityCards(history.board, actions);
  return {
    activePosition,
    potSize: sumChips([getTotalPotSizeForActions(actions, false), -inFront]),
    potSizes: isOver ? [] : getPotSizes(hand, { amountInFronOfPlayers: inFront }),
    holeCards: getNbOfHoleCards(history),
    dealtCommunityCards: dealt,
    upcomingCommunityCards: splitCardStringByCards(history.board).slice(dealt.length),
    dealerSeatIndex: history.buttonSeatIndex,
    players: seats.map((seat) => ({ ...seat, active: seat.position === activePosition })),
  };
}

export const getTableStatePropsForHand = ({ history }: PlayedHand): TableStateProps =>
  getTableStateProps(history, undefined, []);

/** The next seat after the last to act, or after the button, that still has a choice. */
function getNextToAct(history: HandHistory, seats: readonly TableSeatState[]): Position | undefined {
  if (areActionsForStreetFinal(history)) return undefined;
  const last = history.actions.at(-1);
  const start =
    last && hasPosition(last)
      ? seats.findIndex(({ position }) => position === last.position)
      : history.buttonSeatIndex;
  const round = [...seats.slice(start + 1), ...seats.slice(0, start + 1)];
  const isShowdown = hasSeenShowdown(history.actions);
  // A blind that took the whole stack is no all-in yet: the street waits for that seat, too.
  const next = round.find(
    ({ involved, position }) => involved && (isShowdown || !isPositionAllIn({ history }, position)),
  );
  return (next ?? seats[start])?.position;
}
