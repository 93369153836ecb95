import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/notes';
import { NotepadScreen } from './NotepadScreen';
import { NoteScreen } from './NoteScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Notepad: () => NotepadScreen,
  NoteScreen: () => NoteScreen,
};
