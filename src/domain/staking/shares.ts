import { settle, sum } from '../lists.ts';
import { formatPercentage, formatShare } from '../money/index.ts';
import { getPercentageSold, type SoldPackage } from './money.ts';

/** Shares are typed as percentages and summed as fractions: the last one may be a hair too large. */
const TOLERANCE = 0.00001;

/** Whether somebody can have that share of a package beside those who hold one. */
export const isShareAvailable = (pkg: SoldPackage, share: number): boolean =>
  share > 0 && getPercentageSold(pkg) + share <= (pkg.maxPercentageSold ?? 1) + TOLERANCE;

/** How much more the stakers hold than was ever for sale. */
export function getShareOversold(pkg: SoldPackage): number {
  const share = getPercentageSold(pkg) - (pkg.maxPercentageSold ?? 1);
  return share > TOLERANCE ? share : 0;
}

export const isOversold = (pkg: SoldPackage): boolean => getShareOversold(pkg) > 0;

export const tellOversold = (share: number): string =>
  `You would oversell this package by ${formatPercentage(share)}`;

export const getPercentageAvailable = (pkg: SoldPackage): number =>
  Math.max(0, settle((pkg.maxPercentageSold ?? 1) - getPercentageSold(pkg)));

/** What somebody may ask for, in hundredths of a percent: "83.34%" would be too much of 83.336 %. */
export const getLargestShare = (pkg: SoldPackage): number =>
  Math.floor((getPercentageAvailable(pkg) + TOLERANCE) * 10_000) / 10_000;

/** Why nobody can have that share beside those who hold one. */
export function getShareError(pkg: SoldPackage, share: number): string | undefined {
  if (!(share > 0)) return 'Please choose a share.';
  if (isShareAvailable(pkg, share)) return undefined;
  const largest = getLargestShare(pkg);
  return largest > 0 ? `Only ${formatShare(largest)} of this package is left.` : 'This package is sold out.';
}

/** What is the player's own of a package. */
export const getKeptShare = (stakers: readonly { percentageBought: number }[]): number =>
  settle(1 - sum(stakers, ({ percentageBought }) => percentageBought));
