import { Mutex } from 'async-mutex';
import { Directory, File, Paths } from 'expo-file-system';
import type { FileStore } from './types';

const folder = new Directory(Paths.document, 'files');
const lock = new Mutex();
const settled = new Set<string>();
const at = (name: string, end = '') => new File(folder, name + end);

/**
 * `move(…, { overwrite: true })` deletes the target before it renames, so it alone is no atomic replace.
 * Three names make it one: NAME.tmp (may be half written) -> NAME.new (complete) -> NAME.
 * What a crash leaves behind is settled before the next access.
 */
async function settle(name: string) {
  if (settled.has(name)) return;
  if (!/^[\w-]+$/.test(name)) throw new Error(`Not a name for a file: ${name}`);
  if (!folder.exists) folder.create({ intermediates: true, idempotent: true });
  const fresh = at(name, '.new');
  if (fresh.exists) await fresh.move(at(name), { overwrite: true });
  const half = at(name, '.tmp');
  if (half.exists) half.delete();
  settled.add(name);
}

const safely = <Result>(name: string, work: () => Promise<Result>) =>
  lock.runExclusive(async () => {
    await settle(name);
    return work();
  });

export const fileStore: FileStore = {
  read: (name) => safely(name, async () => (at(name).exists ? at(name).text() : undefined)),
  write: (name, text) =>
    safely(name, async () => {
      settled.delete(name);
      const half = at(name, '.tmp');
      await half.write(text);
      await half.move(at(name, '.new'));
      await settle(name);
    }),
  remove: (name) => safely(name, async () => void (at(name).exists && at(name).delete())),
  names: () =>
    lock.runExclusive(async () => {
      if (!folder.exists) return [];
      const names = [...new Set(folder.list().map((entry) => entry.name.replace(/\.\w+$/, '')))];
      for (const name of names) await settle(name);
      return names.filter((name) => at(name).exists);
    }),
};
