/*
 * Runs the identity service with a mocked `ask` in the server's place and the double of `secrets`
 * as its storage. Each test gives `ask` a usual answer; a `mock…Once` call replaces it for one
 * request, in the order of queueing. How often `ask` was called then tells whether a token was
 * renewed or the one at hand was used.
 */
import { RequestError } from '../http/types';
import { secrets } from '../secrets/double';
import { createIdentity } from './service';

/**
 * Times are in seconds since 1970: 1 has long passed, so such a token must be renewed before use,
 * while 9e9 lies far ahead.
 */
const token = (exp: number, iat?: number) => `.${btoa(JSON.stringify({ exp, iat }))}.`;
const account = { uid: 'u', email: 'ann@example.org', emailVerified: false, createdAt: 0 };
const log = { warn: jest.fn() };

test('a sign-in outlives restarts and lost connections, until the service ends it', async () => {
  const ask = jest.fn(async (): Promise<unknown> => ({ ...account, idToken: token(1), refreshToken: 'r' }));
  // This instance is dropped after the log-in. The next one can know the user from `secrets`
  // alone, as after a restart.
  await createIdentity({ ask, secrets, log }).logIn('ann@example.org', 'secret');

  const auth = createIdentity({ ask, secrets, log });
  const news = jest.fn();
  auth.subscribe(news);
  expect(auth.getState()).toEqual({ user: null, initializing: true });
  // Lets the promises that are already waiting finish, among them the reading of the stored
  // sign-in.
  await new Promise(process.nextTick);
  expect(auth.getState()).toMatchObject({ user: { uid: 'u' }, initializing: false });

  // A lost connection says nothing about the sign-in: the caller gets the error, but the user
  // stays.
  ask.mockRejectedValueOnce(new RequestError('network-request-failed', 'No connection.'));
  await expect(auth.getIdToken()).rejects.toThrow('No connection.');
  expect(auth.getState().user).not.toBeNull();

  ask.mockResolvedValueOnce({ ...account, idToken: token(9e9), refreshToken: 'r2' });
  // Two callers at once share one renewal. With the log-in and the failed attempt that makes three
  // requests; separate renewals would make four.
  expect(await Promise.all([auth.getIdToken(), auth.getIdToken()])).toEqual([token(9e9), token(9e9)]);
  expect(ask).toHaveBeenCalledTimes(3);
  // Renewing a token is no news to subscribers, as the user stays the same.
  expect(news).toHaveBeenCalledTimes(1);

  ask.mockResolvedValueOnce({ ...account, emailVerified: true });
  await auth.reload();
  expect(auth.getState().user?.emailVerified).toBe(true);
});

test('a session that the service ended signs out; one that was left meanwhile stays left', async () => {
  const ask = jest.fn(async (): Promise<unknown> => ({ ...account, idToken: token(1), refreshToken: 'r' }));
  const auth = createIdentity({ ask, secrets, log });
  await auth.logIn('ann@example.org', 'secret');
  // Not awaited, so that the sign-out overtakes the renewal. Its late answer must bring back
  // neither the user nor the stored sign-in.
  const refresh = auth.getIdToken();
  await auth.signOut();
  // The renewal is awaited first in the list, so the state and `secrets` are read after its answer
  // has come in.
  expect([await refresh, auth.getState().user, await secrets.get('identity')]).toEqual([
    undefined,
    null,
    null,
  ]);

  await auth.logIn('ann@example.org', 'secret');
  // Unlike a lost connection, this code ends the sign-in: the caller gets the error, and both user
  // and token are gone.
  ask.mockRejectedValueOnce(new RequestError('user-token-expired', 'Please sign in again.'));
  await expect(auth.getIdToken()).rejects.toThrow('sign in again');
  expect([auth.getState().user, auth.getCachedIdToken()]).toEqual([null, undefined]);
});

