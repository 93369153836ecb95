import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { getNotepad, setNotepad } from '@/state/settings';
import { store } from '@/state/store';
import { renderInApp } from '../../../test/render';
import { NotepadScreen } from './NotepadScreen';

test('what another device writes while the notepad is open stays there', async () => {
  store.dispatch(setNotepad('+50'));
  const { unmount } = renderInApp(<NotepadScreen />);
  act(() => void store.dispatch(setNotepad('+50\n-20')));
  await userEvent.type(screen.getByRole('textbox'), '\n+50');
  unmount();
  expect(getNotepad(store.getState())).toBe('+50\n-20\n+50');
});
