/*
 * Enlarges its child by pinch or double tap and lets it be dragged while it is large. The gestures
 * write shared values on the UI thread, and `settle` ends a pinch or a double tap: it animates to
 * the final scale and tells the owner, whose `isLarge` in turn enables the drag.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const LARGEST = 5;
const AT_DOUBLE_TAP = 2.5;

interface ZoomableProps {
  isLarge: boolean;
  onLargeChange: (isLarge: boolean) => void;
  children: ReactNode;
}

/** Two fingers or a double tap make it larger; then it can be moved. */
export function Zoomable({ isLarge, onLargeChange, children }: ZoomableProps) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const settle = (to: number) => {
    'worklet';
    scale.set(withTiming(to));
    // At its own size the child goes back to the middle, since it can't be dragged there any more.
    if (to === 1) {
      x.set(withTiming(0));
      y.set(withTiming(0));
    }
    scheduleOnRN(onLargeChange, to > 1);
  };
  const pinch = usePinchGesture({
    onUpdate: ({ scaleChange }) => {
      'worklet';
      // From 3, a change of 2 stops at 5 instead of 6. Down to 0.8 it gives way under the fingers,
      // and `settle` brings it back to 1.
      scale.set(Math.min(LARGEST, Math.max(0.8, scale.get() * scaleChange)));
    },
    onDeactivate: () => {
      'worklet';
      settle(Math.max(1, scale.get()));
    },
  });
  const move = usePanGesture({
    enabled: isLarge,
    onUpdate: ({ changeX, changeY }) => {
      'worklet';
      x.set(x.get() + changeX);
      y.set(y.get() + changeY);
    },
  });
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    onActivate: () => {
      'worklet';
      settle(scale.get() > 1 ? 1 : AT_DOUBLE_TAP);
    },
  });
  // The shift comes before the scale, so a finger that moves by 30 moves the picture by 30 at any
  // size.
  const look = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  return (
    <GestureDetector gesture={useSimultaneousGestures(pinch, move, doubleTap)}>
      <Animated.View style={[styles.fill, look]}>{children}</Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
