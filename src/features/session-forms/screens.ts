import { later, type Screens } from '@/navigation';

export const screens = {
  CreateSession: () => require('./create/CreateSessionScreen').CreateSessionScreen,
  EditSession: later,
  FinishSession: later,
  ShipIt: later,
  CreatePost: later,
  ReEnter: later,
  ManageStaking: later,
  AddChips: later,
  Bounty: later,
  Addon: later,
  Bag: later,
  Expense: later,
  AddBreakScreen: later,
  VoiceRecording: () => require('./voice/VoiceRecordingScreen').VoiceRecordingScreen,
} satisfies Screens;
