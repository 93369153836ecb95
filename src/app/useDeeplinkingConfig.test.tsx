import { AuthContext, type AuthUser } from '@/api/auth';
import { receiveMessage } from '@/platform/push/double';
import { blockUserId } from '@/state/settings';
import { store } from '@/state/store';
import { showInAppNotification } from '@/ui/toast';
import { renderInApp } from '../../test/render';
import { useDeeplinkingConfig } from './useDeeplinkingConfig';

jest.mock('@/ui/toast', () => ({ showInAppNotification: jest.fn() }));

function App() {
  useDeeplinkingConfig();
  return null;
}

test('what blocked players do pops up only where it is business with them', () => {
  store.dispatch(blockUserId('cleo'));
  renderInApp(
    <AuthContext value={{ user: { uid: 'ann' } as AuthUser, initializing: false }}>
      <App />
    </AuthContext>,
  );
  receiveMessage({ body: 'A post', data: { subjectId: 'bob' } });
  receiveMessage({ body: 'A blocked post', data: { subjectId: 'cleo' } });
  receiveMessage({ body: 'A report', data: { subjectId: 'cleo', packageId: 'p' } });
  receiveMessage({ body: 'A message', data: { chatId: 'c' } });
  const shown = jest.mocked(showInAppNotification).mock.calls.map(([{ message }]) => message);
  expect(shown).toEqual(['A post', 'A report', 'A message']);
});
