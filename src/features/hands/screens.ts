import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/hands';
import { CreateHandScreen } from './create/CreateHandScreen';
import { HandEditorScreen } from './editor/HandEditorScreen';
import { HandsScreen } from './list/HandsScreen';
import { PlayerListScreen } from './players/PlayerListScreen';
import { PlayerScreen } from './players/PlayerScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Hands: () => HandsScreen,
  CreateHand: () => CreateHandScreen,
  HandEditor: () => HandEditorScreen,
  ReplayHand: later,
  ExploitAnalysis: later,
  PublicHand: later,
  Players: () => PlayerListScreen,
  Player: () => PlayerScreen,
};
