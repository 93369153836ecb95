import { DatabaseSync } from 'node:sqlite';
import { createSqlRecordStore } from './sql';

test('rows are put and removed together, or not at all', async () => {
  const database = new DatabaseSync(':memory:');
  let killAfter = Number.POSITIVE_INFINITY;
  const store = createSqlRecordStore(async () => ({
    exec: async (sql) => database.exec(sql),
    all: async (sql) => database.prepare(sql).all(),
    async transaction(statements) {
      database.exec('BEGIN');
      try {
        for (const [sql, values] of statements) {
          if (killAfter-- === 0) throw new Error('killed');
          database.prepare(sql).run(...values);
        }
        database.exec('COMMIT');
      } catch (error) {
        database.exec('ROLLBACK');
        throw error;
      }
    },
  }));

  await store.write(
    [
      ['a', '1'],
      ['b', '2'],
    ],
    [],
  );
  await store.write([['b', '3']], ['a']);
  expect(await store.readAll()).toEqual([['b', '3']]);

  killAfter = 1;
  await expect(
    store.write(
      [
        ['b', '4'],
        ['c', '5'],
      ],
      [],
    ),
  ).rejects.toThrow('killed');
  expect(await store.readAll()).toEqual([['b', '3']]);
});
