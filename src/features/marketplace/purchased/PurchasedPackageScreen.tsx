/*
 * Loads one bought package with its reports and shows it in three tabs, with a menu to mark it as
 * finished. The overview and report tabs share one scrolling body and its refresh, while the feed
 * tab brings its own. When the server answers without a package, a second, public query finds out
 * whether the package is gone or just the share. Marking goes through a mutation, and a fresh read
 * of the same query can confirm it if the answer is in doubt.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAuthContext } from '@/api/auth';
import {
  type PurchasedPackageFragmentFragment as PurchasedPackage,
  PurchasedPackageDocument,
  useHidePurchasedPackageMutation,
  usePublicPackageQuery,
  usePurchasedPackageQuery,
  usePurchasedPackageReportsQuery,
} from '@/api/operations';
import { sendOrFind } from '@/api/sendOrFind';
import { refreshStakes } from '@/api/stakes';
import { t } from '@/i18n';
import { type ScreenProps, useReturnFromBackgroundOrFocus } from '@/navigation';
import { log } from '@/platform/log';
import { useOneAtATime } from '@/ui/buttons';
import { ErrorState } from '@/ui/cards';
import { CheckCircleIcon, HandshakeIcon } from '@/ui/icons';
import { useActionSheet } from '@/ui/modals';
import { PullToRefresh, ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { showToast } from '@/ui/toast';
import { useCopilotState, withCopilot } from '@/ui/walkthrough';
import { FinishedMark, PackageTabs, PurchasedStakingNotLoggedIn, usePackageTab } from '@/views/package';
import { ListState, LoadingState } from '@/views/user';
import { DeletedPackage } from '../DeletedPackage';
import { ReportTab } from '../report/ReportTab';
import { FeedTab } from './FeedTab';
import { OverviewTab } from './OverviewTab';

/**
 * Labels are functions so that the translation is looked up when they are called, not once when
 * the module loads. The keys are compared literally further down, so renaming one means changing
 * those comparisons as well.
 */
const tabs = [
  { key: 'overview', label: () => t('Staking.overview'), hint: 'Overview the package you bought' },
  { key: 'feed', label: () => 'Updates', hint: 'Follow session and package updates' },
  {
    key: 'report',
    label: () => t('Staking.report'),
    hint: 'After playing all tournaments, the player can send you a report',
  },
] as const;

/** Another player's package that the player holds a share of. */
export const PurchasedPackageScreen = withCopilot(function PurchasedPackageScreen({
  route,
  navigation,
}: ScreenProps<'PurchasedPackage'>) {
  const { pkgId } = route.params;
  const [tab, setTab] = usePackageTab(tabs, route.params);
  // While the sign-in is still initializing, a missing user doesn't count as logged out, and the
  // notice for that stays away.
  const { user, initializing } = useAuthContext();
  const { data, loading, error, refetch } = usePurchasedPackageQuery({
    variables: { input: { id: pkgId } },
    skip: !user,
  });
  // Queried here rather than in the report tab, because the unread mark on the tab bar needs the
  // newest report whichever tab is open. Ten reports are asked for, and no further page is loaded.
  const reports = usePurchasedPackageReportsQuery({
    variables: { input: { packageId: pkgId, limit: 10, offset: 0 } },
    skip: !user,
  });
  // Skipping a query doesn't hold back its refetch, so the user has to be checked here again. Both
  // requests run side by side, and the refresh fails if either does.
  const refresh = async () => {
    if (user) await Promise.all([refetch(), reports.refetch()]);
  };
  useReturnFromBackgroundOrFocus(() => void refresh().catch(() => undefined));

  // Undefined until an answer arrives. Once there is data, an empty value means that the player
  // has no share, which leads to NoShare.
  const pkg = data?.purchasedPackage;
  useCopilotState({ walkthroughId: 'purchased-package', disabled: !pkg });
  const isFinished = !!pkg?.hiddenByUser;
  const showMenu = useMenu(pkg);
  // The menu button is already there during the first load, so it doesn't pop in later. It goes
  // away when loading ends without a package.
  return (
    <ScreenContainer
      white
      withBackButton
      onClose={navigation.goBack}
      onMorePress={pkg || (loading && !data) ? showMenu : undefined}
      testID="PurchasedPackageScreen"
    >
      <ScreenTitle style={isFinished && styles.title}>{pkg?.name || 'Staking Package'}</ScreenTitle>
      {isFinished && <FinishedMark />}
      <PackageTabs
        equalWidths
        tabs={tabs}
        selectedKey={tab}
        // Nobody without a share can open one.
        unreadKey={!!pkg && reports.data?.purchasedPackageReports[0]?.seen === false && 'report'}
        onTabChange={setTab}
      />
      {pkg && tab === 'feed' ? (
        <FeedTab pkg={pkg} />
      ) : (
        <ScreenBody refreshControl={<PullToRefresh onAsyncRefresh={refresh} forceLoading={loading} />}>
          {!user && !initializing && <PurchasedStakingNotLoggedIn />}
          {error && !data && <ErrorState onRetry={refresh} />}
          {data && !pkg && <NoShare pkgId={pkgId} />}
          {pkg && tab === 'overview' && <OverviewTab pkg={pkg} />}
          {pkg && tab === 'report' && <ReportTab query={reports} />}
        </ScreenBody>
      )}
    </ScreenContainer>
  );
});

