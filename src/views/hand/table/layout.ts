import { createContext, use } from 'react';

export interface Size {
  width: number;
  height: number;
}

export interface Point {
  x: number;
  y: number;
}

/** The felt within the table's area. Whatever lies on it is placed from its top left corner. */
export interface Capsule extends Point, Size {}

/** Fractions of the felt's width, unless said otherwise. */
export const RELATIVE_PLAYER_CONTAINER_WIDTH = 0.26;
/** Width to height, here and below. */
export const DEFAULT_PLAYER_CONTAINER_RATIO = 0.95;
export const DEFAULT_PLAYER_INFO_BOX_RATIO = 2.2;
export const DEFAULT_BOARD_CARD_RATIO = 0.77;
/** Of a seat's width. */
export const DEFAULT_PLAYER_AVATAR_SCALE = 0.9;
export const RELATIVE_BOARD_CARD_WIDTH = 0.105;
export const RELATIVE_BOARD_CARD_SPACING = 0.004;
export const RELATIVE_CHIP_WIDTH = 0.064;
/** Of the felt's height. */
export const RELATIVE_CHIP_HEIGHT = 0.026;

/** A card apart from the table. */
export const BOARD_CARD_WIDTH = 28;
export const BOARD_CARD_HEIGHT = 35.27;

/** Letters on a felt of 200; they grow and shrink with it. */
export const PLAYER_BOX_NAME_FONT_SIZE = 9;
export const PLAYER_BOX_STACK_FONT_SIZE = 9;
export const CHIP_TEXT_FONT_SIZE = 10;
export const LOCATION_TEXT_FONT_SIZE = 12;
export const STAKE_TEXT_FONT_SIZE = 11;
const USUAL_WIDTH = 200;

const CAPSULE_RATIO = 1 / 1.5474452554744524;

/** Tells all that is drawn on a table how large its felt is. */
export const ReplayerLayoutContext = createContext<{ tableCapsuleAssetSize: Capsule }>({
  tableCapsuleAssetSize: { x: 0, y: 0, width: 0, height: 0 },
});

export function useReplayerLayoutContext() {
  const { tableCapsuleAssetSize: capsule } = use(ReplayerLayoutContext);
  return { capsule, scale: capsule.width / USUAL_WIDTH };
}

/** Cards and plates may hang over the outer seats by this part of the area's width, on both sides together. */
const OVERHANG = 0.1;

/** The largest area of a table that fits: the felt, and half a seat around it. */
export function fitTable({ width, height }: Size): Size {
  const seat = RELATIVE_PLAYER_CONTAINER_WIDTH;
  const ratio = (1 + seat) / (1 / CAPSULE_RATIO + seat / DEFAULT_PLAYER_CONTAINER_RATIO);
  const fitted = Math.min(height * ratio, width / (1 + OVERHANG));
  return { width: fitted, height: fitted / ratio };
}

export function getCapsule({ width, height }: Size): Capsule {
  const capsuleWidth = width / (1 + RELATIVE_PLAYER_CONTAINER_WIDTH);
  const seatWidth = RELATIVE_PLAYER_CONTAINER_WIDTH * capsuleWidth;
  const seatHeight = seatWidth / DEFAULT_PLAYER_CONTAINER_RATIO;
  return { x: seatWidth / 2, y: seatHeight / 2, width: capsuleWidth, height: height - seatHeight };
}

interface Scale {
  scaleX?: number;
  scaleY?: number;
}

/** Where a ray from the middle of a capsule leaves it, drawn towards the middle by the scale. */
export function getPointOnCapsuleBorder(
  angle: number,
  { width, height }: Size,
  { scaleX = 1, scaleY = 1 }: Scale = {},
): Point {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const distance = width > height ? reach(sin, cos, height, width) : reach(cos, sin, width, height);
  return { x: width / 2 + scaleX * distance * cos, y: height / 2 + scaleY * distance * sin };
}

