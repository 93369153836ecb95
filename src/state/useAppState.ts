import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { getAppState, onAppStateChange } from '@/platform/app-state';

/** Whether the player is in the app: "active", "inactive" or "background". */
export const useAppState = (): string => useSyncExternalStore(onAppStateChange, getAppState, getAppState);

/** Calls back each time the player returns to the app. */
export function useFromBackgroundEffect(callback: () => void): void {
  const state = useAppState();
  const last = useRef(state);
  const onReturn = useEffectEvent(callback);
  useEffect(() => {
    const wasAway = last.current === 'inactive' || last.current === 'background';
    last.current = state;
    if (wasAway && state === 'active') onReturn();
  }, [state]);
}
