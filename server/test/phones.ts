import '../../test/app-modules.ts';
import { EventEmitter } from 'node:events';
import { mock } from 'node:test';
import { setImmediate as turn } from 'node:timers/promises';
import type { SyncInput } from '../../src/api/operations.ts';
import { type Context, withoutRequest } from '../context.ts';
import { resolvers } from '../features/index.ts';
import { openStore } from '../store.ts';

const { createSync } = await import('../../src/api/sync/createSync.ts');
const { createStore } = await import('../../src/state/createStore.ts');
const { openRecordStore } = await import('../../src/platform/record-store/double.ts');
const { sources } = await import('../../src/domain/sources.ts');

mock.timers.enable({ apis: ['setTimeout', 'Date'], now: Date.UTC(2024, 0, 1) });
/** How far the clocks of all phones are off. */
export const clock = { skew: 0 };
sources.now = () => Date.now() + clock.skew;

const copy = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));

/** The same course for the same seed. */
export function createDice(seed: number) {
  let state = seed * 7919;
  return (sides: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return Math.floor((state / 2_147_483_647) * sides);
  };
}

export async function pass(time: number) {
  for (let rest = time; rest > 0; rest -= 250) {
    await turn();
    mock.timers.tick(Math.min(rest, 250));
  }
  await turn();
}

/** Lets time pass until the work is done. */
export async function finish<Result>(work: Promise<Result>): Promise<Result> {
  let isDone = false;
  const end = () => {
    isDone = true;
  };
  work.then(end, end);
  while (!isDone) await pass(250);
  return work;
}

/** One after another. */
export async function syncAll(phones: readonly Awaited<ReturnType<typeof openPhone>>[]) {
  for (const { syncWithServer } of phones) {
    await finish(syncWithServer());
    await pass(1000);
  }
}

/** The local server without its network. */
export const openWorld = (): Context => ({
  sql: openStore(':memory:').createTagStore(),
  events: new EventEmitter(),
  tokens: null!,
  now: Date.now,
  ...withoutRequest,
});

const filesOf = new Map<string, Map<string, string>>();

/** A device with the app's own store and sync. It has its records back when it is opened again. */
export async function openPhone(context: Context, roll: (sides: number) => number) {
  const name = `${context.viewer} ${context.deviceId}`;
  const disk = openRecordStore(name);
  const network = { isGood: true };
  let isAlive = true;
  const { store, persistor } = createStore(
    () => ({ ...disk, write: async (...changes) => (isAlive ? disk.write(...changes) : undefined) }),
    { read: async () => undefined },
  );
  await persistor.flush();
  const files = filesOf.get(name) ?? new Map<string, string>();
  filesOf.set(name, files);

  /** A request on a bad network may get lost, and so may the answer to it. */
  async function request<Result>(work: () => Result): Promise<Result> {
    const fate = network.isGood ? 0 : roll(6);
    await new Promise((done) => setTimeout(done, 1 + (fate && roll(2000))));
    if (fate === 1 || !isAlive) throw new Error('The request was lost');
    const answer = work();
    await new Promise((done) => setTimeout(done, fate && roll(2000)));
    if (fate === 2 || !isAlive) throw new Error('The answer was lost');
    return copy(answer);
  }

  const sync = createSync({
    store,
    getUid: () => (isAlive ? context.viewer : undefined),
    send: (input: SyncInput, appliedAt) =>
      request(() => resolvers.sync({ input: copy(input) }, { ...context, appliedAt }) as never),
    files: {
      read: async (name) => files.get(name),
      write: async (name, text) => void files.set(name, text),
      remove: async (name) => void files.delete(name),
    },
  });
  return {
    ...store,
    ...sync,
    network,
    request,
    /** What it was about to do is lost. */
    async kill() {
      await persistor.flush();
      isAlive = false;
    },
  };
}
