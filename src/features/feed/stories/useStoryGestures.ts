import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useCompetingGestures, usePanGesture } from 'react-native-gesture-handler';
import { Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const SWIPE_DOWN_THRESHOLD = 50;
const SWIPE_HORIZONTAL_THRESHOLD = 48;
/** A finger that moved less may still mean a tap. */
const START = 30;
/** How far the first and the last page can be pulled off. */
const OVER = 0.3;
const turning = { duration: 500, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };
const springingBack = { duration: 200 };

interface Options {
  /** Which page is shown; between two of them while they turn. */
  place: SharedValue<number>;
  first: number;
  count: number;
  isEnabled: boolean;
  onSwipeDown: () => void;
  onSwipeUp: () => void;
}

/** A swipe to the side turns to the next player, one down closes, one up begins an answer. */
export function useStoryGestures({ place, first, count, isEnabled, ...options }: Options) {
  const { width } = useWindowDimensions();
  const [isMoving, setIsMoving] = useState(false);
  /** The page that is shown once nothing moves any more. */
  const goal = useSharedValue(first);
  const start = useSharedValue(0);
  /** The page that the finger found. */
  const found = useSharedValue(first);
  const translateY = useSharedValue(0);

  // Named by its place: what ends while the pages turn already would skip a player with "one further".
  const turnTo = (page: number) => {
    'worklet';
    goal.set(Math.min(count - 1, Math.max(0, page)));
    place.set(withTiming(goal.get(), turning));
  };

  const turnPan = usePanGesture({
    enabled: isEnabled,
    activeOffsetX: [-START, START],
    onBegin: () => {
      'worklet';
      found.set(Math.round(place.get()));
    },
    onActivate: () => {
      'worklet';
      start.set(place.get());
      scheduleOnRN(setIsMoving, true);
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      // The cube turns under the finger, by one side and no more.
      const wanted = start.get() - translationX / width;
      const least = Math.max(-OVER, found.get() - 1);
      place.set(Math.min(count - 1 + OVER, found.get() + 1, Math.max(least, wanted)));
    },
    onDeactivate: ({ translationX }) => {
      'worklet';
      if (Math.abs(translationX) > SWIPE_HORIZONTAL_THRESHOLD) turnTo(found.get() - Math.sign(translationX));
      else place.set(withTiming(goal.get(), springingBack));
    },
    onFinalize: () => {
      'worklet';
      scheduleOnRN(setIsMoving, false);
    },
  });
  const closePan = usePanGesture({
    enabled: isEnabled,
    activeOffsetY: START,
    onActivate: () => {
      'worklet';
      scheduleOnRN(setIsMoving, true);
    },
    onUpdate: ({ translationY }) => {
      'worklet';
      translateY.set(Math.max(0, translationY));
    },
    onDeactivate: ({ translationY }) => {
      'worklet';
      if (translationY > SWIPE_DOWN_THRESHOLD) scheduleOnRN(options.onSwipeDown);
      else translateY.set(withTiming(0, springingBack));
    },
    onFinalize: () => {
      'worklet';
      scheduleOnRN(setIsMoving, false);
    },
  });
  const answerPan = usePanGesture({
    enabled: isEnabled,
    activeOffsetY: -START,
    onActivate: () => {
      'worklet';
      scheduleOnRN(options.onSwipeUp);
    },
  });
  return { turnTo, translateY, isMoving, composed: useCompetingGestures(turnPan, closePan, answerPan) };
}
