import {
  type ComponentType,
  startTransition,
  useCallback,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';

/** Held while a queued component is drawn for the first time. */
let isLocked = false;
let safetyTimer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function setLocked(locked: boolean) {
  if (locked === isLocked) return;
  isLocked = locked;
  clearTimeout(safetyTimer);
  // Whoever took the lock may have left the screen before it was drawn.
  if (locked) safetyTimer = setTimeout(() => setLocked(false), 500);
  for (const listener of [...listeners]) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Waits for its turn. */
function Waiting({ onTurn }: { onTurn: () => void }) {
  const isBusy = useSyncExternalStore(subscribe, () => isLocked);
  useEffect(() => {
    // Another one may have taken the lock since this one was told that it is free.
    if (isBusy || isLocked) return;
    setLocked(true);
    startTransition(onTurn);
  }, [isBusy, onTurn]);
  return null;
}

/** Costly components of one list appear one after another instead of all in the same frame. */
export function withRenderQueue<Props extends object>(
  Wrapped: ComponentType<Props>,
  Placeholder?: ComponentType<Props>,
) {
  return function Queued(props: Props) {
    const [isDrawn, setIsDrawn] = useState(false);
    const draw = useCallback(() => setIsDrawn(true), []);
    useEffect(() => {
      if (isDrawn) setTimeout(() => setLocked(false), 50);
    }, [isDrawn]);

    if (isDrawn) return <Wrapped {...props} />;
    return (
      <>
        <Waiting onTurn={draw} />
        {Placeholder && <Placeholder {...props} />}
      </>
    );
  };
}
