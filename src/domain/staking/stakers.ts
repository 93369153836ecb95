import { updateId } from '../lists.ts';
import { updateStaker } from './factories.ts';
import type { Staker, StakingPackage } from './types.ts';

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

export const setHasGeneratedReport = (pkg: StakingPackage, hasGeneratedReport: boolean): StakingPackage => ({
  ...pkg,
  hasGeneratedReport,
});

/** Of the stakers who use the app. */
export const getStakerIdsForPackage = ({ stakers }: Pick<StakingPackage, 'stakers'>): string[] => [
  ...new Set(stakers.flatMap(({ userId }) => userId || [])),
];
