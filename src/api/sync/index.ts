export { SyncEffect } from './SyncEffect';
export { debouncedSync, handOver, syncWithServer } from './syncWithServer';
