import { useEffect, useEffectEvent } from 'react';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import { onNetworkFound } from '@/platform/network';

/** In milliseconds, from one try to the next: a weak network may come and go for hours. */
const PAUSE = 5000;

type RetryCause = 'background return' | 'network return';
type Listener = (cause: RetryCause) => void;

const listeners = new Set<Listener>();
let pause: ReturnType<typeof setTimeout> | undefined;
let missed: RetryCause | undefined;

/** Tells the listeners at once. All causes within the pause after that count as one, at its end. */
function retry(cause: RetryCause) {
  if (pause) {
    missed = cause;
    return;
  }
  pause = setTimeout(() => {
    pause = undefined;
    const next = missed;
    missed = undefined;
    if (next) retry(next);
  }, PAUSE);
  for (const listener of [...listeners]) listener(cause);
}

let isHere = getAppState() === 'active';
onAppStateChange((state) => {
  const wasHere = isHere;
  isHere = state === 'active';
  if (isHere && !wasHere) retry('background return');
});
onNetworkFound(() => retry('network return'));

/** Calls back when what failed may work: the device has found a network, or the player is back in the app. */
export function useRetryEffect(callback: Listener): void {
  const onRetry = useEffectEvent(callback);
  useEffect(() => {
    const listener: Listener = (cause) => onRetry(cause);
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, []);
}
