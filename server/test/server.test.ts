import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { after, test } from 'node:test';
import { createApiClient, createTokenSource } from '../../src/api/client.ts';
import * as api from '../../src/api/operations.ts';
import { startServer } from '../server.ts';

const server = await startServer({ test: true });
after(() => server.close());

async function post(path: string, body: object) {
  const response = await fetch(server.url + path, { method: 'POST', body: JSON.stringify(body) });
  return { status: response.status, ...(await response.json()) };
}

/** A device of a new account, or another one of an account that exists. */
async function device(email = `${randomUUID()}@example.org`) {
  const account = { email, password: 'secret' };
  const signedUp = await post('/identity/sign-up', account);
  let { idToken, refreshToken, uid } =
    signedUp.status === 200 ? signedUp : await post('/identity/log-in', account);
  let refreshes = 0;
  const deviceId = randomUUID();
  const client = createApiClient({
    version: '1.0.0',
    getEndpoint: () => `${server.url}/graphql`,
    getHeaders: () => ({ appversion: '1.0.0', os: 'android', deviceId }),
    log: () => undefined,
    getToken: createTokenSource(
      () => idToken,
      async () => {
        refreshes += 1;
        return (await post('/identity/refresh', { refreshToken })).idToken;
      },
    ),
  });
  const { data } = await client.query({ query: api.GetProfileDocument });
  return {
    client,
    email,
    uid,
    refreshToken,
    id: data!.profile.id,
    refreshes: () => refreshes,
    expire() {
      idToken = `.${btoa(JSON.stringify({ exp: 1 }))}.`;
    },
    async sync(input: Partial<api.SyncInput>) {
      const whole = {
        lastSyncedAt: 0,
        newLastSyncedAt: Date.now(),
        sessions: [],
        hands: [],
        players: [],
        packages: [],
        ...input,
      };
      const { data } = await client.mutate({
        mutation: api.SyncDocument,
        variables: { input: whole },
        fetchPolicy: 'no-cache',
      });
      return data!.sync;
    },
  };
}

test('a password reset ends the older sessions and serves once', async () => {
  const { email, refreshToken } = await device();
  assert.equal(
    (await post('/identity/sign-up', { email: email.toUpperCase(), password: 'another' })).error,
    'email-already-in-use',
  );
  assert.equal((await post('/identity/log-in', { email, password: 'wrong!' })).error, 'invalid-credential');
  const mail = once(server.events, 'mail');
  await post('/identity/forgot-password', { email });
  const [{ code }] = await mail;
  assert.equal((await post('/identity/reset-password', { code, password: 'changed' })).status, 200);
  assert.equal(
    (await post('/identity/reset-password', { code, password: 'again!!' })).error,
    'invalid-action-code',
  );
  assert.equal((await post('/identity/refresh', { refreshToken })).error, 'user-token-expired');
  assert.equal((await post('/identity/log-in', { email, password: 'changed' })).status, 200);
});

test('requests share one refresh of an expired token and carry the headers', async () => {
  const ann = await device();
  ann.expire();
  const update = (input: api.UpdateProfileInput) =>
    ann.client.mutate({ mutation: api.UpdateProfileDocument, variables: { input } });
  await Promise.all([update({ bio: 'Hi' }), update({ handle: 'ann' })]);
  assert.equal(ann.refreshes(), 1);
  assert.equal((await ann.client.query({ query: api.GetProfileDocument })).data?.profile.bio, 'Hi');
  const { headers } = server.switches.requests.findLast(({ name }) => name === 'UpdateProfile')!;
  assert.equal((headers as Record<string, string>).os, 'android');
  assert.match((headers as Record<string, string>).authorization!, /^ey/);

  const bob = await device();
  const taken = bob.client.mutate({
    mutation: api.UpdateProfileDocument,
    variables: { input: { handle: 'Ann' } },
  });
  await assert.rejects(taken, /already taken/);
  assert.deepEqual(await (await fetch(`${server.url}/username/available?username=ann`)).json(), {
    available: false,
  });
});

test('two devices of a user exchange records', async () => {
  const session = (lastUpdatedAt: number, data: string) => ({
    id: 's',
    lastUpdatedAt,
    data,
    public: false,
    showOnProfile: false,
  });
  const texts = ({ sessions }: api.SyncMutation['sync']) => sessions.map(({ data }) => data);
  const settings = (settingsId: string, notepad: string) => ({
    settingsId,
    notepad,
    lastUpdatedAt: Date.now(),
  });

  const phone = await device();
  const tablet = await device(phone.email);
  const first = await phone.sync({
    newLastSyncedAt: 10,
    sessions: [session(5, 'a')],
    settings: settings('phone', 'kept'),
  });
  assert.deepEqual([first.newLastSyncedAt, first.sessions, first.settings], [10, [], null]);

  // A new device gets everything; its default settings replace nothing. Its clock may be years ahead.
  const fresh = await tablet.sync({ newLastSyncedAt: 9e12, settings: settings('tablet', '') });
  assert.deepEqual(
    [texts(fresh), fresh.settings?.settingsId, fresh.settings?.notepad],
    [['a'], 'phone', 'kept'],
  );

  await tablet.sync({ lastSyncedAt: 9e12, newLastSyncedAt: 9e12, settings: settings('phone', 'changed') });
  assert.equal((await phone.sync({ lastSyncedAt: 10, newLastSyncedAt: 10 })).settings?.notepad, 'changed');

  // A change made with the record in view wins whatever the clocks say; of two blind ones the later wins.
  await tablet.sync({ lastSyncedAt: 9e12, newLastSyncedAt: 9e12 + 1, sessions: [session(4, 'b')] });
  assert.deepEqual(
    texts(await phone.sync({ lastSyncedAt: 10, newLastSyncedAt: 20, sessions: [session(3, 'c')] })),
    ['b'],
  );
  // The answer was lost, so the phone asks again from where it stood.
  assert.deepEqual(
    texts(await phone.sync({ lastSyncedAt: 10, newLastSyncedAt: 30, sessions: [session(25, 'd')] })),
    [],
  );
  assert.deepEqual(texts(await tablet.sync({ lastSyncedAt: 9e12 + 1, newLastSyncedAt: 9e12 + 2 })), ['d']);
  assert.deepEqual(texts(await tablet.sync({ lastSyncedAt: 9e12 + 2 })), []);
  assert.deepEqual(texts(await (await device()).sync({})), []);
});

