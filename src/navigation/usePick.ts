import { useEffect, useRef } from 'react';

/**
 * Opens a screen to choose something there: `navigate('Players', { onPlayerSelect: pick(seatPlayer) })`. The choice
 * comes back once, to the last opening, and only while whoever asked is still there.
 */
export function usePick() {
  const lastOpening = useRef<object>(undefined);
  useEffect(
    () => () => {
      lastOpening.current = undefined;
    },
    [],
  );
  return <Choice extends unknown[]>(take: (...choice: Choice) => void) => {
    const opening = {};
    lastOpening.current = opening;
    return (...choice: Choice): void => {
      if (lastOpening.current !== opening) return;
      lastOpening.current = undefined;
      take(...choice);
    };
  };
}
