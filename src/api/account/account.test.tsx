import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { setAppState } from '@/platform/app-state/double';
import { files } from '@/platform/file-store/double';
import { google } from '@/platform/google-sign-in/double';
import { answers, requests } from '@/platform/http/double';
import { accounts } from '@/platform/identity/double';
import { setFcmToken } from '@/state/device';
import { store } from '@/state/store';
import { getApolloClient } from '../apollo';
import { AuthContextProvider, getAccessToken, useAuthContext } from '../auth';
import { useProfile } from '../profile';
import { isUserNameAvailable, login, signInWithGoogle } from '.';
import { logout } from './leave';

/** What the server answers to an operation; without an answer there is no network. */
const server: Record<string, unknown> = {};
const sent: [operation: string, token?: string][] = [];
const fields = `id firebaseId email emailVerified name nickname bio city country avatarUrl handle twitterHandle
  instagramHandle twitchHandle youtubeHandle hendonMobUrl gpiUrl followerCount followingCount company`;
const nothing = Object.fromEntries(fields.split(/\s+/).map((name) => [name, null]));
const ann = { ...nothing, __typename: 'Profile', id: '1', handle: 'ann' };

beforeEach(() => {
  sent.length = 0;
  accounts.set('ann@example.org', 'secret');
  globalThis.fetch = jest.fn(async (_url, { body, headers }) => {
    const { operationName } = JSON.parse(body);
    sent.push([operationName, headers.authorization]);
    if (!server[operationName]) throw new TypeError('No network');
    const text = JSON.stringify({ data: server[operationName] });
    return { ok: true, status: 200, headers: new Headers(), text: async () => text };
  }) as never;
});

const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={getApolloClient()}>
    <AuthContextProvider>{children}</AuthContextProvider>
  </ApolloProvider>
);

test('signing out ends all that was the account’s, also without a network', async () => {
  server.GetProfile = { profile: ann };
  const { result } = renderHook(() => ({ ...useAuthContext(), profile: useProfile().data?.profile }), {
    wrapper,
  });
  await waitFor(() => expect(result.current).toMatchObject({ user: null, initializing: false }));
  expect(sent).toEqual([]);

  await act(() => login('ann@example.org', 'secret'));
  await waitFor(() => expect(result.current.profile?.handle).toBe('ann'));
  expect(result.current.user?.email).toBe('ann@example.org');
  setAppState('background');
  expect(files.get('apollo-cache')).toContain('"handle":"ann"');

  const token = getAccessToken();
  const { settingsId } = store.getState().settings;
  store.dispatch(setFcmToken('device-token'));
  delete server.GetProfile;
  // Pressed twice.
  await act(() => Promise.all([logout(), logout()]));
  expect(sent.slice(1)).toEqual([
    ['UpdateDeviceTokens', token],
    ['Sync', token],
  ]);
  await waitFor(() => expect(result.current).toMatchObject({ user: null, profile: undefined }));
  expect(store.getState().settings.settingsId).not.toBe(settingsId);
  await waitFor(() => expect(files.has('apollo-cache')).toBe(false));
  expect(getApolloClient().cache.extract()).toEqual({});
});

test('with a hint, no other Google account signs in', async () => {
  google.account = { idToken: 't', email: 'bob@example.org' };
  await expect(signInWithGoogle('ann@example.org')).rejects.toThrow('Please sign in with ann@example.org.');
  expect(getAccessToken()).toBeUndefined();
  google.account = undefined;
  expect(await signInWithGoogle()).toBeUndefined();
});

test('a username is free when the server says so', async () => {
  const url = `${location.origin}/username/available?username=a%26b`;
  answers.set(url, { available: true });
  expect([await isUserNameAvailable(''), await isUserNameAvailable('a&b')]).toEqual([false, true]);
  expect(requests).toEqual([{ url, options: undefined }]);
  await expect(isUserNameAvailable('c')).rejects.toThrow('No connection');
});