test('a message reaches the other member and nobody else', async () => {
  const [ann, bob, eve] = await Promise.all([device(), device(), device()]);
  for (const { id } of [ann, bob]) server.sql.run`INSERT INTO chat_members VALUES ('1', ${id})`;
  const heard: string[] = [];
  const listen = ({ client }: typeof ann, name: string) =>
    client.subscribe({ query: api.ChatUpdateDocument }).subscribe(({ data }) => {
      const update = data!.chatUpdate;
      heard.push(
        `${name} ${update.__typename === 'NewMessageUpdate' ? update.newMessage.text : update.changedMessage.text}`,
      );
    });
  const subscriptions = [listen(ann, 'ann'), listen(bob, 'bob'), listen(eve, 'eve')];
  const until = async (condition: () => boolean) => {
    while (!condition()) await new Promise((done) => setTimeout(done, 10));
  };
  await until(() => [ann, bob, eve].every(({ id }) => events(id) === 1));

  const send = ({ client }: typeof ann) =>
    client.mutate({
      mutation: api.SendMessageDocument,
      variables: { input: { chatId: '1', text: 'Hello' } },
    });
  const edit = ({ client }: typeof ann, messageId: string) =>
    client.mutate({ mutation: api.EditMessageDocument, variables: { input: { messageId, text: 'Hi' } } });
  const { data } = await send(ann);
  await edit(ann, data!.sendMessage.id);
  await until(() => heard.length > 1);
  assert.deepEqual(heard, ['bob Hello', 'bob Hi']);
  await assert.rejects(edit(bob, data!.sendMessage.id), /Only its sender/);
  await assert.rejects(send(eve), /not a member/);

  for (const subscription of subscriptions) subscription.unsubscribe();
  await until(() => events(bob.id) === 0);
});
const events = (id: string) => server.events.listenerCount(id);

test('an uploaded picture is public and cannot be replaced', async () => {
  const { client } = await device();
  const address = async () => {
    const input = { photoId: `avatar-00000000-0000-4000-8000-000000000000.jpeg` };
    return (await client.mutate({ mutation: api.GetSignedUploadUrlDocument, variables: { input } })).data!
      .getSignedUploadUrl.url!;
  };
  const put = async (url: string, body: string) =>
    (await fetch(url, { method: 'PUT', body, headers: { 'content-type': 'image/jpeg' } })).status;
  server.switches.disturbNext('PUT /files/:name', { status: 503 });
  const url = await address();
  assert.equal(await put(url, 'one'), 503);
  assert.equal(await put(url.replace('avatar', 'post'), 'one'), 403);
  assert.equal(await put(url, 'one'), 200);
  assert.equal(await put(await address(), 'two'), 409);
  const picture = await fetch(url.split('?')[0]!);
  assert.deepEqual([await picture.text(), picture.headers.get('content-type')], ['one', 'image/jpeg']);
});

test('the next operation of a name can be delayed or fail', async () => {
  const { client } = await device();
  const query = (context = {}) =>
    client.query({ query: api.GetProfileDocument, fetchPolicy: 'network-only', context });
  await post('/test/disturb-next', { name: 'GetProfile', answer: { errors: [{ message: 'Out of order' }] } });
  await assert.rejects(query(), /Out of order/);
  await post('/test/disturb-next', { name: 'GetProfile', delay: 200 });
  await assert.rejects(query({ timeout: 50 }), /Timeout/);
  assert.ok((await query()).data);
});

test('administrators alone may look up an account; the switches exist in test mode alone', async () => {
  const { client, id, sync, email } = await device();
  await sync({ sessions: [{ id: 'x', lastUpdatedAt: 1, data: '{}', public: false, showOnProfile: false }] });
  const look = () =>
    client.query({ query: api.IdentifyUserBySessionIdDocument, variables: { input: { sessionId: 'x' } } });
  await assert.rejects(look(), /Only administrators/);
  server.sql.run`UPDATE users SET admin = 1 WHERE id = ${id}`;
  assert.equal((await look()).data?.identifyUserBySessionId?.email, email);

  const other = await startServer();
  assert.equal((await fetch(`${other.url}/test/requests`)).status, 404);
  await other.close();
});
