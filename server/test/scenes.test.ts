import assert from 'node:assert/strict';
import { test } from 'node:test';
import { playScene } from '../scenes/index.ts';
import { BOB } from '../scenes/players.ts';
import { finish, openPhone, openWorld, pass } from './phones.ts';

test('a device that signs in finds nothing to complete in the sessions of a scene', async () => {
  const world = openWorld();
  await playScene('staking', world);
  const read = () =>
    world.sql.all`SELECT kind, data FROM records WHERE user_id = ${BOB} ORDER BY kind, id`.map((row) => ({
      ...row,
    }));
  const brought = read();
  const phone = await openPhone({ ...world, viewer: BOB, deviceId: 'new' }, () => 0);
  await finish(phone.syncWithServer());
  await pass(3000);
  assert.equal(phone.getState().bankrolls.bankrolls.length, 1);
  assert.deepEqual(read(), brought);
});
