import type { ReactNode } from 'react';
import { Below } from './Below';

/** On the largest phones. */
const SEEN_CARDS = 8;

/** Any number of cards in a column: a screen opens as fast with hundreds as with a few. */
export const CardColumn = ({ children }: { children: readonly ReactNode[] }) => (
  <>
    {children.slice(0, SEEN_CARDS)}
    <Below>{children.slice(SEEN_CARDS)}</Below>
  </>
);
