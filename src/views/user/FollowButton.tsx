import { ActivityIndicator } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { log } from '@/platform/log';
import { hapticSuccess, Touchable, useOneAtATime } from '@/ui/buttons';
import { useLoginConfirm } from '@/ui/modals';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { getFollowButtonCopy } from './getFollowButtonCopy';
import type { ListedUser } from './ListedUser';
import { useFollowUser } from './useFollow';
import { useNotificationPermissionNudge } from './useNotificationPermissionNudge';

interface FollowButtonProps {
  user: ListedUser;
  onUserFollowed?: () => void;
  withoutNudge?: boolean;
}

/** Follows a user whom the player doesn't follow yet. */
export function FollowButton({ user, onUserFollowed, withoutNudge }: FollowButtonProps) {
  const styles = useStyles();
  const { textColor } = useTheme().general;
  const { user: self } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  const { nudgeForNotificationPermission } = useNotificationPermissionNudge();
  const [followUser, { loading }] = useFollowUser();
  const oneAtATime = useOneAtATime();

  const follow = oneAtATime(async () => {
    hapticSuccess();
    try {
      await followUser({ variables: { input: { id: user.id } } });
    } catch (error) {
      log.warn('A user could not be followed', error);
      return;
    }
    onUserFollowed?.();
    if (withoutNudge) return;
    await nudgeForNotificationPermission({
      title: 'Stay in the loop',
      text: `Enable notifications to receive updates when ${user.handle} is playing or posts something.`,
    });
  });
  const press = () => {
    if (self) void follow();
    else showLoginConfirm({ text: 'You need to be signed in to follow users.' });
  };
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`${getFollowButtonCopy(user)} @${user.handle}`}
      aria-busy={loading}
      hitSlop={4}
      style={styles.button}
      onPress={press}
    >
      {loading ? (
        <ActivityIndicator size="small" color={textColor} />
      ) : (
        <Text small medium numberOfLines={1} adjustsFontSizeToFit>
          {getFollowButtonCopy(user)}
        </Text>
      )}
    </Touchable>
  );
}

const useStyles = makeStyles((theme) => ({
  button: {
    minWidth: 80,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: theme.feed.searchResult.button,
  },
}));
