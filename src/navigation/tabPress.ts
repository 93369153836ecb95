import { createContext } from 'react';
import { sources } from '@/domain/sources';

const TAB_KEYS = ['stats', 'feed', 'home', 'calendar', 'tools'] as const;
type TabKey = (typeof TAB_KEYS)[number];

/** What screens keep clear of the tab bar. */
export const TAB_BAR_HEIGHT = 56;

export const indexToTab = (position: number): TabKey => TAB_KEYS[position] ?? 'home';

/** How a screen learns that the tab it is in was pressed again. */
interface TabPressRegistry {
  registerTabPressListener(tab: TabKey, callback: () => void): string;
  unregisterTabPressListener(id: string): void;
  fireTabPressEvent(tab: TabKey): void;
}

export function createTabPressRegistry(): TabPressRegistry {
  const listeners = new Map<string, { tab: TabKey; callback: () => void }>();
  return {
    registerTabPressListener(tab, callback) {
      const id = sources.newId();
      listeners.set(id, { tab, callback });
      return id;
    },
    unregisterTabPressListener: (id) => void listeners.delete(id),
    fireTabPressEvent(tab) {
      for (const listener of [...listeners.values()]) if (listener.tab === tab) listener.callback();
    },
  };
}

export const TabBarContext = createContext<TabPressRegistry>({
  registerTabPressListener: () => '',
  unregisterTabPressListener: () => undefined,
  fireTabPressEvent: () => undefined,
});
