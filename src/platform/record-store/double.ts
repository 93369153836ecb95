import type { RecordStore } from './types';

/** The rows of each store by its name. They outlive a store, as a disk outlives an app. */
export const disks = new Map<string, Map<string, string>>();

export function openRecordStore(name: string): RecordStore {
  const rows = disks.get(name) ?? new Map<string, string>();
  disks.set(name, rows);
  return {
    readAll: async () => [...rows],
    async write(puts, removals) {
      for (const [key, text] of puts) rows.set(key, text);
      for (const key of removals) rows.delete(key);
    },
  };
}
