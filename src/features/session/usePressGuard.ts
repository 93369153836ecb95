import { useRef } from 'react';

/** One guard for a group of buttons: "Pause" turns into "Resume" under the finger. */
export function usePressGuard() {
  const acceptedAt = useRef(Number.NEGATIVE_INFINITY);
  return (press: () => void) => () => {
    const time = performance.now();
    if (time - acceptedAt.current < 400) return;
    acceptedAt.current = time;
    press();
  };
}
