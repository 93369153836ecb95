import { useEffect } from 'react';
import type * as phone from './useSteadyScroll';

type Scroller = Omit<HTMLElement, 'scrollTo'> & {
  scrollTo: (place: { x?: number; y: number; animated?: boolean }) => void;
};

/**
 * A list that grows above what is seen moves on by as much. It reckons with places that it heard of a while ago, and a
 * wheel that turns meanwhile has gone further: so before anything is drawn, what was seen goes back to its place. Rows
 * tell by their `id` which they are, since they are used again.
 */
export const useSteadyScroll: typeof phone.useSteadyScroll = (list) => {
  useEffect(() => {
    const node = list.current?.getNativeScrollRef() as unknown as Scroller | undefined;
    if (!node) return;
    /** How far below the list's upper edge each row in view stood, and how far the list was scrolled then. */
    let seen = new Map<string, number>();
    let scrolled = 0;
    let frame = 0;

    const findRows = () => {
      const edge = node.getBoundingClientRect();
      return Array.from(node.querySelectorAll('[id]'), (row) => {
        const { top, bottom } = row.getBoundingClientRect();
        return { id: row.id, place: top - edge.top, isInView: bottom > edge.top && top < edge.bottom };
      });
    };
    const look = () => {
      if (frame) return;
      const rows = findRows().filter(({ isInView }) => isInView);
      seen = new Map(rows.map(({ id, place }) => [id, place]));
      scrolled = node.scrollTop;
    };
    /** Only what the player scrolls may move the rows. */
    const move = (distance: number) => {
      const before = node.scrollTop;
      node.scrollTop += distance;
      scrolled += node.scrollTop - before;
    };
    const settle = () => {
      frame = 0;
      const row = findRows().find(({ id }) => seen.has(id));
      if (row) move(row.place - seen.get(row.id)! + node.scrollTop - scrolled);
      look();
    };

    const { scrollTo } = node;
    const begin = () => {
      look();
      node.addEventListener('scroll', look, { capture: true, passive: true });
      node.scrollTo = (place) => {
        // It names both where it is told to go somewhere.
        if (place.animated || place.x !== undefined) return scrollTo(place);
        move(place.y - list.current!.getAbsoluteLastScrollOffset());
        frame ||= requestAnimationFrame(settle);
      };
    };
    // Until the player moves it, the list looks for its first place.
    const once = { once: true, passive: true };
    node.addEventListener('wheel', begin, once);
    node.addEventListener('touchmove', begin, once);
    return () => {
      node.removeEventListener('wheel', begin);
      node.removeEventListener('touchmove', begin);
      node.removeEventListener('scroll', look, { capture: true });
      cancelAnimationFrame(frame);
    };
  }, [list]);
};
