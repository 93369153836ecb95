import {
  getPositionNamesOfPlayersStillInvolvedInTheHand,
  getPositionNamesOfPlayersStillInvolvedInTheHandWithoutBeingAllin,
  shouldHaveShowdown,
} from './positions.ts';
import type { DealerMarker, HandAction, HandHistory, Position } from './types.ts';

export type PlayerAction = Extract<HandAction, { position: Position }>;
type PaidAction = Extract<HandAction, { amount: number }>;

export const hasPosition = (action: HandAction): action is PlayerAction => 'position' in action;

export const isPosition = (action: HandAction, position: Position): action is PlayerAction =>
  hasPosition(action) && action.position === position;

export const hasAmount = (action: HandAction): action is PaidAction => 'amount' in action;

export const getHighestAmount = (actions: readonly HandAction[]): number =>
  Math.max(0, ...actions.filter(hasAmount).map(({ amount }) => amount));

const isAnte = (action: HandAction) => action.type === 'ANTE';

export const STREETS = ['preflop', 'flop', 'turn', 'river'] as const;
export type Street = (typeof STREETS)[number];

/** Antes stand apart, wherever they were posted. */
export function splitActionsByStreet(actions: readonly HandAction[]): Record<'antes' | Street, HandAction[]> {
  const split: ReturnType<typeof splitActionsByStreet> = {
    antes: [],
    preflop: [],
    flop: [],
    turn: [],
    river: [],
  };
  let street: Street = 'preflop';
  for (const action of actions) {
    if (action.type === 'FLOP') street = 'flop';
    else if (action.type === 'TURN') street = 'turn';
    else if (action.type === 'RIVER') street = 'river';
    else split[isAnte(action) ? 'antes' : street].push(action);
  }
  return split;
}

/** What the players did since the dealer's last turn, antes included. */
export function getActionsForCurrentStreet(actions: readonly HandAction[]): PlayerAction[] {
  const lastMarker = actions.findLastIndex((action) => !hasPosition(action));
  return actions.slice(lastMarker + 1).filter(hasPosition);
}

const BETTING: readonly string[] = ['BET', 'RAISE', 'ALLIN', 'STRADDLE', 'CALL'];

export const hasBettingOccurred = (actions: readonly HandAction[]): boolean =>
  actions.some(({ type }) => BETTING.includes(type));

/** What a player has to match: the highest bet of the street, however many short all-ins follow it. */
export const getLastBettingAmount = (actions: readonly HandAction[]): number =>
  getHighestAmount(actions.filter((action) => !isAnte(action)));

const has =
  (type: DealerMarker) =>
  (actions: readonly HandAction[]): boolean =>
    actions.some((action) => action.type === type);

export const hasSeenFlop = has('FLOP');
export const hasSeenTurn = has('TURN');
export const hasSeenRiver = has('RIVER');
export const hasSeenShowdown = has('SHOWDOWN');

export const isPreflop = (actions: readonly HandAction[]): boolean => !hasSeenFlop(actions);
export const isOnFlop = (actions: readonly HandAction[]): boolean =>
  hasSeenFlop(actions) && !hasSeenTurn(actions);
export const isOnTurn = (actions: readonly HandAction[]): boolean =>
  hasSeenTurn(actions) && !hasSeenRiver(actions);
export const isOnRiver = hasSeenRiver;
export const isOnShowdown = hasSeenShowdown;

/** Whether the big blind or a straddler, though only called, may still raise. */
export function hasExtraCheckingOption(actions: readonly HandAction[], position: Position): boolean {
  if (hasSeenFlop(actions)) return false;
  const { preflop } = splitActionsByStreet(actions);
  const own = preflop.filter((action) => isPosition(action, position));
  const [post] = own;
  // A straddle may have taken the last chip.
  const isClosed = own.some(({ type }) => type === 'CHECK' || type === 'ALLIN');
  if (!post || !hasAmount(post) || isClosed) return false;
  const isOpen = position === 'BB' ? own.length === 1 : own.some(({ type }) => type === 'STRADDLE');
  return isOpen && post.amount >= getHighestAmount(preflop);
}

/** Whether the betting on the current street is complete; at the showdown, whether all have shown or mucked. */
export function areActionsForStreetFinal(history: HandHistory): boolean {
  const involved = getPositionNamesOfPlayersStillInvolvedInTheHand(history);
  const live = getPositionNamesOfPlayersStillInvolvedInTheHandWithoutBeingAllin(history);
  // An ante is neither a turn taken nor part of what others must match.
  const street = getActionsForCurrentStreet(history.actions).filter((action) => !isAnte(action));
  const actionsOf = (position: Position) => street.filter((action) => action.position === position);
  const levelOf = (position: Position) => getHighestAmount(actionsOf(position));

  if (live.length > 1 && live.some((position) => !actionsOf(position).length)) return false;
  const highest = Math.max(0, ...involved.map(levelOf));
  if (live.some((position) => levelOf(position) < highest)) return false;
  if (involved.length > 1 && involved.some((position) => hasExtraCheckingOption(history.actions, position))) {
    return false;
  }
  return (
    !hasSeenShowdown(history.actions) ||
    involved.every((position) => actionsOf(position).some(({ type }) => type === 'SHOW' || type === 'MUCK'))
  );
}

/** What the dealer does once the street is complete; nothing when the hand is over. */
export function getNextDealerAction(history: HandHistory | undefined): { type: DealerMarker } | undefined {
  if (!history || hasSeenShowdown(history.actions) || !shouldHaveShowdown({ history })) return undefined;
  if (isOnRiver(history.actions)) return { type: 'SHOWDOWN' };
  if (isOnTurn(history.actions)) return { type: 'RIVER' };
  return { type: isOnFlop(history.actions) ? 'TURN' : 'FLOP' };
}
