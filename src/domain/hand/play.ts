import { sumChips } from './amounts.ts';
import { getStack } from './nextStep.ts';
import type { PlayedHand } from './positions.ts';
import {
  areActionsForStreetFinal,
  getLastBettingAmount,
  getNextDealerAction,
  hasAmount,
  hasSeenFlop,
  hasSeenShowdown,
} from './streets.ts';
import { getTableStatePropsForHand } from './table.ts';
import type { HandAction, HandHistory, Position } from './types.ts';

/**
 * How a hand is entered: each step leads from one history to the next. A moment is the number of actions made by
 * then; absent, it is the end.
 */
type Moment = number | undefined;

/** The hand as it stood after the action of that place. */
export const replayHandUntil = <Played extends PlayedHand>(hand: Played, index?: number): Played => ({
  ...hand,
  history: {
    ...hand.history,
    actions: hand.history.actions.slice(0, index === undefined ? undefined : index + 1),
  },
});

/** Antes and blinds lie on the table before anybody acts. */
function countPosts(actions: readonly HandAction[]): number {
  const blinds = actions.filter(({ type }) => type !== 'ANTE').slice(0, 2);
  const firstTurn = actions.findIndex((action) => action.type !== 'ANTE' && !blinds.includes(action));
  return firstTurn < 0 ? actions.length : firstTurn;
}

/** What an action entered at that moment follows: the posts stay, even where the player looks at one of them. */
export const getPast = (history: HandHistory, moment: Moment): HandHistory =>
  moment === undefined
    ? history
    : replayHandUntil({ history }, Math.max(moment, countPosts(history.actions)) - 1).history;

const append = (history: HandHistory, action: HandAction): HandHistory => ({
  ...history,
  actions: [...history.actions, action],
});

/** The dealer goes on as soon as the betting is over, down to the showdown when nobody can bet any more. */
export function appendDealerActionIfPossible(history: HandHistory): HandHistory {
  const next = areActionsForStreetFinal(history) && getNextDealerAction(history);
  return next ? appendDealerActionIfPossible(append(history, next)) : history;
}

/** Who puts in the last chip is all in, by whatever name it was entered. */
function nameAllIn(past: HandHistory, action: HandAction): HandAction {
  if (!hasAmount(action)) return action;
  const { behind, inFront } = getStack(past, action.position);
  return behind > 0 && action.amount >= sumChips([behind, inFront]) ? { ...action, type: 'ALLIN' } : action;
}

/** The action takes the place of all that followed the moment. */
export function enterAction(history: HandHistory, action: HandAction, moment?: Moment): HandHistory {
  const past = getPast(history, moment);
  return appendDealerActionIfPossible(append(past, nameAllIn(past, action)));
}

/** Without the last action; the posts stay. */
export const undoAction = (history: HandHistory): HandHistory =>
  history.actions.length > countPosts(history.actions)
    ? { ...history, actions: history.actions.slice(0, -1) }
    : history;

/** A straddle is twice the last one or the big blind. It is offered only while nobody has acted, so it comes last. */
export const enterStraddle = (history: HandHistory, position: Position): HandHistory =>
  append(history, { type: 'STRADDLE', position, amount: 2 * getLastBettingAmount(history.actions) });

/** All who act before that seat fold. At the showdown nobody does. */
export function foldToPosition(history: HandHistory, position: Position): HandHistory {
  if (hasSeenShowdown(history.actions)) return history;
  const { activePosition } = getTableStatePropsForHand({ history });
  if (!activePosition || activePosition === position) return history;
  return foldToPosition(append(history, { type: 'FOLD', position: activePosition }), position);
}

/** Offered once somebody has come in. */
export const canSkipToFlop = ({ actions }: HandHistory): boolean =>
  !hasSeenFlop(actions) &&
  actions.filter(({ type }) => type !== 'ANTE' && type !== 'STRADDLE' && type !== 'FOLD').length >= 4;

/** Everybody still to act folds, the big blind last. */
export function skipToFlop(history: HandHistory): HandHistory {
  const folded = foldToPosition(history, 'BB');
  const isLeft = getTableStatePropsForHand({ history: folded }).activePosition === 'BB';
  return appendDealerActionIfPossible(isLeft ? append(folded, { type: 'FOLD', position: 'BB' }) : folded);
}

/** The moment just before the seat folded. */
export function getMomentOfFold({ actions }: HandHistory, position: Position): Moment {
  const index = actions.findLastIndex((action) => action.type === 'FOLD' && action.position === position);
  return index < 0 ? undefined : index;
}
