import type { usePackageReportsQuery } from '@/api/operations';
import type { StakingPackage } from '@/domain/staking/types';

interface ReportTabProps {
  pkg: StakingPackage;
  query: ReturnType<typeof usePackageReportsQuery>;
}

export function ReportTab(_props: ReportTabProps) {
  return null;
}
