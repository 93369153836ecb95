import assert from 'node:assert/strict';
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { after, beforeEach, test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { steps } from '../steps.ts';
import { openStore } from '../store.ts';

const folder = mkdtempSync(join(tmpdir(), 'store-'));
const file = join(folder, 'server.sqlite');
after(() => rmSync(folder, { recursive: true }));

/** Stores have borne this number since before there were steps. */
const FIRST_VERSION = 1796920433;

function keep(version: number) {
  const store = new DatabaseSync(file);
  store.exec(`${steps[0]}; PRAGMA user_version = ${version};
    INSERT INTO users (id, uid, email, password, created_at) VALUES ('ann', 'a', 'ann@example.org', 'p', 0);
    INSERT INTO documents VALUES ('ann', 'backups', 'b', '{}');`);
  store.close();
}

beforeEach(() => {
  for (const name of readdirSync(folder)) rmSync(join(folder, name));
});

test('accounts and their records come along when tables change', () => {
  keep(FIRST_VERSION);
  const later = [
    'ALTER TABLE documents ADD COLUMN size INTEGER NOT NULL DEFAULT 2',
    `CREATE TABLE new_users (id TEXT PRIMARY KEY, email TEXT NOT NULL) STRICT;
      INSERT INTO new_users SELECT id, email FROM users;
      DROP TABLE users;
      ALTER TABLE new_users RENAME TO users;`,
  ];
  for (const changes of [[], later.slice(0, 1), later, later])
    openStore(file, [...steps, ...changes]).close();
  const store = openStore(file, [...steps, ...later]);
  const rows = store.prepare('SELECT email, size FROM documents JOIN users ON users.id = user_id').all();
  assert.deepEqual(rows.map(Object.values), [['ann@example.org', 2]]);
  store.exec('DELETE FROM users');
  assert.equal(store.prepare('SELECT * FROM documents').get(), undefined);
  store.close();
});

test('a store that can’t be brought up to date stays as it is', () => {
  const stays = (tried: readonly string[], reason: RegExp) => {
    const before = readFileSync(file);
    assert.throws(() => openStore(file, tried), reason);
    assert.deepEqual([readdirSync(folder), readFileSync(file)], [['server.sqlite'], before]);
  };
  keep(FIRST_VERSION);
  stays([...steps, 'DELETE FROM users', 'DROP TABLE missing'], /stays as it is: no such table: missing\.$/);
  openStore(file, [...steps, 'DELETE FROM documents']).close();
  stays(steps, /newer version/);
  writeFileSync(file, 'The notes of an evening, which are no database at all.');
  stays(steps, /not a database/);
});

test('stores from before the steps are set aside, each under its own name', () => {
  for (const version of [-5, 7]) {
    keep(version);
    openStore(file).close();
    rmSync(file);
  }
  assert.deepEqual(readdirSync(folder), ['server.sqlite.old', 'server.sqlite.old2']);
});

test('of two first starts at one moment, one sets the old store aside, and both use the new one', async () => {
  keep(7);
  const holder = new DatabaseSync(file);
  holder.exec('BEGIN IMMEDIATE');
  const start = `import { openStore } from './server/store.ts';
    console.log('waits');
    openStore(${JSON.stringify(file)}).exec("INSERT INTO keys VALUES (x'00')");`;
  const starts = [1, 2].map(() => spawn(process.execPath, ['--input-type=module', '--eval', start]));
  const ends = starts.map((each) => once(each, 'exit'));
  await Promise.all(starts.map((each) => once(each.stdout, 'data')));
  await sleep(200);
  holder.close();
  assert.deepEqual(
    (await Promise.all(ends)).map(([code]) => code),
    [0, 0],
  );
  assert.deepEqual(readdirSync(folder), ['server.sqlite', 'server.sqlite.old']);
  assert.equal(openStore(file).prepare('SELECT count(*) AS count FROM keys').get()?.count, 2);
  const old = new DatabaseSync(`${file}.old`).prepare('SELECT email FROM users').get();
  assert.equal(old?.email, 'ann@example.org');
});

test('the first step stays as stores have taken it: a change is a step of its own', () => {
  const tables = openStore(':memory:', steps.slice(0, 1)).prepare('SELECT sql FROM sqlite_schema').all();
  assert.equal(createHash('sha1').update(JSON.stringify(tables)).digest('hex').slice(0, 8), '5695cbff');
});
