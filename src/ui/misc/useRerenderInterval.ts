import { useEffect, useState } from 'react';

/** Draws the caller anew once in every period, so that running times stay current. */
export function useRerenderInterval(periodInMs: number) {
  const [, setTime] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setTime(Date.now()), periodInMs);
    return () => clearInterval(timer);
  }, [periodInMs]);
}
