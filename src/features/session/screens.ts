import { later, type Screens } from '@/navigation';

export const screens = {
  Live: () => require('./SessionScreen').SessionScreen,
  Sessions: () => require('./SessionsScreen').SessionsScreen,
  Notepad: later,
  NoteScreen: later,
} satisfies Screens;
