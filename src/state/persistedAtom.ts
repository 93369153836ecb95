import { useSyncExternalStore } from 'react';
import { log } from '@/platform/log';
import { openRecordStore } from '@/platform/record-store';

type Update<Value> = Value | ((current: Value) => Value);

/** One value for the whole app that outlives it. */
interface PersistedAtom<Value> {
  get(): Value;
  /** Ends once the stored value has been read, if there is one. Never fails. */
  read(): Promise<void>;
  set(update: Update<Value>): void;
  subscribe(listener: () => void): () => void;
}

const store = openRecordStore('interface-values');

/** The value is `initialValue` until the stored one has been read, which starts with the first use. */
export function createPersistedAtom<Value>(key: string, initialValue: Value): PersistedAtom<Value> {
  let value = initialValue;
  let reading: Promise<void> | undefined;
  /** What was set before the stored value was known happens to that one too. */
  let early: Update<Value>[] | undefined = [];
  const listeners = new Set<() => void>();

  const change = (update: Update<Value>) => {
    value = typeof update === 'function' ? (update as (current: Value) => Value)(value) : update;
    for (const listener of listeners) listener();
  };
  const write = () =>
    store
      .write([[key, JSON.stringify(value)]], [])
      .catch((error) => log.warn('Interface value not stored', key, error));

  const read = () => {
    reading ??= load();
    return reading;
  };

  async function load() {
    try {
      const text = new Map(await store.readAll()).get(key);
      if (text !== undefined) change(JSON.parse(text));
    } catch (error) {
      log.warn('Interface value not read', key, error);
    }
    const updates = early ?? [];
    early = undefined;
    for (const update of updates) change(update);
    if (updates.length) write();
  }

  return {
    get: () => value,
    read,
    set(update) {
      change(update);
      if (!early) return void write();
      early.push(update);
      read();
    },
    subscribe(listener) {
      listeners.add(listener);
      read();
      return () => void listeners.delete(listener);
    },
  };
}

export const useAtom = <Value>(atom: PersistedAtom<Value>) =>
  [useSyncExternalStore(atom.subscribe, atom.get), atom.set] as const;

// biome-ignore lint/suspicious/noExplicitAny: values of every kind stand side by side.
const atoms = new Map<string, PersistedAtom<any>>();

/** The value of `key`, shared by all that name it. The first use says what it is until one was stored. */
export function usePersistedAtom<Value>(key: string, initialValue: Value) {
  const atom: PersistedAtom<Value> = atoms.get(key) ?? createPersistedAtom(key, initialValue);
  atoms.set(key, atom);
  return useAtom(atom);
}
