/*
 * Frames the planner: a header on top, a bar with two tabs, and below it either the player's own
 * schedule or the festivals. The chosen tab is read from the store and written back by the tab
 * bar, so the screen keeps no state of its own for it. Both header and screen depend on whether
 * somebody is logged in: the favourites are fetched only for a user, and the header swaps the
 * avatar, name and settings button for a plain invitation without one.
 */
import { View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { useUserCalendarFavoritesQuery } from '@/api/operations';
import { t } from '@/i18n';
import { useDisableBack, useMyScheduleStackNavigation } from '@/navigation';
import { getSelectedCalendarTab, setCalendarScreenTab } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { AvatarCircle } from '@/ui/avatar';
import { SafeTouchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { TabView } from '@/ui/misc';
import { PlainScreenContainer, StatusBarPusher } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { useOwnProfile } from '@/views/user/useOwnProfile';
import { CalendarTab } from './CalendarTab';
import { ScheduleTab } from './ScheduleTab';

/** What the player plans to play, and the festivals to choose from. */
export function MyScheduleScreen() {
  const styles = useStyles();
  // Colours the area behind the status bar like the header's background, so the two read as one
  // surface.
  const { wave } = useTheme();
  // Applied as margins to the page, so the header and both tabs keep clear of the left and right
  // edges without caring for it themselves.
  const { left, right } = usePaddedSafeAreaInsets();
  const { user } = useAuthContext();
  const dispatch = useAppDispatch();
  // Only 'favorites' leads to ScheduleTab; with another value CalendarTab is shown. Just one of
  // the two is mounted at a time, so state held inside a tab is lost on a switch.
  const selected = useAppSelector(getSelectedCalendarTab);
  // The stars of all cards read the answer from the cache.
  useUserCalendarFavoritesQuery({ fetchPolicy: 'cache-and-network', skip: !user });
  useDisableBack();
  return (
    <PlainScreenContainer testID="MyScheduleScreen">
      <StatusBarPusher backgroundColor={wave} />
      <View style={[styles.page, { marginLeft: left, marginRight: right }]}>
        <MyScheduleHeader />
        <TabView
          tabs={[
            { key: 'favorites', name: 'My Schedule' },
            { key: 'calendar', name: 'Events' },
          ]}
          selectedKey={selected}
          onSelectKey={(key) => dispatch(setCalendarScreenTab(key))}
          style={styles.tabs}
        />
        {selected === 'favorites' ? <ScheduleTab /> : <CalendarTab />}
      </View>
    </PlainScreenContainer>
  );
}

/**
 * Without a user there is an icon in place of the avatar and no way to the calendar settings. The
 * search stays within reach for everyone.
 */
function MyScheduleHeader() {
  const styles = useStyles();
  const theme = useTheme();
  const { icon } = theme.home.header;
  const navigation = useMyScheduleStackNavigation();
  const { user } = useAuthContext();
  // Called without a user too, as hooks can't be skipped; its name and avatar are used only where
  // `user` is set.
  const { profile, name, openProfile } = useOwnProfile();
  return (
    <View style={styles.header}>
      {user ? (
        <AvatarCircle
          size={32}
          borderWidth={1}
          borderColor={theme.feed.avatar.border}
          url={profile?.avatarUrl}
          onPress={openProfile}
        />
      ) : (
        <Icon name="CalendarClockDuotone" size={28} color={icon} />
      )}
      <View style={styles.titles}>
        <Text large medium numberOfLines={1} color="home.header.text">
          Poker Schedule
        </Text>
        <Text small numberOfLines={1} color="home.header.text">
          {user ? name : 'Discover tournaments near you'}
        </Text>
      </View>
      {user && (
        <SafeTouchable
          accessibilityLabel={t('Settings.title')}
          style={styles.icon}
          onPress={() => navigation.navigate('SettingsStack', { screen: 'CalendarSettingsScreen' })}
        >
          <Icon name="GearLight" size={20} color={icon} />
        </SafeTouchable>
      )}
      <SafeTouchable
        accessibilityLabel={t('Calendar.searchForTournaments')}
        style={styles.icon}
        onPress={() => navigation.navigate('CalendarStack', { screen: 'Calendar' })}
      >
        <Icon name="MagnifyingGlassLight" size={22} color={icon} />
      </SafeTouchable>
    </View>
  );
}

/**
 * The titles take the width that is left and push the buttons to the right edge, and a long name
 * is cut to one line. The 44 point squares give the 20 and 22 point icons a larger area to touch.
 * With 8 points of padding above and below, they make the header at least 60 high, with or without
 * the avatar of 32.
 */
const useStyles = makeStyles((theme) => ({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingLeft: 16,
    paddingRight: 8,
    backgroundColor: theme.wave,
  },
  titles: { flex: 1 },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  tabs: { marginTop: 12, marginBottom: 8 },
}));
