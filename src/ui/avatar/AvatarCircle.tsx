import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { SafeTouchable } from '../buttons';
import { Image } from '../icons';
import { useTheme } from '../theme';
import { getAvatarUrl } from './avatarUrl';

interface AvatarCircleProps {
  url?: string | null;
  /** The picture's diameter. Border and story ring are drawn around it. */
  size: number;
  /** Opens this player's public profile. */
  playerHandle?: string | null;
  /** Wins over `playerHandle`. */
  onPress?: () => void;
  borderWidth?: number;
  borderColor?: string;
  showStoryBorder?: boolean;
  storyHasNewItems?: boolean;
  showGreenDot?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A player's picture. */
export function AvatarCircle({ playerHandle, ...props }: AvatarCircleProps) {
  if (playerHandle && !props.onPress) return <LinkedCircle {...props} playerHandle={playerHandle} />;
  return <Circle {...props} />;
}

function LinkedCircle({ playerHandle, ...props }: AvatarCircleProps & { playerHandle: string }) {
  const navigation = useHomeNavigation();
  const openProfile = () =>
    navigation.navigate('SocialStack', {
      screen: 'PublicProfileScreen',
      params: { handle: playerHandle },
      initial: false,
    });
  return <Circle {...props} name={`@${playerHandle}`} onPress={openProfile} />;
}

const RING = 2;
const GAP = 2.5;

function Circle({ size, borderWidth = 0, name, onPress, ...props }: AvatarCircleProps & { name?: string }) {
  const theme = useTheme();
  const ring = props.showStoryBorder ? RING + GAP : 0;
  const whole = size + 2 * (borderWidth + ring);
  const place = [props.style, round(whole), styles.fixed];

  const drawn = (
    <>
      <View style={[round(whole), styles.clip, { borderWidth, borderColor: props.borderColor }]}>
        {props.showStoryBorder && <StoryRing isNew={props.storyHasNewItems} />}
        <View
          style={[round(size), styles.clip, { margin: ring, backgroundColor: theme.modalBackgroundColor }]}
        >
          <Image
            source={{ uri: getAvatarUrl(props.url) }}
            cachePolicy="memory-disk"
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
          {props.children}
        </View>
      </View>
      {props.showGreenDot && <GreenDot size={size} />}
    </>
  );
  return onPress ? (
    <SafeTouchable accessibilityLabel={name ?? say('Profile picture')} onPress={onPress} style={place}>
      {drawn}
    </SafeTouchable>
  ) : (
    <View style={place}>{drawn}</View>
  );
}

function StoryRing({ isNew }: { isNew?: boolean }) {
  const theme = useTheme();
  const stale = theme.feed.avatar.staleStoryBorder;
  return (
    <>
      <LinearGradient
        colors={isNew ? ['#FFD700', '#FFA500', '#FF69B4'] : [stale, stale]}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.gap, { backgroundColor: theme.modalBackgroundColor }]} />
    </>
  );
}

function GreenDot({ size }: { size: number }) {
  const theme = useTheme();
  const diameter = Math.min(18, Math.max(10, size * 0.28));
  return (
    <View
      role="img"
      accessibilityLabel={say('Online')}
      style={[
        round(diameter),
        styles.dot,
        { backgroundColor: theme.successColor, borderColor: theme.feed.avatar.border },
      ]}
    />
  );
}

const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  fixed: { padding: 0, borderWidth: 0 },
  clip: { overflow: 'hidden' },
  gap: { position: 'absolute', top: RING, right: RING, bottom: RING, left: RING, borderRadius: 999 },
  dot: { position: 'absolute', right: 0, bottom: 0, borderWidth: 2 },
});
