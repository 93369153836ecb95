import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, renameSync } from 'node:fs';
import { dirname } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { features } from './features/index.ts';

const tables = [
  'CREATE TABLE IF NOT EXISTS keys (key BLOB NOT NULL) STRICT;',
  ...features.map((feature) => feature.tables ?? ''),
].join('\n');
const version = createHash('sha1').update(tables).digest().readInt32BE(0);

/** A store with other tables than today's is set aside as "….old", and a new one begins. */
export function openStore(file: string): DatabaseSync {
  if (existsSync(file)) {
    const old = new DatabaseSync(file);
    const stored = old.prepare('PRAGMA user_version').get()?.user_version;
    old.close();
    if (stored !== version) renameSync(file, `${file}.old`);
  }
  if (file !== ':memory:') mkdirSync(dirname(file), { recursive: true });
  const database = new DatabaseSync(file);
  database.exec(`${tables} PRAGMA user_version = ${version};`);
  return database;
}
