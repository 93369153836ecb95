import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { after, test } from 'node:test';
import { startServer } from '../server.ts';

const other = await startServer();
after(other.close);

for (const [asked, sentence] of [
  [{ PORT: new URL(other.url).port }, /^Port \d+ is taken\..+\n$/],
  [{ HOST: '192.0.2.1' }, /^HOST is 192\.0\.2\.1, which is no address of this machine\.\n$/],
  [{ SCENE: 'nobody' }, /^There is no scene "nobody"\..+\n$/],
  [{ STORE: '.' }, /^The store \. can't be opened.+\n$/],
] as const) {
  test(`a start ends with one sentence when it can't have its ${Object.keys(asked)}`, () => {
    const env = { ...process.env, STORE: ':memory:', ...asked };
    const { status, stderr } = spawnSync(process.execPath, ['server/main.ts'], { env, encoding: 'utf8' });
    assert.equal(status, 1);
    assert.match(stderr, sentence);
  });
}
