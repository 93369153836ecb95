/*
 * Chooses between the animated and the still form of a curve and holds the still one, which
 * measures itself, picks the points in range, builds a path from them and hands it to Stroke.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { createGraphPath, getGraphPathRange, getPointsInRange } from '@/domain/statistics';
import { AnimatedLineGraph } from './AnimatedLineGraph';
import { Stroke } from './Stroke';
import type { AnimatedLineGraphProps, StaticLineGraphProps } from './types';
import { useCanvas } from './useCanvas';

/** One series as a smooth curve. Animated, it grows into its shape and lets a finger select its points. */
export const LineGraph = memo(function LineGraph({
  animated,
  ...graph
}: AnimatedLineGraphProps & { animated?: boolean }) {
  // These are different components, so changing animated mounts a new one and drops the old one's
  // state.
  return animated ? <AnimatedLineGraph {...graph} /> : <StaticLineGraph {...graph} />;
});

export function StaticLineGraph({ points, range, lineThickness = 3, style, ...look }: StaticLineGraphProps) {
  const { width, height, onLayout } = useCanvas();
  // Stroke expects a shared value; fixed at 1, it shows the finished shape at once.
  const grown = useSharedValue(1);
  // Padding by the line's thickness keeps the stroke from being cut off at the edges.
  const { path } = useMemo(() => {
    const pathRange = getGraphPathRange(points, range);
    return createGraphPath({
      pointsInRange: getPointsInRange(points, pathRange),
      range: pathRange,
      horizontalPadding: lineThickness,
      verticalPadding: lineThickness,
      canvasWidth: width,
      canvasHeight: height,
    });
  }, [points, range, lineThickness, width, height]);
  return (
    <View style={style} onLayout={onLayout}>
      <Stroke
        curve={{ path, width, height, grown }}
        color={look.color}
        lineThickness={lineThickness}
        fadesIn={look.enableFadeInMask}
      />
    </View>
  );
}
