import type { RecordStore, SqlHandle } from './types.ts';

const PUT =
  'INSERT INTO records (key, text) VALUES (?, ?) ON CONFLICT (key) DO UPDATE SET text = excluded.text';
const REMOVE = 'DELETE FROM records WHERE key = ?';

export function createSqlRecordStore(open: () => Promise<SqlHandle>): RecordStore {
  let opened: Promise<SqlHandle> | undefined;
  const handle = () => {
    opened ??= open().then(async (sql) => {
      await sql.exec('PRAGMA journal_mode = WAL');
      await sql.exec(
        'CREATE TABLE IF NOT EXISTS records (key TEXT PRIMARY KEY, text TEXT NOT NULL) WITHOUT ROWID',
      );
      return sql;
    });
    return opened;
  };

  return {
    async readAll() {
      const rows = (await (await handle()).all('SELECT key, text FROM records')) as {
        key: string;
        text: string;
      }[];
      return rows.map(({ key, text }) => [key, text]);
    },
    async write(puts, removals) {
      await (await handle()).transaction([
        ...puts.map(([key, text]): [string, string[]] => [PUT, [key, text]]),
        ...removals.map((key): [string, string[]] => [REMOVE, [key]]),
      ]);
    },
  };
}
