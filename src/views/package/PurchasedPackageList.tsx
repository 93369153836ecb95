/*
 * Fetches the packages that a signed-in user has bought and shows them as cards. The caller runs
 * the hook and passes its pages to the list, which reads the account once more to choose between
 * the sign-in prompt and the cards. A press on a card opens that package by its id.
 */
import { StyleSheet, View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import {
  type PurchasedPackageFragmentFragment as PurchasedPackage,
  usePurchasedPackagesQuery,
} from '@/api/operations';
import { onePage, type Pages } from '@/api/usePages';
import { useHomeNavigation } from '@/navigation';
import { useScreenBottomInset } from '@/ui/layout';
import { PagedList } from '@/ui/lists';
import { PurchasedStakingEmptyListView } from './PurchasedStakingEmptyListView';
import { PurchasedStakingNotLoggedIn } from './PurchasedStakingNotLoggedIn';
import { PurchasedStakingPackageCard } from './PurchasedStakingPackageCard';

/** All packages that the player holds a share of, as the server knows them now. */
export function usePurchasedPackages(): Pages<PurchasedPackage> {
  const { user, initializing } = useAuthContext();
  const { data, loading, error, refetch } = usePurchasedPackagesQuery({
    variables: { input: { limit: 50, offset: 0 } },
    fetchPolicy: 'network-only',
    skip: !user,
  });
  // While the account is still being looked up there is no user, so the query is skipped and not
  // loading itself. Counting initializing as loading keeps that time apart from a truly empty
  // result.
  return onePage({
    results: data?.purchasedPackages ?? [],
    loading: loading || initializing,
    error,
    // Wrapped so that arguments from a caller cannot reach refetch, which would take them as query
    // variables.
    refresh: () => refetch(),
  });
}

export function PurchasedPackageList({ packages }: { packages: Pages<PurchasedPackage> }) {
  const { user, initializing } = useAuthContext();
  const { navigate } = useHomeNavigation();
  const paddingBottom = useScreenBottomInset();
  // Waits until initializing is over, or a signed-in user would see the sign-in prompt for a
  // moment at the start.
  if (!user && !initializing) {
    return (
      <View style={styles.inset}>
        <PurchasedStakingNotLoggedIn />
      </View>
    );
  }
  return (
    <PagedList
      pages={packages}
      contentContainerStyle={{ paddingHorizontal: 16, paddingBottom }}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <PurchasedStakingPackageCard
            pkg={item}
            onPress={({ id }) => navigate('PurchasedPackage', { pkgId: id })}
          />
        </View>
      )}
      emptyState={<PurchasedStakingEmptyListView />}
    />
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 8 },
  inset: { width: '100%', paddingHorizontal: 16 },
});
