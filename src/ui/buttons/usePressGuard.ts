import { useRef, useState } from 'react';

/**
 * Swallows a press that comes too soon after the last one, so that a double tap opens no screen twice. One guard may
 * serve a group of buttons: "Pause" turns into "Resume" under the finger.
 */
export function usePressGuard(restInMs = 400) {
  // Not the time of day: a clock that is set back would leave the button dead.
  const acceptedAt = useRef(Number.NEGATIVE_INFINITY);
  return <Event extends unknown[]>(press: (...event: Event) => void) =>
    (...event: Event) => {
      const now = performance.now();
      if (now - acceptedAt.current <= restInMs) return;
      acceptedAt.current = now;
      press(...event);
    };
}

/** Swallows presses while the last one is still at work, as on a request. */
export function useOneAtATime() {
  const isBusy = useRef(false);
  return <Event extends unknown[]>(work: (...event: Event) => Promise<void>) =>
    async (...event: Event) => {
      if (isBusy.current) return;
      isBusy.current = true;
      try {
        await work(...event);
      } finally {
        isBusy.current = false;
      }
    };
}

/** The same for work that is seen while it lasts. */
export function useBusy() {
  const [isBusy, setBusy] = useState(false);
  const guard = useOneAtATime();
  const oneAtATime = <Event extends unknown[]>(work: (...event: Event) => Promise<void>) =>
    guard(async (...event: Event) => {
      setBusy(true);
      try {
        await work(...event);
      } finally {
        setBusy(false);
      }
    });
  return { isBusy, oneAtATime };
}
