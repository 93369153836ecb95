import { later, type Screens } from '@/navigation';

export const screens = {
  Live: () => require('./SessionScreen').SessionScreen,
  Sessions: later,
  Notepad: later,
  NoteScreen: later,
} satisfies Screens;
