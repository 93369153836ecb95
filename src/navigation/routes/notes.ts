/*
 * Places the notepad in two tabs, and the note editor without a back swipe.
 */
import { noSwipe, toolPage, within } from './stacks';

export const routes = {
  Notepad: toolPage(),
  NoteScreen: within(
    'Root',
    'SettingsStack',
  )<{
    title?: string;
    note: string;
    onChange?: (note: string) => void;
    placeholder?: string;
    hideMenu?: boolean;
    hideClockButton?: boolean;
  }>(noSwipe),
};