test('a token that the server refuses before its time is renewed, which shows whether the sign-in has ended', async () => {
  const ask = jest.fn(async (): Promise<unknown> => ({ ...account, idToken: token(9e9), refreshToken: 'r' }));
  const auth = createIdentity({ ask, secrets, log });
  await auth.logIn('ann@example.org', 'secret');
  // By its expiry the token is still good, so the refusal is the one reason to renew it. `reload`
  // fails all the same, and the last request is then "refresh".
  ask.mockRejectedValueOnce(new RequestError('unauthenticated', 'Please sign in.'));
  await expect(auth.reload()).rejects.toThrow('Please sign in.');
  expect([ask.mock.lastCall, await auth.getIdToken()]).toMatchObject([['refresh', {}], token(9e9)]);

  // A token other than the current one starts no request: the count stays at log-in, reload and
  // refresh.
  auth.renew('an older token');
  expect(ask).toHaveBeenCalledTimes(3);
  ask.mockRejectedValueOnce(new RequestError('user-token-expired', 'Please sign in again.'));
  auth.renew(auth.getCachedIdToken());
  // The renewal was not awaited, so its failure needs a moment to reach the state.
  await new Promise(process.nextTick);
  expect(auth.getState().user).toBeNull();
});

test('an account whose deletion was not answered is gone if its sign-in has ended', async () => {
  const ask = jest.fn(async (): Promise<unknown> => ({ ...account, idToken: token(9e9), refreshToken: 'r' }));
  const auth = createIdentity({ ask, secrets, log });
  await auth.logIn('ann@example.org', 'secret');
  const lost = new RequestError('network-request-failed', 'No connection.');
  // Just the deletion fails here. The request after it gets the usual answer, which shows that the
  // sign-in still holds, so the error is passed on.
  ask.mockRejectedValueOnce(lost);
  await expect(auth.deleteAccount()).rejects.toThrow(lost);
  expect(auth.getState().user).not.toBeNull();

  ask.mockRejectedValueOnce(lost);
  // Answers the check that follows the lost deletion. An ended sign-in means that the account is
  // gone, so `deleteAccount` succeeds.
  ask.mockRejectedValueOnce(new RequestError('user-token-expired', 'Please sign in again.'));
  await auth.deleteAccount();
  expect(auth.getState().user).toBeNull();
});

test('what was asked in the name of one user is not sent in that of the next', async () => {
  const ask = jest.fn(async (): Promise<unknown> => ({ ...account, idToken: token(1), refreshToken: 'r' }));
  const auth = createIdentity({ ask, secrets, log });
  await auth.logIn('ann@example.org', 'secret');
  // Holds back the answer to Ann's renewal until Bob has logged in.
  const { promise, resolve } = Promise.withResolvers();
  ask.mockReturnValueOnce(promise);
  const late = auth.getIdToken();
  ask.mockResolvedValueOnce({ ...account, uid: 'bob', idToken: token(9e9), refreshToken: 'b' });
  await auth.logIn('bob@example.org', 'secret');
  resolve({ ...account, idToken: token(9e9), refreshToken: 'r' });
  // Ann's caller gets no token at all, not even Bob's, and her late answer leaves his sign-in
  // alone.
  expect([await late, await auth.getIdToken()]).toEqual([undefined, token(9e9)]);
});

test.each([-7, 0, 5])('a token lasts an hour on a device whose clock is wrong by %i hours', async (hours) => {
  // The server's time. The token is issued at 20:00 and expires at 21:00, whatever the device
  // shows.
  const start = Date.parse('2025-06-01T20:00Z');
  // At 5 hours ahead the device shows 01:00, and by the expiry alone the token would be dead on
  // arrival. At 7 behind it shows 13:00 and would keep the token for eight hours. What counts is
  // the span from `iat` to `exp`, measured from the log-in.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start + hours * 3_600_000);
  const hour = token(start / 1000 + 3600, start / 1000);
  const ask = jest.fn(async (): Promise<unknown> => ({ ...account, idToken: hour, refreshToken: 'r' }));
  const auth = createIdentity({ ask, secrets, log });
  await auth.logIn('ann@example.org', 'secret');
  // `Date.now()` is the mocked clock, so this is 3,599 seconds after the log-in and the token
  // still serves. One second more makes the full 3,600, and it is renewed.
  clock.mockReturnValue(Date.now() + 3_599_000);
  await auth.getIdToken();
  expect(ask).toHaveBeenCalledTimes(1);
  clock.mockReturnValue(Date.now() + 1000);
  await auth.getIdToken();
  expect(ask).toHaveBeenCalledTimes(2);
  clock.mockRestore();
});
