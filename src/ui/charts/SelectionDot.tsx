/*
 * Draws a dot that follows two shared coordinates and springs in and out with isActive, all
 * without a React render. The two exported forms differ only in the shadow.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';
import type { SelectionDotProps } from './types';

const CIRCLE_RADIUS = 5;
/**
 * The damping lies below the critical 2 * √1000 ≈ 63, so the scale overshoots a little before it
 * settles.
 */
export const springy = { mass: 1, stiffness: 1000, damping: 50 };

/** Marks the selected place of a curve. */
export const SelectionDot = (props: SelectionDotProps) => <Dot {...props} withShadow />;
export const ChartSelectionDot = (props: SelectionDotProps) => <Dot {...props} />;

function Dot({
  isActive,
  color,
  circleX,
  circleY,
  withShadow,
}: SelectionDotProps & { withShadow?: boolean }) {
  // The moves come before the scale; after it, they would be multiplied by it.
  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: circleX.get() - CIRCLE_RADIUS },
      { translateY: circleY.get() - CIRCLE_RADIUS },
      { scale: withSpring(isActive.get() ? 1 : 0, springy) },
    ],
  }));
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.dot, { backgroundColor: color }, withShadow && styles.shadow, place]}
    />
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 2 * CIRCLE_RADIUS,
    height: 2 * CIRCLE_RADIUS,
    borderRadius: CIRCLE_RADIUS,
  },
  shadow: { boxShadow: '0 0 4px rgba(0, 0, 0, 0.5)' },
});
