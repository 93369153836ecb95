import { createStore, del, get, keys, promisifyRequest } from 'idb-keyval';
import type { FileStore } from './types';

const files = createStore('files', 'files');

export const fileStore: FileStore = {
  read: (name) => get<string>(name, files),
  write: (name, text) =>
    files('readwrite', (store) => {
      store.put(text, name);
      // What is written as the page is left would else be lost with it.
      store.transaction.commit();
      return promisifyRequest(store.transaction);
    }),
  remove: (name) => del(name, files),
  names: async () => (await keys(files)).map(String),
};
