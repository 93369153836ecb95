import { useEffect } from 'react';
import type * as phone from './useSteadyScroll';

type Scroller = Omit<HTMLElement, 'scrollTo'> & {
  scrollTo: (place: { y: number; animated?: boolean }) => void;
};

/**
 * A list that grows above what is seen moves on by as much. It reckons from where it last heard to be, and a wheel that
 * turns meanwhile has gone further: without this, the list would jump back.
 */
export const useSteadyScroll: typeof phone.useSteadyScroll = (list) => {
  useEffect(() => {
    const node = list.current?.getNativeScrollRef() as unknown as Scroller | undefined;
    if (!node) return;
    const { scrollTo } = node;
    const begin = () => {
      node.scrollTo = (place) => {
        if (place.animated) scrollTo(place);
        else node.scrollTop += place.y - list.current!.getAbsoluteLastScrollOffset();
      };
    };
    // Until the player moves it, the list looks for its first place.
    const once = { once: true, passive: true };
    node.addEventListener('wheel', begin, once);
    node.addEventListener('touchmove', begin, once);
    return () => {
      node.removeEventListener('wheel', begin);
      node.removeEventListener('touchmove', begin);
    };
  }, [list]);
};
