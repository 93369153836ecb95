import { t } from '@/i18n';
import { PackageTabs, usePackageTab } from '@/views/package';

const tabs = [
  { key: 'overview', label: () => t('Staking.overview'), hint: 'Overview of your package' },
  { key: 'sessions', label: () => t('Staking.sessions'), hint: 'Sessions you played in this package' },
  {
    key: 'stakers',
    label: () => t('Staking.stakers'),
    hint: 'Manage the stakers that bought your action',
  },
  {
    key: 'report',
    label: () => t('Staking.report'),
    hint: 'After playing all tournaments, generate a detailed breakdown here',
  },
] as const;
export type PackageTabKey = (typeof tabs)[number]['key'];

export const useStakingPackageTab = (params: { tab?: string }) => usePackageTab(tabs, params);

interface StakingPackageTabsProps {
  selectedTabKey: PackageTabKey;
  onTabChange: (key: PackageTabKey) => void;
  /** Buyers who wait for an answer. */
  nbOfRequests: number;
}

export const StakingPackageTabs = ({
  selectedTabKey,
  onTabChange,
  nbOfRequests,
}: StakingPackageTabsProps) => (
  <PackageTabs
    tabs={tabs}
    selectedKey={selectedTabKey}
    unreadKey={nbOfRequests > 0 && 'stakers'}
    onTabChange={onTabChange}
  />
);
