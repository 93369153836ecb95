import { openDatabaseAsync } from 'expo-sqlite';
import { createSqlRecordStore } from './sql';
import type { RecordStore } from './types';

export const openRecordStore = (name: string): RecordStore =>
  createSqlRecordStore(async () => {
    const database = await openDatabaseAsync(`${name}.db`);
    return {
      exec: (sql) => database.execAsync(sql),
      all: (sql) => database.getAllAsync(sql),
      transaction: (statements) =>
        database.withExclusiveTransactionAsync(async (transaction) => {
          for (const [sql, values] of statements) await transaction.runAsync(sql, values);
        }),
    };
  });
