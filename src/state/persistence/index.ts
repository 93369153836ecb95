import type { Action, Reducer } from '@reduxjs/toolkit';
import type { FileStore } from '@/platform/file-store/types';
import { log } from '@/platform/log';
import type { RecordStore } from '@/platform/record-store/types';
import { migrate } from '../migrations';
import type { RootState } from '../types';
import { type Changes, Rows } from './rows';
import { assertCurrent, mergeStored } from './tree';

/** "unreadable": what is stored was left untouched, and nothing is written over it. */
export type PersistenceStatus = 'reading' | 'rehydrated' | 'unreadable';

export interface Persistor {
  getStatus(): PersistenceStatus;
  isRehydrated(): boolean;
  /** Calls back at each change of the status; answers what ends that. */
  subscribe(listener: () => void): () => void;
  /** Resolves once all changes so far are written, and fails when they can't be. */
  flush(): Promise<void>;
}

interface RehydrateAction {
  type: 'REHYDRATE';
  stored: Partial<RootState>;
}

/** Lets the reducer take in the stored tree, which no slice sees. */
export const withStoredTree =
  (reduce: Reducer<RootState, Action>): Reducer<RootState, Action> =>
  (state, action) =>
    state && action.type === 'REHYDRATE'
      ? mergeStored(state, (action as RehydrateAction).stored)
      : reduce(state, action);

interface Store {
  getState(): RootState;
  dispatch(action: RehydrateAction): unknown;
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
      save();
      store.subscribe(scheduleSave);
    }
    for (const listener of listeners) listener();
  }

  /** On their way to the disk, or refused by it. */
  const unsaved: Changes = new Map();
  let lastWrite = Promise.resolve();
  let hasFailed = false;
  let isScheduled = false;

  // Changes of one moment go together. They are handed over before the app can be left or closed.
  function scheduleSave() {
    if (isScheduled) return;
    isScheduled = true;
    queueMicrotask(save);
  }

  function save() {
    isScheduled = false;
    if (status !== 'rehydrated') return;
    let changes = rows.save(store.getState());
    if (hasFailed) changes = new Map([...unsaved, ...changes]);
    if (!changes.size) return;
    hasFailed = false;
    for (const [key, text] of changes) unsaved.set(key, text);
    lastWrite = write(changes);
    lastWrite.catch((error) => {
      log.error('Records could not be saved', error);
      hasFailed = true;
      setTimeout(save, RETRY_AFTER);
    });
  }

  async function write(changes: Changes) {
    const puts: [string, string][] = [];
    const removals: string[] = [];
    for (const [key, text] of changes) text === undefined ? removals.push(key) : puts.push([key, text]);
    await records.write(puts, removals);
    for (const [key, text] of changes) if (unsaved.get(key) === text) unsaved.delete(key);
  }

  void start();
  return {
    getStatus: () => status,
    isRehydrated: () => status === 'rehydrated',
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    async flush() {
      save();
      await lastWrite;
    },
  };
}
