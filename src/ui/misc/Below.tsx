import { type ReactNode, useDeferredValue } from 'react';

/** What lies below the fold of a screen: it is drawn right after what is seen. */
export const Below = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
