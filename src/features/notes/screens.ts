import type { Screens } from '@/navigation';

export const screens = {
  Notepad: () => require('./NotepadScreen').NotepadScreen,
  NoteScreen: () => require('./NoteScreen').NoteScreen,
} satisfies Screens;
