import type { useStakingPackageMetaQuery } from '@/api/operations';
import type { StakingPackage } from '@/domain/staking/types';

interface StakersTabProps {
  pkg: StakingPackage;
  /** The requests that the player received for the package, and the offers made. */
  query: ReturnType<typeof useStakingPackageMetaQuery>;
}

/** Who holds a share, and who asks for one. */
export function StakersTab(_props: StakersTabProps) {
  return null;
}
