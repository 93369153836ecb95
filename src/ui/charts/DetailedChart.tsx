/*
 * Draws a series as a line with its axes, in pixels of its own measured size, and shows a tooltip
 * while a finger touches it. Layout gives width and height, from which plot turns the data into
 * points, corners and labels. The touch handler compares the finger with the same points and
 * yields an index, which picks the highlighted point and goes to describePoint for the tooltip's
 * texts. Points and data must therefore stay parallel, while corners may hold more entries and
 * serve the line alone.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import Svg, { Circle, Line, Polyline } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import type { SessionKind } from '@/domain/session/types';
import { getYAxisLabels, type Pixel } from '@/domain/statistics';
import { hapticSoft, Touchable } from '../buttons';
import { CashIcon, TourneyIcon } from '../icons';
import { Text } from '../text';
import { useTheme } from '../theme';
import { Label } from './AxisLabels';
import { useCanvas } from './useCanvas';

/** One point of a chart. */
export interface ChartDatum {
  /** Epoch milliseconds, or a place in the series. */
  x: number;
  y: number;
}

/** What is told of a point under the finger. */
export interface TooltipLabel {
  date: string;
  /** Draws the sign of the session's kind. */
  type?: SessionKind;
  /** The change from the point before it. */
  delta: string;
  deltaColor: string;
  profit: string;
}

interface DetailedChartProps {
  /**
   * In ascending x, since the first and last entries give the ends of the axis.
   */
  data: readonly ChartDatum[];
  currency?: string;
  /** Steps keep a value until the next one. */
  curveType: 'linear' | 'step';
  /**
   * The most labels the lower axis gets; the value axis takes it as its number of ticks.
   */
  tickCount?: number;
  /** Without it the axis has neither labels nor lines. */
  xLabelFormatter?: (x: number) => string;
  /** Without it a finger selects nothing. */
  describePoint?: (index: number) => TooltipLabel;
  /** For a chart that lies on its side: how far below the window's upper edge it begins. */
  turnedAt?: number;
  onPress?: () => void;
  /** For screen readers, where it can be pressed. */
  label?: string;
}

/** Free space around the curve; the labels of the moments stand below it. */
const TOP = 12;
const SIDE = 8;
const LABEL_HEIGHT = 20;
/**
 * A fixed size lets the tooltip be placed without measuring it first.
 */
const BOX_WIDTH = 164;
const BOX_HEIGHT = 64;
const BOX_MARGIN = 5;

/** A series with axes and a line for every value. */
export function DetailedChart({ data, currency, curveType, tickCount = 5, ...props }: DetailedChartProps) {
  const theme = useTheme();
  const { width, height, onLayout } = useCanvas();
  // Without labels, 2 pixels are enough to keep the lower half of the 3 pixel stroke in view.
  const bottom = props.xLabelFormatter ? LABEL_HEIGHT : 2;
  const { points, yLabels, xLabels, corners } = useMemo(
    () => plot({ data, width, height, bottom, currency, tickCount, isStepped: curveType === 'step' }),
    [data, width, height, bottom, currency, tickCount, curveType],
  );
  const { gesture, selected } = useTouchedPoint(points, props);
  // A selection may outlive a change to a shorter series; there is no point at that index then,
  // and neither marks nor tooltip are drawn.
  const point = selected === undefined ? undefined : points[selected];
  const label = { fontSize: 12, fontFamily: theme.font.family.medium };

  const chart = (
    <View style={styles.chart} onLayout={onLayout}>
      <Svg width={width} height={height}>
        {yLabels.map(({ y, text: value }) => (
          <Line key={value} x1={0} x2={width} y1={y} y2={y} stroke={theme.chart.axisLine} strokeWidth={0.5} />
        ))}
        {props.xLabelFormatter &&
          xLabels.map(({ x }) => (
            <Line key={x} x1={x} x2={x} y1={0} y2={height} stroke={theme.chart.axisLine} strokeWidth={0.5} />
          ))}
        {point && (
          <Line
            x1={point.x}
            x2={point.x}
            y1={0}
            y2={height}
            stroke={theme.chart.modal.selectedLine}
            strokeWidth={2}
          />
        )}
        <Polyline
          points={corners.map(({ x, y }) => `${x},${y}`).join(' ')}
          fill="none"
          stroke={theme.chart.stroke}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        {yLabels.map(({ y, text }) => (
          <Label key={text} {...label} text={text} x={SIDE + 4} y={y - 4} />
        ))}
        {props.xLabelFormatter &&
          xLabels.map(({ x, value }) => (
            <Label key={x} {...label} text={props.xLabelFormatter!(value)} x={x + 4} y={height - 6} />
          ))}
        {point && (
          <>
            <Circle cx={point.x} cy={point.y} r={5} fill="#6238EB" />
            <Circle cx={point.x} cy={point.y} r={8} fill="#6238EB55" />
          </>
        )}
      </Svg>
      {point && selected !== undefined && props.describePoint && (
        <Tooltip point={point} width={width} label={props.describePoint(selected)} />
      )}
    </View>
  );
  // A press takes precedence. The gesture is built either way, as hooks must run on every render,
  // but stays unattached here.
  if (props.onPress) {
    return (
      <Touchable
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel={props.label}
        style={styles.chart}
        onPress={props.onPress}
      >
        {chart}
      </Touchable>
    );
  }
  return props.describePoint ? <GestureDetector gesture={gesture}>{chart}</GestureDetector> : chart;
}

interface PlotInput extends Pick<DetailedChartProps, 'data' | 'currency'> {
  width: number;
  height: number;
  bottom: number;
  tickCount: number;
  isStepped: boolean;
}

