import { configureStore } from '@reduxjs/toolkit';
import type { FileStore } from '@/platform/file-store/types';
import type { RecordStore } from '@/platform/record-store/types';
import { createPersistor, withStoredTree } from './persistence';
import { topLevelReducer } from './rootReducer';

/** The store with what keeps it on the device: it begins to read the player's records at once. */
export function createStore(openRecordStore: (name: string) => RecordStore, files: Pick<FileStore, 'read'>) {
  const store = configureStore({
    reducer: withStoredTree(topLevelReducer),
    // Both walk the whole tree at every action.
    middleware: (standard) => standard({ serializableCheck: false, immutableCheck: false }),
  });
  return { store, persistor: createPersistor(store, openRecordStore, files) };
}
