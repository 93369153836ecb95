/** "unreadable": what is stored was left untouched, and nothing will be written over it. */
export type PersistenceStatus = 'reading' | 'rehydrated' | 'unreadable';

export interface Persistor {
  getStatus(): PersistenceStatus;
  isRehydrated(): boolean;
  /** Calls back at each change of the status; answers what ends that. */
  subscribe(listener: () => void): () => void;
  /** Resolves once all changes so far are written. */
  flush(): Promise<void>;
}

export function createPersistor(): Persistor {
  const status: PersistenceStatus = 'rehydrated';
  return {
    getStatus: () => status,
    isRehydrated: () => status === 'rehydrated',
    subscribe: () => () => undefined,
    flush: async () => undefined,
  };
}
