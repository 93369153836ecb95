import { getStakerIdsForPackage } from '@/domain/staking/stakers';
import type { StakingPackage } from '@/domain/staking/types';
import { getSessions, setFollowerWhitelist } from '../sessions';
import type { AppThunk } from '../types';
import { getPackageById, savePackage } from './packages';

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
    dispatch(savePackage(changed));

    const before = getStakerIdsForPackage(pkg);
    const after = getStakerIdsForPackage(changed);
    const joined = after.filter((user) => !before.includes(user));
    const left = before.filter((user) => !after.includes(user));
    for (const session of getSessions(getState())) {
      if (session.packageId !== id) continue;
      const followers = session.followerWhitelist ?? [];
      const next = followers.filter((user) => !left.includes(user));
      if (session.public) next.push(...joined.filter((user) => !next.includes(user)));
      const isSame =
        next.length === followers.length && next.every((user, index) => user === followers[index]);
      if (!isSame) dispatch(setFollowerWhitelist(session.id, next));
    }
  };
