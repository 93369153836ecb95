import { type ReactNode, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { dropNextClick, hapticSoft } from '@/ui/buttons';
import { ArrowBendUpLeftIcon } from '@/ui/icons';
import { useSteadyCallback } from '@/ui/misc/useSteadyCallback';
import { useTheme } from '@/ui/theme';

const MAX_SWIPE = 80;
const SWIPE_THRESHOLD = 60;

interface SwipeableMessageProps {
  /** None for the player's own. */
  onReply?: () => void;
  children: ReactNode;
}

/** Pulled to the right, a message of somebody else is answered. */
export const SwipeableMessage = ({ onReply, children }: SwipeableMessageProps) =>
  onReply ? <Swipeable onReply={onReply}>{children}</Swipeable> : children;

/** At a desk the key R does it, from whatever in the message has the focus. */
const answerWithKey = (reply: () => void) => ({
  onKeyDown(press: object) {
    const event = press as KeyboardEvent;
    if (event.key.toLowerCase() !== 'r' || event.ctrlKey || event.metaKey || event.altKey) return;
    event.preventDefault();
    reply();
  },
});

function Swipeable({ onReply, children }: { onReply: () => void; children: ReactNode }) {
  const offset = useSharedValue(0);
  /** 0 at rest, 1 where letting go answers. */
  const progress = useSharedValue(0);
  const isFar = useSharedValue(false);

  const reply = useSteadyCallback(onReply);
  // Worked out once: a row is drawn anew for each message that it comes to show.
  const swipe = useMemo(
    () => ({
      activeOffsetX: 10,
      failOffsetX: -10,
      failOffsetY: [-15, 15] as [number, number],
      // A finger that goes up or down is the browser's. The detector's own `touchAction` gets lost.
      touchAction: 'pan-y',
      onActivate: () => {
        'worklet';
        scheduleOnRN(dropNextClick);
      },
      onUpdate: ({ translationX }: { translationX: number }) => {
        'worklet';
        if (translationX <= 0) return;
        const pulled = Math.min(translationX, MAX_SWIPE);
        offset.set(pulled);
        progress.set(pulled / SWIPE_THRESHOLD);
        const wasFar = isFar.get();
        isFar.set(pulled >= SWIPE_THRESHOLD);
        if (!wasFar && pulled >= SWIPE_THRESHOLD) scheduleOnRN(hapticSoft);
      },
      onDeactivate: ({ canceled }: { canceled: boolean }) => {
        'worklet';
        if (isFar.get() && !canceled) scheduleOnRN(reply);
        isFar.set(false);
        offset.set(withSpring(0, { mass: 1, damping: 15, stiffness: 150 }));
        progress.set(withTiming(0, { duration: 200 }));
      },
    }),
    [offset, progress, isFar, reply],
  );

  const row = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const sign = useAnimatedStyle(() => ({
    opacity: Math.min(progress.get(), 1),
    transform: [
      { translateX: 0.3 * offset.get() },
      { scale: interpolate(progress.get(), [0, 0.5, 1], [0.3, 0.8, 1], 'clamp') },
    ],
  }));
  return (
    <GestureDetector gesture={usePanGesture(swipe)}>
      <Animated.View {...answerWithKey(reply)}>
        <Animated.View style={[styles.sign, sign]}>{replySign}</Animated.View>
        <Animated.View style={row}>{children}</Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

function ReplyIcon() {
  return <ArrowBendUpLeftIcon size={22} color={useTheme().general.textColorLight} />;
}
/** Made once: an element that stays the same isn't drawn again with its row. */
const replySign = <ReplyIcon />;

const styles = StyleSheet.create({
  sign: { position: 'absolute', left: 16, top: 0, bottom: 0, justifyContent: 'center' },
});
