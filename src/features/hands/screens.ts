import { later, type Screens } from '@/navigation';

export const screens = {
  Hands: later,
  CreateHand: later,
  HandEditor: later,
  ReplayHand: later,
  ExploitAnalysis: later,
  PublicHand: later,
  Players: later,
  Player: later,
} satisfies Screens;
