import { fileStore } from '@/platform/file-store';
import { auth } from '@/platform/identity';
import { store } from '@/state/store';
import { getApolloClient } from '../apollo';
import { SyncDocument, type SyncInput } from '../operations';
import { createSync } from './createSync';

async function send(input: SyncInput) {
  // A first run may carry the records of years.
  const timeout = input.lastSyncedAt ? undefined : 120_000;
  const { data } = await getApolloClient().mutate({
    mutation: SyncDocument,
    variables: { input },
    fetchPolicy: 'no-cache',
    context: { timeout },
  });
  return data?.sync;
}

export const { syncWithServer, debouncedSync, claimRecords, handOver, forget, isBusy } = createSync({
  store,
  getUid: () => auth.getState().user?.uid,
  send,
  files: fileStore,
});
