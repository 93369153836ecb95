import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useCallback, useSyncExternalStore } from 'react';

/** Whether another screen lies over the navigator around the caller. */
export const CoveredContext = createContext(false);

/** Whether the screen around the caller is the one that the player sees. */
export function useIsInFront(): boolean {
  const isCovered = use(CoveredContext);
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const ends = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true) && !isCovered;
}
