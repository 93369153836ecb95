import type { useHomeTabQuery } from '@/api/operations';

interface HomeTabProps {
  query: ReturnType<typeof useHomeTabQuery>;
}

// ---- Staking's places on the home screen

export const StakingIntroSection = () => null;
export const PackageSection = (_props: HomeTabProps) => null;
