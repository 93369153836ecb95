import { distinct, updateId } from '../lists.ts';
import { createStaker, updateStaker } from './factories.ts';
import type { Staker, StakingPackage } from './types.ts';

interface LinkedUser {
  handle?: string | null;
  name?: string | null;
}

/** An app user has one share in a package: the newest. */
export const addStakerToPkg = (pkg: StakingPackage, staker: Staker): StakingPackage => ({
  ...pkg,
  stakers: [
    ...pkg.stakers.filter(({ id, userId }) => id !== staker.id && (!userId || userId !== staker.userId)),
    staker,
  ],
});

export const updateStakerInPkg = (
  pkg: StakingPackage,
  { id, ...changes }: Partial<Staker> & { id: string },
): StakingPackage => ({
  ...pkg,
  stakers: updateId(pkg.stakers, id, (staker) => updateStaker(staker, changes)),
});

export const removeStakerFromPkg = (pkg: StakingPackage, stakerId: string): StakingPackage => ({
  ...pkg,
  stakers: pkg.stakers.filter(({ id }) => id !== stakerId),
});

/** What is sold to others. */
export const withoutUser = (pkg: StakingPackage, userId: string): StakingPackage => ({
  ...pkg,
  stakers: pkg.stakers.filter((staker) => staker.userId !== userId),
});

/** What a package calls a staker who uses the app. */
export const getNameOfLinkedStaker = ({ handle, name }: LinkedUser): string =>
  handle ? `@${handle}` : name || 'Unknown Staker';

/** Who bought by a request or an offer. Its id keeps the share one when the seller's app and the server both add it. */
export const createBuyer = (
  user: LinkedUser & { id: string },
  { id, percentage, markup }: { id: string; percentage: number; markup?: number | null },
): Staker =>
  createStaker({
    id,
    userId: user.id,
    name: getNameOfLinkedStaker(user),
    percentageBought: percentage,
    markup: markup ?? undefined,
  });

export const setHasGeneratedReport = (pkg: StakingPackage, hasGeneratedReport: boolean): StakingPackage => ({
  ...pkg,
  hasGeneratedReport,
});

/** Of the stakers who use the app. */
export const getStakerIdsForPackage = ({ stakers }: Pick<StakingPackage, 'stakers'>): string[] =>
  distinct(stakers.flatMap(({ userId }) => userId || []));
