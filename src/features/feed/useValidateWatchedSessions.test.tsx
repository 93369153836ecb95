import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import { AuthContext, type AuthUser } from '@/api/auth';
import { sources } from '@/domain/sources';
import { setAppState } from '@/platform/app-state/double';
import { getWatchedSessions, watchSession } from '@/state/device';
import { store } from '@/state/store';
import { useValidateWatchedSessions } from './useValidateWatchedSessions';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const MINUTE = 60_000;
const watch = (sessionId: string) => store.dispatch(watchSession({ sessionId }));
const getIds = () => getWatchedSessions(store.getState()).map(({ sessionId }) => sessionId);

test('the server is asked every ten minutes, and only what it was asked about is forgotten', async () => {
  const asked: string[][] = [];
  let answer: (valid: string[] | undefined) => void = () => undefined;
  const link = new ApolloLink(
    ({ variables }) =>
      new Observable((observer) => {
        asked.push(variables.input.sessionIds);
        answer = (valid) => {
          if (!valid) return observer.error(new Error('offline'));
          observer.next({ data: { validateWatchedSessions: valid } });
          observer.complete();
        };
      }),
  );
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const user = { uid: 'ann' } as AuthUser;
  let time = sources.now();
  jest.spyOn(sources, 'now').mockImplementation(() => time);
  const returnAfter = async (minutes: number) => {
    time += minutes * MINUTE;
    await act(async () => setAppState('background'));
    await act(async () => setAppState('active'));
  };

  watch('ended');
  watch('running');
  renderHook(useValidateWatchedSessions, {
    wrapper: ({ children }) => (
      <AuthContext value={{ user, initializing: false }}>
        <ApolloProvider client={client}>{children}</ApolloProvider>
      </AuthContext>
    ),
  });
  await waitFor(() => expect(asked).toEqual([['running', 'ended']]));
  await act(async () => answer(undefined));
  await returnAfter(1);
  expect(asked).toHaveLength(2);

  watch('new');
  await act(async () => answer(['running', 'never watched']));
  expect(getIds()).toEqual(['new', 'running']);
  await returnAfter(9);
  expect(asked).toHaveLength(2);
  await returnAfter(2);
  expect(asked.slice(2)).toEqual([['new', 'running']]);
});
