import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * A state that changes after a time in milliseconds, at the earliest after the current event. A newer change
 * takes the place of one that waits.
 */
export function useDelayedState<Value>(initial: Value, usualDelay = 0) {
  const [value, setValue] = useState(initial);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const change = useCallback(
    (next: Value, delay = usualDelay) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setValue(next), delay);
    },
    [usualDelay],
  );
  return [value, change] as const;
}
