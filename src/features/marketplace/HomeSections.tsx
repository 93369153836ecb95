/*
 * Draws the parts of the home screen that deal with staking packages, all from one query that the
 * parent passes in. The two kinds of proposals share a section that vanishes when it is empty. The
 * bought packages keep their section in any case, and it explains an empty list by loading, an
 * error or a lack of purchases.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type {
  PublicPackageFragmentFragment as PublicPackage,
  PurchasedPackageFragmentFragment as PurchasedPackage,
  useHomeTabQuery,
} from '@/api/operations';
import { formatPercentage, formatShare } from '@/domain/money';
import { getMarkupString } from '@/domain/staking/money';
import { useHomeNavigation } from '@/navigation';
import { SafeTouchable } from '@/ui/buttons';
import { ErrorState } from '@/ui/cards';
import { Spinner } from '@/ui/icons';
import { Chevron, SectionContainer, SectionListContainer, SectionTitle, Seperator } from '@/ui/sections';
import { useTheme } from '@/ui/theme';
import { PackageShare } from '@/views/package/PackageShare';
import { PurchasedStakingEmptyListView } from '@/views/package/PurchasedStakingEmptyListView';
import { PurchasedStakingPackageCard } from '@/views/package/PurchasedStakingPackageCard';

interface HomeTabProps {
  query: ReturnType<typeof useHomeTabQuery>;
}

// ---- The marketplace's places on the home screen

export function ReceivedSaleOfferSection({ query }: HomeTabProps) {
  return (
    <ProposalSection
      title="Received staking offers"
      proposals={query.data?.receivedSaleOffers}
      writeShare={(percentage) => `${formatShare(percentage)} offered`}
    />
  );
}

export function SentPurchaseRequestSection({ query }: HomeTabProps) {
  return (
    <ProposalSection
      title="Sent staking requests"
      proposals={query.data?.sentPurchaseRequests}
      writeShare={(percentage) => formatPercentage(percentage)}
    />
  );
}

/**
 * The common shape of received offers and sent requests, which lets one section draw both. The id
 * belongs to the proposal; the press opens the package by its own id.
 */
interface Proposal {
  id: string;
  percentage: number;
  markup?: number | null;
  package: PublicPackage;
}

interface ProposalSectionProps {
  title: string;
  proposals: readonly Proposal[] | undefined;
  /**
   * Turns the percentage into the text beside the package, as the two sections word it
   * differently.
   */
  writeShare: (percentage: number) => string;
}

/** Shares of others' packages that somebody has yet to agree to. */
function ProposalSection({ title, proposals = [], writeShare }: ProposalSectionProps) {
  // The hook has to stay above the early return, since hooks must run in the same order on every
  // render.
  const { navigate } = useHomeNavigation();
  // The default of an empty list covers a query without data, so loading and failure show nothing
  // here, not even the title.
  if (proposals.length === 0) return null;
  return (
    <SectionListContainer>
      <SectionTitle iconName="BellDuotone" title={title} />
      <SectionContainer>
        {proposals.map(({ id, percentage, markup, package: pkg }, place) => (
          <Fragment key={id}>
            {place > 0 && <Seperator />}
            <SafeTouchable activeOpacity={0.8} onPress={() => navigate('PublicPackage', { pkgId: pkg.id })}>
              <PackageShare pkg={pkg} share={writeShare(percentage)} detail={getMarkupString(pkg, markup)}>
                <Chevron size={16} />
              </PackageShare>
            </SafeTouchable>
          </Fragment>
        ))}
      </SectionContainer>
    </SectionListContainer>
  );
}

/** How many of the bought packages stand on the home screen. */
const SHOWN = 3;

export function PurchasedPackageSection({ query }: HomeTabProps) {
  const { navigate } = useHomeNavigation();
  // Data is undefined until the query has answered, and that counts as an empty list; NoPackages
  // then finds out why. With 3 packages "See all" stays hidden, with 4 it appears above the first
  // 3 cards.
  const packages = query.data?.purchasedPackages ?? [];
  const open = ({ id }: PurchasedPackage) => navigate('PurchasedPackage', { pkgId: id });
  return (
    <SectionListContainer>
      <SectionTitle
        iconName="CartDuotone"
        title="Packages I Bought"
        rightActionText="See all"
        hideRightAction={packages.length <= SHOWN}
        onRightActionPress={() => navigate('PurchasedPackageList')}
      />
      {packages.slice(0, SHOWN).map((pkg) => (
        <PurchasedStakingPackageCard key={pkg.id} pkg={pkg} onPress={open} />
      ))}
      {packages.length === 0 && <NoPackages query={query} />}
    </SectionListContainer>
  );
}

/**
 * Rendered only when there are no packages to show, so a failed or repeated query does not replace
 * cards that are already there. Loading is tested before the error, which puts the spinner first
 * while a request is running.
 */
function NoPackages({ query: { loading, error, refetch } }: HomeTabProps): ReactNode {
  const { iconColor } = useTheme().general;
  if (loading) {
    return (
      <SectionContainer style={styles.loading}>
        <Spinner color={iconColor} />
      </SectionContainer>
    );
  }
  if (error) return <ErrorState onRetry={refetch} />;
  // Reached only after the query has ended without an error, so the list is known to be empty and
  // not just unanswered.
  return <PurchasedStakingEmptyListView />;
}

const styles = StyleSheet.create({ loading: { padding: 24 } });
