import { getPointOnCapsuleBorder, placeSeats } from './layout';

const felt = { width: 200, height: 309.489 };
const rounded = ({ x, y }: { x: number; y: number }) => [Math.round(x), Math.round(y)];
const angle = (degrees: number) => (degrees * Math.PI) / 180;

test.each([
  [69.95, felt, {}, [151, 295]],
  [69.95, felt, { scaleX: 0.6, scaleY: 0.72 }, [131, 256]],
  [269.95, felt, {}, [100, 0]],
  [0, felt, {}, [200, 155]],
  [90, { width: 100, height: 100 }, {}, [50, 100]],
  [0, { width: 300, height: 100 }, {}, [300, 50]], // it lies on its side
  [90, { width: 300, height: 100 }, {}, [150, 100]],
])('a ray at %s degrees leaves %o, scaled by %o, at %s', (degrees, size, scale, point) => {
  expect(rounded(getPointOnCapsuleBorder(angle(degrees), size, scale))).toEqual(point);
});

type Box = [name: string, left: number, top: number, right: number, bottom: number];
const around = (name: string, x: number, y: number, width: number, height: number): Box => [
  name,
  x - width / 2,
  y - height / 2,
  x + width / 2,
  y + height / 2,
];

test.each([3, 4, 5, 6, 7, 8, 9, 10, 11])(
  'with %s seats no bet covers the board, a name, another bet or the dealer button',
  (count) => {
    const seats = placeSeats(count, felt);
    const names = seats.map(({ index, center }) =>
      around(`name ${index}`, center.x, center.y + 15.5, 52, 23),
    );
    const bets = seats.map(({ index, chips }) => around(`bet ${index}`, chips.x, chips.y - 14, 32, 28));
    const board = around('board', 100, felt.height / 2, 109, 27);
    const things = [board, ...names, ...bets];
    const covered = bets.flatMap(([name, left, top, right, bottom]) =>
      things
        .filter((thing) => thing[0] !== name)
        // A line or two may touch.
        .filter((thing) => Math.min(right, thing[3]) - Math.max(left, thing[1]) > 2)
        .filter((thing) => Math.min(bottom, thing[4]) - Math.max(top, thing[2]) > 2)
        .map(([other]) => `${name} covers ${other}`),
    );
    expect(covered).toEqual([]);
  },
);
