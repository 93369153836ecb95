import { flushSync } from 'react-dom';

/**
 * The browser's back undoes one step, however many pages that opened. So the page below takes a step of its own,
 * and the other follows once the first stands in the history, before anything is drawn.
 */
export function openOver(below: () => void, open: () => void): void {
  flushSync(below);
  queueMicrotask(() => queueMicrotask(() => flushSync(open)));
}