/**
 * Returns the function that opens the menu. The hook runs on every render, with or without a
 * package, so the wording follows the current mark.
 */
function useMenu(pkg: PurchasedPackage | null | undefined): () => void {
  const client = useApolloClient();
  const { showActionSheet } = useActionSheet();
  const [hidePackage] = useHidePurchasedPackageMutation();
  const oneAtATime = useOneAtATime();
  const isFinished = !!pkg?.hiddenByUser;

  const toggle = oneAtATime(async () => {
    // The menu can be opened before the package has loaded; choosing the option then does nothing.
    if (!pkg) return;
    const { id } = pkg;
    // The wanted state is fixed before sending, so the check below compares with what was asked
    // for, even if the page changes meanwhile.
    const hide = !isFinished;
    /** The page follows. */
    const isDone = async () => {
      // Same document and variables as the page's own query. The read bypasses the cache but
      // writes its result there, which is how the page gets updated.
      const query = PurchasedPackageDocument;
      const variables = { input: { id } };
      const { data } = await client.query({ query, variables, fetchPolicy: 'network-only' });
      // Gives true when the server holds the wanted mark and undefined otherwise, never false. A
      // package that is no longer there also gives undefined.
      return data?.purchasedPackage?.hiddenByUser === hide || undefined;
    };
    try {
      await sendOrFind<unknown>(() => hidePackage({ variables: { input: { id, hide } } }), isDone);
    } catch (error) {
      // The failure ends here: it is logged and told in a toast, so the caller can ignore the
      // promise.
      log.info('A bought package was not marked', error);
      showToast({ type: 'error', title: `Failed to ${isFinished ? 'unmark' : 'mark'} package as finished` });
    }
  });
  return () =>
    showActionSheet({
      title: t('SessionScreen.options'),
      options: [
        {
          text: isFinished ? 'Unmark Finished' : 'Mark Finished',
          IconComponent: CheckCircleIcon,
          onPress: () => void toggle(),
        },
        { text: t('Common.cancel') },
      ],
    });
}

/** The seller may have taken the share back, or deleted the whole package. */
function NoShare({ pkgId }: { pkgId: string }) {
  const client = useApolloClient();
  // Asks for the package as anyone may see it, since the query for holders came back without one.
  const { data, error, refetch } = usePublicPackageQuery({ variables: { input: { id: pkgId } } });
  // The lists that led here don't know of it.
  useEffect(() => void refreshStakes(client), [client]);
  // Data is checked first, so a later error doesn't take away an answer that is already there.
  if (!data) return error ? <ErrorState onRetry={refetch} /> : <LoadingState />;
  if (!data.publicPackage) return <DeletedPackage />;
  return (
    <ListState
      Icon={HandshakeIcon}
      title="You hold no share of this package."
      text="If you had one, its seller has taken it back."
    />
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 4 } });
