// Saves a thousand sessions, renames their game, and is killed in the middle of saving that.
import './app-modules.ts';
import { openSqlite } from './sqlite.ts';

const { createStore } = await import('../src/state/createStore.ts');
const { createSqlRecordStore } = await import('../src/platform/record-store/sql.ts');
const { renameGame } = await import('../src/state/sessions/index.ts');

const [, , file = '', statements] = process.argv;
let left = Number.POSITIVE_INFINITY;
const disk = createSqlRecordStore(async () =>
  openSqlite(file, () => {
    if (left-- === 0) process.kill(process.pid, 'SIGKILL');
  }),
);
const { store, persistor } = createStore(() => disk, { read: async () => undefined });
await disk.readAll();
await persistor.flush();
const sessions = Array.from({ length: 1000 }, (_, at) => ({ id: `${at}`, version: 3, game: 'old' }));
store.dispatch({ type: 'RAW_SET_SESSIONS', sessions } as never);
await persistor.flush();

left = Number(statements);
store.dispatch(renameGame('old', 'new'));
await persistor.flush();
process.kill(process.pid, 'SIGKILL');
