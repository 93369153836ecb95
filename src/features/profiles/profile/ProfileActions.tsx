import { View } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { Button, usePressGuard } from '@/ui/buttons';
import { BellIcon, PaperPlaneTiltIcon } from '@/ui/icons';
import { makeStyles } from '@/ui/theme';
import { useBlockedUser, useFollowOnce, useOpenChatWith } from '@/views/user';
import { useIsOwn } from './useIsOwn';
import type { User } from './usePublicProfile';

/** What the player can do with a profile; nothing with that of somebody they have blocked. */
export function ProfileActions({ user }: { user: User }) {
  const styles = useStyles();
  const { navigate } = useHomeNavigation();
  const { isBlocked } = useBlockedUser(user.id);
  const isOwn = useIsOwn(user.id);
  if (isBlocked || isOwn === undefined) return null;
  return (
    <View style={styles.actions}>
      {isOwn ? (
        <Button
          small
          noFullWidth
          type="secondaryLight"
          text={t('Social.editProfile')}
          onPress={() => navigate('SettingsStack', { screen: 'ProfileScreen' })}
        />
      ) : (
        <Towards user={user} />
      )}
    </View>
  );
}

function Towards({ user }: { user: User }) {
  const styles = useStyles();
  const { navigate } = useHomeNavigation();
  const openChat = useOpenChatWith(user);
  const follow = useFollowOnce(user, { loginText: 'You need to be logged in to follow users.' });
  // "Follow" turns into the settings under the finger.
  const guard = usePressGuard();
  return (
    <>
      <Button
        small
        noFullWidth
        type="secondaryLight"
        accessibilityLabel={say('Send a message')}
        Icon={PaperPlaneTiltIcon}
        onPress={guard(openChat)}
      />
      {user.isFollowedByMe ? (
        <Button
          small
          noFullWidth
          type="secondaryLight"
          accessibilityLabel={say('Notification settings')}
          Icon={BellIcon}
          onPress={guard(() => navigate('FollowingNotificationSettingsScreen', { userId: user.id }))}
        />
      ) : (
        <Button
          small
          noFullWidth
          text={t('Social.follow')}
          loading={follow.loading}
          style={styles.follow}
          onPress={guard(follow.press)}
        />
      )}
    </>
  );
}

const useStyles = makeStyles(() => ({
  actions: { flexShrink: 1, flexDirection: 'row', gap: 8 },
  follow: { minWidth: 100 },
}));
