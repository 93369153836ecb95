import assert from 'node:assert/strict';
import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { test } from 'node:test';
import * as api from '../../src/api/operations.ts';
import { type Device, device, server } from './device.ts';

test('an uploaded picture is public and cannot be replaced', async () => {
  const { send } = await device();
  const address = async () => {
    const photoId = 'avatar-00000000-0000-4000-8000-000000000000.jpeg';
    return (await send(api.GetSignedUploadUrlDocument, { photoId })).getSignedUploadUrl.url!;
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
  assert.equal(picture.headers.get('x-content-type-options'), 'nosniff');

  const part = async (range: string) => {
    const answer = await fetch(url.split('?')[0]!, { headers: { range: `bytes=${range}` } });
    return [answer.status, answer.headers.get('content-range'), await answer.text()];
  };
  assert.deepEqual(await Promise.all(['0-', '1-1', '1-99', '-2', '3-', 'x'].map(part)), [
    [206, 'bytes 0-2/3', 'one'],
    [206, 'bytes 1-1/3', 'n'],
    [206, 'bytes 1-2/3', 'ne'],
    [206, 'bytes 1-2/3', 'ne'],
    [416, 'bytes */3', ''],
    [200, null, 'one'],
  ]);
});

test('a film that is kept in pieces can be watched from anywhere', async () => {
  const film = Buffer.from(Uint8Array.from({ length: 2_500_000 }, (_, place) => place / 256));
  const photoId = 'story-00000000-0000-4000-8000-000000000000.mp4';
  const { url } = (await (await device()).send(api.GetSignedUploadUrlDocument, { photoId }))
    .getSignedUploadUrl;
  await fetch(url!, { method: 'PUT', body: film });
  for (const [from, to] of [
    [0, 2_499_999],
    [1_048_000, 2_098_000],
    [2_490_000, 2_490_000],
  ] as const) {
    const answer = await fetch(url!.split('?')[0]!, { headers: { range: `bytes=${from}-${to}` } });
    assert.equal(answer.headers.get('content-length'), String(to - from + 1));
    assert.ok(film.subarray(from, to + 1).equals(await answer.bytes()), `${from}-${to}`);
  }
});

test('a film above the limit is refused as too large', async () => {
  const photoId = 'post-00000000-0000-4000-8000-000000000000.mp4';
  const { url } = (await (await device()).send(api.GetSignedUploadUrlDocument, { photoId }))
    .getSignedUploadUrl;
  const upload = request(url!, { method: 'PUT', headers: { 'content-length': 201 * 1024 * 1024 } });
  upload.flushHeaders();
  const [answer] = (await once(upload, 'response')) as [IncomingMessage];
  assert.equal(answer.statusCode, 413);
  upload.destroy();
});

test('backups and exports belong to their user; whoever has the address may load a file', async () => {
  const [ann, bob] = await Promise.all([device(), device()]);
  const request = async (user: Device, method: string, path: string, body?: string) => {
    const response = await fetch(server.url + path, { method, body, headers: user.headers() });
    return response.ok ? response.json() : response.status;
  };
  const file = `/storage/backups/${encodeURIComponent(`${ann.uid}-2024-12-17T18:02:31.123Z.lz`)}`;
  assert.equal(await request(bob, 'PUT', file, 'mine'), 400);
  const { url } = await request(ann, 'PUT', file, 'packed');
  assert.deepEqual(await request(ann, 'GET', `${file}/address`), { url });
  assert.equal(await request(bob, 'GET', `${file}/address`), 400);
  assert.equal(await (await fetch(url)).text(), 'packed');
  assert.equal((await fetch(url.replace('key=', 'key=x'))).status, 404);

  const list = `/documents/users/${ann.uid}/backups-metadata`;
  for (const [id, timestamp] of [
    ['a', 9],
    ['b', 30],
    ['c', 10],
  ])
    await request(ann, 'PUT', `${list}/${id}`, JSON.stringify({ timestamp }));
  const newest = await request(ann, 'GET', `${list}?orderBy=timestamp&limit=1`);
  assert.deepEqual(newest, [{ id: 'b', data: { timestamp: 30 } }]);
  assert.equal(await request(bob, 'GET', list), 400);
  assert.equal(await request(bob, 'DELETE', `${list}/a`), 400);
  await request(ann, 'DELETE', `${list}/b`);
  assert.equal((await request(ann, 'GET', list)).length, 2);
});
