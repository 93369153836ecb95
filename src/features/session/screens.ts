import type { Screens } from '@/navigation';

export const screens = {
  Live: () => require('./SessionScreen').SessionScreen,
  Sessions: () => require('./SessionsScreen').SessionsScreen,
  Notepad: () => require('./notes/NotepadScreen').NotepadScreen,
  NoteScreen: () => require('./notes/NoteScreen').NoteScreen,
} satisfies Screens;
