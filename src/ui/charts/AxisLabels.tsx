import Svg, { Line, Text, type TextProps } from 'react-native-svg';
import type { GraphLabel } from '@/domain/statistics';
import { useTheme } from '../theme';

interface AxisProps {
  width: number;
  height: number;
  /** Each with a line to the right edge. */
  ticks: readonly GraphLabel[];
}

interface AxisLinesProps extends AxisProps {
  /** How high the value 0 stands. */
  zeroAt?: number;
}

/** What stands behind a curve. */
export function AxisLines({ width, height, ticks, zeroAt }: AxisLinesProps) {
  const { chart } = useTheme();
  return (
    <Svg width={width} height={height} style={{ position: 'absolute' }}>
      {ticks.map(({ x, y, text }) => (
        <Line key={text} x1={x} x2={width} y1={y} y2={y} stroke={chart.axisLine} strokeWidth={0.5} />
      ))}
      {zeroAt !== undefined && (
        <Line x1={0} x2={width} y1={zeroAt} y2={zeroAt} stroke="#6238EB44" strokeWidth={0.5} />
      )}
    </Svg>
  );
}

interface AxisLabelsProps extends AxisProps {
  /** Of the highest and the lowest point. */
  extremes: readonly (GraphLabel | undefined)[];
}

/** Stand before the curve, which else runs through them. */
export const AxisLabels = ({ width, height, ticks, extremes }: AxisLabelsProps) => (
  <Svg width={width} height={height} pointerEvents="none" style={{ position: 'absolute' }}>
    {extremes.map((label) => label && <Label key={label.y} {...label} fontSize={12} />)}
    {ticks.map(({ x, y, text }) => (
      <Label key={text} x={x + 12} y={y - 4} text={text} fontSize={10} />
    ))}
  </Svg>
);

/** In a rim of the card's colour. */
export function Label({ text, ...look }: GraphLabel & TextProps) {
  const { chart, font, stats } = useTheme();
  const card = stats.card.background;
  return (
    <>
      <Text fontFamily={font.family.light} {...look} fill={card} stroke={card} strokeWidth={4}>
        {text}
      </Text>
      <Text fontFamily={font.family.light} {...look} fill={chart.label}>
        {text}
      </Text>
    </>
  );
}
