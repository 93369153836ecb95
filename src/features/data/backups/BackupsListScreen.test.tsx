import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { login } from '@/api/account';
import { AuthContextProvider } from '@/api/auth';
import { createBackup } from '@/api/backups';
import { aSession } from '@/domain/session/aSession';
import { db, documents, files } from '@/platform/cloud/double';
import { accounts } from '@/platform/identity/double';
import { forgetAccount, setOwner } from '@/state/accountLists';
import { setLastSyncedAt } from '@/state/device';
import { addSession, deleteSession, getSessions } from '@/state/sessions';
import { store } from '@/state/store';
import { navigation, renderInApp } from '../../../../test/render';
import { BackupsListScreen } from './BackupsListScreen';

const press = async (name: string | RegExp) => userEvent.click(await screen.findByRole('button', { name }));

beforeEach(async () => {
  documents.clear();
  store.dispatch(forgetAccount());
  navigation.goBack.mockClear();
  accounts.set('ann@example.org', 'secret');
  const { uid } = await login('ann@example.org', 'secret');
  store.dispatch(setOwner(uid));
  store.dispatch(setLastSyncedAt(1));
  store.dispatch(addSession(aSession()));
  await createBackup({ userId: uid, automaticBackup: false });
});
const open = () =>
  renderInApp(
    <AuthContextProvider>
      <BackupsListScreen />
    </AuthContextProvider>,
  );

test('a damaged backup changes nothing, and says so', async () => {
  for (const path of files.keys()) files.set(path, 'damaged');
  open();
  await press(/Sessions: 1/);
  await press('Restore Backup');
  await press('Restore');
  expect(await screen.findByText('Oops!')).toBeTruthy();
  expect(screen.queryByText('Restoring backup')).toBeNull();
  expect(getSessions(store.getState())).toHaveLength(1);
  expect(navigation.goBack).not.toHaveBeenCalled();
  await press('Ok');
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalledTimes(1));
});

test('a backup comes back without the latest changes of other devices only if the player wants that', async () => {
  store.dispatch(deleteSession(getSessions(store.getState())[0]!.id));
  open();
  for (const [answer, count] of [
    ['Cancel', 0],
    ['Restore', 1],
  ] as const) {
    await press(/Sessions: 1/);
    await press('Restore Backup');
    await press('Restore');
    await screen.findByText('Are you sure?');
    await press(answer);
    await waitFor(() => expect(screen.queryByText('Are you sure?')).toBeNull());
    await waitFor(() => expect(getSessions(store.getState())).toHaveLength(count));
  }
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalledTimes(1));
});

test('a list that could not be loaded can be asked for again', async () => {
  jest.spyOn(db, 'getAll').mockRejectedValueOnce(new Error('No network'));
  open();
  await press(/try again/i);
  expect(await screen.findByText(/Sessions: 1/)).toBeTruthy();
});
