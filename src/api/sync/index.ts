export { awaitRecords } from './awaitRecords';
export { catchUp } from './catchUp';
export { SyncEffect } from './SyncEffect';
export { debouncedSync, forget, handOver, sendChanges, syncWithServer } from './syncWithServer';
