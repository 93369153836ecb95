import { useEffect } from 'react';
import type * as phone from './useSteadyScroll';

/** A turned wheel moves on for that long. */
const TURN = 400;

/**
 * A list that grows above what is seen moves on by as much. It reckons from where it last heard to be, and a wheel that
 * turns meanwhile has gone further: without this, the list would jump back.
 */
export const useSteadyScroll: typeof phone.useSteadyScroll = (list) => {
  useEffect(() => {
    const node = list.current?.getNativeScrollRef() as unknown as HTMLElement | undefined;
    if (!node) return;
    let turnedAt = Number.NEGATIVE_INFINITY;
    const turn = () => {
      turnedAt = performance.now();
    };
    node.addEventListener('wheel', turn, { passive: true });
    const { scrollTo } = node;
    node.scrollTo = (place?: ScrollToOptions & { y?: number; animated?: boolean }) => {
      const isTurning = performance.now() - turnedAt < TURN;
      if (!isTurning || place?.y === undefined || place.animated) return scrollTo(place);
      node.scrollTop += place.y - list.current!.getAbsoluteLastScrollOffset();
    };
    return () => node.removeEventListener('wheel', turn);
  }, [list]);
};
