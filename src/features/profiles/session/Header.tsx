/*
 * Draws the bar above a shared session, with the way back, the player and the bell. Until the
 * session is there, player and bell are left out but the way back already works. A press on the
 * player opens their profile, one on the bell goes through useWatch. The bell's look follows
 * isWatching of the session handed in, not the press itself.
 */
import { View } from 'react-native';
import type { PublicSessionFragmentFragment as PublicSession } from '@/api/operations';
import { getShownName } from '@/domain/text';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { AvatarCircle } from '@/ui/avatar';
import { SafeTouchable } from '@/ui/buttons';
import { BackIcon, BellIcon, BellRingingIcon, Spinner } from '@/ui/icons';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { useWatch } from './useWatch';

/** Who plays, and the bell that tells of their updates. */
export function Header({ session }: { session: PublicSession | undefined }) {
  const styles = useStyles();
  const { sceneTitleColor } = useTheme();
  const { goBack } = useHomeNavigation();
  const { top } = usePaddedSafeAreaInsets();
  // The bar reaches up behind the status bar: with a top inset of 47 it is at least 103 high, and
  // the padding keeps its content in the lower 56. The right side is drawn even when empty, so
  // that both sides weigh the same.
  return (
    <View style={[styles.header, { minHeight: top + 56, paddingTop: top }]}>
      <SafeTouchable accessibilityLabel={say('Back')} style={styles.side} onPress={goBack}>
        <BackIcon color={sceneTitleColor} />
      </SafeTouchable>
      {session && <Player session={session} />}
      <View style={styles.side}>{session && <WatchToggle session={session} />}</View>
    </View>
  );
}

function Player({ session }: { session: PublicSession }) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const { playerAvatarUrl, playerName, playerHandle: handle } = session;
  const openProfile = () => {
    // A session may come without a handle. Then no profile can be opened, the press does nothing,
    // and the line with the handle is left out below.
    if (!handle) return;
    // With initial set to false, the first screen of SocialStack is put beneath the profile, so
    // going back there finds it instead of leaving the stack.
    navigation.navigate('SocialStack', {
      screen: 'PublicProfileScreen',
      params: { handle },
      initial: false,
    });
  };
  return (
    <SafeTouchable style={styles.player} onPress={openProfile}>
      <AvatarCircle url={playerAvatarUrl} size={30} borderWidth={1} borderColor="#fff" />
      <View style={styles.names}>
        <Text medium numberOfLines={1} color="sceneTitleColor">
          {getShownName(playerName, handle)}
        </Text>
        {handle && (
          <Text mini numberOfLines={1} style={styles.handle}>
            @{handle}
          </Text>
        )}
      </View>
    </SafeTouchable>
  );
}

function WatchToggle({ session }: { session: PublicSession }) {
  const styles = useStyles();
  const { sceneTitleColor } = useTheme();
  // The loading state belongs to this call of useWatch, so the spinner tells of this bell's own
  // requests and not of those started elsewhere.
  const { onWatchPressed, loading } = useWatch();
  const Bell = session.isWatching ? BellRingingIcon : BellIcon;
  return (
    <SafeTouchable
      accessibilityLabel={say(session.isWatching ? 'Stop watching this session' : 'Watch this session')}
      aria-busy={loading}
      style={styles.side}
      onPress={() => onWatchPressed(session)}
    >
      {loading ? (
        <Spinner color={sceneTitleColor} />
      ) : (
        <Bell size={24} weight={session.isWatching ? 'fill' : 'regular'} color={sceneTitleColor} />
      )}
    </SafeTouchable>
  );
}

/**
 * Player and names may shrink, which cuts a long name to one line before it can push the bell out
 * of the bar.
 */
const useStyles = makeStyles((theme) => ({
  header: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 8,
    backgroundColor: theme.wave,
  },
  side: { width: 40, height: 48, alignItems: 'center', justifyContent: 'center' },
  player: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  names: { flexShrink: 1 },
  handle: { color: '#ffffffbf' },
}));
