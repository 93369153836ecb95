import { getPackageCostForStaker } from './money.ts';
import type { Staker, StakingPackage } from './types.ts';

export interface PriceChange {
  /** All in cents, the new price in the currency that the package has by then. */
  before: number;
  now: number;
  /** What whoever has paid the old price has yet to pay, and what they get back. */
  missing: number;
  tooMuch: number;
}

type Priced = Pick<StakingPackage, 'currency' | 'maxPercentageSold' | 'tournaments'>;
type Share = Pick<Staker, 'percentageBought' | 'markup'>;

interface Edit {
  pkg: Priced;
  edited: Priced;
  share: Share;
  /** Where the share was edited too. */
  shareBefore?: Share;
}

/** How an edit changes what a share costs; nothing where nobody would see it. */
export function getPriceChange({ pkg, edited, share, shareBefore = share }: Edit): PriceChange | undefined {
  const before = getPackageCostForStaker(pkg, shareBefore);
  const now = getPackageCostForStaker(edited, share);
  // Money of another currency pays nothing of the new price.
  const isPart = pkg.currency === edited.currency;
  const missing = Math.max(0, isPart ? now - before : now);
  const tooMuch = Math.max(0, isPart ? before - now : before);
  return Math.max(missing, tooMuch) < 0.5 ? undefined : { before, now, missing, tooMuch };
}

/** Lays an edit over the package. Who has paid a lower price than it has by then has not paid all. */
export function editPackage(pkg: StakingPackage, changes: Partial<StakingPackage>): StakingPackage {
  const edited = { ...pkg, ...changes };
  const stakers = pkg.stakers.map((staker) =>
    getPriceChange({ pkg, edited, share: staker })?.missing ? { ...staker, hasPaid: undefined } : staker,
  );
  return { ...edited, stakers };
}

/** Why somebody has yet to agree: they saw another price. */
export const getPriceError = ({ seen, now }: { seen: string; now: string }): string | undefined =>
  seen === now ? undefined : `The price has changed from ${seen} to ${now}.`;
