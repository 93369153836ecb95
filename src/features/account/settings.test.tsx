/*
 * Tests the settings pages by pressing their buttons and typing into their fields, then reads the
 * outcome from the store, the navigation mock or the doubles for identity and permissions. The
 * pages run with the app's real store, so a test that needs certain data adds it first.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { login } from '@/api/account';
import { AuthContextProvider } from '@/api/auth';
import { aSession } from '@/domain/session/aSession';
import { accounts, auth } from '@/platform/identity/double';
import { device } from '@/platform/permissions/double';
import { getAllLocations } from '@/state/lists';
import { addSession, getSessions } from '@/state/sessions';
import { getHandsPerHour } from '@/state/settings';
import { store } from '@/state/store';
import { navigation, renderInApp } from '../../../test/render';
import { CalendarSettingsScreen } from './CalendarSettingsScreen';
import { EditLocationsScreen } from './names/EditNamesScreen';
import { ProfileScreen } from './ProfileScreen';
import { ResetAppScreen } from './ResetAppScreen';
import { SettingsScreen } from './SettingsScreen';
import { StatisticsSettingsScreen } from './StatisticsSettingsScreen';

const press = async (name: string | RegExp) => userEvent.click(await screen.findByRole('button', { name }));

test('a row leads to its page, and asks for an account where that is needed', async () => {
  renderInApp(<SettingsScreen />);
  await press('Backups');
  await press('Edit venues');
  // Nobody is signed in here, so the backups lead to the login, while the venues can be edited
  // without an account.
  expect(navigation.navigate.mock.calls).toEqual([['LoginScreen'], ['EditLocationsScreen']]);
});

test('“Delete Permanently” ends the account itself', async () => {
  accounts.set('ann@example.org', 'secret');
  await login('ann@example.org', 'secret');
  // Only watches the call; the double still deletes the account, which the last expectation relies
  // on.
  const ended = jest.spyOn(auth, 'deleteAccount');
  renderInApp(
    <AuthContextProvider>
      <ProfileScreen />
    </AuthContextProvider>,
  );
  await press('More options');
  await press('Delete my account');
  await press('Delete Permanently');
  // The page goes back after the deletion and not before, so what follows can be checked without
  // more waiting.
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalled());
  expect(ended).toHaveBeenCalledTimes(1);
  expect(auth.getState().user).toBeNull();
});

test('a venue that sessions use can’t be deleted, and is renamed with them', async () => {
  // Two sessions at Aria, one at Rio and one without a venue.
  for (const [id, location] of [
    ['a', 'Aria'],
    ['b', 'Aria'],
    ['c', 'Rio'],
    ['d', ''],
  ] as const) {
    store.dispatch(addSession(aSession({ id, location })));
  }
  renderInApp(<EditLocationsScreen />);
  await press(/^Aria/);
  // Aria is in use, so this brings up only a notice to close with Ok, and the venue can be picked
  // again afterwards.
  await press('Delete');
  await press('Ok');
  await press(/^Aria/);
  await press('Rename');
  await userEvent.type(await screen.findByRole('textbox', { name: 'Rename to:' }), 'Rio');
  // The label counts the two sessions at Aria. As Rio exists already, they join the one there,
  // which makes the three expected below.
  await press('Rename & update 2 sessions');
  expect(screen.getByRole('button', { name: /^Rio/ }).textContent).toBe('Rio3 sessions');
  expect(getSessions(store.getState()).map(({ location }) => location)).toEqual(['Rio', 'Rio', 'Rio', '']);
  // Aria has left the list and Rio appears once, although it was there before the rename. Bellagio
  // belongs to none of the sessions added above.
  expect(getAllLocations(store.getState())).toEqual(['', 'Bellagio', 'Rio']);
});

// Each row holds the typed text, the stored number and what the field then shows. The space drops
// out of '4 5', and '030' loses its leading zero. '0' gives 27 in both places, while 'many' leaves
// the field empty with 27 in the store.
test.each([
  ['4 5', 45, '45'],
  ['0', 27, '27'],
  ['030', 30, '30'],
  ['many', 27, ''],
])('hands per hour: "%s" stores %s', async (text, stored, shown) => {
  // Undoes what the case before has stored. `void` drops the dispatched action, since `act`
  // expects its callback to return nothing or a promise.
  act(() => void store.dispatch({ type: 'RESET' }));
  renderInApp(<StatisticsSettingsScreen />);
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'Hands per hour' });
  await userEvent.clear(field);
  await userEvent.type(field, text);
  expect([getHandsPerHour(store.getState()), field.value]).toEqual([stored, shown]);
});

test('the calendar is asked for as long as the system asks', async () => {
  // The system refuses for good at the first press, which brings up no notice of the app's own.
  // The second press can't ask again and offers the system's settings instead, hence one question
  // and one opening.
  device.answer = 'blocked';
  renderInApp(<CalendarSettingsScreen />);
  await press('Allow calendar access');
  expect(screen.queryByText('Calendar Access Needed')).toBeNull();
  await press('Allow calendar access');
  await press('Open Settings');
  expect([device.timesAsked, device.timesSettingsOpened]).toEqual([1, 1]);
});

test('a wipe can’t be asked for before its warning was read', async () => {
  jest.useFakeTimers();
  store.dispatch(addSession(aSession({ id: 'e' })));
  renderInApp(<ResetAppScreen />);
  // The limit is exact: after 2999 ms the button is still missing, and one more makes it 3000 and
  // brings it up.
  act(() => jest.advanceTimersByTime(2999));
  expect(screen.queryByRole('button', { name: 'Reset App' })).toBeNull();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.getByRole('button', { name: 'Reset App' })).toBeTruthy();
});
