import { StyleSheet, View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import {
  type PurchasedPackageFragmentFragment as PurchasedPackage,
  usePurchasedPackagesQuery,
} from '@/api/operations';
import { onePage, type Pages } from '@/api/usePages';
import { useHomeNavigation } from '@/navigation';
import { Button } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { PagedList } from '@/ui/lists';
import { FeatureList, SectionContainer } from '@/ui/sections';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { PurchasedStakingPackageCard } from './PurchasedStakingPackageCard';

/** All packages that the player holds a share of, as the server knows them now. */
export function usePurchasedPackages(): Pages<PurchasedPackage> {
  const { user, initializing } = useAuthContext();
  const { data, loading, error, refetch } = usePurchasedPackagesQuery({
    variables: { input: { limit: 50, offset: 0 } },
    fetchPolicy: 'network-only',
    skip: !user,
  });
  return onePage({
    results: data?.purchasedPackages ?? [],
    loading: loading || initializing,
    error,
    refresh: () => refetch(),
  });
}

export function PurchasedPackageList({ packages }: { packages: Pages<PurchasedPackage> }) {
  const { user, initializing } = useAuthContext();
  const { navigate } = useHomeNavigation();
  const paddingBottom = useScreenBottomInset();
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

export const PurchasedStakingEmptyListView = () => (
  <SectionContainer style={styles.box}>
    <Text small color="general.textColorLight" style={styles.centred}>
      Staking packages you buy will appear here - use someone’s private link or explore public deals on player
      profiles to get started.
    </Text>
  </SectionContainer>
);

const features = [
  { text: 'Get **live updates** from the player' },
  { text: 'Send **staking requests**' },
  { text: 'Receive a **final report** detailing profit and loss' },
  { text: '**Payments are handled privately** - Stackory does not process funds (yet).', negative: true },
];

/** Whoever buys shares needs an account. */
export function PurchasedStakingNotLoggedIn() {
  const { navigate } = useHomeNavigation();
  const { textColorLight } = useTheme().general;
  return (
    <SectionContainer style={styles.box}>
      <Icon name="CartDuotone" size={48} color={textColorLight} />
      <Text medium>Buying Packages</Text>
      <FeatureList features={features} />
      <Button text="Sign in" onPress={() => navigate('LoginScreen')} />
    </SectionContainer>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 8 },
  inset: { width: '100%', paddingHorizontal: 16 },
  box: { width: '100%', alignItems: 'center', gap: 12, padding: 20 },
  centred: { maxWidth: '80%', textAlign: 'center' },
});
