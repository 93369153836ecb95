import { existsSync, mkdirSync, renameSync, rmSync } from 'node:fs';
import { dirname } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { steps as allSteps } from './steps.ts';
import { cutForOthers } from './texts.ts';

/** The version of a store that has taken the first step: a hash of its tables, from before there were steps. */
const FIRST = 1796920433;

/** How many steps the store has taken. Still older stores bear hashes far from the first, and have taken none. */
function countSteps(database: DatabaseSync): number | undefined {
  if (!database.prepare('SELECT 1 FROM sqlite_schema').get()) return 0;
  const count = Number(database.prepare('PRAGMA user_version').get()?.user_version) - FIRST + 1;
  return count > 0 && count < 1000 ? count : undefined;
}

/** Empties a store from before the steps, of which the copy is kept under its own name. */
function setAside(database: DatabaseSync, file: string, copy: string) {
  let name = `${file}.old`;
  for (let n = 2; existsSync(name); n += 1) name = `${file}.old${n}`;
  renameSync(copy, name);
  const parts = database.prepare(
    "SELECT type, name FROM sqlite_schema WHERE type IN ('table', 'view') AND name NOT LIKE 'sqlite_%'",
  );
  for (const { type, name } of parts.all()) database.exec(`DROP ${type} "${name}"`);
}

/** Takes the steps that the store lacks, all or none. None where it is from before the steps and can't be emptied yet. */
function takeSteps(database: DatabaseSync, steps: readonly string[], empty?: () => void): boolean {
  database.exec('BEGIN IMMEDIATE');
  const taken = countSteps(database);
  if (taken === undefined) {
    if (!empty) {
      database.exec('ROLLBACK');
      return false;
    }
    empty();
  }
  if (taken && taken > steps.length) throw new Error('it belongs to a newer version of Stackory');
  for (const step of steps.slice(taken)) database.exec(step);
  database.exec(`PRAGMA user_version = ${FIRST + steps.length - 1}; COMMIT`);
  return true;
}

/** With today's tables, whichever the store had. If it can't be brought there it stays as it is. */
export function openStore(file: string, steps = allSteps): DatabaseSync {
  let database: DatabaseSync | undefined;
  try {
    if (file !== ':memory:') mkdirSync(dirname(file), { recursive: true });
    // With foreign keys, a step that makes a table anew would delete all that refers to the old one.
    database = new DatabaseSync(file, { timeout: 5000, enableForeignKeyConstraints: false });
    database.function('cut_for_others', { deterministic: true }, (data) => cutForOthers(String(data)));
    if (!takeSteps(database, steps)) {
      // The file keeps its place: another start may be waiting for it, and finds today's tables there.
      const copy = `${file}.${process.pid}`;
      database.prepare('VACUUM INTO ?').run(copy);
      takeSteps(database, steps, () => setAside(database!, file, copy));
      rmSync(copy, { force: true });
    }
    database.exec('PRAGMA foreign_keys = ON');
    return database;
  } catch (error) {
    if (database?.isOpen) database.close();
    throw new Error(`The store ${file} can't be opened and stays as it is: ${(error as Error).message}.`);
  }
}
