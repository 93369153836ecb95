import { useEffect } from 'react';
import type * as phone from './useSteadyScroll';

type Scroller = Omit<HTMLElement, 'scrollTo'> & {
  scrollTo: (place: { y: number; animated?: boolean }) => void;
};

/** A turned wheel moves on for that long. */
const TURN = 400;

/**
 * A list that grows above what is seen moves on by as much. It reckons from where it last heard to be, and a wheel that
 * turns meanwhile has gone further: without this, the list would jump back.
 */
export const useSteadyScroll: typeof phone.useSteadyScroll = (list) => {
  useEffect(() => {
    const node = list.current?.getNativeScrollRef() as unknown as Scroller | undefined;
    if (!node) return;
    let turnedAt = Number.NEGATIVE_INFINITY;
    const turn = () => {
      turnedAt = performance.now();
    };
    node.addEventListener('wheel', turn, { passive: true });
    const { scrollTo } = node;
    node.scrollTo = (place) => {
      const isTurning = performance.now() - turnedAt < TURN;
      if (!isTurning || place.animated) scrollTo(place);
      else node.scrollTop += place.y - list.current!.getAbsoluteLastScrollOffset();
    };
    return () => node.removeEventListener('wheel', turn);
  }, [list]);
};
