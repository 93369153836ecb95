/*
 * Pins down the geometry and the texts of the line graph: curve, gradient, axis ticks, labels of
 * the extremes and colours. The helpers draw and axis take plain values, make daily points of them
 * and derive the range from those same points, so the expected coordinates can be worked out by
 * hand.
 */
import {
  createGraphPath,
  createGraphPathWithGradient,
  formatYLabel,
  type GraphPath,
  getGraphPathRange,
  getMinMaxLabels,
  getPointsInRange,
  getYAxisLabels,
  hexToRgba,
} from './index.ts';

/**
 * Without padding the highest value lies at y 0 and the lowest at y 120, as y grows downwards.
 */
const canvas = { horizontalPadding: 0, verticalPadding: 0, canvasWidth: 400, canvasHeight: 120 };
/** One point a day. */
const series = (...values: number[]) =>
  values.map((value, day) => ({ value, date: new Date(2024, 0, 1 + day) }));
const draw = (values: number[], options = {}) => {
  const points = series(...values);
  const range = getGraphPathRange(points);
  const input = { ...canvas, pointsInRange: getPointsInRange(points, range), range, ...options };
  return { ...createGraphPathWithGradient(input), plain: createGraphPath(input).path };
};
const toSvgPath = (path: GraphPath) =>
  path.map(([command, ...numbers]) => command + numbers.join(' ')).join('');

test('a curve leads from the first point to the last', () => {
  const { path, gradientPath, plain } = draw([0, 60]);
  expect(toSvgPath(path)).toBe('M0 120C0 120 0 120 66.66666666666667 100C400 0 400 0 400 0');
  expect(plain).toEqual(path);
  // The gradient's outline goes on from the curve's end to the bottom right corner and then to the
  // bottom left.
  expect(toSvgPath(gradientPath.slice(-2))).toBe('L400 120L0 120');
  // 397 is no multiple of the sample distance of 8, yet the curve must still reach the right edge.
  expect(draw([0, 60], { canvasWidth: 397 }).path.at(-1)?.slice(-2)).toEqual([397, 0]);
});

test('between its ends a curve has the values of the points, or what lies between them', () => {
  // Takes the end point of the second curve piece. Each expected coordinate weighs three
  // neighbouring samples 1, 4 and 1 and divides by 6, so the first x is (0 + 32 + 16) / 6 = 8.
  const third = (interpolated: boolean) =>
    draw([0, 60, 0], { canvasWidth: 32, interpolated }).path[2]?.slice(-2);
  // Samples stand 8 apart. The end points have none but their own, so the one at 24 is left out here …
  expect(third(false)).toEqual([(0 + 4 * 8 + 16) / 6, (120 + 4 * 0 + 0) / 6]);
  // … and the one at 8 here, where 24 lies half-way down.
  expect(third(true)).toEqual([(0 + 4 * 16 + 24) / 6, (120 + 4 * 0 + 60) / 6]);
});

test('equal values run through the middle, and a single moment is no line', () => {
  // Equal values leave a range without height; half of 120 puts the line at 60.
  expect(draw([50, 50]).path[0]).toEqual(['M', 0, 60]);
  expect(draw([50]).path).toEqual([]);
  expect(draw([]).path).toEqual([]);
});

/**
 * The vertical padding of 10 on either side leaves 100 of the 120 for the values, so over 0 to 100
 * one unit is one pixel.
 */
const axis = (values: number[], options = {}) =>
  getYAxisLabels({
    ...{ width: 400, height: 120, horizontalPadding: 5, verticalPadding: 10, nrOfTicks: 4 },
    ...{ pathRange: getGraphPathRange(series(...values)), ...options },
  });

test.each([
  [[0, 100], { currency: 'USD' }, ['$0', '$20', '$40', '$60', '$80', '$100']],
  [[18_000, 25_000], { currency: 'chips', includeZero: true }, ['20k', '25k']],
  // Steps of 10,000 would all read 1.2m.
  [[1_200_000, 1_240_000], {}, ['1.2m']],
  [[7, 7], {}, ['7']],
])('the ticks of %j with %j are %j', (values, options, texts) => {
  // nrOfTicks is no exact count: 4 gives six ticks for 0 to 100. Ticks stay inside the range,
  // which is why 18,000 to 25,000 begins at 20k.
  expect(axis(values, options).map(({ text }) => text)).toEqual(texts);
});

test('a tick stands at its value', () => {
  // Counted up from the lower padding: 120 - 10 - 20 = 90.
  expect(axis([0, 100])[1]).toEqual({ x: 5, y: 90, text: '20' });
});

test('the labels of the extremes stay on the canvas', () => {
  const points = series(950, 1234, 10);
  // Ten per character makes both labels 40 wide, so an x of 148 leaves them room before the edge
  // at 200, where the lowest point lies.
  const font = { getTextWidth: (text: string) => text.length * 10 };
  const size = { width: 200, height: 120, horizontalPadding: 0, verticalPadding: 0 };
  const labels = getMinMaxLabels({
    ...size,
    font,
    pointsInRange: points,
    pathRange: getGraphPathRange(points),
  });
  expect(labels.topLabel).toEqual({ x: 148, y: 0, text: '1.2k' });
  expect(labels.bottomLabel).toEqual({ x: 148, y: 120, text: '10.0' });
});

test.each([
  [0, undefined, '0'],
  [-1500, 'USD', '$-1.5k'],
  [1_234_567, 'EUR', '€1.2m'],
  [999_960, 'chips', '1m'],
])('%d in %s is written %s', (value, currency, text) => {
  // 999,960 would round to 1000.0k, so it has to move up to 1m. Chips get no currency sign.
  expect(formatYLabel(value, currency)).toBe(text);
});

test('a colour takes an opacity', () => {
  // Each pair of hex digits is one channel: 62 is 98, 38 is 56 and EB is 235.
  expect(hexToRgba('#6238EB', 0.4)).toBe('rgba(98, 56, 235, 0.4)');
  expect(hexToRgba('#6238EB', 0)).toBe('rgb(98, 56, 235)');
});
