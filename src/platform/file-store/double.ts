import type { FileStore } from './types';

/** What lies on the disk, for tests to read and fill. */
export const files = new Map<string, string>();

export const fileStore: FileStore = {
  read: async (name) => files.get(name),
  write: async (name, text) => void files.set(name, text),
  remove: async (name) => void files.delete(name),
  names: async () => [...files.keys()],
};
