/*
 * Checks that pausing a running session swaps the label of the button without replacing its
 * element, which would lose the focus.
 */
import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { aSession } from '@/domain/session/aSession';
import { addSession, getSessionById } from '@/state/sessions';
import { store, useAppSelector } from '@/state/store';
import { renderInApp } from '../../../test/render';
import { Shortcuts } from './Shortcuts';

/**
 * Reads the session from the store, so that the dispatched pause comes back as a new prop. The
 * session must be stored before this renders.
 */
const Stored = () => <Shortcuts session={useAppSelector((state) => getSessionById(state, 'running'))!} />;

test('the button that pauses a session keeps the focus while it turns into "Resume"', async () => {
  act(() => void store.dispatch(addSession(aSession({ id: 'running' }))));
  renderInApp(<Stored />);
  await userEvent.click(screen.getByRole('button', { name: 'Pause' }));
  // The click has focused "Pause", so this holds only if "Resume" is that same element.
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Resume' }));
});
