import { compareStakers } from '@/domain/staking/followers';
import { noteChange } from '@/domain/staking/joining';
import type { StakingPackage } from '@/domain/staking/types';
import { changeFollowersOfPackage } from '../sessions';
import type { AppThunk, RootState } from '../types';
import { getPackageById, getPackages, savePackage } from './packages';

/**
 * Changes the package as it is now, whatever a form began with; one that is gone stays gone.
 * Stakers follow the sessions played for them from the moment they join until they leave.
 */
export const changePackage =
  (id: string, change: (pkg: StakingPackage) => StakingPackage): AppThunk =>
  (dispatch, getState) => {
    const pkg = getPackageById(getState(), id);
    if (!pkg) return;
    const changed = change(pkg);
    if (changed === pkg) return;
    dispatch(savePackage(noteChange(pkg, changed)));
    dispatch(updateFollowers(pkg, changed));
  };

const updateFollowers =
  (before: StakingPackage, now: StakingPackage): AppThunk =>
  (dispatch) => {
    const change = compareStakers(before, now);
    if (change.joined.length || change.left.length) dispatch(changeFollowersOfPackage(now.id, change));
  };

/**
 * After a sync: a session that changed here while it ran doesn't know who joined or left elsewhere, and one that the
 * server returned doesn't know who did here.
 */
export const updateFollowersSince =
  (...earlier: RootState[]): AppThunk =>
  (dispatch, getState) => {
    const present = new Map(getPackages(getState()).map((pkg) => [pkg.id, pkg]));
    for (const before of earlier.flatMap(getPackages)) {
      const pkg = present.get(before.id);
      if (pkg && pkg !== before) dispatch(updateFollowers(before, pkg));
    }
  };
