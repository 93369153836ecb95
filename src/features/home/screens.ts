/*
 * Loads the home screen's module only when its entry is called.
 */
import type { Screens } from '@/navigation';

export const screens = { Home: () => require('./HomeScreen').HomeScreen } satisfies Screens;
