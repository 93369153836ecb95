// What it costs to keep many sessions: npm run bench [count…]
// Times are medians, until SQLite has committed; the last column compares with JSON.stringify of all sessions.
import '../test/app-modules.ts';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { manySessions } from '../test/many-sessions.ts';
import { openSqlite } from '../test/sqlite.ts';

const { createStore } = await import('../src/state/createStore.ts');
const { createSqlRecordStore } = await import('../src/platform/record-store/sql.ts');
const { addSession, addSessions, setSessionNote } = await import('../src/state/sessions/index.ts');

const folder = mkdtempSync(join(tmpdir(), 'stackory-bench-'));
process.on('exit', () => rmSync(folder, { recursive: true }));

async function start(file: string) {
  const app = createStore(
    () =>
      createSqlRecordStore(async () => {
        const sql = openSqlite(file);
        await sql.exec('PRAGMA synchronous = NORMAL');
        return sql;
      }),
    { read: async () => undefined },
  );
  await new Promise<void>((done) => void app.persistor.subscribe(done));
  return app;
}

async function median(rounds: number, work: (round: number) => unknown): Promise<number> {
  const times: number[] = [];
  for (let round = 0; round < rounds; round++) {
    const from = performance.now();
    await work(round);
    times.push(performance.now() - from);
  }
  return times.sort((a, b) => a - b)[rounds >> 1] as number;
}

const counts = process.argv.slice(2).map(Number);
for (const count of counts.length ? counts : [1000, 10_000, 50_000]) {
  const sessions = manySessions(count);
  const all = await median(5, () => JSON.stringify(sessions));
  const print = (what: string, time: number) =>
    console.info(
      `${count} sessions: ${what.padEnd(24)}${time.toPrecision(3).padStart(8)} ms${(time / all).toPrecision(2).padStart(9)}`,
    );
  print('stringify all', all);

  const file = join(folder, `${count}.db`);
  const { store, persistor } = await start(file);
  print(
    'save all',
    await median(1, () => {
      store.dispatch(addSessions(sessions));
      return persistor.flush();
    }),
  );
  const { id } = sessions[count >> 1] as (typeof sessions)[number];
  print(
    'change one and save',
    await median(201, (round) => {
      store.dispatch(setSessionNote(id, `note ${round}`));
      return persistor.flush();
    }),
  );
  const more = manySessions(count + 101).slice(count);
  print(
    'add one and save',
    await median(101, (round) => {
      store.dispatch(addSession(more[round] as (typeof more)[number]));
      return persistor.flush();
    }),
  );
  // The first start after an import converts the sessions, and saves them so.
  await (await start(file)).persistor.flush();
  print('start', await median(5, () => start(file)));
}
