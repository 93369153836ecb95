import { useCallback, useLayoutEffect, useRef } from 'react';

type AnyCallback = (...args: never[]) => void;

/** The same function for good that does what the latest one would, so that nothing is drawn anew for another. */
export function useSteadyCallback<Callback extends AnyCallback | undefined>(callback: Callback): Callback {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  const steady = useCallback<AnyCallback>((...args) => latest.current?.(...args), []);
  return callback && (steady as Callback);
}
