import { useEffect, useEffectEvent } from 'react';
import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';

const STORY_ITEM_DURATION = 5000;

interface Options {
  /** Another one begins anew. */
  turn: string;
  /** Nothing runs, and it begins anew afterwards. */
  isOff: boolean;
  isPaused: boolean;
  onEnd: () => void;
}

/** Which share of its time an item has had. */
export function useProgress({ turn, isOff, isPaused, onEnd }: Options) {
  const progress = useSharedValue(0);
  const ended = useEffectEvent(onEnd);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these starts it anew.
  useEffect(() => {
    progress.set(0);
  }, [progress, turn, isOff]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another turn needs its own run.
  useEffect(() => {
    if (isOff || isPaused) return;
    const end = () => ended();
    scheduleOnUI(run, progress, end);
    return () => cancelAnimation(progress);
  }, [progress, turn, isOff, isPaused]);
  return { progress, stop: () => cancelAnimation(progress) };
}

function run(progress: SharedValue<number>, onEnd: () => void) {
  'worklet';
  // It has ended: whoever turns back from the last player isn't sent on to them again.
  if (progress.get() === 1) return;
  const rest = {
    duration: STORY_ITEM_DURATION * (1 - progress.get()),
    easing: Easing.linear,
    // This is the time to read, not a decoration.
    reduceMotion: ReduceMotion.Never,
  };
  progress.set(
    withTiming(1, rest, (isWhole) => {
      'worklet';
      if (isWhole) scheduleOnRN(onEnd);
    }),
  );
}
