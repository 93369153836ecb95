import { useEffect } from 'react';
import type * as phone from './useTabOrder';

/** Rows are used again, so the page has them in any order. They get into theirs before the focus goes on. */
export const useTabOrder: typeof phone.useTabOrder = (list) => {
  useEffect(() => {
    const sort = ({ key }: KeyboardEvent) => {
      if (key !== 'Tab') return;
      const node = list.current?.getNativeScrollRef() as unknown as HTMLElement | undefined;
      const parent = node?.querySelector(
        '[style*="position: absolute"][style*="flex-direction"]',
      )?.parentElement;
      if (!parent) return;
      const rows = Array.from(parent.children) as HTMLElement[];
      const sorted = rows.toSorted(
        (one, other) => Number.parseFloat(one.style.top) - Number.parseFloat(other.style.top),
      );
      if (sorted.every((row, place) => row === rows[place])) return;
      // The row that has the focus would lose it on the way: it stays, and the others go around it.
      const focused = sorted.findIndex((row) => row.contains(document.activeElement));
      for (const [place, row] of sorted.entries())
        if (place !== focused) parent.insertBefore(row, place < focused ? sorted[focused]! : null);
    };
    document.addEventListener('keydown', sort, true);
    return () => document.removeEventListener('keydown', sort, true);
  }, [list]);
};
