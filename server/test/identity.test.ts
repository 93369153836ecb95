import assert from 'node:assert/strict';
import { EventEmitter, once } from 'node:events';
import { request } from 'node:http';
import { join } from 'node:path';
import { test } from 'node:test';
import * as api from '../../src/api/operations.ts';
import type { Context } from '../context.ts';
import { hash } from '../features/identity.ts';
import { checkWait, noteTry } from '../features/tries.ts';
import { deliverMails, type Mail } from '../mailbox.ts';
import { startServer } from '../server.ts';
import { device, post, server, until } from './device.ts';

/** The code in the link of the next e-mail, which leads to this server whatever the asker calls it. */
const nextCode = async () => {
  const [{ link }] = (await once(server.events, 'mail')) as [Mail];
  const url = new URL(link);
  assert.equal(url.origin, server.url);
  return url.searchParams.get('code');
};
/** `fetch` would write the right name. */
const postToHost = (host: string, path: string, body: object, headers = {}) =>
  request(server.url + path, { method: 'POST', headers: { ...headers, host } }).end(JSON.stringify(body));

const page = async (path: string, fields?: Record<string, string>) => {
  const body = fields && new URLSearchParams(fields);
  const response = await fetch(server.url + path, {
    method: body ? 'POST' : 'GET',
    body,
    redirect: 'manual',
  });
  return { status: response.status, location: response.headers.get('location'), text: await response.text() };
};

test('a password reset ends the older sessions at once, and serves once', async () => {
  const ann = await device();
  const { email, refreshToken } = ann;
  const phone = await device(email);
  const isListening = () => server.events.listenerCount(ann.id) > 0;
  phone.client.subscribe({ query: api.ChatUpdateDocument }).subscribe({ error: () => undefined });
  await until(isListening);
  await phone.send(api.UpdateDeviceTokensDocument, { token: 'stolen' });
  const again = await post('/identity/sign-up', { email: email.toUpperCase(), password: 'another' });
  assert.equal(again.error, 'email-already-in-use');
  assert.equal((await post('/identity/log-in', { email, password: 'wrong!' })).error, 'invalid-credential');

  const mailed = nextCode();
  postToHost('evil.example', '/identity/forgot-password', { email });
  const code = await mailed;
  assert.ok(code && (await page(`/identity/reset-password?code=${code}`)).text.includes(code));
  assert.equal((await page('/identity/reset-password', { code, password: 'changed' })).status, 200);
  const second = await post('/identity/reset-password', { code, password: 'again!!' });
  assert.equal(second.error, 'invalid-action-code');
  assert.equal((await post('/identity/refresh', { refreshToken })).error, 'user-token-expired');
  await assert.rejects(phone.send(api.InboxDocument, { limit: 9, offset: 0 }), /sign in/);
  await until(() => !isListening(), 'the end of the connection');
  assert.equal(server.sql.get`SELECT 1 FROM push_tokens WHERE token = 'stolen'`, undefined);
  assert.equal((await post('/identity/log-in', { email, password: 'changed' })).status, 200);
});

test('signing out ends what was handed out to that device, and nothing else', async () => {
  const tablet = await device();
  const phone = await device(tablet.email);
  const refresh = (refreshToken: string) => post('/identity/refresh', { refreshToken });
  const renewed = (await refresh(phone.refreshToken)).refreshToken;
  await post('/identity/sign-out', { refreshToken: renewed });
  const answers = await Promise.all([renewed, phone.refreshToken, tablet.refreshToken].map(refresh));
  assert.deepEqual(
    answers.map(({ error }) => error),
    ['user-token-expired', 'user-token-expired', undefined],
  );
});

test('who guesses passwords waits, longer each time', async ({ mock }) => {
  const { url, events, close } = await startServer();
  const ask = async (path: string, email: string, password?: string) => {
    const body = JSON.stringify({ email, password });
    const { error, message } = await (await fetch(url + path, { method: 'POST', body })).json();
    return error === 'too-many-requests' ? message : (error ?? 'welcome');
  };
  const logIn = (email: string, password: string) => ask('/identity/log-in', email, password);
  const now = mock.method(Date, 'now', () => 1_800_000_000_000);
  const wait = (seconds: number) => {
    const later = Date.now() + 1000 * seconds;
    now.mock.mockImplementation(() => later);
  };

  await ask('/identity/sign-up', 'ann@example.org', 'secret');
  await ask('/identity/sign-up', 'bob@example.org', 'secret');
  for (let tries = 0; tries < 5; tries++) await logIn('ann@example.org', 'wrong!');
  assert.equal(await logIn('ANN@example.org', 'secret'), 'welcome');

  const guesses = await Promise.all(Array.from({ length: 20 }, () => logIn('ann@example.org', 'wrong!')));
  assert.equal(guesses.filter((answer) => answer === 'invalid-credential').length, 6);
  assert.equal(await logIn('nobody@example.org', 'secret'), 'Too many tries. Please wait 15 seconds.');
  wait(15);
  assert.equal(await logIn('bob@example.org', 'secret'), 'welcome');
  assert.equal(await logIn('ann@example.org', 'wrong!'), 'invalid-credential');
  assert.equal(await logIn('ann@example.org', 'secret'), 'Too many tries. Please wait 30 seconds.');
  for (let tries = 0; tries < 5; tries++) {
    wait(15 * 60);
    await logIn('ann@example.org', 'wrong!');
  }
  assert.equal(await logIn('ann@example.org', 'secret'), 'Too many tries. Please wait 15 minutes.');

  const mails: Mail[] = [];
  events.on('mail', (mail) => mails.push(mail));
  for (const email of ['ann@example.org', 'nobody@example.org']) {
    for (let tries = 0; tries < 3; tries++)
      assert.equal(await ask('/identity/forgot-password', email), 'welcome');
  }
  assert.match(await ask('/identity/forgot-password', 'bob@example.org'), /15 seconds/);
  assert.equal(mails.length, 3);

  const code = new URL(mails[0]!.link).searchParams.get('code');
  const body = JSON.stringify({ code, password: 'changed' });
  await fetch(`${url}/identity/reset-password`, { method: 'POST', body });
  assert.equal(await logIn('ann@example.org', 'changed'), 'welcome');

  for (let tries = 0; tries < 9; tries++) {
    await logIn('nobody@example.org', 'wrong!');
    wait(15 * 60);
  }
  wait(60 * 60);
  assert.equal(await logIn('bob@example.org', 'wrong!'), 'invalid-credential');
  assert.equal(await logIn('bob@example.org', 'secret'), 'welcome');
  await close();
});

