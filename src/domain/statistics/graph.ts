import { formatAbbreviated, getSymbolForCurrency } from '../money/format.ts';
import { now } from '../time/moments.ts';
import type { ChartPoint } from './types.ts';

/** What of a series is drawn. */
export interface PathRange {
  x: { min: Date; max: Date };
  y: { min: number; max: number };
}
export type PartialPathRange = { [Axis in keyof PathRange]?: Partial<PathRange[Axis]> };

/** In pixels; y grows downwards. */
export interface Pixel {
  x: number;
  y: number;
}

/** For a text, its left end and its baseline. */
export interface GraphLabel extends Pixel {
  text: string;
}

/** Tells how wide a text is drawn. */
interface GraphFont {
  getTextWidth: (text: string) => number;
}

type Series = readonly Pick<ChartPoint, 'date' | 'value'>[];

interface Canvas {
  width: number;
  height: number;
  horizontalPadding: number;
  verticalPadding: number;
}

/** The extent of the series, where the range given leaves it open. */
export function getGraphPathRange(points: Series, range: PartialPathRange = {}): PathRange {
  const values = points.map(({ value }) => value);
  return {
    x: {
      min: range.x?.min ?? points[0]?.date ?? now(),
      max: range.x?.max ?? points.at(-1)?.date ?? now(),
    },
    y: {
      min: range.y?.min ?? values.reduce((a, b) => Math.min(a, b), Number.MAX_SAFE_INTEGER),
      max: range.y?.max ?? values.reduce((a, b) => Math.max(a, b), -Number.MAX_SAFE_INTEGER),
    },
  };
}

/** No number where the range is a single moment. */
export const getXPositionInRange = (date: Date, { min, max }: PathRange['x']): number =>
  (date.getTime() - min.getTime()) / (max.getTime() - min.getTime());

/** A series of equal values runs through the middle. */
export const getYPositionInRange = (value: number, { min, max }: PathRange['y']): number =>
  max === min ? 0.5 : (value - min) / (max - min);

export const getXInRange = (width: number, date: Date, range: PathRange['x']): number =>
  Math.floor(width * getXPositionInRange(date, range));

export const getYInRange = (height: number, value: number, range: PathRange['y']): number =>
  Math.floor(height * getYPositionInRange(value, range));

export function getPointsInRange<Point extends Series[number]>(
  points: readonly Point[],
  { x }: PathRange,
): Point[] {
  return points.filter(({ date }) => {
    const position = getXPositionInRange(date, x);
    return position >= 0 && position <= 1;
  });
}

export const getPixelPositionForXValue = (input: {
  x: Date;
  width: number;
  horizontalPadding: number;
  range: PathRange['x'];
}): number =>
  getXInRange(input.width - 2 * input.horizontalPadding, input.x, input.range) + input.horizontalPadding;

export function getPixelPositionForYValue(input: {
  y: number;
  height: number;
  verticalPadding: number;
  range: PathRange['y'];
}): number {
  const height = input.height - 2 * input.verticalPadding;
  return height - getYInRange(height, input.y, input.range) + input.verticalPadding;
}

export const getPixelPositionForValue = (
  input: Canvas & { x: Date; y: number; xRange: PathRange['x']; yRange: PathRange['y'] },
): Pixel => ({
  x: getPixelPositionForXValue({ ...input, range: input.xRange }),
  y: getPixelPositionForYValue({ ...input, range: input.yRange }),
});

/** Drawing commands: move to a point, a cubic curve by its two control points and its end, a line. */
type GraphCommand =
  | readonly ['M' | 'L', x: number, y: number]
  | readonly ['C', x1: number, y1: number, x2: number, y2: number, x: number, y: number];
export type GraphPath = readonly GraphCommand[];

interface GraphPathInput {
  pointsInRange: Series;
  range: PathRange;
  horizontalPadding: number;
  verticalPadding: number;
  canvasHeight: number;
  canvasWidth: number;
  /** Draws the values between the points too. */
  interpolated?: boolean;
}

export const createGraphPath = (input: GraphPathInput): { path: GraphPath } => createGraphPathBase(input);

/** With the area below the curve. */
export const createGraphPathWithGradient = (
  input: GraphPathInput,
): { path: GraphPath; gradientPath: GraphPath } => {
  const { path, gradientPath = path } = createGraphPathBase({ ...input, shouldFillGradient: true });
  return { path, gradientPath };
};

export function createGraphPathBase(input: GraphPathInput & { shouldFillGradient?: boolean }): {
  path: GraphPath;
  gradientPath?: GraphPath;
} {
  const { canvasHeight, horizontalPadding, verticalPadding, shouldFillGradient } = input;
  const samples = sample(input);
  const path = smooth(samples);
  if (!shouldFillGradient || !samples.length) return { path };
  const bottom = canvasHeight + verticalPadding;
  return {
    path,
    gradientPath: [...path, ['L', samples.at(-1)!.x, bottom], ['L', horizontalPadding, bottom]],
  };
}

/** Few points make a smoother line with fewer samples. */
const getStep = (count: number): number =>
  [
    [5, 8],
    [10, 6],
    [20, 4],
    [30, 3],
    [50, 2],
  ].find(([below]) => count < below!)?.[1] ?? 1;

