import { CombinedGraphQLErrors } from '@apollo/client';
import { Mutex } from 'async-mutex';
import type { FileStore } from '@/platform/file-store/types';
import { log } from '@/platform/log';
import type { SyncInput } from '../operations';

export type Files = Pick<FileStore, 'read' | 'write' | 'remove'>;

/** With the last run whose answer the device had applied. What older apps kept doesn't tell. */
type Kept = SyncInput & { appliedAt?: number };

/** What an account had not sent when it left this device waits in a file until it is back. */
export function createLeftBehind(files: Files) {
  const nameOf = (uid: string) => `unsent-${uid}`;
  const refusedNameOf = (uid: string) => `refused-${uid}`;
  const lock = new Mutex();

  const read = async (name: string): Promise<Kept[]> => JSON.parse((await files.read(name)) ?? '[]');

  const change = (name: string, next: (inputs: Kept[]) => Kept[]): Promise<void> =>
    lock.runExclusive(async () => {
      const inputs = next(await read(name));
      if (inputs.length) await files.write(name, JSON.stringify(inputs));
      else await files.remove(name);
    });

  /**
   * The first ones were refused, and the server has taken newer changes since, which they could undo. They stay on the
   * device, but are never sent again.
   */
  async function setAside(uid: string, count: number): Promise<void> {
    if (!count) return;
    const refused = (await read(nameOf(uid))).slice(0, count);
    await change(refusedNameOf(uid), (inputs) => [...inputs, ...refused]);
    await change(nameOf(uid), (inputs) => inputs.slice(count));
  }

  return {
    setAside,

    keep: (uid: string, input: SyncInput, appliedAt?: number): Promise<void> =>
      change(nameOf(uid), (inputs) => [...inputs, { ...input, appliedAt }]),

    async drop(uid: string): Promise<void> {
      for (const name of [nameOf(uid), refusedNameOf(uid)]) await change(name, () => []);
    },

    /**
     * To the server these are runs whose answer was lost, so no other may overtake them: it fails without a
     * network. The server returns the records with the next run. Answers how many were refused and
     * wait for another try.
     */
    async send(
      uid: string,
      send: (input: SyncInput, appliedAt?: number) => Promise<unknown>,
    ): Promise<number> {
      async function isRefused({ appliedAt, ...input }: Kept): Promise<boolean> {
        try {
          await send(input, appliedAt);
          return false;
        } catch (error) {
          if (!CombinedGraphQLErrors.is(error)) throw error;
          log.warn('The server refused what was kept at an earlier sign-out', error);
          return true;
        }
      }
      let refused = 0;
      for (;;) {
        const next = (await read(nameOf(uid)))[refused];
        if (!next) return refused;
        // Once may be an accident.
        if ((await isRefused(next)) && (await isRefused(next))) refused++;
        else {
          await setAside(uid, refused);
          await change(nameOf(uid), ([, ...others]) => others);
          refused = 0;
        }
      }
    },
  };
}
