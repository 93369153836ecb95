import { getStakerIdsForPackage } from '@/domain/staking';
import { getPackageById } from '@/state/packages';
import { linkPackage } from '@/state/sessions';
import type { AppThunk } from '@/state/types';

/** From now on the package's stakers follow the session. */
export const linkToPackage =
  (sessionId: string, packageId: string, tournamentId: string): AppThunk =>
  (dispatch, getState) => {
    const pkg = getPackageById(getState(), packageId);
    if (pkg) dispatch(linkPackage(sessionId, packageId, tournamentId, getStakerIdsForPackage(pkg)));
  };
