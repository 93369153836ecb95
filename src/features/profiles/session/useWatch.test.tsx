/*
 * Tests useWatch with a link that holds its answer back until the test releases it, so that the
 * signed-in player can change in between. The first set checks that a late answer reaches the
 * watched list only for the player who pressed; the second that a refused permission stops
 * watching but not leaving.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { AuthContext, type AuthUser } from '@/api/auth';
import type { PublicSessionFragmentFragment as PublicSession } from '@/api/operations';
import { auth } from '@/platform/identity';
import { getWatchedSessions } from '@/state/device';
import { store } from '@/state/store';
import { useWatch } from './useWatch';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The hook is rendered outside a navigator, where the real useNavigation throws.
  useNavigation: () => ({}),
}));
jest.mock('./useNotificationPermission', () => ({
  useNotificationPermission: () => ({ request: async () => mockIsAllowed }),
}));
/**
 * Read only when request runs, so a test can set it beforehand. The name has to start with mock,
 * or jest won't let the lifted factory above use it. The last tests leave it false, so one added
 * after them must set it anew.
 */
let mockIsAllowed = true;

/** The bell of a session, and what answers its presses. */
function open() {
  // All tests share one store, and the first case leaves s1 in its list.
  store.dispatch({ type: 'LOGOUT' });
  let answer: (() => void) | undefined;
  const link = new ApolloLink(
    () =>
      new Observable((observer) => {
        // Set once the mutation reaches the link, which is how isAsked knows that a request went
        // out.
        answer = () => {
          observer.next({
            data: { setWatchSession: { __typename: 'PublicSession', id: 's1', isWatching: true } },
          });
          observer.complete();
        };
      }),
  );
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const { result } = renderHook(useWatch, {
    wrapper: ({ children }) => (
      <AuthContext value={{ user: { uid: 'ann' } as AuthUser, initializing: false }}>
        <ApolloProvider client={client}>
          <Provider store={store}>{children}</Provider>
        </ApolloProvider>
      </AuthContext>
    ),
  });
  return {
    press: (isWatching: boolean) =>
      act(async () => result.current.onWatchPressed({ id: 's1', isWatching } as PublicSession)),
    isAsked: () => answer !== undefined,
    answer: () => act(async () => answer!()),
  };
}

test.each([
  ['a player who stays', 'ann', ['s1']],
  ['a player who signed out', undefined, []],
  ['the next player', 'bob', []],
])('a late answer counts for %s', async (_, uid, watched) => {
  const { press, answer } = open();
  await press(false);
  const user = uid ? ({ uid } as AuthUser) : null;
  // The hook still has ann from the context while this reports another player or nobody, the very
  // difference that hasLeft looks for.
  jest.spyOn(auth, 'getState').mockReturnValue({ user, initializing: false });
  await answer();
  expect(getWatchedSessions(store.getState()).map(({ sessionId }) => sessionId)).toEqual(watched);
});

test.each([
  ['watch', false, false],
  ['leave', true, true],
])('who refuses notifications can %s a session: %s', async (_, isWatching, expected) => {
  mockIsAllowed = false;
  const { press, isAsked } = open();
  await press(isWatching);
  expect(isAsked()).toBe(expected);
});
