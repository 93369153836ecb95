import { useCallback, useLayoutEffect, useRef } from 'react';

/** The same function for good that does what the latest one would, so that nothing is drawn anew for another. */
export function useSteadyCallback<Args extends unknown[]>(callback: ((...args: Args) => void) | undefined) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  const steady = useCallback((...args: Args) => latest.current?.(...args), []);
  return callback && steady;
}
