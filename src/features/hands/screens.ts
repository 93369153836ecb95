/*
 * Ties the names of the hand routes to the components that draw them. The routes are imported as a
 * type alone, so this table depends on their names without loading that module at runtime.
 */
import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/hands';
import { ExploitAnalysisScreen } from './analysis/ExploitAnalysisScreen';
import { CreateHandScreen } from './create/CreateHandScreen';
import { HandEditorScreen } from './editor/HandEditorScreen';
import { HandsScreen } from './list/HandsScreen';
import { PlayerListScreen } from './players/PlayerListScreen';
import { PlayerScreen } from './players/PlayerScreen';
import { PublicHandScreen } from './public/PublicHandScreen';
import { HandReplayerScreen } from './replay/HandReplayerScreen';

/**
 * Each entry is a function that returns the component, not the component itself. The imports above
 * have loaded the modules by then.
 */
export const screens: ScreensOf<keyof typeof routes> = {
  Hands: () => HandsScreen,
  CreateHand: () => CreateHandScreen,
  HandEditor: () => HandEditorScreen,
  ReplayHand: () => HandReplayerScreen,
  ExploitAnalysis: () => ExploitAnalysisScreen,
  PublicHand: () => PublicHandScreen,
  Players: () => PlayerListScreen,
  Player: () => PlayerScreen,
};
