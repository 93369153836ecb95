import type { ComponentType } from 'react';
import type {
  BankrollStackRoutes,
  CalendarStackRoutes,
  ChatStackRoutes,
  ChipCountTableStackRoutes,
  HomeStackRoutes,
  MyScheduleStackRoutes,
  PublicHandStackRoutes,
  RootRoutes,
  SettingsStackRoutes,
  StakingPackageStackRoutes,
  StatsStackRoutes,
  TableDrawStackRoutes,
  ToolsStackRoutes,
} from './routes';

type Routes = RootRoutes &
  StatsStackRoutes &
  HomeStackRoutes &
  MyScheduleStackRoutes &
  ToolsStackRoutes &
  SettingsStackRoutes &
  BankrollStackRoutes &
  StakingPackageStackRoutes &
  TableDrawStackRoutes &
  ChipCountTableStackRoutes &
  PublicHandStackRoutes &
  CalendarStackRoutes &
  ChatStackRoutes & { FAQ: undefined; StakingIntro: undefined };

/** Every route but those that hold a navigator. A name shows the same screen in every stack that has it. */
export type ScreenName = Exclude<keyof Routes, 'Main' | `${string}Stack`>;

/**
 * An area's screens by route: `LoginScreen: () => require('./LoginScreen').LoginScreen`. A screen's modules load
 * when it is first opened.
 */
export type Screens = {
  // biome-ignore lint/suspicious/noExplicitAny: each screen is given the parameters of its own route.
  [Name in ScreenName]?: () => ComponentType<any> | undefined;
};

/** Stands for a screen that isn't built yet. */
export const later = () => undefined;

const waiting = new Set<string>();
/** The app tells once which screens it has. */
export function setScreens(screens: Screens): void {
  for (const [name, load] of Object.entries(screens)) if (load === later) waiting.add(name);
}
/** Menus leave out what isn't built yet. */
export const isBuilt = (name: ScreenName): boolean => !waiting.has(name);
