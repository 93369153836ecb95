import { fileStore } from '@/platform/file-store';
import { auth } from '@/platform/identity';
import { store } from '@/state/store';
import { getApolloClient } from '../apollo';
import { SyncDocument, type SyncInput } from '../operations';
import { createSync } from './createSync';
import { getInstallationId } from './installation';

async function send(input: SyncInput, appliedAt: number) {
  // Any run may bring the records of years, as after a restore on another device, and one after an import sends
  // them: some 10 a second where the network is slow.
  const sent = [input.sessions, input.hands, input.players, input.packages].flatMap(
    (records) => records ?? [],
  );
  const timeout = 120_000 + 100 * sent.length;
  const { data } = await getApolloClient().mutate({
    mutation: SyncDocument,
    variables: { input },
    fetchPolicy: 'no-cache',
    context: { timeout, headers: { deviceId: await getInstallationId(), appliedAt: String(appliedAt) } },
  });
  return data?.sync;
}

export const { syncWithServer, sendChanges, debouncedSync, retrySoon, welcome, handOver, forget, isBusy } =
  createSync({
    store,
    getUid: () => auth.getState().user?.uid,
    send,
    files: fileStore,
  });
