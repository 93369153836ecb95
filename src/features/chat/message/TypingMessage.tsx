/*
 * Shows a bubble with three bouncing dots in the place of a message while somebody types. It
 * borrows MessageRow, so the avatar and the name sit where a real message has them, and appear in
 * groups only. Each dot runs its own endless animation, and the three differ just in when they
 * start, which makes the wave.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { say } from '@/i18n/phrases';
import { makeStyles, useTheme } from '@/ui/theme';
import type { TypingItem } from '../types';
import { MessageRow } from './MessageRow';

interface TypingMessageProps {
  sender: TypingItem['sender'];
  /**
   * Leaves out the name, which already stands above the earlier message of the run.
   */
  messageBeforeIsSameSender: boolean;
  isGroup: boolean;
}

/** Stands where the next message will come. */
export function TypingMessage({ sender, messageBeforeIsSameSender, isGroup }: TypingMessageProps) {
  const styles = useStyles();
  return (
    <MessageRow
      isGroup={isGroup}
      avatar={{ url: sender.avatarUrl }}
      name={messageBeforeIsSameSender ? undefined : sender.name}
    >
      <View role="img" accessibilityLabel={say('Somebody is typing')} style={styles.bubble}>
        <TypingDots />
      </View>
    </MessageRow>
  );
}

function TypingDots() {
  const styles = useStyles();
  const { name, general } = useTheme();
  const color = name === 'dark' ? general.textColor : general.textColorLight;
  return (
    <View style={styles.dots}>
      {[0, 200, 400].map((delay) => (
        <TypingDot key={delay} delay={delay} color={color} />
      ))}
    </View>
  );
}

/**
 * One way of a bounce, used for the rise and again for the fall.
 */
const half = { duration: 300, easing: Easing.inOut(Easing.ease) };

function TypingDot({ delay, color }: { delay: number; color: string }) {
  const styles = useStyles();
  const height = useSharedValue(0);
  useEffect(() => {
    // A round takes 1800 ms: 300 up by 6, 300 down, then 1200 at rest. The last step moves nothing
    // and is there for its delay.
    const bounce = withSequence(
      withTiming(-6, half),
      withTiming(0, half),
      withDelay(1200, withTiming(0, { duration: 0 })),
    );
    // The delay stands outside the repeat, so it shifts the first round alone. Inside it, rounds
    // would last 1800, 2000 and 2200 ms and the dots would drift apart.
    const timer = setTimeout(() => height.set(withRepeat(bounce, -1)), delay);
    // Keeps a dot that is removed before its delay is over from starting its bounce.
    return () => clearTimeout(timer);
  }, [height, delay]);
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: height.get() }] }));
  return <Animated.View style={[styles.dot, { backgroundColor: color }, position]} />;
}

const useStyles = makeStyles((theme) => ({
  bubble: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
    borderBottomLeftRadius: 4,
    ...(theme.name === 'dark' ? { backgroundColor: '#ffffff33' } : { backgroundColor: '#fff', opacity: 0.6 }),
  },
  dots: { height: 20, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { width: 5, height: 5, marginHorizontal: 1.5, borderRadius: 2.5 },
}));
