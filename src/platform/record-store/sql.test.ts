import { openSqlite } from '../../../test/sqlite.ts';
import { createSqlRecordStore } from './sql';

test('rows are put and removed together, or not at all, one write after the other', async () => {
  let killAfter = Number.POSITIVE_INFINITY;
  const store = createSqlRecordStore(async () =>
    openSqlite(':memory:', () => {
      if (killAfter-- === 0) throw new Error('killed');
    }),
  );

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
  const failed = store.write([['a', '4']], ['b']);
  const next = store.write([['c', '5']], []);
  await expect(failed).rejects.toThrow('killed');
  await next;
  expect(await store.readAll()).toEqual([
    ['b', '3'],
    ['c', '5'],
  ]);
});
