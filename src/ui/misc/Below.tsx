import { type ReactNode, useDeferredValue } from 'react';

/** What lies below the fold of a screen: it is drawn right after what is seen. */
export const Below = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;

/** On the largest phones. */
const SEEN_CARDS = 8;

/** Any number of cards in a column: a screen opens as fast with hundreds as with a few. */
export const Cards = ({ children }: { children: readonly ReactNode[] }) => (
  <>
    {children.slice(0, SEEN_CARDS)}
    <Below>{children.slice(SEEN_CARDS)}</Below>
  </>
);
