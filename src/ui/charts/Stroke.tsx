/*
 * Draws a curve as a line or as a filled area. Both hand their look to Growing, which alone
 * computes the shape, so they grow in step when given the same curve.
 */
import { useId } from 'react';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Path, type PathProps, Stop } from 'react-native-svg';
import type { GraphPath } from '@/domain/statistics';
import { writeCurve } from './curve';

const MovingPath = Animated.createAnimatedComponent(Path);

interface Curve {
  path: GraphPath;
  width: number;
  height: number;
  /** From 0, a flat line, to 1. */
  grown: SharedValue<number>;
}

interface StrokeProps {
  curve: Curve;
  color: string;
  lineThickness: number;
  /** The line begins faint. */
  fadesIn?: boolean;
}

/** The line of a curve. */
export function Stroke({ curve, color, lineThickness, fadesIn }: StrokeProps) {
  // Gradients are found by id, so each line needs its own. This one is measured in the drawing's
  // units, as a flat line has no height for a gradient to relate to; at a width of 300 the colour
  // is full from x 45 on.
  const id = useId();
  return (
    <Svg width={curve.width} height={curve.height}>
      {fadesIn && (
        <Defs>
          <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} x2={0.15 * curve.width} y1={0} y2={0}>
            <Stop offset={0} stopColor={color} stopOpacity={0} />
            <Stop offset={1} stopColor={color} />
          </LinearGradient>
        </Defs>
      )}
      <Growing
        curve={curve}
        fill="none"
        stroke={fadesIn ? `url(#${id})` : color}
        strokeWidth={lineThickness}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/** The area below a curve. */
export function Area({ curve, colors }: { curve: Curve; colors: readonly string[] }) {
  // Colours spread evenly: three stand at 0, 0.5 and 1, and a single one at 0, without dividing by
  // 0.
  const id = useId();
  return (
    <Svg width={curve.width} height={curve.height}>
      <Defs>
        <LinearGradient id={id} x1={0} x2={0} y1={0} y2={1}>
          {colors.map((color, place) => (
            <Stop key={color} offset={place / Math.max(1, colors.length - 1)} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Growing curve={curve} fill={`url(#${id})`} />
    </Svg>
  );
}

function Growing({ curve: { path, height, grown }, ...look }: { curve: Curve } & PathProps) {
  // Rewrites the path on the UI thread whenever grown changes, starting from a flat line at half
  // the height.
  const shape = useAnimatedProps(() => ({ d: writeCurve(path, height / 2, grown.get()) }));
  return <MovingPath {...look} animatedProps={shape} />;
}
