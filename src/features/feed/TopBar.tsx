/*
 * Draws the bar over the feeds: tabs, a row with the own avatar, the search field and two buttons,
 * and a line about watched sessions. Search and focus belong to the feed screen and are only
 * passed through, so that it can lay the results under the bar. The tab goes through the store
 * instead, which lets the tabs stand alone when the login page is shown. The rows have fixed
 * heights, and the lists below rely on them for the room they leave at the top.
 */
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useAuthContext } from '@/api/auth';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useChatsSheet, useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { getWatchedSessions } from '@/state/device';
import { getSelectedSocialTab, setSocialScreenTab } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { AvatarCircle } from '@/ui/avatar';
import { SafeTouchable } from '@/ui/buttons';
import { CaretRightIcon, EyeIcon, PaperPlaneTiltIcon, type Picture, PlusIcon } from '@/ui/icons';
import { SearchInput } from '@/ui/inputs';
import { TabView } from '@/ui/misc';
import { useLoginConfirm } from '@/ui/modals';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { SEARCH_HEIGHT, TABS_HEIGHT } from '@/views/post';
import type { UserSearch } from '@/views/user';
import { useOwnProfile } from '@/views/user/useOwnProfile';
import { useAddPost } from './useAddPost';
import type { FieldFocus } from './useFieldFocus';

/**
 * Used for the style of the line below and for the room that the feed screen adds to its lists.
 * Both ask the same selector whether anything is watched, so line and room come and go together.
 */
export const WATCHING_HEIGHT = 48;

interface TopBarProps {
  search: UserSearch;
  focus: FieldFocus;
  opacity: SharedValue<number>;
}

/** Lies over the top of the feed, and gives way while the player scrolls down. */
export function TopBar({ search, focus, opacity }: TopBarProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { profile, openProfile } = useOwnProfile();
  const { onPressAddPost } = useAddPost();
  // At exactly 0 the bar lets touches through to the posts beneath it. At any value above that,
  // even a faint 0.1, it still takes them.
  const fading = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    pointerEvents: opacity.get() === 0 ? 'none' : 'auto',
  }));
  // Focus brings a faded bar back to full opacity, so that nobody types into a field they can't
  // see.
  return (
    <Animated.View style={[styles.bar, fading]} onFocus={() => opacity.set(1)}>
      <FeedTabs />
      <View style={styles.search}>
        <AvatarCircle
          size={40}
          borderWidth={1}
          borderColor={theme.feed.avatar.border}
          url={profile?.avatarUrl}
          onPress={openProfile}
        />
        <SearchInput
          small
          placeholder={t('Social.searchForOtherPlayers')}
          query={search.query}
          onQueryChange={search.setQuery}
          loading={search.loading}
          onFocus={focus.onFocus}
          onBlur={focus.onBlur}
          style={styles.input}
        />
        <BarButton name={say('Add a post')} Icon={PlusIcon} onPress={onPressAddPost} />
        <ChatIcon />
      </View>
      <WatchingBar />
    </Animated.View>
  );
}

/**
 * The keys are the values kept in the store, the names are only what the player reads. `as const`
 * keeps the keys as literal types, which `select` needs.
 */
const tabs = [
  { key: 'explore', name: 'Public' },
  { key: 'feed', name: 'Following' },
] as const;

export function FeedTabs() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const selectedKey = useAppSelector(getSelectedSocialTab);
  // The event is named after the key and not after the visible name: pressing Public sends
  // SOCIAL_FEED_TAB_EXPLORE. Renaming a key would therefore rename its event as well.
  const select = (key: typeof selectedKey) => {
    track(`SOCIAL_FEED_TAB_${key.toUpperCase()}`);
    dispatch(setSocialScreenTab(key));
  };
  return (
    <View style={styles.tabs}>
      <TabView tabs={tabs} selectedKey={selectedKey} onSelectKey={select} />
    </View>
  );
}

function ChatIcon() {
  const { user } = useAuthContext();
  const { open } = useChatsSheet();
  const { showLoginConfirm } = useLoginConfirm();
  // Chats need an account, so without a user the press asks for a login and doesn't open the
  // sheet.
  const press = () => (user ? open() : showLoginConfirm({ text: t('Inbox.notLoggedIn') }));
  return <BarButton name={say('Messages')} Icon={PaperPlaneTiltIcon} onPress={press} />;
}

interface BarButtonProps {
  name: string;
  Icon: Picture;
  onPress: () => void;
}

/**
 * The button shows nothing but an icon, so `name` is all that a screen reader, or a test that
 * looks for it, can go by.
 */
function BarButton({ name, Icon, onPress }: BarButtonProps) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  return (
    <SafeTouchable accessibilityLabel={name} style={styles.button} onPress={onPress}>
      <Icon size={22} color={iconColor} />
    </SafeTouchable>
  );
}

/** The way to the sessions that the player watches. */
function WatchingBar() {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  const navigation = useHomeNavigation();
  const count = useAppSelector(getWatchedSessions).length;
  // Without watched sessions the line takes no height at all, which matches the 0 that the feed
  // screen then adds. The hooks stand above, as they must run at every render.
  if (!count) return null;
  return (
    <SafeTouchable style={styles.watching} onPress={() => navigation.navigate('Watching')}>
      <Text small medium style={styles.fill}>
        You are watching {count} {count > 1 ? 'sessions' : 'session'}
      </Text>
      <EyeIcon size={20} color={iconColor} />
      <CaretRightIcon size={16} color={iconColor} />
    </SafeTouchable>
  );
}

/**
 * The bar is taken out of the layout and so moves nothing when it fades. Its zIndex of 2 keeps it
 * above the feed layers, which use 0 and 1. The search field takes the width that the avatar and
 * the buttons of 44 leave.
 */
const useStyles = makeStyles((theme) => ({
  bar: {
    position: 'absolute',
    zIndex: 2,
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: theme.backgroundColor,
  },
  tabs: { height: TABS_HEIGHT, justifyContent: 'center' },
  search: {
    height: SEARCH_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
  },
  input: { flex: 1, alignSelf: 'center' },
  fill: { flex: 1 },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: theme.feed.input.background,
  },
  watching: {
    height: WATCHING_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
}));
