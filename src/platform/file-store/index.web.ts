import { createStore, del, get, keys, set } from 'idb-keyval';
import type { FileStore } from './types';

const files = createStore('files', 'files');

export const fileStore: FileStore = {
  read: (name) => get<string>(name, files),
  write: (name, text) => set(name, text, files),
  remove: (name) => del(name, files),
  names: async () => (await keys(files)).map(String),
};
