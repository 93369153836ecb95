import { NavigationContext } from '@react-navigation/native';
import { act, cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { AuthContext, type AuthUser } from '@/api/auth';
import { sources } from '@/domain/sources';
import { tracked } from '@/platform/analytics/double';
import { blockUserId, getHasSeenFeedOnboarding, getInstallEpoch } from '@/state/settings';
import { store } from '@/state/store';
import { Header } from './Header';
import { HomeScreen } from './HomeScreen';

/** What the server has said so far. */
let mockAnswers: Record<string, object> = {};
function mockQuery(name: string) {
  return ({ skip }: { skip?: boolean }) => ({
    data: skip ? undefined : mockAnswers[name],
    refetch: async () => undefined,
  });
}
jest.mock('@/api/operations', () => ({
  useGetProfileQuery: mockQuery('profile'),
  useInboxQuery: mockQuery('inbox'),
  useChatsQuery: mockQuery('chats'),
  useHomeTabQuery: mockQuery('homeTab'),
  useUserScheduleQuery: mockQuery('schedule'),
  useGetProfileLazyQuery: () => [async () => undefined],
}));

const navigation = { navigate: jest.fn(), isFocused: () => true, addListener: () => () => undefined };
const ann: AuthUser = { uid: 'ann', email: 'ann@example.org', emailVerified: true, metadata: {} };

function start(page: ReactNode, user: AuthUser | null, answers: Record<string, object> = {}) {
  cleanup();
  navigation.navigate.mockClear();
  mockAnswers = answers;
  render(
    <Provider store={store}>
      <AuthContext value={{ user, initializing: false }}>
        <NavigationContext value={navigation as never}>{page}</NavigationContext>
      </AuthContext>
    </Provider>,
  );
}

test('only a new installation is led to the way in, and counts as one once', () => {
  const installedAt = getInstallEpoch(store.getState());
  sources.now = () => installedAt + 3 * 60_000;
  start(<HomeScreen />, null);
  expect(navigation.navigate).toHaveBeenCalledWith('LoginScreenOnboarding');
  expect(tracked).toEqual([['START_UP'], ['FIRST_START_UP']]);

  start(<HomeScreen />, ann);
  expect(navigation.navigate).not.toHaveBeenCalled();
  sources.now = () => installedAt + 3 * 60_000 + 1;
  start(<HomeScreen />, null);
  expect(navigation.navigate).not.toHaveBeenCalled();
  expect(tracked.slice(2)).toEqual([['START_UP'], ['START_UP']]);
});

test('the header greets the player and tells what is unread', async () => {
  start(<Header />, ann);
  await userEvent.click(screen.getByText('Loading...'));
  expect(navigation.navigate).not.toHaveBeenCalled();

  start(<Header />, ann, {
    profile: { profile: { handle: 'ann', followingCount: 0 } },
    inbox: { inbox: { messages: [{ read: true }, { read: false }] } },
    chats: { chats: [{ unreadCount: 3 }, { unreadCount: 0 }, { unreadCount: 1 }] },
  });
  await userEvent.click(screen.getByText('@ann'));
  expect(navigation.navigate).toHaveBeenCalledWith('PublicProfileScreen', { handle: 'ann' });
  expect(screen.getByRole('button', { name: 'Inbox, unread messages' })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Messages, 2 unread' })).toBeTruthy();
  expect(getHasSeenFeedOnboarding(store.getState())).toBe(false);

  act(() => void store.dispatch(blockUserId('cleo')));
  start(<Header />, ann, {
    profile: { profile: { handle: 'ann', followingCount: 1 } },
    inbox: { inbox: { messages: [{ read: false, subjectUser: { id: 'cleo' } }] } },
  });
  expect(screen.getByRole('button', { name: 'Inbox' })).toBeTruthy();
  expect(getHasSeenFeedOnboarding(store.getState())).toBe(true);
});
