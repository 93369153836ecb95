import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { webHost } from '@/platform/settings';
import { hapticSuccess, SafeTouchable } from '@/ui/buttons';
import {
  ArrowLeftIcon,
  DotsThreeVerticalIcon,
  type Picture,
  ProhibitIcon,
  ShareNetworkIcon,
  UserMinusIcon,
} from '@/ui/icons';
import { useActionSheet } from '@/ui/modals';
import { shareMessage } from '@/ui/toast';
import { useBlockedUser } from '@/views/user';
import { useIsOwn } from './useIsOwn';
import type { User } from './usePublicProfile';

export const PROFILE_HEADER_BAR_HEIGHT = 48;

interface ProfileHeaderBarProps {
  user: User | null | undefined;
  /** Of the ground that the buttons stand on. */
  animatedStyle: ComponentProps<typeof Animated.View>['style'];
  onUnfollow: () => void;
}

/** Lies over the top of a profile. */
export function ProfileHeaderBar({ user, animatedStyle, onUnfollow }: ProfileHeaderBarProps) {
  const { goBack } = useNavigation();
  const isCompany = Boolean(user?.company);
  return (
    <View style={styles.bar}>
      <Animated.View style={[StyleSheet.absoluteFill, animatedStyle]} />
      <BarButton name={say('Back')} Icon={ArrowLeftIcon} isOnPicture={isCompany} onPress={goBack} />
      {user && <Menu user={user} onUnfollow={onUnfollow} />}
    </View>
  );
}

function Menu({ user, onUnfollow }: { user: User; onUnfollow: () => void }) {
  const isOwn = useIsOwn(user.id);
  const { showActionSheet } = useActionSheet();
  const { isBlocked, toggleBlocked } = useBlockedUser(user.id);
  const isOnPicture = Boolean(user.company);
  const share = () => void shareMessage(`${webHost}/@${user.handle}`);
  if (isOwn !== false) {
    const name = t('Social.shareProfile');
    return <BarButton name={name} Icon={ShareNetworkIcon} isOnPicture={isOnPicture} onPress={share} />;
  }
  const open = () =>
    showActionSheet({
      title: 'Options',
      options: [
        { text: t('Social.shareProfile'), IconComponent: ShareNetworkIcon, onPress: () => share },
        user.isFollowedByMe && {
          text: t('Social.unfollow'),
          IconComponent: UserMinusIcon,
          onPress: () => onUnfollow,
        },
        {
          text: t(isBlocked ? 'Social.unblockUser' : 'Social.blockUser'),
          type: 'destructive',
          IconComponent: ProhibitIcon,
          onPress() {
            toggleBlocked();
            hapticSuccess();
          },
        },
        { text: 'Cancel' },
      ],
    });
  return (
    <BarButton name={say('Options')} Icon={DotsThreeVerticalIcon} isOnPicture={isOnPicture} onPress={open} />
  );
}

interface BarButtonProps {
  name: string;
  Icon: Picture;
  isOnPicture: boolean;
  onPress: () => void;
}

const BarButton = ({ name, Icon, isOnPicture, onPress }: BarButtonProps) => (
  <SafeTouchable
    accessibilityLabel={name}
    hitSlop={8}
    style={[styles.button, isOnPicture && styles.onPicture]}
    onPress={onPress}
  >
    <Icon size={24} color="#fff" />
  </SafeTouchable>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    height: PROFILE_HEADER_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  button: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  onPicture: { backgroundColor: '#00000066' },
});
