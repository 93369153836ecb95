import { later, type Screens } from '@/navigation';

export const screens = {
  Hands: later,
  CreateHand: () => require('./create/CreateHandScreen').CreateHandScreen,
  HandEditor: () => require('./editor/HandEditorScreen').HandEditorScreen,
  ReplayHand: later,
  ExploitAnalysis: later,
  PublicHand: later,
  Players: () => require('./players/PlayerListScreen').PlayerListScreen,
  Player: () => require('./players/PlayerScreen').PlayerScreen,
} satisfies Screens;
