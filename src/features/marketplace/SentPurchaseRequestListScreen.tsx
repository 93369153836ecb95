/*
 * Shows the staking requests that the signed-in player has sent, as cards that open the public
 * page of their package. The query's result goes through onePage to PagedList, which gets loading,
 * error and refresh along with the rows. The list hands a card its request and a press handler, so
 * the card itself knows nothing of navigation. Without results, a separate view explains the empty
 * list.
 */
import { View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import {
  type SentPurchaseRequestFragmentFragment as SentPurchaseRequest,
  useSentPurchaseRequestsQuery,
} from '@/api/operations';
import { onePage } from '@/api/usePages';
import { formatPercentage } from '@/domain/money';
import { getBannerUrl, getMarkupString } from '@/domain/staking';
import { getNameForUser } from '@/domain/text';
import type { ScreenProps } from '@/navigation';
import { TouchableCard } from '@/ui/cards';
import { Icon, Image } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { PagedList } from '@/ui/lists';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { SectionContainer } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { PackageShare } from '@/views/package';

/** The shares that the player asked for. */
export function SentPurchaseRequestListScreen({ navigation }: ScreenProps<'SentPurchaseRequestList'>) {
  const styles = useStyles();
  const paddingBottom = useScreenBottomInset();
  const { user } = useAuthContext();
  // With network-only the list comes from the server when the screen opens, not from what an
  // earlier visit left in the cache. It asks for at most 20 requests, and for none while nobody is
  // signed in.
  const { data, loading, error, refetch } = useSentPurchaseRequestsQuery({
    variables: { input: { limit: 20, offset: 0 } },
    fetchPolicy: 'network-only',
    skip: !user,
  });
  return (
    <ScreenContainer
      white
      wide
      withBackButton
      onClose={navigation.goBack}
      testID="SentPurchaseRequestListScreen"
    >
      <ScreenTitle>Staking Requests</ScreenTitle>
      <PagedList
        pages={onePage({
          results: data?.sentPurchaseRequests ?? [],
          loading,
          error,
          // The wrapper drops whatever the list may pass to refresh, because refetch would take an
          // argument as new query variables.
          refresh: () => refetch(),
        })}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom }}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <SentPurchaseRequestCard
              purchaseRequest={item}
              onPress={() => navigation.navigate('PublicPackage', { pkgId: item.package.id })}
            />
          </View>
        )}
        emptyState={<SentPurchaseRequestEmptyListView />}
      />
    </ScreenContainer>
  );
}

interface SentPurchaseRequestCardProps {
  purchaseRequest: SentPurchaseRequest;
  onPress: () => void;
}

function SentPurchaseRequestCard({ purchaseRequest, onPress }: SentPurchaseRequestCardProps) {
  const styles = useStyles();
  // The field is renamed because package is a reserved word in strict code and can't be a
  // variable.
  const { package: pkg, percentage, markup } = purchaseRequest;
  // Without a banner there is no image, and the badge stays in the flow above the share. With one,
  // onBanner lifts the badge onto the picture.
  const uri = getBannerUrl(pkg);
  return (
    <TouchableCard onPress={onPress}>
      {uri && <Image source={{ uri }} contentFit="cover" style={styles.banner} />}
      <View style={[styles.badge, uri && styles.onBanner]}>
        <Text mini medium numberOfLines={1}>
          Awaiting {getNameForUser(pkg.user)}'s response
        </Text>
      </View>
      <PackageShare
        pkg={pkg}
        share={`${formatPercentage(percentage)} @ ${getMarkupString(pkg, markup)}`}
        detail="requested"
      />
    </TouchableCard>
  );
}

function SentPurchaseRequestEmptyListView() {
  const styles = useStyles();
  const { textColorLight } = useTheme().general;
  return (
    <SectionContainer style={styles.empty}>
      <Icon name="CartDuotone" size={48} color={textColorLight} style={styles.faint} />
      <Text medium>Staking Requests</Text>
      <Text small style={styles.centred}>
        You have not yet sent any staking requests to players.
      </Text>
    </SectionContainer>
  );
}

/**
 * In onBanner the absolute position takes the badge out of the flow, so PackageShare follows
 * directly below the banner. The badge's margin of 8 still applies there and keeps it off the top
 * right corner.
 */
const useStyles = makeStyles(({ staking }) => ({
  row: { marginBottom: 8 },
  banner: { width: '100%', height: 75, borderTopLeftRadius: 11, borderTopRightRadius: 11 },
  badge: {
    alignSelf: 'flex-end',
    maxWidth: '90%',
    margin: 8,
    marginBottom: 0,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: staking.awaitingResponseBadge.border,
    backgroundColor: staking.awaitingResponseBadge.background,
  },
  onBanner: { position: 'absolute', top: 0, right: 0 },
  empty: { width: '100%', alignItems: 'center', gap: 8, padding: 24 },
  faint: { opacity: 0.75 },
  centred: { maxWidth: '80%', textAlign: 'center' },
}));
