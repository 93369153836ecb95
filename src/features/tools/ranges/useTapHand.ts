import { useRef } from 'react';
import { type HandRangeSegment, toggleHand } from '@/domain/ranges';

/** Two taps on a hand within this time are a double tap. */
const pause = 400;

/**
 * Answers each tap at once. The second of a double tap starts from what was there before the first, so that nobody
 * has to wait for a second one that doesn't come.
 */
export function useTapHand(
  segment: HandRangeSegment | undefined,
  onChange: (segment: HandRangeSegment) => void,
) {
  const last = useRef<{ hand: string; at: number; before: HandRangeSegment }>(undefined);
  return (hand: string) => {
    if (!segment) return;
    const at = performance.now();
    const first = last.current;
    const isDouble = first?.hand === hand && first.before.id === segment.id && at - first.at < pause;
    last.current = isDouble ? undefined : { hand, at, before: segment };
    onChange(toggleHand(hand, isDouble ? first.before : segment, isDouble));
  };
}
