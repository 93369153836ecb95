import { sumChips } from './amounts.ts';
import {
  areActionsForStreetFinal,
  getActionsForCurrentStreet,
  getLastBettingAmount,
  getNextDealerAction,
  hasBettingOccurred,
  hasSeenShowdown,
} from './streets.ts';
import { getTableStatePropsForHand } from './table.ts';
import type { DealerMarker, HandAction, HandHistory, Position } from './types.ts';

/** What comes next in a hand. */
export type NextStep =
  | { kind: 'over' }
  | { kind: 'dealer'; next: { type: DealerMarker } }
  | { kind: 'showdown'; position: Position }
  | {
      kind: 'betting';
      position: Position;
      canCheck: boolean;
      /** The check or call that keeps the seat in the hand. */
      stay: HandAction;
      /** More than that is a raise. */
      isRaise: boolean;
    };

/** A seat's chips at the end of a history. Where the recorded stack is overdrawn, nobody knows what is left. */
export function getStack(history: HandHistory, position: Position): { behind: number; inFront: number } {
  const { players } = getTableStatePropsForHand({ history });
  const { startStack, invested, currentInvestment } = players.find((seat) => seat.position === position)!;
  const isKnown = startStack > 0 && invested <= startStack;
  return {
    behind: isKnown ? sumChips([startStack, -invested]) : Number.POSITIVE_INFINITY,
    inFront: currentInvestment,
  };
}

export function getNextStep(history: HandHistory): NextStep {
  if (areActionsForStreetFinal(history)) {
    const next = getNextDealerAction(history);
    return next ? { kind: 'dealer', next } : { kind: 'over' };
  }
  const { activePosition: position = 'SB' } = getTableStatePropsForHand({ history });
  if (hasSeenShowdown(history.actions)) return { kind: 'showdown', position };

  const street = getActionsForCurrentStreet(history.actions);
  const bet = getLastBettingAmount(street);
  const { behind, inFront } = getStack(history, position);
  const most = sumChips([behind, inFront]);
  const canCheck = inFront >= bet;
  const stay: HandAction =
    // A blind may have taken the last chip.
    most <= bet && bet > 0
      ? { type: 'ALLIN', position, amount: most }
      : canCheck
        ? { type: 'CHECK', position }
        : { type: 'CALL', position, amount: bet };
  return { kind: 'betting', position, canCheck, stay, isRaise: hasBettingOccurred(street) };
}
