/*
 * Shows the latest updates of one bought package in a tab and leads to the full feed when the tab
 * gets crowded. Items from the paged feed first pass through the shown-items filter, then are cut
 * to one page's worth and rendered. The view for an empty list looks at that filtered result, so a
 * feed whose items are all filtered out counts as empty too. Pulling down, coming back to the
 * screen and retrying after an error go through the same refresh.
 */
import { StyleSheet, View } from 'react-native';
import type { PurchasedPackageFragmentFragment as PurchasedPackage } from '@/api/operations';
import { useHomeNavigation, useReturnFromBackgroundOrFocus } from '@/navigation';
import { Button } from '@/ui/buttons';
import { ErrorState, GrayCard } from '@/ui/cards';
import { NewspaperIcon } from '@/ui/icons';
import { PullToRefresh, ScreenBody } from '@/ui/screens';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { FeedItem, getFeedItemId, type PagedFeed, useShownItems } from '@/views/post';
import { LoadingState } from '@/views/user';
import { PACKAGE_FEED_LIMIT, usePackageFeed } from './usePackageFeed';

/** More than that are too many for the tab alone. */
const FEW = 6;

/** The last that the seller shared of the play for the package. */
export function FeedTab({ pkg }: { pkg: PurchasedPackage }) {
  const { navigate } = useHomeNavigation();
  const feed = usePackageFeed(pkg.id);
  // The cut comes after the filter. Seven or eight remaining items bring up the button to the full
  // feed, six or fewer don't.
  const items = useShownItems(feed.results).slice(0, PACKAGE_FEED_LIMIT);
  // A failed refresh in the background is swallowed, so it causes no unhandled rejection.
  useReturnFromBackgroundOrFocus(() => void feed.refresh().catch(() => undefined));
  return (
    <ScreenBody refreshControl={<PullToRefresh onAsyncRefresh={feed.refresh} />}>
      <View style={styles.column}>
        {items.map((item) => (
          <FeedItem key={getFeedItemId(item)} item={item} disableProfileBadge />
        ))}
        {items.length === 0 && <NoItems feed={feed} user={pkg.user} />}
        {!feed.error && items.length > FEW && (
          <Button type="secondary" text="View more" onPress={() => navigate('PackageFeedScreen', { pkg })} />
        )}
      </View>
    </ScreenBody>
  );
}

/**
 * Mounted when there are no items to show, so a reload or an error never replaces updates that are
 * already listed.
 */
function NoItems({ feed, user }: { feed: PagedFeed; user: PurchasedPackage['user'] }) {
  if (feed.loading) return <LoadingState />;
  // The player may be in the middle of a tournament.
  if (feed.error) return <ErrorState onRetry={feed.refresh} />;
  return <EmptyFeedState playerName={user.name ?? user.handle ?? 'the player'} />;
}

function EmptyFeedState({ playerName }: { playerName: string }) {
  const { textColorLight } = useTheme().general;
  return (
    <GrayCard style={styles.empty}>
      <NewspaperIcon size={48} color={textColorLight} style={styles.icon} />
      <Text medium>No updates available</Text>
      <Text small style={styles.centred}>
        When {playerName} starts playing, updates will appear here.
      </Text>
    </GrayCard>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', gap: 8 },
  empty: { alignItems: 'center', paddingVertical: 24 },
  icon: { opacity: 0.75 },
  centred: { textAlign: 'center' },
});
