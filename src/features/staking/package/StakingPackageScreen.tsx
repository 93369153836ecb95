import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { syncWithServer } from '@/api/sync';
import type { StakingPackage } from '@/domain/staking/types';
import { type ScreenProps, useReturnFromBackgroundOrFocus } from '@/navigation';
import { FullScreenLoader, PullToRefresh, ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { useCopilotState, withCopilot } from '@/ui/walkthrough';
import { FinishedMark } from '@/views/package';
import { useOwnPackage } from '../useOwnPackage';
import { usePendingProposals } from '../usePendingProposals';
import { OverviewTab } from './OverviewTab';
import { ReportTab } from './ReportTab';
import { SessionsTab } from './SessionsTab';
import { StakersTab } from './StakersTab';
import { StakingPackageTabs, useStakingPackageTab } from './StakingPackageTabs';
import { usePackageMenu } from './usePackageMenu';
import { useReports } from './useReports';

type Props = ScreenProps<'StakingPackage'>;

/** One of the player's own packages. */
export const StakingPackageScreen = withCopilot(function StakingPackageScreen(props: Props) {
  // A notification may lead from one to another on the same screen.
  return <OwnPackage key={props.route.params.pkgId} {...props} />;
});

function OwnPackage(props: Props) {
  const pkg = useOwnPackage(props.route.params.pkgId);
  return pkg ? <KnownPackage pkg={pkg} {...props} /> : <FullScreenLoader light />;
}

function KnownPackage({ pkg, navigation, route }: Props & { pkg: StakingPackage }) {
  const [tab, setTab] = useStakingPackageTab(route.params);
  useCopilotState({ walkthroughId: 'staking-package' });
  const showMenu = usePackageMenu(pkg);

  const meta = usePendingProposals(pkg.id);
  const reports = useReports(pkg.id);
  useEffect(() => {
    // Shares may have been sold with another phone.
    void syncWithServer({ atOnce: true });
  }, []);
  const refresh = async () => {
    await syncWithServer();
    if (tab === 'stakers') await meta.refetch();
    if (tab === 'report') await reports.query.refetch();
  };
  // News of requests don't reach a phone that sleeps. A list of reports is better kept than lost to a missing network.
  useReturnFromBackgroundOrFocus(() => {
    void meta.refetch().catch(() => undefined);
    if (reports.query.error) void reports.query.refetch().catch(() => undefined);
  });

  return (
    <ScreenContainer
      white
      withBackButton
      onClose={navigation.goBack}
      onMorePress={showMenu}
      testID="StakingPackageScreen"
    >
      <ScreenTitle style={pkg.isArchived && styles.title}>{pkg.name || 'Staking Package'}</ScreenTitle>
      {pkg.isArchived && <FinishedMark />}
      <StakingPackageTabs
        selectedTabKey={tab}
        onTabChange={setTab}
        nbOfRequests={meta.data?.receivedPurchaseRequests.length ?? 0}
      />
      <ScreenBody refreshControl={<PullToRefresh onAsyncRefresh={refresh} />}>
        {tab === 'overview' && <OverviewTab pkg={pkg} onTabChange={setTab} />}
        {tab === 'sessions' && <SessionsTab pkg={pkg} />}
        {tab === 'stakers' && <StakersTab pkg={pkg} query={meta} />}
        {tab === 'report' && <ReportTab pkg={pkg} reports={reports} />}
      </ScreenBody>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 4 } });