/** Where everything stands. The value axis always reaches 0. */
function plot({ data, width, height, bottom, currency, tickCount, isStepped }: PlotInput) {
  const values = data.map(({ y }) => y);
  // Number.MIN_VALUE, the smallest positive number, keeps the upper end above 0 when no value is;
  // a series of zeros would else divide 0 by 0. With values of -50 and 150 and a room of 200, the
  // 0 stands at 12 + 200 * (1 - 50 / 200) = 162.
  const y = { min: Math.min(0, ...values), max: Math.max(...values, Number.MIN_VALUE) };
  const left = data[0]?.x ?? 0;
  // One point or none gives a difference of 0; taking 1 instead avoids dividing by it and puts a
  // single point at SIDE.
  const span = (data.at(-1)?.x ?? 0) - left || 1;
  const toX = (x: number) => SIDE + ((x - left) / span) * (width - 2 * SIDE);
  const room = height - TOP - bottom;
  const points = data.map((one) => ({
    x: toX(one.x),
    y: TOP + room * (1 - (one.y - y.min) / (y.max - y.min)),
  }));
  // A step needs a corner at the new x and the old y: (8, 100) and (50, 40) become (8, 100), (50,
  // 100), (50, 40).
  const corners = points.flatMap((point, index): Pixel[] => {
    const last = points[index - 1];
    return isStepped && last ? [{ x: point.x, y: last.y }, point] : [point];
  });
  // Laid out within the curve's room alone, then moved down by TOP into the coordinates of the
  // points.
  const yLabels = getYAxisLabels({
    pathRange: { x: { min: new Date(0), max: new Date(1) }, y },
    nrOfTicks: tickCount,
    currency,
    width,
    height: room,
    horizontalPadding: 0,
    verticalPadding: 0,
  }).map((label) => ({ ...label, y: label.y + TOP }));

  // Allows about 110 pixels for each label. For 700 pixels, 5 ticks and a span of 23 from 0, that
  // is min(5, 6) = 5 labels and a step of ceil(4.6) = 5: they stand at 0, 5, 10, 15 and 20.
  // Rounding up keeps places in the series whole, and the end of the span itself gets no label.
  const step = Math.ceil(span / Math.max(1, Math.min(tickCount, Math.floor(width / 110))));
  const xLabels = Array.from({ length: Math.ceil(span / step) }, (_, place) => {
    const value = left + step * place;
    return { x: toX(value), value };
  });
  return { points, corners, yLabels, xLabels };
}

/** The point nearest to a finger, as long as one touches the chart. */
function useTouchedPoint(
  points: readonly Pixel[],
  { describePoint, turnedAt }: Pick<DetailedChartProps, 'describePoint' | 'turnedAt'>,
) {
  const [selected, setSelected] = useState<number>();
  // What the gesture reported last, kept where its worklets can read it; -1 stands for no point.
  const last = useSharedValue(-1);
  // Runs on the React Native thread, where state is set. Each newly selected point is felt,
  // letting go is not.
  const select = (index: number) => {
    setSelected(index < 0 ? undefined : index);
    if (index >= 0) hapticSoft();
  };
  const places = points.map(({ x }) => x);
  const touch = (event: { x: number; absoluteY: number }) => {
    'worklet';
    // Browsers tell the place within a turned view as if it stood upright.
    const x = turnedAt === undefined ? event.x : event.absoluteY - turnedAt;
    // Only a strictly smaller distance replaces the nearest, so of two equally near points the
    // earlier stays: with 8 and 58, a finger at 33 selects the first.
    let nearest = 0;
    for (let index = 1; index < places.length; index++) {
      if (Math.abs(places[index]! - x) < Math.abs(places[nearest]! - x)) nearest = index;
    }
    // Updates come far more often than the point changes; without this, each of them would cross
    // threads, render and vibrate.
    if (nearest === last.get()) return;
    last.set(nearest);
    scheduleOnRN(select, nearest);
  };
  // With a distance of 0 a finger needn't move before it selects. An empty series has to be shut
  // out here, as the search would still answer 0.
  const gesture = usePanGesture({
    enabled: describePoint !== undefined && points.length > 0,
    minDistance: 0,
    onActivate: touch,
    onUpdate: touch,
    onFinalize: () => {
      'worklet';
      // Forgotten, so that the next touch reports its point even if it is the same one.
      last.set(-1);
      scheduleOnRN(select, -1);
    },
  });
  return { gesture, selected };
}

function Tooltip({ point, width, label }: { point: Pixel; width: number; label: TooltipLabel }) {
  // Centred on the point, but 3 pixels from either edge: at a width of 700 and x 690 it is
  // min(533, 608) = 533. If the chart is too narrow for the box, the outer maximum wins and the
  // left edge stays in view.
  const left = Math.max(3, Math.min(width - BOX_WIDTH - 3, point.x - BOX_WIDTH / 2));
  // Below a point that stands high.
  const top = point.y < BOX_HEIGHT + 26 ? point.y + 20 : BOX_MARGIN;
  // A label without a type falls to the second icon here, which is why the type is checked again
  // before drawing it.
  const Sign = label.type === 'Cashgame' ? CashIcon : TourneyIcon;
  return (
    <View pointerEvents="none" style={[styles.box, { left, top }]}>
      <Text mini medium style={styles.black}>
        {label.date}
      </Text>
      <View style={styles.delta}>
        {label.type && <Sign size={16} />}
        <Text mini light style={{ color: label.deltaColor }}>
          {label.delta}
        </Text>
      </View>
      <Text mini medium style={styles.black}>
        {label.profit}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flex: 1 },
  box: {
    position: 'absolute',
    width: BOX_WIDTH,
    height: BOX_HEIGHT,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: 4,
    borderWidth: 2,
    borderColor: '#ddd',
    backgroundColor: '#fff',
  },
  delta: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  black: { color: '#000' },
});