/** From the middle to the border; `along` is the direction's part along the capsule. */
function reach(across: number, along: number, width: number, length: number): number {
  const radius = width / 2;
  const straight = (length - width) / 2;
  const side = radius / Math.abs(across);
  if (Math.abs(along) * side <= straight) return side;
  return Math.abs(along) * straight + Math.sqrt(radius ** 2 - (across * straight) ** 2);
}

/** Where a seat has its things. */
export interface SeatPlaces {
  index: number;
  center: Point;
  /** Its chips lie above this point. */
  chips: Point;
  straddle: Point;
  /** The dealer button's place when the seat has it, and where it must be dropped to get it. */
  button: Point;
  zone: Capsule;
}

/** In parts of the felt's width: the lower seats' chips lie in rows, from the middle down, clear of the board. */
const FIRST_ROW = 0.14;
const ROW = 0.155;
/** Those of the upper seats lie above what is printed over the board, each further in and higher than the last. */
const LOWEST = 0.41;
const STEP_IN = 0.125;
const STEP_UP = 0.07;

/** The first seat is at the bottom right, the others follow clockwise. */
export function placeSeats(count: number, capsule: Size): SeatPlaces[] {
  const unit = capsule.width;
  const middle = { x: capsule.width / 2, y: capsule.height / 2 };
  const width = RELATIVE_PLAYER_CONTAINER_WIDTH * unit;
  const height = width / DEFAULT_PLAYER_CONTAINER_RATIO;
  const seats = Array.from({ length: count }, (_, index) => {
    const angle = (index * 2 * Math.PI) / count + Math.PI / 2 - 0.35;
    const center = getPointOnCapsuleBorder(angle, capsule);
    // The board leaves no room beside it: who sits there counts among the lower seats.
    const isLow = center.y > 0.42 * capsule.height;
    const scale = isLow ? { scaleX: 0.47, scaleY: 0.64 } : { scaleX: 0.51, scaleY: 0.74 };
    const front = getPointOnCapsuleBorder(angle, capsule, scale);
    return { center, side: center.x > middle.x ? 1 : -1, isLow, front, isBeside: false };
  });
  const fromMiddle = ({ center }: (typeof seats)[number]) => Math.abs(center.y - middle.y);
  const nearestFirst = [...seats].sort((a, b) => fromMiddle(a) - fromMiddle(b));
  for (const side of [-1, 1]) {
    const ofSide = nearestFirst.filter((seat) => seat.side === side);
    let row = middle.y + FIRST_ROW * unit;
    for (const { front } of ofSide.filter(({ isLow }) => isLow)) {
      front.y = Math.max(front.y, row);
      row = front.y + ROW * unit;
    }
    let out = unit;
    let lowest = middle.y - LOWEST * unit;
    for (const seat of ofSide.filter(({ isLow }) => !isLow)) {
      const { front } = seat;
      out = Math.max(0, Math.min(out, side * (front.x - middle.x)));
      seat.isBeside = front.y > lowest;
      front.x = middle.x + side * out;
      front.y = Math.min(front.y, lowest);
      out -= STEP_IN * unit;
      lowest -= STEP_UP * unit;
    }
  }
  return seats.map(({ center, side, front: { x, y }, isBeside }, index) => {
    const outwards = side * unit;
    return {
      index,
      center,
      chips: { x, y: y + 0.095 * unit },
      straddle: { x: isBeside ? x : x - 0.04 * outwards, y: y + 0.025 * unit },
      // Where the seat is right beside its chips, the button lies on their other side.
      button: isBeside
        ? { x: x - 0.125 * outwards, y: y + 0.055 * unit }
        : { x: x + 0.083 * outwards, y: y - 0.01 * unit },
      zone: { x: center.x - width / 2, y: center.y - height / 2, width, height },
    };
  });
}

/** The main pot in the middle, the side pots in pairs below it; where there are many, beside it, too. */
export function getPotRows([main, ...sidePots]: readonly number[]): number[][] {
  if (main === undefined) return [];
  const rows =
    sidePots.length > 4
      ? [[sidePots[0]!, main, sidePots[1]!], sidePots.slice(2, 6), sidePots.slice(6)]
      : [[main], sidePots.slice(0, 2), sidePots.slice(2)];
  return rows.filter((row) => row.length);
}
