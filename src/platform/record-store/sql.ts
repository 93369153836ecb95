import type { RecordStore, SqlHandle } from './types.ts';

/** Each statement crosses to the native side and back, so it takes many rows. */
const ROWS = 200;

function put(rows: (readonly [key: string, text: string])[]): [string, string[]] {
  const places = rows.map(() => '(?, ?)').join();
  return [`REPLACE INTO records (key, text) VALUES ${places}`, rows.flat()];
}

function remove(keys: string[]): [string, string[]] {
  return [`DELETE FROM records WHERE key IN (${keys.map(() => '?').join()})`, keys];
}

const chunks = <Item>(list: readonly Item[]): Item[][] =>
  Array.from({ length: Math.ceil(list.length / ROWS) }, (_, at) => list.slice(at * ROWS, (at + 1) * ROWS));

export function createSqlRecordStore(open: () => Promise<SqlHandle>): RecordStore {
  const opened = open().then(async (sql) => {
    await sql.exec('PRAGMA journal_mode = WAL');
    await sql.exec('CREATE TABLE IF NOT EXISTS records (key TEXT PRIMARY KEY, text TEXT NOT NULL)');
    return sql;
  });
  let last: Promise<unknown> = opened;

  /** One after the other, also when one fails. */
  function inTurn<Result>(work: (sql: SqlHandle) => Promise<Result>): Promise<Result> {
    const turn = last.then(
      () => opened.then(work),
      () => opened.then(work),
    );
    last = turn;
    return turn;
  }

  return {
    readAll: () =>
      inTurn(async (sql) => {
        const rows = (await sql.all('SELECT key, text FROM records')) as { key: string; text: string }[];
        return rows.map(({ key, text }) => [key, text]);
      }),
    write: (puts, removals) =>
      inTurn((sql) => sql.transaction([...chunks(removals).map(remove), ...chunks(puts).map(put)])),
  };
}