/** Walks from the first to the last point, over which the others are spread evenly. */
function sample(input: GraphPathInput): Pixel[] {
  const { pointsInRange: points, range, horizontalPadding, verticalPadding } = input;
  const last = points.length - 1;
  if (last < 0) return [];
  const width = input.canvasWidth - 2 * horizontalPadding;
  const height = input.canvasHeight - 2 * verticalPadding;
  const left = getXInRange(width, points[0]!.date, range.x) + horizontalPadding;
  const right = getXInRange(width, points[last]!.date, range.x) + horizontalPadding;
  const at = (x: number, value: number): Pixel => ({
    x,
    y: height - getYInRange(height, value, range.y) + verticalPadding,
  });

  const samples = [at(left, points[0]!.value)];
  const step = getStep(points.length);
  for (let x = left + step; x < right; x += step) {
    const place = ((x - left) / (right - left)) * last;
    const index = input.interpolated ? Math.floor(place) : Math.round(place);
    // The first and the last point stand at their own place alone.
    if (index === 0 || index === last) continue;
    const { value } = points[index]!;
    if (!input.interpolated) {
      samples.push(at(x, value));
      continue;
    }
    const edge = (of: number) => left + Math.floor((of / last) * (right - left));
    const [from, to] = [edge(index), edge(index + 1)];
    const weight = to > from ? (x - from) / (to - from) : 0;
    samples.push(at(x, points[index + 1]!.value * weight + value * (1 - weight)));
  }
  if (right > left) samples.push(at(right, points[last]!.value));
  return samples;
}

/** A uniform cubic B-spline that starts and ends in the samples' own ends. */
function smooth(samples: readonly Pixel[]): GraphPath {
  const [first] = samples;
  if (!first) return [];
  const path: GraphCommand[] = [['M', first.x, first.y]];
  const end = samples.at(-1)!;
  for (const [index, c] of samples.entries()) {
    const b = samples[index - 1];
    if (!b) continue;
    const a = samples[index - 2] ?? b;
    const mix = (ofA: number, ofB: number, ofC: number, by: number) =>
      [(a.x * ofA + b.x * ofB + c.x * ofC) / by, (a.y * ofA + b.y * ofB + c.y * ofC) / by] as const;
    path.push(['C', ...mix(2, 1, 0, 3), ...mix(1, 2, 0, 3), ...mix(1, 4, 1, 6)]);
  }
  if (samples.length > 1) path.push(['C', end.x, end.y, end.x, end.y, end.x, end.y]);
  return path;
}

/** The labels of the highest and the lowest point. */
export function getMinMaxLabels(
  input: Canvas & { pointsInRange: Series; pathRange: PathRange; font: GraphFont },
): { topLabel?: GraphLabel; bottomLabel?: GraphLabel } {
  const [first] = input.pointsInRange;
  if (!first) return {};
  const label = (position: 'over' | 'under', isBetter: (a: number, b: number) => boolean) => {
    const point = input.pointsInRange.reduce((best, one) => (isBetter(one.value, best.value) ? one : best));
    return calculateLabelPosition({ ...input, point, range: input.pathRange, position });
  };
  return { topLabel: label('over', (a, b) => a > b), bottomLabel: label('under', (a, b) => a < b) };
}

export function calculateLabelPosition(
  input: Canvas & {
    point: Series[number];
    range: PathRange;
    font: GraphFont;
    position: 'over' | 'under';
  },
): GraphLabel {
  const { point, range, width, height, verticalPadding } = input;
  const place = { x: point.date, y: point.value, xRange: range.x, yRange: range.y };
  const pixel = getPixelPositionForValue({ ...input, ...place });
  const text = formatAbbreviated(point.value, 'fixed');
  const space = 1.3 * input.font.getTextWidth(text);
  const y = pixel.y + (input.position === 'over' ? -14 : 14);
  return {
    x: Math.max(space, Math.min(pixel.x + space, width - space)),
    y: Math.max(verticalPadding, Math.min(y, height + verticalPadding)),
    text,
  };
}

export function getYAxisLabels(
  input: Canvas & {
    pathRange: PathRange;
    currency?: string;
    nrOfTicks: number;
    /** Chooses the steps so that 0 is one of them. */
    includeZero?: boolean;
  },
): GraphLabel[] {
  const { x, y } = input.pathRange;
  const lowest = input.includeZero ? Math.min(y.min, 0) : y.min;
  // Finer steps than the texts can tell apart would repeat a label.
  for (let count = input.nrOfTicks; count > 0; count--) {
    const labels = getTicks(lowest, y.max, count)
      .filter((value) => value >= y.min && value <= y.max)
      .map((value) => ({
        ...getPixelPositionForValue({ ...input, x: x.min, y: value, xRange: x, yRange: y }),
        text: formatYLabel(value, input.currency),
      }));
    if (new Set(labels.map(({ text }) => text)).size === labels.length) return labels;
  }
  return [];
}

/** Round values, about as many as asked for: each step is 1, 2 or 5 times a power of ten. */
function getTicks(min: number, max: number, count: number): number[] {
  if (!(max > min)) return [min];
  const wished = (max - min) / count;
  const power = 10 ** Math.floor(Math.log10(wished));
  const [factor] = [10, 5, 2].filter((one) => wished / power >= one / Math.SQRT2);
  const step = (factor ?? 1) * power;
  const first = Math.ceil(min / step);
  return Array.from({ length: Math.floor(max / step) - first + 1 }, (_, at) => (first + at) * step);
}

export const formatYLabel = (value: number, currency?: string): string =>
  (currency ? getSymbolForCurrency(currency) : '') + formatAbbreviated(value);

/** Takes a colour of six digits: "#6238EB". */
export function hexToRgba(hex: string, alpha: number): string {
  const channels = [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)).join(', ');
  return alpha > 0 ? `rgba(${channels}, ${alpha})` : `rgb(${channels})`;
}
