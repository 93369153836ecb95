import { useEffect } from 'react';
import type * as phone from './useTabOrder';

/** Lists write the place of each row into its style. */
const ROW = ['position: absolute', 'flex-direction', 'top', 'opacity']
  .map((part) => `[style*="${part}"]`)
  .join('');

/** Lists use their rows again, so the page has them in any order. They get into theirs before the focus goes on. */
export const useTabOrder: typeof phone.useTabOrder = () => {
  useEffect(() => {
    const sort = ({ key }: KeyboardEvent) => {
      if (key !== 'Tab') return;
      const lists = new Set(Array.from(document.querySelectorAll(ROW), (row) => row.parentElement!));
      for (const list of lists) sortRows(list);
    };
    document.addEventListener('keydown', sort, true);
    return () => document.removeEventListener('keydown', sort, true);
  }, []);
};

function sortRows(list: HTMLElement): void {
  const rows = Array.from(list.children) as HTMLElement[];
  if (!rows.every((row) => row.matches(ROW))) return;
  const place = ({ style }: HTMLElement) =>
    [Number.parseFloat(style.top), Number.parseFloat(style.left)] as const;
  const sorted = rows.toSorted((one, other) => {
    const [top, left] = place(one);
    const [otherTop, otherLeft] = place(other);
    return top - otherTop || left - otherLeft;
  });
  if (sorted.every((row, index) => row === rows[index])) return;
  // The row that has the focus would lose it on the way: it stays, and the others go around it.
  const focused = sorted.findIndex((row) => row.contains(document.activeElement));
  for (const [index, row] of sorted.entries())
    if (index !== focused) list.insertBefore(row, index < focused ? sorted[focused]! : null);
}
