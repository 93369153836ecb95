import { later, type Screens } from '@/navigation';

export const screens = {
  Live: later,
  Sessions: later,
  Notepad: later,
  NoteScreen: later,
} satisfies Screens;
