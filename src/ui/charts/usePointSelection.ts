import { usePanGesture } from 'react-native-gesture-handler';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type ChartPoint, type GraphPath, getPixelPositionForXValue } from '@/domain/statistics';
import { getYForX } from './curve';
import type { AnimatedLineGraphProps, GraphCanvas } from './types';

interface SelectionInput
  extends Pick<
    AnimatedLineGraphProps,
    'enablePanGesture' | 'panGestureDelay' | 'onPointSelected' | 'onGestureStart' | 'onGestureEnd'
  > {
  canvas: GraphCanvas;
  points: readonly ChartPoint[];
  path: GraphPath;
}

/** Lets a finger choose points along the curve. The page still scrolls under one that moves up or down. */
export function usePointSelection({ canvas, points, path, ...props }: SelectionInput) {
  const { enablePanGesture = false, panGestureDelay = 300 } = props;
  const isAtOnce = panGestureDelay === 0;
  const isActive = useSharedValue(false);
  const x = useSharedValue(0);
  const circleX = useSharedValue(0);
  const circleY = useSharedValue(0);

  const gesture = usePanGesture({
    enabled: enablePanGesture,
    activateAfterLongPress: isAtOnce ? undefined : panGestureDelay,
    activeOffsetX: isAtOnce ? [-4, 4] : undefined,
    failOffsetY: isAtOnce ? [-12, 12] : undefined,
    onActivate: (event) => {
      'worklet';
      x.set(event.x);
      isActive.set(true);
    },
    onUpdate: (event) => {
      'worklet';
      x.set(event.x);
    },
    onFinalize: () => {
      'worklet';
      isActive.set(false);
    },
  });

  const select = (index: number | undefined, isFirst: boolean) => {
    if (index === undefined) return props.onGestureEnd?.();
    if (isFirst) props.onGestureStart?.();
    const point = points[index];
    if (point) props.onPointSelected?.(point);
  };
  const { horizontalPadding, width, pathRange } = canvas;
  const last = points.length - 1;
  const end = points[last];
  const lineWidth = end
    ? getPixelPositionForXValue({ x: end.date, width, horizontalPadding, range: pathRange.x }) -
      horizontalPadding
    : 0;
  useAnimatedReaction(
    () => {
      if (!isActive.get() || !lineWidth) return undefined;
      // The points stand evenly along the curve.
      const place = (Math.max(0, x.get() - horizontalPadding) / lineWidth) * last;
      return Math.min(last, Math.round(place));
    },
    (index, previous) => {
      if (index !== (previous ?? undefined)) scheduleOnRN(select, index, typeof previous !== 'number');
    },
  );
  useAnimatedReaction(
    () => (isActive.get() ? x.get() : undefined),
    (at) => {
      const y = at === undefined ? undefined : getYForX(path, Math.max(5, at));
      if (at === undefined || y === undefined) return;
      circleX.set(at);
      circleY.set(y);
    },
  );
  return { gesture, isActive, x, circleX, circleY };
}
