import { type ReactNode, useEffect } from 'react';
import { Pressable, View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { latestChats } from '@/api/chat/lists';
import { inboxVariables, useShownMessages } from '@/api/inbox';
import { useChatsQuery, useInboxQuery } from '@/api/operations';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useChatsSheet, useHomeNavigation, useReturnFromBackgroundOrFocus } from '@/navigation';
import { setHasSeenFeedOnboarding } from '@/state/settings';
import { useAppDispatch } from '@/state/store';
import { AvatarCircle } from '@/ui/avatar';
import { SafeTouchable, Touchable } from '@/ui/buttons';
import { BellIcon, GearIcon, PaperPlaneTiltIcon, type Picture } from '@/ui/icons';
import { useLoginConfirm } from '@/ui/modals';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { useOwnProfile } from '@/views/user/useOwnProfile';
import { useUnreadChats } from '../useUnreadChats';

export function Header() {
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const { user, initializing } = useAuthContext();
  const { profile, name, openProfile } = useOwnProfile();

  const followsAnybody = Boolean(profile?.followingCount);
  useEffect(() => {
    if (followsAnybody) dispatch(setHasSeenFeedOnboarding(true));
  }, [followsAnybody, dispatch]);

  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <AvatarCircle
          size={32}
          borderWidth={1}
          borderColor={theme.feed.avatar.border}
          url={profile?.avatarUrl}
          onPress={openProfile}
        />
        {user && (
          <Pressable accessibilityRole="button" style={styles.greeting} onPress={openProfile}>
            {/* The wave below leaves room for two lines. */}
            <Text small maxFontSizeMultiplier={1.4} color="home.header.text">
              Welcome back,
            </Text>
            <Text large medium maxFontSizeMultiplier={1.4} color="home.header.text" numberOfLines={1}>
              {name}
            </Text>
          </Pressable>
        )}
        {!user && !initializing && (
          <Touchable
            accessibilityRole="button"
            hitSlop={12}
            onPress={() => navigation.navigate('LoginScreenOnboarding')}
          >
            <Text large medium color="home.header.text">
              Sign in
            </Text>
          </Touchable>
        )}
      </View>
      <HeaderIcon
        name={t('Settings.title')}
        Icon={GearIcon}
        onPress={() => navigation.navigate('SettingsStack', { screen: 'Settings' })}
      />
      <SocialInboxIcon />
      {user && <SocialMessagesIcon />}
    </View>
  );
}

function SocialInboxIcon() {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const { user } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  const { data, refetch } = useInboxQuery({ variables: inboxVariables, skip: !user });
  useReturnFromBackgroundOrFocus(() => void (user && refetch().catch(keepWhatIsShown)));
  const messages = useShownMessages(data);
  const hasUnread = Boolean(user && messages?.some(({ read }) => !read));

  const open = () => {
    if (user) navigation.navigate('Inbox');
    else showLoginConfirm({ text: t('Inbox.notLoggedIn') });
  };
  return (
    <HeaderIcon name={say(hasUnread ? 'Inbox, unread messages' : 'Inbox')} Icon={BellIcon} onPress={open}>
      {hasUnread && <View style={styles.dot} />}
    </HeaderIcon>
  );
}

function SocialMessagesIcon() {
  const styles = useStyles();
  const { open } = useChatsSheet();
  const count = useUnreadChats();
  const { refetch } = useChatsQuery({ variables: latestChats });
  useReturnFromBackgroundOrFocus(() => void refetch().catch(keepWhatIsShown));
  return (
    <HeaderIcon
      name={count ? `${say('Messages')}, ${count} ${say('unread')}` : say('Messages')}
      Icon={PaperPlaneTiltIcon}
      onPress={open}
    >
      {count > 0 && (
        <View style={styles.count}>
          <Text tiny bold white>
            {count}
          </Text>
        </View>
      )}
    </HeaderIcon>
  );
}

const keepWhatIsShown = () => undefined;

interface HeaderIconProps {
  name: string;
  Icon: Picture;
  onPress: () => void;
  children?: ReactNode;
}

function HeaderIcon({ name, Icon, onPress, children }: HeaderIconProps) {
  const styles = useStyles();
  const { icon } = useTheme().home.header;
  return (
    <SafeTouchable accessibilityLabel={name} style={styles.icon} onPress={onPress}>
      <Icon size={24} color={icon} />
      {children}
    </SafeTouchable>
  );
}

const useStyles = makeStyles((theme) => {
  const badge = { position: 'absolute', backgroundColor: theme.whatsnew.bubble.background } as const;
  return {
    row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 8, paddingVertical: 8 },
    left: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
    greeting: { flexShrink: 1 },
    icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    dot: { ...badge, top: 10, right: 11, width: 9, height: 9, borderRadius: 5 },
    count: {
      ...badge,
      top: 5,
      left: 24,
      minWidth: 16,
      height: 16,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 4,
      borderRadius: 8,
    },
  };
});
