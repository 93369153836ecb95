import { createStore, entries, promisifyRequest } from 'idb-keyval';
import type { RecordStore } from './types';

export function openRecordStore(name: string): RecordStore {
  const within = createStore(name, 'records');
  const tabs = new BroadcastChannel(`records of ${name}`);
  return {
    readAll: () => entries<string, string>(within),
    write: (puts, removals) =>
      within('readwrite', (rows) => {
        for (const [key, text] of puts) rows.put(text, key);
        for (const key of removals) rows.delete(key);
        // Without waiting for the answers, so that it also takes effect when the page is closed right now.
        rows.transaction.commit();
        tabs.postMessage([puts, removals]);
        return promisifyRequest(rows.transaction);
      }),
    onWrittenElsewhere: (listener) =>
      tabs.addEventListener('message', ({ data: [puts, removals] }) => listener(puts, removals)),
  };
}
