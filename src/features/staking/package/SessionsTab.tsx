import type { StakingPackage } from '@/domain/staking/types';

/** The sessions played for the package, and what is left to play. */
export function SessionsTab(_props: { pkg: StakingPackage }) {
  return null;
}
