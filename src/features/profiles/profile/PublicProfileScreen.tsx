import { FlashList } from '@shopify/flash-list';
import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useProfile } from '@/api/profile';
import type { ScreenProps } from '@/navigation';
import { log } from '@/platform/log';
import { useOneAtATime } from '@/ui/buttons';
import { useScreenBottomInset } from '@/ui/layout';
import { PullToRefresh, ScreenContainer } from '@/ui/screens';
import { useTheme } from '@/ui/theme';
import {
  FeedItem,
  type FeedRecord,
  getFeedItemId,
  getFeedItemKind,
  useProfileFeed,
  useShownItems,
} from '@/views/post';
import { useUnfollowUser } from '@/views/user';
import { CalendarTab, TableDrawsTab } from './CompanyTabs';
import { FeedTabEnd } from './FeedTabEnd';
import { ProfileHeader } from './ProfileHeader';
import { PROFILE_HEADER_BAR_HEIGHT, ProfileHeaderBar } from './ProfileHeaderBar';
import type { ProfileTabKey } from './ProfileTabs';
import { StakingTab } from './StakingTab';
import { useHeaderAnimation } from './useHeaderAnimation';
import { usePublicProfile } from './usePublicProfile';

const AnimatedList = Animated.createAnimatedComponent(FlashList<FeedRecord>);
const nothing: readonly FeedRecord[] = [];

/** A player or a company, with what they share. */
export function PublicProfileScreen({ route, navigation }: ScreenProps<'PublicProfileScreen'>) {
  const { handle } = route.params;
  useOwnNewHandle(handle, (own) => navigation.setParams({ handle: own }));
  const [tab, setTab] = useState<ProfileTabKey>('feed');
  const profile = usePublicProfile(handle);
  const { user } = profile;
  const feed = useProfileFeed(handle);
  const shown = useShownItems(feed.results);
  const stakingTab = useRef<ComponentRef<typeof StakingTab>>(null);
  const unfollow = useUnfollow(user?.id);

  const { wave } = useTheme();
  const color = user?.company?.bannerColor || wave;
  const isClear = Boolean(user?.company);
  const { scrollOffset, scrollHandler } = useHeaderAnimation();
  const barStyle = useAnimatedStyle(() => ({
    backgroundColor: color,
    opacity: isClear ? interpolate(scrollOffset.get(), [0, 100], [0, 1], 'clamp') : 1,
  }));

  const refresh = async () => {
    if (tab === 'feed') await feed.refresh();
    if (tab === 'staking') await stakingTab.current?.refresh();
  };
  return (
    <ScreenContainer white wide statusBarColor={color} testID="PublicProfileScreen">
      {/* Read before the page, and drawn over it. */}
      <ProfileHeaderBar user={user} animatedStyle={barStyle} onUnfollow={unfollow} />
      {/* After "All posts" was read, hundreds of posts may stand here. */}
      <AnimatedList
        data={tab === 'feed' ? shown : nothing}
        keyExtractor={getFeedItemId}
        getItemType={getFeedItemKind}
        renderItem={renderItem}
        onScroll={scrollHandler}
        style={styles.list}
        contentContainerStyle={{ paddingBottom: useScreenBottomInset() }}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <PullToRefresh
            enabled={Boolean(user)}
            onAsyncRefresh={refresh}
            progressViewOffset={PROFILE_HEADER_BAR_HEIGHT}
            tintColor="#fff"
          />
        }
        ListHeaderComponent={
          <ProfileHeader
            handle={handle}
            profile={profile}
            color={color}
            selectedTabKey={tab}
            onTabChange={setTab}
            onRetry={feed.refresh}
          />
        }
        ListFooterComponent={
          user && (
            <View style={styles.tab}>
              {tab === 'feed' && <FeedTabEnd feed={feed} handle={handle} userId={user.id} />}
              {tab === 'calendar' && <CalendarTab handle={handle} />}
              {tab === 'table_draws' && <TableDrawsTab handle={handle} />}
              {tab === 'staking' && <StakingTab ref={stakingTab} handle={handle} />}
            </View>
          )
        }
      />
    </ScreenContainer>
  );
}

const renderItem = ({ item }: { item: FeedRecord }) => (
  <View style={styles.item}>
    <FeedItem item={item} disableProfileBadge />
  </View>
);

/** Players can change their handle from their own profile, which is then found by the new one alone. */
function useOwnNewHandle(shown: string, onChange: (handle: string) => void) {
  const own = useProfile().data?.profile.handle;
  const last = useRef(own);
  const show = useEffectEvent(onChange);
  useEffect(() => {
    if (own && own !== last.current && shown === last.current) show(own);
    last.current = own;
  }, [own, shown]);
}

function useUnfollow(id: string | undefined) {
  const [unfollowUser] = useUnfollowUser();
  const oneAtATime = useOneAtATime();
  return oneAtATime(async () => {
    if (!id) return;
    try {
      await unfollowUser({ variables: { input: { id } } });
    } catch (error) {
      log.warn('A user is still followed', error);
    }
  });
}

const styles = StyleSheet.create({
  list: { flex: 1, alignSelf: 'stretch' },
  item: { marginBottom: 8, paddingHorizontal: 8 },
  tab: { gap: 12, paddingHorizontal: 16 },
});
