import { CombinedGraphQLErrors } from '@apollo/client';
import { Mutex } from 'async-mutex';
import type { FileStore } from '@/platform/file-store/types';
import { log } from '@/platform/log';
import type { SyncInput } from '../operations';

export type Files = Pick<FileStore, 'read' | 'write' | 'remove'>;

/** With the last run whose answer the device had applied. What older apps kept doesn't tell. */
type Kept = SyncInput & { appliedAt?: number };

/** What an account had not sent when it left this device waits in a file until it is back. */
export function createUnsent(files: Files) {
  const nameOf = (uid: string) => `unsent-${uid}`;
  const lock = new Mutex();

  const read = async (uid: string): Promise<Kept[]> => JSON.parse((await files.read(nameOf(uid))) ?? '[]');

  const change = (uid: string, next: (inputs: Kept[]) => Kept[]): Promise<void> =>
    lock.runExclusive(async () => {
      const inputs = next(await read(uid));
      if (inputs.length) await files.write(nameOf(uid), JSON.stringify(inputs));
      else await files.remove(nameOf(uid));
    });

  return {
    keep: (uid: string, input: SyncInput, appliedAt?: number): Promise<void> =>
      change(uid, (inputs) => [...inputs, { ...input, appliedAt }]),

    drop: (uid: string): Promise<void> => change(uid, () => []),

    /**
     * To the server these are runs whose answer was lost, so no other may overtake them: it fails without a
     * network. The server returns the records with the next run.
     */
    async send(uid: string, send: (input: SyncInput, appliedAt?: number) => Promise<unknown>): Promise<void> {
      try {
        for (;;) {
          const [kept] = await read(uid);
          if (!kept) return;
          const { appliedAt, ...input } = kept;
          await send(input, appliedAt);
          await change(uid, ([, ...others]) => others);
        }
      } catch (error) {
        if (!CombinedGraphQLErrors.is(error)) throw error;
        log.warn('The server refused what was kept at an earlier sign-out', error);
      }
    },
  };
}
