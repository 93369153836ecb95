import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { ChartPoint, PartialPathRange, PathRange } from '@/domain/statistics';

export interface SelectionDotProps {
  isActive: SharedValue<boolean>;
  color: string;
  lineThickness: number;
  circleX: SharedValue<number>;
  circleY: SharedValue<number>;
}

export interface StaticLineGraphProps extends ViewProps {
  /** In the order of time. */
  points: readonly ChartPoint[];
  /** Fixes ends of the axes that else follow the points. */
  range?: PartialPathRange;
  /** "#" and six digits. */
  color: string;
  lineThickness?: number;
  /** The line begins faint. */
  enableFadeInMask?: boolean;
}

export interface AnimatedLineGraphProps extends StaticLineGraphProps {
  /** Of chips, the ticks are spaced from 0. */
  mode?: 'sessions' | 'chips';
  /** For the labels of the value axis. */
  currency?: string;
  horizontalPadding?: number;
  verticalPadding?: number;
  /** Draws the values between the points too. */
  interpolated?: boolean;

  enablePanGesture?: boolean;
  /** How long a finger rests before it selects points, in milliseconds. */
  panGestureDelay?: number;
  onPointSelected?: (point: ChartPoint) => void;
  onGestureStart?: () => void;
  onGestureEnd?: () => void;
  SelectionDot?: ComponentType<SelectionDotProps> | null;

  /** Of the area below the curve, from top to bottom. */
  gradientFillColors?: readonly string[];
  showZeroLine?: boolean;
  showYAxis?: boolean;
  showMinMaxLabel?: boolean;
  /** A dot at the end of the line. */
  enableIndicator?: boolean;
  indicatorPulsating?: boolean;
  TopAxisLabel?: ComponentType;
  BottomAxisLabel?: ComponentType;
}

/** What a curve is drawn on, and which part of the series it shows. */
export interface GraphCanvas {
  width: number;
  height: number;
  horizontalPadding: number;
  verticalPadding: number;
  pathRange: PathRange;
  pointsInRange: readonly ChartPoint[];
}
