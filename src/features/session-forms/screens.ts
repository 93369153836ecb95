import type { Screens } from '@/navigation';

export const screens = {
  CreateSession: () => require('./create/CreateSessionScreen').CreateSessionScreen,
  EditSession: () => require('./edit/EditSessionScreen').EditSessionScreen,
  FinishSession: () => require('./events/FinishSessionScreen').FinishSessionScreen,
  ShipIt: () => require('./events/ShipItScreen').ShipItScreen,
  CreatePost: () => require('./events/CreatePostScreen').CreatePostScreen,
  ReEnter: () => require('./events/ReEnterScreen').ReEnterScreen,
  ManageStaking: () => require('./events/ManageStakingScreen').ManageStakingScreen,
  AddChips: () => require('./events/AddChipsScreen').AddChipsScreen,
  Bounty: () => require('./events/BountyScreen').BountyScreen,
  Addon: () => require('./events/AddonScreen').AddonScreen,
  Bag: () => require('./events/BagScreen').BagScreen,
  Expense: () => require('./events/ExpenseScreen').ExpenseScreen,
  AddBreakScreen: () => require('./events/AddBreakScreen').AddBreakScreen,
  VoiceRecording: () => require('./voice/VoiceRecordingScreen').VoiceRecordingScreen,
} satisfies Screens;
