export { getAllMatchingCards, getHandsFromRange, getRangeFromHands, RangeWithSuited } from './notation.ts';
export * from './segments.ts';
export type * from './types.ts';
