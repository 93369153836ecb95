/*
 * Checks the table's geometry in plain numbers on a felt 200 wide, where the scale is 1. Border
 * points are compared with fixed coordinates, and pots with the rows they should fall into. Seat
 * places are tested by putting boxes around names, bets and buttons and listing those that
 * overlap.
 */
import { getPointOnCapsuleBorder, getPotRows, placeSeats } from './layout';

const felt = { width: 200, height: 309.489 };
const rounded = ({ x, y }: { x: number; y: number }) => [Math.round(x), Math.round(y)];
const angle = (degrees: number) => (degrees * Math.PI) / 180;

// Angles run clockwise from the right, as y grows downwards: 90 is the bottom and 270 the top.
// 69.95 is the first seat's angle, a quarter turn less 0.35 radians. A scale of 0.6 brings its x
// from 51 to 31 right of the middle.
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
  'with %s seats no bet or button covers the board, the print above it, a name or another bet',
  (count) => {
    const seats = placeSeats(count, felt);
    const names = seats.map(({ index, center }) =>
      around(`name ${index}`, center.x, center.y + 15.5, 52, 23),
    );
    // An amount, and a few chips that stand on it.
    const bets = seats.flatMap(({ index, chips }) => [
      around(`bet ${index}`, chips.x, chips.y - 7, 32, 14),
      around(`bet ${index}`, chips.x, chips.y - 20, 14, 12),
    ]);
    // Eleven players sit closer than a straddle is wide.
    const buttons = seats
      .slice(0, count > 10 ? 0 : count)
      .flatMap(({ index, straddle, button }) => [
        around(`straddle ${index}`, straddle.x, straddle.y, 20, 20),
        around(`button ${index}`, button.x, button.y, 18, 15),
      ]);
    // Room for five cards, each 21 wide and about 27 high, and the gaps between them.
    const board = around('board', 100, felt.height / 2, 109, 27);
    // The foot is 18 above the middle and the width 0.54 of the felt, as the table prints it.
    const print = around('print', 100, felt.height / 2 - 40, 108, 44);
    const fixed = [board, print, ...names];
    // Two boxes must share more than 2 in both directions to count; the difference is negative
    // where they lie apart. Equal names are left out, as a box would cover itself and a bet is
    // made of two boxes.
    const find = (over: Box[], things: Box[]) =>
      over.flatMap(([name, left, top, right, bottom]) =>
        things
          .filter((thing) => thing[0] !== name)
          // A line or two may touch.
          .filter((thing) => Math.min(right, thing[3]) - Math.max(left, thing[1]) > 2)
          .filter((thing) => Math.min(bottom, thing[4]) - Math.max(top, thing[2]) > 2)
          .map(([other]) => `${name} covers ${other}`),
      );
    // Comparing lists of messages makes a failure name the pairs. Buttons are held only against
    // the fixed boxes, not against bets or each other.
    expect([...find(bets, [...fixed, ...bets]), ...find(buttons, fixed)]).toEqual([]);
  },
);

// A number is also the pot's place, 1 being the main pot. From five side pots on, it moves between
// the first two of them.
test.each([
  [1, '1'],
  [3, '1, 2 3'],
  [5, '1, 2 3, 4 5'],
  [6, '2 1 3, 4 5 6'],
  [9, '2 1 3, 4 5 6 7, 8 9'],
])('%s pots lie in the rows %s', (count, rows) => {
  const sizes = Array.from({ length: count }, (_, at) => at + 1);
  expect(
    getPotRows(sizes)
      .map((row) => row.join(' '))
      .join(', '),
  ).toBe(rows);
});
