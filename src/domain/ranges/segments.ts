/*
 * Builds segments of a hand chart and changes what they hold. Each change gives a new segment and
 * leaves the one passed in as it was. The adding and removing helpers change the hands alone; a
 * tap picks one of them and then writes the range anew, so that both fields tell the same.
 */
import { sources } from '../sources.ts';
import { getMatchingHands, getRangeFromHands } from './notation.ts';
import type { HandRangeSegment } from './types.ts';

export const createSegment = (): HandRangeSegment => ({
  id: sources.newId(),
  name: 'Untitled - Click to edit',
  color: '#2ecc71',
  hands: [],
  range: '',
});

/**
 * Held hands keep their places, new ones follow, and the Set drops doubles.
 */
const addHands = (hands: readonly string[], segment: HandRangeSegment): HandRangeSegment => ({
  ...segment,
  hands: [...new Set([...segment.hands, ...hands])],
});

const removeHands = (hands: readonly string[], segment: HandRangeSegment): HandRangeSegment => ({
  ...segment,
  hands: segment.hands.filter((hand) => !hands.includes(hand)),
});

export const addHandToSegment = (hand: string, segment: HandRangeSegment): HandRangeSegment =>
  addHands([hand], segment);

export const removeHandFromSegment = (hand: string, segment: HandRangeSegment): HandRangeSegment =>
  removeHands([hand], segment);

/** With the hand itself. */
export const addHandsAboveGivenHandToSegment = (hand: string, segment: HandRangeSegment): HandRangeSegment =>
  addHands(getMatchingHands(hand), segment);

export const removeHandsAboveGivenHandFromSegment = (
  hand: string,
  segment: HandRangeSegment,
): HandRangeSegment => removeHands(getMatchingHands(hand), segment);

/** What a tap on the chart does: the hand comes in or goes, on a double tap with all better ones of its kind. */
export function toggleHand(hand: string, segment: HandRangeSegment, withAbove: boolean): HandRangeSegment {
  const [add, remove] = withAbove
    ? [addHandsAboveGivenHandToSegment, removeHandsAboveGivenHandFromSegment]
    : [addHandToSegment, removeHandFromSegment];
  // The tapped hand alone decides: with KQs held but not KJs, a double tap on KJs adds; with KJs
  // held, it removes KJs and KQs.
  const toggled = (segment.hands.includes(hand) ? remove : add)(hand, segment);
  return { ...toggled, range: getRangeFromHands(toggled.hands) };
}
