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
      // Nobody else uses this connection, and its calls come one after the other.
      transaction: (statements) =>
        database.withTransactionAsync(async () => {
          for (const [sql, values] of statements) await database.runAsync(sql, values);
        }),
    };
  });
