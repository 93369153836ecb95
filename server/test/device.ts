import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { after } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { createApiClient } from '../../src/api/client.ts';
import * as api from '../../src/api/operations.ts';
import { aSession } from '../../src/domain/session/aSession.ts';
import type { Session } from '../../src/domain/session/types.ts';
import { createTokenSource } from '../../src/platform/identity/tokens.ts';
import { startServer } from '../server.ts';

export const server = await startServer({ test: true });
after(() => server.close());

export async function post(path: string, body: object, headers = {}) {
  const response = await fetch(server.url + path, { method: 'POST', body: JSON.stringify(body), headers });
  return { status: response.status, ...(await response.json()) };
}

export const until = async (condition: () => boolean, what = 'it'): Promise<void> => {
  for (let tries = 0; !condition(); tries++) {
    assert.ok(tries < 1000, `waited in vain for ${what}`);
    await sleep(10);
  }
};

export type Device = Awaited<ReturnType<typeof device>>;

/** A device of a new account, or another one of an account that exists. */
export async function device(email = `${randomUUID()}@example.org`, url = server.url) {
  const account = { email, password: 'secret' };
  const signedUp = await post('/identity/sign-up', account);
  let { idToken, refreshToken, uid } =
    signedUp.status === 200 ? signedUp : await post('/identity/log-in', account);
  let refreshes = 0;
  const deviceId = randomUUID();
  const client = createApiClient({
    version: '1.0.0',
    getEndpoint: () => `${url}/graphql`,
    getSubscriptionEndpoint: () => `${url.replace('http', 'ws')}/graphql`,
    getHeaders: () => ({ appversion: '1.0.0', os: 'android', deviceId }),
    log: () => undefined,
    getToken: createTokenSource(
      () => ({ idToken }),
      async () => {
        refreshes += 1;
        return (await post('/identity/refresh', { refreshToken })).idToken;
      },
    ),
  });

  type Query<Data, Variables> = { __apiType?: (variables: Variables) => Data };
  /** Sends an operation past the cache and answers its data; fails with the server's message. */
  async function send<Data, Variables>(
    operation: Query<Data, Variables>,
    input?: Variables extends { input?: infer Input } ? Input : never,
  ): Promise<Data> {
    const document = operation as Parameters<typeof client.query>[0]['query'];
    const isQuery = document.definitions.some((node) => 'operation' in node && node.operation === 'query');
    const options = { variables: { input }, fetchPolicy: 'no-cache' } as const;
    const { data } = isQuery
      ? await client.query({ query: document, ...options })
      : await client.mutate({ mutation: document, ...options });
    return data as Data;
  }

  const { profile } = await send(api.GetProfileDocument);
  return {
    client,
    send,
    email,
    uid,
    refreshToken,
    id: profile.id,
    refreshes: () => refreshes,
    /** For the plain HTTP paths. */
    headers: () => ({ authorization: `Bearer ${idToken}` }),
    expire() {
      idToken = `.${btoa(JSON.stringify({ exp: 1 }))}.`;
    },
    async sync(input: Partial<api.SyncInput>) {
      const run = { lastSyncedAt: 0, newLastSyncedAt: Date.now() };
      const nothing = { sessions: [], hands: [], players: [], packages: [] };
      return (await send(api.SyncDocument, { ...run, ...nothing, ...input })).sync;
    },
  };
}

/** As the app sends a record. */
export const toRecord = (record: { id: string }) => ({
  id: record.id,
  lastUpdatedAt: Date.now(),
  data: JSON.stringify(record),
});

export const toSession = (session: Session) => ({
  ...toRecord(session),
  public: !!session.public,
  showOnProfile: !!session.showOnProfile,
  followerWhitelist: session.followerWhitelist,
});

/** Answers the id of a new session, which has reached the server. */
export async function play(player: Device, fields: Partial<Session>) {
  const session = aSession({ id: randomUUID(), ...fields });
  await player.sync({ sessions: [toSession(session)] });
  return session.id;
}
