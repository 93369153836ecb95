import { useState } from 'react';

/** What has just gone stays in sight until the screen or sheet that shows it has gone too. */
export function useLastKnown<Value>(found: Value | undefined): Value | undefined {
  const [last, setLast] = useState(found);
  if (found !== undefined && found !== last) setLast(() => found);
  return found ?? last;
}
