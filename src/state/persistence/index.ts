import type { Action, Reducer } from '@reduxjs/toolkit';
import type { FileStore } from '@/platform/file-store/types';
import { log } from '@/platform/log';
import type { RecordStore } from '@/platform/record-store/types';
import { migrate } from '../migrations';
import type { RootState } from '../types';
import { type Changes, Rows } from './rows';
import { assertCurrent, mergeStored } from './tree';

/** "unreadable": what is stored was left untouched, and nothing is written over it. */
type PersistenceStatus = 'reading' | 'rehydrated' | 'unreadable';

interface Persistor {
  getStatus(): PersistenceStatus;
  isRehydrated(): boolean;
  /** Since the last write nothing is kept, as on a full disk. */
  isFailing(): boolean;
  /** Calls back at each change of these; answers what ends that. */
  subscribe(listener: () => void): () => void;
  /** Resolves once all changes so far are written, and fails when they can't be. */
  flush(): Promise<void>;
  /** Hands over what still waits for an earlier write: the app may not live to see that end. */
  hurry(): void;
}

interface StoredAction {
  /** The first is for a stored tree of whatever age, the second for slices as this very app has written them. */
  type: 'REHYDRATE' | 'TAKE_IN';
  stored: Partial<RootState>;
}

/** Lets the reducer take in what is stored, which no slice sees. */
export const withStoredTree =
  (reduce: Reducer<RootState, Action>): Reducer<RootState, Action> =>
  (state, action) => {
    const { stored } = action as StoredAction;
    if (state && action.type === 'REHYDRATE') return mergeStored(state, stored);
    return state && action.type === 'TAKE_IN' ? { ...state, ...stored } : reduce(state, action);
  };

interface Store {
  getState(): RootState;
  dispatch(action: StoredAction): unknown;
  subscribe(listener: () => void): unknown;
}

const KEY = 'stackory';
const RETRY_AFTER = 5000;

/** Reads the stored tree into the store, then writes each change as soon as it is made. */
export function createPersistor(
  store: Store,
  openRecordStore: (name: string) => RecordStore,
  files: Pick<FileStore, 'read'>,
): Persistor {
  const records = openRecordStore(KEY);
  const rows = new Rows();
  const listeners = new Set<() => void>();
  const notify = () => {
    for (const listener of listeners) listener();
  };
  let status: PersistenceStatus = 'reading';

  async function readStored(): Promise<Partial<RootState> | undefined> {
    const stored = await records.readAll();
    const older = stored.length ? undefined : await files.read(KEY);
    if (!stored.length && older === undefined) return;
    const tree = migrate((older === undefined ? rows.read(stored) : JSON.parse(older)) as RootState);
    assertCurrent(tree, store.getState());
    return tree;
  }

  async function start() {
    try {
      const stored = await readStored();
      if (stored) store.dispatch({ type: 'REHYDRATE', stored });
      status = 'rehydrated';
    } catch (error) {
      log.error('The stored records could not be read', error);
      status = 'unreadable';
    }
    if (status === 'rehydrated') {
      for (const changes of early) takeIn(changes);
      save();
      store.subscribe(scheduleSave);
    }
    notify();
  }

  /** All that no write has confirmed yet. Together with the rows it is always a whole state. */
  const unsaved: Changes = new Map();
  let writing: Promise<void> | undefined;
  let isScheduled = false;

  // Changes of one moment go together.
  function scheduleSave() {
    if (isScheduled) return;
    isScheduled = true;
    queueMicrotask(save);
  }

  /** Answers whether there was anything new. */
  function collect(): boolean {
    if (status !== 'rehydrated') return false;
    const changes = rows.save(store.getState());
    for (const [key, text] of changes) unsaved.set(key, text);
    return changes.size > 0;
  }

  function save() {
    isScheduled = false;
    if (writing) return;
    collect();
    if (!unsaved.size) return;
    writing = write();
    writing.then(
      () => {
        writing = undefined;
        save();
      },
      (error) => {
        writing = undefined;
        log.error('Records could not be saved', error);
        setTimeout(save, RETRY_AFTER);
      },
    );
  }

  let isFailing = false;
  function setFailing(value: boolean) {
    if (isFailing === value) return;
    isFailing = value;
    notify();
  }

  async function write() {
    const changes = [...unsaved];
    const puts = changes.filter((change): change is [string, string] => change[1] !== undefined);
    const removals = changes.filter(([, text]) => text === undefined).map(([key]) => key);
    try {
      await records.write(puts, removals);
      setFailing(false);
    } catch (error) {
      setFailing(true);
      throw error;
    }
    for (const [key, text] of changes) if (unsaved.get(key) === text) unsaved.delete(key);
  }

  /** What other tabs wrote while this one was still reading. */
  const early: Changes[] = [];

  /** Else this tab would write its older rows over them. */
  function takeIn(changes: Changes) {
    // What it has changed itself by now is written after them.
    collect();
    const news = [...changes].filter(([key]) => !unsaved.has(key));
    if (news.length) store.dispatch({ type: 'TAKE_IN', stored: rows.takeIn(news) });
  }
  records.onWrittenElsewhere?.((puts, removals) => {
    const changes: Changes = new Map([...puts, ...removals.map((key) => [key, undefined] as const)]);
    if (status === 'reading') early.push(changes);
    if (status === 'rehydrated') takeIn(changes);
  });

  void start();
  return {
    getStatus: () => status,
    isRehydrated: () => status === 'rehydrated',
    isFailing: () => isFailing,
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    async flush() {
      do {
        save();
        await writing;
      } while (unsaved.size);
    },
    hurry() {
      // Should it fail, the changes still go with the next save.
      if (collect()) write().catch(() => undefined);
    },
  };
}
