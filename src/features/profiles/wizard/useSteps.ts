import { useRef, useState } from 'react';

/** The step in front, and the one before it. */
export function useSteps() {
  const [{ step, previous }, setSteps] = useState({ step: 0, previous: 0 });
  const latest = useRef(step);
  const goTo = (next: number) => {
    latest.current = next;
    setSteps(({ step }) => ({ step: next, previous: step }));
  };
  /** Whether the player is still there: an answer that comes late leads nobody on. */
  const isAt = (place: number) => latest.current === place;
  return { step, previous, goTo, isAt };
}
