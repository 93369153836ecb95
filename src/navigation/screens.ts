import type { ComponentType } from 'react';
import type { ScreenName, ScreenProps } from './routes';

/** The screens of these routes: `Live: () => LiveScreen`. A screen's modules load when it is first opened. */
export type ScreensOf<Names extends PropertyKey> = {
  [Name in Names & ScreenName]: () => ComponentType<ScreenProps<Name>> | undefined;
};

/** Stands for a screen that isn't built yet. */
export const later = () => undefined;

const waiting = new Set<string>();
/** The app tells once which screens it has. */
export function setScreens(screens: Partial<ScreensOf<ScreenName>>): void {
  for (const [name, load] of Object.entries(screens)) if (load === later) waiting.add(name);
}
/** Menus leave out what isn't built yet. */
export const isBuilt = (name: ScreenName): boolean => !waiting.has(name);
