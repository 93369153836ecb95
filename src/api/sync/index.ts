export { awaitRecords } from './awaitRecords';
export { catchUp, hasCaughtUp } from './catchUp';
export { SyncEffect } from './SyncEffect';
export { debouncedSync, forget, handOver, sendChanges, syncWithServer } from './syncWithServer';
