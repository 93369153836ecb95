import { useEffect, useSyncExternalStore } from 'react';
import { fastStore } from '@/platform/fast-store';
import { persistor } from '@/state/store';
import { getThemeByName, type Theme, useThemeName } from '@/ui/theme';

export const useRecordsStatus = () => useSyncExternalStore(persistor.subscribe, persistor.getStatus);

/** Until the records have told the player's choice, the theme is the last one: a dark room stays dark. */
export function useStartTheme(): Theme {
  const name = useThemeName();
  const isKnown = useRecordsStatus() === 'rehydrated';
  useEffect(() => {
    if (isKnown) fastStore.set('theme', name);
  }, [isKnown, name]);
  return getThemeByName(isKnown ? name : (fastStore.get('theme') ?? name));
}
