import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { say } from '@/i18n/phrases';
import { makeStyles } from '@/ui/theme';

/**
 * The widths serve as React keys too: within a run no width may occur twice, and no two runs may
 * have the same widths in the same order.
 */
const runs: { isMe: boolean; widths: number[] }[] = [
  { isMe: false, widths: [260, 220, 240] },
  { isMe: true, widths: [200, 250] },
  { isMe: false, widths: [280, 180] },
  { isMe: true, widths: [230, 195, 260] },
];

/** Stands for the messages of a conversation until the first ones are there. */
export function ChatMessageShimmer() {
  const styles = useStyles();
  const sweep = useSharedValue(-BAND_WIDTH);
  // The value runs from -300 to 300 in 1.5 seconds, 400 units a second, then jumps back and begins
  // again; -1 means without end. Easing is linear so that the speed stays even.
  useEffect(() => {
    sweep.set(withRepeat(withTiming(BAND_WIDTH, { duration: 1500, easing: Easing.linear }), -1));
  }, [sweep]);
  return (
    <View accessible accessibilityLabel={say('Loading')} style={styles.area}>
      {runs.map(({ isMe, widths }) => (
        <View key={widths.join()} style={styles.run}>
          {widths.map((width, place) => (
            <MessageShimmer key={width} isMe={isMe} width={width} hasAvatar={place === 0} sweep={sweep} />
          ))}
        </View>
      ))}
    </View>
  );
}

interface MessageShimmerProps {
  isMe: boolean;
  width: number;
  hasAvatar?: boolean;
  sweep: SharedValue<number>;
}

/**
 * The first bubble of a run gets the avatar and the tighter bottom corner on the avatar's side.
 * The others keep the empty column, so that all bubbles of a run line up. For own messages the
 * reversed row puts that column on the right.
 */
function MessageShimmer({ isMe, width, hasAvatar = false, sweep }: MessageShimmerProps) {
  const styles = useStyles();
  const band = useAnimatedStyle(() => ({ transform: [{ translateX: sweep.get() }] }));
  return (
    <View style={[styles.row, isMe && styles.mine]}>
      <View style={styles.column}>{hasAvatar && <View style={styles.avatar} />}</View>
      <View
        style={[
          styles.bubble,
          { width },
          isMe ? styles.me : styles.other,
          hasAvatar && (isMe ? styles.meLast : styles.otherLast),
        ]}
      >
        <Animated.View style={[styles.band, band]}>
          <LinearGradient
            colors={light}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </View>
    </View>
  );
}

/**
 * Must not be less than the widest bubble, now 280: at -300 the band lies wholly to the left of it
 * and at 300 wholly to the right, so the jump back isn't seen.
 */
const BAND_WIDTH = 300;
/**
 * Both ends are fully transparent, which leaves the band without a visible edge.
 */
const light = ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.15)', 'rgba(255, 255, 255, 0)'] as const;

/**
 * The area reaches 28 beyond its parent on both sides and each run is padded by the same 28: the
 * background spreads while the bubbles stay in place.
 */
const useStyles = makeStyles(({ chat }) => ({
  area: {
    flex: 1,
    justifyContent: 'flex-end',
    gap: 12,
    marginHorizontal: -28,
    overflow: 'hidden',
    backgroundColor: chat.background,
  },
  run: { paddingHorizontal: 28 },
  row: { flexDirection: 'row', gap: 4, marginBottom: 2 },
  mine: { flexDirection: 'row-reverse' },
  column: { width: 32 },
  avatar: { width: 32, height: 32, borderRadius: 16, backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  bubble: { height: 36, flexShrink: 1, borderRadius: 16, overflow: 'hidden' },
  me: { backgroundColor: chat.message.background.me },
  other: { backgroundColor: chat.message.background.other },
  meLast: { borderBottomRightRadius: 4 },
  otherLast: { borderBottomLeftRadius: 4 },
  band: { width: BAND_WIDTH, height: '100%' },
}));
