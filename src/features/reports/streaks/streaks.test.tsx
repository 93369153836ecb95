/*
 * Runs the two streak screens against the real store, with doubles for the camera and the media
 * library. The store is filled once before the tests: three weeks played, two missed and three
 * savers in hand. The first test spends savers and checks both the screen and the store, the
 * second saves a card and then makes the capture fail.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { getCurrentWeekNumber } from '@/domain/time';
import { camera } from '@/platform/capture/double';
import { saved } from '@/platform/media/double';
import { addStreakSaver, getUsedStreakSavers, setWeekStreaks, setWeeksStartOnMonday } from '@/state/settings';
import { store } from '@/state/store';
import { Notifier } from '@/ui/toast';
import { renderInApp } from '../../../../test/render';
import { ShareStreakScreen } from './ShareStreakScreen';
import { StreaksScreen } from './StreaksScreen';

const thisWeek = getCurrentWeekNumber();

beforeAll(() => {
  store.dispatch(setWeeksStartOnMonday(true));
  // The weeks five, four and three back form a streak of 3. The two weeks after them are missed,
  // so 2 of the 3 savers are needed and 1 is left.
  store.dispatch(setWeekStreaks([thisWeek - 5, thisWeek - 4, thisWeek - 3].map(String)));
  for (const id of ['first', 'second', 'third']) store.dispatch(addStreakSaver(id));
});

test('savers fill the missed weeks, and the streak goes on', async () => {
  renderInApp(<StreaksScreen />);
  expect(screen.getByText('You are on a streak of 3 weeks.')).toBeTruthy();
  expect(screen.getByText("You'll have 1 Streak Saver left.")).toBeTruthy();

  await userEvent.click(screen.getByRole('button', { name: 'Use 2 Streak Savers' }));
  // The 3 weeks played and the 2 filled ones count together. This week is still open, hence the
  // button to log a session.
  expect(screen.getByText('You are on a streak of 5 weeks.')).toBeTruthy();
  expect(screen.queryByText(/overdue/)).toBeNull();
  expect(screen.getByRole('button', { name: 'Log a Session' })).toBeTruthy();
  // Savers are spent in the order they were added, the first on the latest missed week. The third
  // stays unused and is not listed.
  expect(getUsedStreakSavers(store.getState())).toEqual([
    { id: 'first', usedInWeek: String(thisWeek - 1) },
    { id: 'second', usedInWeek: String(thisWeek - 2) },
  ]);
});

test('a card goes to the library, and a failure is told', async () => {
  renderInApp(
    <>
      <ShareStreakScreen />
      <Notifier />
    </>,
  );
  // Both cards have such a button, and the first belongs to the light card.
  const [button] = screen.getAllByRole('button', { name: 'Save without background' });
  await userEvent.click(button!);
  expect(button!.getAttribute('aria-disabled')).toBe('true');
  await screen.findByText('Image saved to library');
  expect(saved).toEqual([camera.picture]);
  // The toast appears before the flag is cleared, so the button may be enabled a little later.
  await waitFor(() => expect(button!.getAttribute('aria-disabled')).toBeNull());

  camera.picture = new Error('The view is gone');
  await userEvent.click(button!);
  await screen.findByText('Error saving image');
  // Still the one picture from before: the failed capture stored nothing.
  expect(saved).toHaveLength(1);
});
