/*
 * Marks a place with a ringed dot and, if wanted, a halo that swells and fades behind it. One
 * shared value, pulse, runs from 0 to 1 and drives both size and opacity of the halo, while
 * isHidden makes dot and halo vanish without a render.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { hexToRgba } from '@/domain/statistics';
import { springy } from './SelectionDot';

export const INDICATOR_RADIUS = 7;
export const INDICATOR_BORDER_MULTIPLIER = 1.3;
const INDICATOR_PULSE_BLUR_RADIUS_SMALL = INDICATOR_RADIUS * INDICATOR_BORDER_MULTIPLIER;
/**
 * The halo is laid out at this radius, 29.1, and only ever scaled down, from about 0.31 to 1.
 */
const INDICATOR_PULSE_BLUR_RADIUS_BIG = INDICATOR_PULSE_BLUR_RADIUS_SMALL + 20;

interface IndicatorProps {
  x: number;
  y: number;
  color: string;
  isPulsating?: boolean;
  /** A finger selects points meanwhile. */
  isHidden: SharedValue<boolean>;
}

/** A dot where the line ends. */
export function Indicator({ x, y, color, isPulsating, isHidden }: IndicatorProps) {
  const pulse = useSharedValue(0);
  useEffect(() => {
    // Setting a plain value also stops the endless repetition.
    if (!isPulsating) return pulse.set(0);
    const beat = withTiming(1, { duration: 1100 });
    const rest = withTiming(0, { duration: 0 });
    // One round takes 6.4 seconds: two beats of 1.1 after waits of 1 and 1.2, then 2 seconds at 1,
    // where the halo is fully transparent. At 0 it is as large as the dot and hidden behind it.
    pulse.set(
      withRepeat(withSequence(withDelay(1000, beat), rest, withDelay(1200, beat), withDelay(2000, rest)), -1),
    );
  }, [isPulsating, pulse]);

  const dot = useAnimatedStyle(() => ({
    transform: [{ scale: withSpring(isHidden.get() ? 0 : 1, springy) }],
  }));
  const halo = useAnimatedStyle(() => {
    const growth = INDICATOR_PULSE_BLUR_RADIUS_BIG - INDICATOR_PULSE_BLUR_RADIUS_SMALL;
    const radius = INDICATOR_PULSE_BLUR_RADIUS_SMALL + growth * pulse.get();
    return {
      opacity: isHidden.get() ? 0 : 1 - pulse.get(),
      transform: [{ scale: radius / INDICATOR_PULSE_BLUR_RADIUS_BIG }],
    };
  });
  return (
    <>
      {isPulsating && (
        <Animated.View
          pointerEvents="none"
          style={[circle(x, y, INDICATOR_PULSE_BLUR_RADIUS_BIG, hexToRgba(color, 0.4)), halo]}
        />
      )}
      <Animated.View
        pointerEvents="none"
        style={[circle(x, y, INDICATOR_RADIUS * INDICATOR_BORDER_MULTIPLIER, color), styles.ring, dot]}
      />
    </>
  );
}

/**
 * Places a circle by its centre, as styles only know its upper left corner.
 */
const circle = (x: number, y: number, radius: number, backgroundColor: string) =>
  ({
    position: 'absolute',
    left: x - radius,
    top: y - radius,
    width: 2 * radius,
    height: 2 * radius,
    borderRadius: radius,
    backgroundColor,
  }) as const;

/**
 * The border lies inside the box, so of the radius of 9.1 the ring takes 2.1 and leaves 7 of
 * colour.
 */
const styles = StyleSheet.create({
  ring: {
    borderWidth: INDICATOR_RADIUS * (INDICATOR_BORDER_MULTIPLIER - 1),
    borderColor: '#fff',
    boxShadow: '2px 2px 4px rgba(0, 0, 0, 0.2)',
  },
});
