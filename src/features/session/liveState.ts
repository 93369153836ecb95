import { useSyncExternalStore } from 'react';
import { getBreak, isScheduled } from '@/domain/session';
import type { Session } from '@/domain/session/types';

function everySecond(redraw: () => void) {
  const timer = setInterval(redraw, 1000);
  return () => clearInterval(timer);
}

/** Looks every second, and redraws the caller only when the text has changed. */
export const useLiveText = <Value extends string>(read: () => Value): Value =>
  useSyncExternalStore(everySecond, read);

export function getBreakState(session: Session): 'playing' | 'paused' | 'timed break' {
  const pause = getBreak(session);
  return !pause ? 'playing' : pause.end ? 'timed break' : 'paused';
}

/** Redraws the caller when a scheduled session starts and when a timed break ends. */
export const useLiveState = (session: Session) =>
  useLiveText(() => (isScheduled(session) ? 'scheduled' : getBreakState(session)));
