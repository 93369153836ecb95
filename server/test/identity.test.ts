import assert from 'node:assert/strict';
import { once } from 'node:events';
import { test } from 'node:test';
import * as api from '../../src/api/operations.ts';
import type { Mail } from '../mailbox.ts';
import { device, post, server } from './device.ts';

/** The code in the link of the next e-mail. */
const nextCode = async () => {
  const [{ link }] = (await once(server.events, 'mail')) as [Mail];
  return new URL(link).searchParams.get('code');
};

const page = async (path: string, fields?: Record<string, string>) => {
  const body = fields && new URLSearchParams(fields);
  const response = await fetch(server.url + path, {
    method: body ? 'POST' : 'GET',
    body,
    redirect: 'manual',
  });
  return { status: response.status, location: response.headers.get('location'), text: await response.text() };
};

test('a password reset ends the older sessions and serves once', async () => {
  const { email, refreshToken } = await device();
  const again = await post('/identity/sign-up', { email: email.toUpperCase(), password: 'another' });
  assert.equal(again.error, 'email-already-in-use');
  assert.equal((await post('/identity/log-in', { email, password: 'wrong!' })).error, 'invalid-credential');

  const mailed = nextCode();
  await post('/identity/forgot-password', { email });
  const code = await mailed;
  assert.ok(code && (await page(`/identity/reset-password?code=${code}`)).text.includes(code));
  assert.equal((await page('/identity/reset-password', { code, password: 'changed' })).status, 200);
  const second = await post('/identity/reset-password', { code, password: 'again!!' });
  assert.equal(second.error, 'invalid-action-code');
  assert.equal((await post('/identity/refresh', { refreshToken })).error, 'user-token-expired');
  assert.equal((await post('/identity/log-in', { email, password: 'changed' })).status, 200);
});

test('the link of an e-mail verifies the address that it went to', async () => {
  const { headers, email } = await device();
  const account = async () => (await fetch(`${server.url}/identity/account`, { headers: headers() })).json();
  const first = nextCode();
  await post('/identity/send-verification', {}, headers());
  const code = await first;
  const second = nextCode();
  await post('/identity/change-email', { email: `new.${email}` }, headers());
  assert.equal((await page(`/identity/verify?code=${code}`)).status, 400);
  assert.equal((await account()).emailVerified, false);
  assert.equal((await page(`/identity/verify?code=${await second}`)).status, 200);
  assert.deepEqual([(await account()).emailVerified, (await account()).email], [true, `new.${email}`]);
});

test("the page in Google's place signs in, but not into an account with a password", async () => {
  const { email } = await device();
  const choose = async (address: string) => {
    const redirect = 'stackory://google';
    const { location } = await page('/identity/google', { email: address, name: 'Gina', redirect });
    const idToken = new URL(location!).searchParams.get('idToken');
    return post('/identity/log-in-with-google', { idToken });
  };
  const gina = await choose('gina@example.org');
  assert.deepEqual([gina.status, gina.emailVerified], [200, true]);
  assert.equal((await choose('gina@example.org')).uid, gina.uid);
  assert.equal((await choose(email)).error, 'account-exists-with-different-credential');
  assert.equal((await page('/identity/google?redirect=javascript:alert(1)')).status, 400);
});

test('only the account itself moves to another address, and takes everything along when it is deleted', async () => {
  const [ann, bob] = await Promise.all([device(), device()]);
  const move = { oldRelayEmail: ann.email, newRelayEmail: 'bob@private.example.org' };
  await assert.rejects(bob.send(api.UpdatePrivateRelayDocument, move), /Only the account itself/);
  const signedOut = await post('/graphql', {
    query: 'mutation ($input: UpdatePrivateRelayInput!) { updatePrivateRelay(input: $input) }',
    variables: { input: move },
  });
  assert.match(signedOut.errors[0].message, /sign in/);

  await ann.send(api.FollowUserDocument, { id: bob.id });
  await ann.send(api.CreatePostDocument, { text: 'Hello', imgUris: [], imgAspectRatios: [] });
  assert.equal((await bob.send(api.GetProfileDocument)).profile.followerCount, 1);
  await fetch(`${server.url}/identity/account`, { method: 'DELETE', headers: ann.headers() });
  assert.equal((await bob.send(api.GetProfileDocument)).profile.followerCount, 0);
  assert.deepEqual((await bob.send(api.InboxDocument, { limit: 9, offset: 0 })).inbox.messages, []);
  assert.deepEqual((await bob.send(api.PublicFeedDocument, { limit: 9, offset: 0 })).publicFeed, []);
  await assert.rejects(ann.send(api.GetProfileDocument), /sign in/);
});

test('requests share one refresh of an expired token and carry the headers', async () => {
  const ann = await device();
  ann.expire();
  await Promise.all([
    ann.send(api.UpdateProfileDocument, { bio: 'Hi' }),
    ann.send(api.UpdateProfileDocument, { handle: 'ann' }),
  ]);
  assert.equal(ann.refreshes(), 1);
  assert.equal((await ann.send(api.GetProfileDocument)).profile.bio, 'Hi');
  const { headers } = server.switches.requests.findLast(({ name }) => name === 'UpdateProfile')!;
  assert.equal((headers as Record<string, string>).os, 'android');
  assert.match((headers as Record<string, string>).authorization!, /^ey/);

  const bob = await device();
  await assert.rejects(bob.send(api.UpdateProfileDocument, { handle: 'Ann' }), /already taken/);
  const answer = await (await fetch(`${server.url}/username/available?username=ann`)).json();
  assert.deepEqual(answer, { available: false });
});