test('no stranger’s guesses keep the owner out, and those of many strangers are few', () => {
  const MINUTE = 60_000;
  const DAY = 24 * 60 * MINUTE;
  let time = 0;
  const isLetIn = (sender: string) => {
    const context = { sql: server.sql, sender, now: () => time } as Context;
    try {
      checkWait(context, 'log-in', 'owner@example.org');
      if (sender !== 'owner') noteTry(context, 'log-in', 'owner@example.org');
      return true;
    } catch {
      return false;
    }
  };
  /** How often a day's guesses get through, and how often the owner doesn't. */
  const guess = (strangers: number) => {
    let [guesses, refusals] = [0, 0];
    for (const end = time + DAY; time < end; time += 5 * MINUTE) {
      for (let each = 0; each < strangers; each++) guesses += Number(isLetIn(`stranger ${each}`));
      refusals += Number(!isLetIn('owner'));
    }
    return { guesses, refusals };
  };
  const alone = guess(1);
  assert.ok(alone.guesses > 90 && alone.guesses < 110 && !alone.refusals, JSON.stringify(alone));
  time += DAY;
  const { guesses } = guess(30);
  assert.ok(guesses < 1100, `${guesses} guesses`);
});

test('who sends many passwords at once keeps nobody else from signing in', async () => {
  const as = (sender: string) => ({ sender }) as Context;
  let done = 0;
  const many = Array.from({ length: 20 }, async () => {
    await hash(as('stranger'), 'secret');
    done += 1;
  });
  await hash(as('owner'), 'secret');
  assert.ok(done < 10, `after ${done} others`);
  await Promise.all(many);
});

test('an e-mail that can’t be kept ends nothing', () => {
  const events = new EventEmitter();
  deliverMails(events, join(import.meta.filename, 'mails'));
  events.emit('mail', { to: 'ann@example.org', subject: 'Hello', text: '', link: '' } satisfies Mail);
});

test('the link of an e-mail verifies the address that it went to', async () => {
  const { headers, email } = await device();
  const account = async () => (await fetch(`${server.url}/identity/account`, { headers: headers() })).json();
  const first = nextCode();
  postToHost('evil.example', '/identity/send-verification', {}, headers());
  const code = await first;
  const mailed = nextCode();
  await post('/identity/forgot-password', { email });
  const newPassword = { code: await mailed, password: 'changed' };
  const second = nextCode();
  await post('/identity/change-email', { email: `new.${email}` }, headers());
  assert.equal((await page(`/identity/verify?code=${code}`)).status, 400);
  assert.equal((await post('/identity/reset-password', newPassword)).error, 'invalid-action-code');
  assert.equal((await account()).emailVerified, false);
  assert.equal((await page(`/identity/verify?code=${await second}`)).status, 200);
  assert.deepEqual([(await account()).emailVerified, (await account()).email], [true, `new.${email}`]);
});

test("the page in Google's place signs in, but not into an account with a password", async () => {
  const { email } = await device();
  const choose = async (address: string) => {
    const fields = { redirect: 'stackory://google', state: 'question', nonce: 'once', name: 'Gina' };
    const { location } = await page('/identity/google', { email: address, ...fields });
    const answer = new URL(location!).searchParams;
    assert.equal(answer.get('state'), 'question');
    const idToken = answer.get('idToken');
    const foreign = await post('/identity/log-in-with-google', { idToken, nonce: 'another' });
    assert.equal(foreign.error, 'invalid-credential');
    return post('/identity/log-in-with-google', { idToken, nonce: 'once' });
  };
  const gina = await choose('gina@example.org');
  assert.deepEqual([gina.status, gina.emailVerified], [200, true]);
  assert.equal((await choose('gina@example.org')).uid, gina.uid);
  assert.equal((await choose(email)).error, 'account-exists-with-different-credential');

  // Nor into one that somebody else opened and moved to their address.
  const input = { oldRelayEmail: 'eve@example.org', newRelayEmail: 'zoe@example.org' };
  const query = 'mutation ($input: UpdatePrivateRelayInput!) { updatePrivateRelay(input: $input) }';
  for (const [owner, path, move] of [
    ['vic@example.org', '/identity/change-email', { email: 'vic@example.org' }],
    ['zoe@example.org', '/graphql', { query, variables: { input } }],
  ] as const) {
    const { idToken } = await choose('eve@example.org');
    const { status, errors } = await post(path, move, { authorization: `Bearer ${idToken}` });
    assert.deepEqual([status, errors], [200, undefined]);
    assert.equal((await choose(owner)).error, 'account-exists-with-different-credential');
  }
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
