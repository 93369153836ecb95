/*
 * Ties the route names of the session forms to the components that show them. Each entry is a
 * function returning the component itself, not a rendered element, so the navigator decides when
 * to create it. The routes are imported as a type only: they check the keys at compile time and
 * add no import at run time.
 */
import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/session-forms';
import { CreateSessionScreen } from './create/CreateSessionScreen';
import { EditSessionScreen } from './edit/EditSessionScreen';
import { AddBreakScreen } from './events/AddBreakScreen';
import { AddChipsScreen } from './events/AddChipsScreen';
import { AddonScreen } from './events/AddonScreen';
import { BagScreen } from './events/BagScreen';
import { BountyScreen } from './events/BountyScreen';
import { CreatePostScreen } from './events/CreatePostScreen';
import { ExpenseScreen } from './events/ExpenseScreen';
import { FinishSessionScreen } from './events/FinishSessionScreen';
import { ManageStakingScreen } from './events/ManageStakingScreen';
import { ReEnterScreen } from './events/ReEnterScreen';
import { ShipItScreen } from './events/ShipItScreen';
import { VoiceRecordingScreen } from './voice/VoiceRecordingScreen';

/**
 * An imported screen is looked up when its function is called, not while this table is built,
 * which matters if a screen's own imports lead back here.
 */
export const screens: ScreensOf<keyof typeof routes> = {
  CreateSession: () => CreateSessionScreen,
  EditSession: () => EditSessionScreen,
  FinishSession: () => FinishSessionScreen,
  ShipIt: () => ShipItScreen,
  CreatePost: () => CreatePostScreen,
  ReEnter: () => ReEnterScreen,
  ManageStaking: () => ManageStakingScreen,
  AddChips: () => AddChipsScreen,
  Bounty: () => BountyScreen,
  Addon: () => AddonScreen,
  Bag: () => BagScreen,
  Expense: () => ExpenseScreen,
  // This key ends in `Screen`, unlike the others, and navigation has to use it exactly so.
  AddBreakScreen: () => AddBreakScreen,
  VoiceRecording: () => VoiceRecordingScreen,
};
