import type { ReactElement } from 'react';

export interface Notice {
  id: number;
  content: ReactElement;
  onPress?: () => void;
}

interface Shown {
  notice?: Notice;
  isLeaving: boolean;
}

let shown: Shown = { isLeaving: false };
let next: Notice | undefined;
let count = 0;
const listeners = new Set<() => void>();

function change(state: Shown) {
  shown = state;
  for (const listener of listeners) listener();
}

export const getShown = () => shown;

export function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** One notice at a time: a new one sends the current one away and takes the place of whatever waited. */
export function show(content: ReactElement, onPress?: () => void) {
  const notice = { id: count++, content, onPress };
  if (!shown.notice) return change({ notice, isLeaving: false });
  next = notice;
  hide();
}

export const hide = () => change({ ...shown, isLeaving: true });

/** The current notice has left the screen. */
export function finish() {
  const notice = next;
  next = undefined;
  change({ notice, isLeaving: false });
}
