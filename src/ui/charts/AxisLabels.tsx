import Svg, { Line, Text } from 'react-native-svg';
import type { GraphLabel } from '@/domain/statistics';
import { useTheme } from '../theme';

interface AxisLabelsProps {
  width: number;
  height: number;
  /** Each with a line to the right edge. */
  ticks: readonly GraphLabel[];
  /** Of the highest and the lowest point. */
  extremes: readonly (GraphLabel | undefined)[];
  /** How high the value 0 stands. */
  zeroAt?: number;
}

/** What stands behind a curve. */
export function AxisLabels({ width, height, ticks, extremes, zeroAt }: AxisLabelsProps) {
  const { chart, font } = useTheme();
  const text = { fill: chart.label, fontFamily: font.family.light };
  return (
    <Svg width={width} height={height} style={{ position: 'absolute' }}>
      {extremes.map(
        (label) =>
          label && (
            <Text key={label.y} {...text} fontSize={12} x={label.x} y={label.y}>
              {label.text}
            </Text>
          ),
      )}
      {ticks.map(({ x, y, text: value }) => (
        <Line key={value} x1={x} x2={width} y1={y} y2={y} stroke={chart.axisLine} strokeWidth={0.5} />
      ))}
      {ticks.map(({ x, y, text: value }) => (
        <Text key={value} {...text} fontSize={10} x={x + 12} y={y - 4}>
          {value}
        </Text>
      ))}
      {zeroAt !== undefined && (
        <Line x1={0} x2={width} y1={zeroAt} y2={zeroAt} stroke="#6238EB44" strokeWidth={0.5} />
      )}
    </Svg>
  );
}
