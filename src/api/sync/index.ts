export { awaitRecords } from './awaitRecords';
export { SyncEffect } from './SyncEffect';
export { debouncedSync, forget, handOver, sendChanges, syncWithServer } from './syncWithServer';
