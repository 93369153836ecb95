import type { StakingPackage } from '@/domain/staking/types';
import type { PackageTabKey } from './StakingPackageTabs';

interface OverviewTabProps {
  pkg: StakingPackage;
  onTabChange: (key: PackageTabKey) => void;
}

export function OverviewTab(_props: OverviewTabProps) {
  return null;
}
