import { type ComponentType, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import {
  createGraphPathWithGradient,
  type GraphPath,
  getGraphPathRange,
  getMinMaxLabels,
  getPixelPositionForYValue,
  getPointsInRange,
  getYAxisLabels,
} from '@/domain/statistics';
import { AxisLabels, AxisLines } from './AxisLabels';
import { INDICATOR_BORDER_MULTIPLIER, INDICATOR_RADIUS, Indicator } from './Indicator';
import { SelectionDot as UsualDot } from './SelectionDot';
import { Area, Stroke } from './Stroke';
import type { AnimatedLineGraphProps, GraphCanvas } from './types';
import { useCanvas } from './useCanvas';
import { usePointSelection } from './usePointSelection';

/** With more points than that, they lie closer than the samples. */
const MOST_INTERPOLATED = 150;
const slowly = { mass: 1, stiffness: 500, damping: 400 };

export function AnimatedLineGraph({ style, ...props }: AnimatedLineGraphProps) {
  const { color, lineThickness = 3, SelectionDot = UsualDot } = props;
  const { width, height, onLayout } = useCanvas();
  const canvas = useGraphCanvas(props, width, height);
  const { path, gradientPath } = useCurve(canvas, props.interpolated);

  const grown = useSharedValue(0);
  useEffect(() => {
    if (width) grown.set(withSpring(1, slowly));
  }, [width, grown]);

  const points = canvas.pointsInRange;
  const { gesture, isActive, x, circleX, circleY } = usePointSelection({ ...props, canvas, points, path });
  const upToFinger = useAnimatedStyle(() => ({ width: isActive.get() ? Math.max(0, x.get()) : width }));
  const stroke = {
    curve: { path, width, height, grown },
    color,
    lineThickness,
    fadesIn: props.enableFadeInMask,
  };
  const end = path.at(-1);
  const axes = getAxes({ ...props, canvas });
  return (
    <View style={style}>
      <AxisLabel Label={props.TopAxisLabel} />
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View style={styles.canvas} onLayout={onLayout}>
          {width > 0 && (
            <>
              <AxisLines {...axes} />
              {props.gradientFillColors && (
                <View style={styles.layer}>
                  <Area curve={{ ...stroke.curve, path: gradientPath }} colors={props.gradientFillColors} />
                </View>
              )}
              <View style={[styles.layer, styles.faint]}>
                <Stroke {...stroke} />
              </View>
              <Animated.View style={[styles.layer, styles.clip, upToFinger]}>
                <Stroke {...stroke} />
              </Animated.View>
              <AxisLabels {...axes} />
              {SelectionDot && <SelectionDot {...{ isActive, color, lineThickness, circleX, circleY }} />}
              {props.enableIndicator && end && (
                <Indicator
                  x={Number(end.at(-2))}
                  y={Number(end.at(-1))}
                  color={color}
                  isPulsating={props.indicatorPulsating}
                  isHidden={isActive}
                />
              )}
            </>
          )}
        </View>
      </GestureDetector>
      <AxisLabel Label={props.BottomAxisLabel} />
    </View>
  );
}

function useGraphCanvas(props: AnimatedLineGraphProps, width: number, height: number): GraphCanvas {
  const { points, range, enableIndicator, lineThickness = 3 } = props;
  const ring = enableIndicator ? Math.ceil(INDICATOR_RADIUS * INDICATOR_BORDER_MULTIPLIER) : 0;
  const { horizontalPadding = ring, verticalPadding = lineThickness } = props;
  return useMemo(() => {
    const pathRange = getGraphPathRange(points, range);
    const pointsInRange = getPointsInRange(points, pathRange);
    return { width, height, horizontalPadding, verticalPadding, pathRange, pointsInRange };
  }, [points, range, width, height, horizontalPadding, verticalPadding]);
}

/** Without points it is a flat line. */
const useCurve = (canvas: GraphCanvas, interpolated?: boolean) =>
  useMemo(() => {
    const { width, height, pointsInRange, pathRange } = canvas;
    const flat: GraphPath = [
      ['M', 0, height / 2],
      ['L', width, height / 2],
    ];
    const curve = createGraphPathWithGradient({
      ...canvas,
      range: pathRange,
      canvasWidth: width,
      canvasHeight: height,
      interpolated: interpolated && pointsInRange.length < MOST_INTERPOLATED,
    });
    return curve.path.length ? curve : { path: flat, gradientPath: [] };
  }, [canvas, interpolated]);

/** The axes, and what they are labelled with. */
function getAxes({ canvas, ...props }: AnimatedLineGraphProps & { canvas: GraphCanvas }) {
  const { showYAxis, showMinMaxLabel, showZeroLine, currency, mode } = props;
  const { width, height, verticalPadding, pathRange, pointsInRange } = canvas;
  const { topLabel, bottomLabel } = showMinMaxLabel ? getMinMaxLabels({ ...canvas, font: labelFont }) : {};
  const hasPoints = pointsInRange.length > 0;
  return {
    width,
    height,
    extremes: [topLabel, bottomLabel],
    ticks:
      showYAxis && hasPoints
        ? getYAxisLabels({ ...canvas, nrOfTicks: 4, currency, includeZero: mode === 'chips' })
        : [],
    zeroAt:
      showZeroLine && hasPoints
        ? getPixelPositionForYValue({ y: 0, height, verticalPadding, range: pathRange.y })
        : undefined,
  };
}

/** Figures of 12 points are about as wide as that. */
const labelFont = { getTextWidth: (text: string) => text.length * 6.5 };

const AxisLabel = ({ Label }: { Label?: ComponentType }) =>
  Label && (
    <View style={styles.axisLabel}>
      <Label />
    </View>
  );

const styles = StyleSheet.create({
  canvas: { flex: 1 },
  layer: { position: 'absolute', top: 0, left: 0 },
  clip: { overflow: 'hidden' },
  faint: { opacity: 0.2 },
  axisLabel: { flexDirection: 'row', height: 17, marginVertical: 3 },
});
