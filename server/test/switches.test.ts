import assert from 'node:assert/strict';
import { test } from 'node:test';
import * as api from '../../src/api/operations.ts';
import { startServer } from '../server.ts';
import { device, post, server } from './device.ts';

test('the next operation of a name can be delayed or fail', async () => {
  const { client } = await device();
  const query = (context = {}) =>
    client.query({ query: api.GetProfileDocument, fetchPolicy: 'network-only', context });
  await post('/test/disturb-next', { name: 'GetProfile', answer: { errors: [{ message: 'Out of order' }] } });
  await assert.rejects(query(), /Out of order/);
  await post('/test/disturb-next', { name: 'GetProfile', delay: 200 });
  await assert.rejects(query({ timeout: 50 }), /No connection/);
  assert.ok((await query()).data);
});

test('administrators alone may look up an account; the switches exist in test mode alone', async () => {
  const { send, id, sync, email } = await device();
  await sync({ sessions: [{ id: 'x', lastUpdatedAt: 1, data: '{}', public: false, showOnProfile: false }] });
  const look = () => send(api.IdentifyUserBySessionIdDocument, { sessionId: 'x' });
  await assert.rejects(look(), /Only administrators/);
  server.sql.run`UPDATE users SET admin = 1 WHERE id = ${id}`;
  assert.equal((await look()).identifyUserBySessionId?.email, email);

  const other = await startServer();
  assert.equal((await fetch(`${other.url}/test/requests`)).status, 404);
  await other.close();
});
