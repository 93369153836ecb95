import { openDatabaseAsync } from 'expo-sqlite';
import { createSqlRecordStore } from './sql';
import type { RecordStore } from './types';

export const openRecordStore = (name: string): RecordStore =>
  createSqlRecordStore(async () => {
    const database = await openDatabaseAsync(`${name}.db`);
    // Also outlives a battery that dies right after a change.
    await database.execAsync('PRAGMA synchronous = FULL');
    return {
      exec: (sql) => database.execAsync(sql),
      all: (sql) => database.getAllAsync(sql),
      async transaction(statements) {
        const run = async () => {
          for (const [sql, values] of statements) await database.runAsync(sql, values);
        };
        // One statement, as nearly every save is, is a transaction of its own.
        await (statements.length > 1 ? database.withTransactionAsync(run) : run());
      },
    };
  });
