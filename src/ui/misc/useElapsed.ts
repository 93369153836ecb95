import { useEffect, useState } from 'react';

/** Whether the caller has been there for that many milliseconds. */
export function useElapsed(delay: number): boolean {
  const [hasElapsed, setHasElapsed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setHasElapsed, delay, true);
    return () => clearTimeout(timer);
  }, [delay]);
  return hasElapsed;
}
