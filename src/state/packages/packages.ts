import { createSelector } from '@reduxjs/toolkit';
import { none, updateId } from '@/domain/lists';
import { isSame } from '@/domain/memo';
import { isCompletePackage } from '@/domain/readable';
import type { Session } from '@/domain/session/types';
import { joinPackages } from '@/domain/staking/joining';
import type { PackageTournament, StakingPackage } from '@/domain/staking/types';
import type { SharedAction } from '../actions';
import { _setDeletedAt, applySafely, isVisible, mergeSynced, putRecord } from '../records';
import type { RootState } from '../types';

export const savePackage = (pkg: StakingPackage) => ({ type: 'SAVE_PACKAGE', pkg }) as const;
export const deletePackage = (id: string, options?: { deleteSessions?: boolean }) =>
  ({ type: 'DELETE_PACKAGE', id, deleteSessions: options?.deleteSessions }) as const;

type PackagesState = RootState['packages'];
const initialState: PackagesState = { packages: [] };

export function packagesReducer(state = initialState, action: SharedAction): PackagesState {
  const packages = reducePackages(state.packages, action);
  return packages === state.packages ? state : { ...state, packages };
}

function reducePackages(packages: StakingPackage[], action: SharedAction): StakingPackage[] {
  switch (action.type) {
    case 'SAVE_PACKAGE':
      return putRecord(packages, action.pkg);
    case 'DELETE_PACKAGE':
      return updateId(packages, action.id, _setDeletedAt);
    case 'RESET':
      return packages.map(_setDeletedAt);
    case 'LOGOUT':
      return initialState.packages;
    case 'APPLY_SYNC_RESULT': {
      const read = action.read?.packages.packages;
      return applySafely(packages, () =>
        mergeSynced(packages, action, { kind: 'packages', read, join: joinPackages }),
      );
    }
    default:
      return packages;
  }
}

export const getPackagesState = (state: RootState): PackagesState => state.packages;
/** Deleted ones included. */
export const getPackagesRaw = (state: RootState): StakingPackage[] => state.packages?.packages ?? none;

const withoutStamps = ({ lastSyncedAt, lastUpdatedAt, ...pkg }: StakingPackage) => pkg;

/**
 * For figures: still the list of before when a sync has only stamped its packages, so that nothing is worked out and
 * drawn anew.
 */
export const getPackagesForFigures = createSelector([getPackagesRaw], (packages) => [...packages], {
  memoizeOptions: {
    resultEqualityCheck: (before: StakingPackage[], now: StakingPackage[]) =>
      before.length === now.length &&
      now.every((pkg, at) => pkg === before[at] || isSame(withoutStamps(pkg), withoutStamps(before[at]!))),
  },
});

/** Newest first; those without a time stand last. */
export const getPackages = createSelector([getPackagesRaw], (packages) => {
  const time = ({ timestamp }: StakingPackage) => (Number.isFinite(timestamp) ? timestamp : -Infinity);
  const shown = packages.filter((pkg) => isVisible(pkg) && isCompletePackage(pkg));
  return shown.sort((a, b) => (time(a) === time(b) ? 0 : time(b) - time(a)));
});
export const getPackageById = createSelector(
  [getPackages, (_: RootState, id: string | undefined) => id],
  (packages, id) => packages.find((pkg) => pkg.id === id),
);

/** What a session is played for; a link to what is gone is none. */
export const getTournamentOfSession = (
  state: RootState,
  { packageId, packageTournamentId }: Pick<Session, 'packageId' | 'packageTournamentId'>,
): PackageTournament | undefined =>
  getPackageById(state, packageId)?.tournaments.find(({ id }) => id === packageTournamentId);
