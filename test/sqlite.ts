/*
 * Puts Node's synchronous SQLite behind a promise-based handle, so a failing statement surfaces as
 * a rejection, not a direct throw.
 */
import { DatabaseSync } from 'node:sqlite';
import type { SqlHandle } from '../src/platform/record-store/types.ts';

/** Node's own SQLite, as the phone's half sees that of the phone. */
export function openSqlite(file: string, beforeEach?: (sql: string) => void): SqlHandle {
  const database = new DatabaseSync(file);
  return {
    exec: async (sql) => database.exec(sql),
    all: async (sql) => database.prepare(sql).all(),
    async transaction(statements) {
      database.exec('BEGIN');
      try {
        for (const [sql, values] of statements) {
          // Runs inside the try, so a hook that throws at the third statement undoes the first two
          // and rejects the transaction.
          beforeEach?.(sql);
          database.prepare(sql).run(...values);
        }
        database.exec('COMMIT');
      } catch (error) {
        database.exec('ROLLBACK');
        throw error;
      }
    },
  };
}
