import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { AuthContext, type AuthUser } from '@/api/auth';
import { aSession } from '@/domain/session/aSession';
import { addSession, getSessionById } from '@/state/sessions';
import { store } from '@/state/store';
import { Button } from '@/ui/buttons';
import { renderInApp } from '../../../test/render';
import { SessionPermissionModalProvider, useSessionPermissionModal } from './SessionPermissionModal';

const user: AuthUser = { uid: 'ann', email: 'ann@example.org', emailVerified: true, metadata: {} };
const session = aSession({ id: 'restricted', public: true, followerWhitelist: ['bob', 'cleo'] });
const read = () => {
  const {
    public: isPublic,
    showOnProfile,
    followerWhitelist,
  } = getSessionById(store.getState(), session.id)!;
  return { isPublic, showOnProfile, followerWhitelist };
};

const Opener = () => {
  const { showSessionPermissionModal } = useSessionPermissionModal();
  return <Button text="Share" onPress={() => showSessionPermissionModal({ session })} />;
};

test('without an answer the chosen followers stay, and a choice that was cancelled is forgotten', async () => {
  store.dispatch(addSession(session));
  renderInApp(
    <AuthContext value={{ user, initializing: false }}>
      <SessionPermissionModalProvider>
        <Opener />
      </SessionPermissionModalProvider>
    </AuthContext>,
  );
  const press = async (name: string | RegExp, role = 'button') =>
    userEvent.click(await screen.findByRole(role, { name, hidden: true }));

  await press('Share');
  await press(/Everyone/, 'radio');
  await press('Cancel');
  await press('Share');
  await userEvent.click(screen.getByTestId('backdrop'));
  expect(read()).toEqual({ isPublic: true, showOnProfile: false, followerWhitelist: ['bob', 'cleo'] });

  await press('Share');
  await press(/Just Me/, 'radio');
  await press('Done');
  expect(read()).toEqual({ isPublic: false, showOnProfile: false, followerWhitelist: [] });
});
