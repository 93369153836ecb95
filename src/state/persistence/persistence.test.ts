import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Session } from '@/domain/session/types';
import { fileStore, files } from '@/platform/file-store/double';
import { disks, openRecordStore } from '@/platform/record-store/double';
import { createSqlRecordStore } from '@/platform/record-store/sql';
import type { RecordStore } from '@/platform/record-store/types';
import { openSqlite } from '../../../test/sqlite.ts';
import { createBankroll } from '../bankrolls';
import { createStore } from '../createStore';
import { addSession, setSessionNote } from '../sessions';
import type { RootState } from '../types';

beforeEach(() => {
  disks.clear();
  files.clear();
});

/** The app as a new process has it, once it has read what is stored. */
async function start(open: (name: string) => RecordStore = openRecordStore) {
  const { store, persistor } = createStore(open, fileStore);
  await new Promise<void>((done) => void persistor.subscribe(done));
  await persistor.flush();
  return { store, persistor };
}

const session = (id: string) =>
  ({
    id,
    version: 3,
    start: '2024-03-04T15:05:09Z',
    game: 'PLO',
    expenses: [],
    hands: [],
    players: [],
  }) as unknown as Session;

test('everything but interface flags comes back after a restart', async () => {
  const first = await start();
  first.store.dispatch(addSession(session('a')));
  first.store.dispatch(addSession(session('b')));
  first.store.dispatch({ type: 'RUN_MIGRATIONS' });
  await first.persistor.flush();
  const saved = first.store.getState();

  const { store, persistor } = await start();
  expect(persistor.isRehydrated()).toBe(true);
  expect(store.getState()).toEqual(saved);
});

test('stored lists replace the built-in ones, stored fields lie over the initial ones', async () => {
  disks.set(
    'stackory',
    new Map([
      ['games', '[]'],
      ['settings', '{"deviceId":"mine"}'],
    ]),
  );
  const { store } = await start();
  expect(store.getState().games).toEqual([]);
  expect(store.getState().settings).toMatchObject({ deviceId: 'mine', settingsId: expect.any(String) });
});

test('the whole tree of an older installation is taken over once, and its file stays', async () => {
  const tree = { sessions: { sessions: [session('a')] }, games: ['Stud'], unknown: 1 };
  files.set('stackory', JSON.stringify(tree));
  const { store } = await start();
  expect(store.getState()).toMatchObject({ sessions: { sessions: [{ id: 'a' }] }, games: ['Stud'] });
  expect(files.get('stackory')).toBe(JSON.stringify(tree));

  files.set('stackory', '{}');
  expect((await start()).store.getState().games).toEqual(['Stud']);
});

test.each([
  ['cut off text', '{"sessions":{"sessions":[{"id"'],
  ['sessions of another shape', '{"sessions":"many"}'],
  ['a session that can not be converted', '{"sessions":{"sessions":[{"id":"a","breaks":5}]}}'],
])('%s is kept as it is, and nothing is written over it', async (_, text) => {
  files.set('stackory', text);
  const { store, persistor } = await start();
  expect(persistor.getStatus()).toBe('unreadable');
  store.dispatch(addSession(session('new')));
  await persistor.flush();
  expect(files.get('stackory')).toBe(text);
  expect(disks.get('stackory')?.size).toBe(0);
});

test('one broken row keeps all others from being written over', async () => {
  await (await start()).persistor.flush();
  const disk = disks.get('stackory') as Map<string, string>;
  disk.set('sessions/a', '[1,{"id":');
  const before = [...disk];
  const { store, persistor } = await start();
  store.dispatch(addSession(session('new')));
  await persistor.flush();
  expect(persistor.getStatus()).toBe('unreadable');
  expect([...disk]).toEqual(before);
});

test('what the disk refused is written later, and no older text over a newer one', async () => {
  let isFull = false;
  const { store, persistor } = await start((name) => {
    const disk = openRecordStore(name);
    const write: RecordStore['write'] = async (...changes) => {
      if (isFull) throw new Error('disk full');
      return disk.write(...changes);
    };
    return { ...disk, write };
  });
  const told: boolean[] = [];
  persistor.subscribe(() => void told.push(persistor.isFailing()));
  isFull = true;
  store.dispatch(addSession(session('a')));
  store.dispatch(addSession(session('b')));
  await expect(persistor.flush()).rejects.toThrow('disk full');
  isFull = false;
  expect(told).toEqual([true]);
  store.dispatch(setSessionNote('a', 'later'));
  await persistor.flush();
  expect(told).toEqual([true, false]);
  const { sessions } = (await start()).store.getState().sessions;
  expect(sessions).toMatchObject([{ id: 'a', note: 'later' }, { id: 'b' }]);
});

test('two tabs take in what the other writes, and neither undoes it', async () => {
  const listeners: Parameters<NonNullable<RecordStore['onWrittenElsewhere']>>[0][] = [];
  const openTab = () =>
    start((name) => {
      const disk = openRecordStore(name);
      const own = listeners.length;
      return {
        ...disk,
        onWrittenElsewhere: (listener) => void listeners.push(listener),
        async write(...changes) {
          await disk.write(...changes);
          for (const [tab, listener] of listeners.entries()) if (tab !== own) listener(...changes);
        },
      };
    });
  const [one, two] = [await openTab(), await openTab()];
  one.store.dispatch(addSession(session('a')));
  one.store.dispatch(createBankroll('Trip', 'EUR', 0));
  await one.persistor.flush();
  two.store.dispatch(setSessionNote('a', 'seen'));
  two.store.dispatch(createBankroll('Home', 'EUR', 0));
  await two.persistor.flush();

  const holds = ({ store }: typeof one) => {
    const { bankrolls, sessions } = store.getState();
    return [bankrolls.bankrolls.map(({ name }) => name), sessions.sessions.map(({ note }) => note)];
  };
  const both = [['Main Bankroll', 'Trip', 'Home'], ['seen']];
  expect([one, two, await start()].map(holds)).toEqual([both, both, both]);
});

test('a change waits for no earlier write when the app is left', async () => {
  let isSlow = false;
  const { store, persistor } = await start((name) => {
    const disk = openRecordStore(name);
    return {
      ...disk,
      async write(...changes) {
        // The earlier one never ends.
        if (isSlow) await new Promise(() => undefined);
        return disk.write(...changes);
      },
    };
  });
  isSlow = true;
  store.dispatch(addSession(session('a')));
  await Promise.resolve();
  isSlow = false;
  store.dispatch(addSession(session('b')));
  persistor.hurry();
  const { sessions } = (await start()).store.getState().sessions;
  expect(sessions.map(({ id }) => id)).toEqual(['a', 'b']);
});

describe('a process killed while it saves', () => {
  const folder = mkdtempSync(join(tmpdir(), 'stackory-'));
  afterAll(() => rmSync(folder, { recursive: true }));

  test.each([
    [0, 'old'],
    [3, 'old'],
    [100, 'new'],
  ])('after %i statements leaves a whole state', async (statements, game) => {
    const file = join(folder, `${statements}.db`);
    const { signal, stderr } = spawnSync(
      'node_modules/.bin/node',
      ['test/die-while-saving.ts', file, `${statements}`],
      { encoding: 'utf8' },
    );
    expect([signal, stderr]).toEqual(['SIGKILL', '']);
    const { store } = await start(() => createSqlRecordStore(async () => openSqlite(file)));
    const state: RootState = store.getState();
    expect(state.sessions.sessions.map((s) => s.game)).toEqual(Array(1000).fill(game));
  });
});
