import { belongsToTotalBuyin, getCashout } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { roundTo } from '@/ui/inputs';

/** What a share is worked out from. */
export interface Share {
  includeExpenses: boolean;
  /** 0 to 100. */
  percentage: number;
  /** 1 unless given. */
  markup?: number;
}

/** What the stakers pay a part of: the buy-ins, or all that was paid with money. */
export const getSharedCosts = ({ expenses }: Session, includeExpenses: boolean): number =>
  expenses
    .filter((expense) => (includeExpenses ? !expense.fromStack : belongsToTotalBuyin(expense)))
    .reduce((sum, { amount }) => sum + amount, 0);

/** What the stakers pay, and what they get of the cash-out. */
export const getStakeAmounts = (session: Session, { includeExpenses, percentage, markup = 1 }: Share) => ({
  stakeIn: roundTo((getSharedCosts(session, includeExpenses) / 100) * percentage * markup, 2),
  stakeOut: roundTo((getCashout(session) / 100) * percentage, 2),
});

/** The share that the stored stakes stand for. */
export function getStoredShare(session: Session): Share {
  const { stakeIn = 0, stakeOut = 0, markup, includeExpensesInStaking = false } = session.PBT ?? {};
  const cashout = getCashout(session);
  const costs = Math.max(1, getSharedCosts(session, includeExpensesInStaking));
  const share = stakeOut && cashout ? stakeOut / cashout : stakeIn / costs / (markup || 1);
  return { includeExpenses: includeExpensesInStaking, percentage: roundTo(share * 100, 4), markup };
}
