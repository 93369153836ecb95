import '../../test/app-modules.ts';
import assert from 'node:assert/strict';
import { EventEmitter } from 'node:events';
import { mock, test } from 'node:test';
import { setImmediate as turn } from 'node:timers/promises';
import type { SyncInput } from '../../src/api/operations.ts';
import { aSession } from '../../src/domain/session/aSession.ts';
import type { Context } from '../context.ts';
import { createAccount } from '../features/identity.ts';
import { resolvers } from '../features/index.ts';
import { openStore } from '../store.ts';

const { createSync } = await import('../../src/api/sync/createSync.ts');
const { createStore } = await import('../../src/state/createStore.ts');
const sessions = await import('../../src/state/sessions/index.ts');
const bankrolls = await import('../../src/state/bankrolls/index.ts');
const { sources } = await import('../../src/domain/sources.ts');

mock.timers.enable({ apis: ['setTimeout', 'Date'], now: Date.UTC(2024, 0, 1) });
/** How far the clocks of all devices are off. */
let skew = 0;
sources.now = () => Date.now() + skew;

const copy = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));
const disk = { readAll: async () => [], write: async () => undefined };

/** The same course for the same seed. */
function createDice(seed: number) {
  let state = seed * 7919;
  return (sides: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return Math.floor((state / 2_147_483_647) * sides);
  };
}

async function pass(time: number) {
  for (let rest = time; rest > 0; rest -= 250) {
    await turn();
    mock.timers.tick(Math.min(rest, 250));
  }
  await turn();
}

/** Lets time pass until the work is done. */
async function finish(work: Promise<void>) {
  let isDone = false;
  void work.then(() => (isDone = true));
  while (!isDone) await pass(250);
}

async function createPhone(context: Context, user: string, roll: (sides: number) => number) {
  const { store, persistor } = createStore(() => disk, { read: async () => undefined });
  await persistor.flush();
  store.dispatch({ type: 'LOGOUT' });
  const files = new Map<string, string>();
  const network = { isGood: true };
  const isSignedIn = true;
  const sync = createSync({
    store,
    getUid: () => (isSignedIn ? user : undefined),
    async send(input: SyncInput) {
      const fate = network.isGood ? 0 : roll(6);
      await new Promise((done) => setTimeout(done, 1 + (fate && roll(2000))));
      if (fate === 1) throw new Error('The request was lost');
      const answer = resolvers.sync({ input: copy(input) }, context);
      await new Promise((done) => setTimeout(done, fate && roll(2000)));
      if (fate === 2) throw new Error('The answer was lost');
      return copy(answer) as never;
    },
    files: {
      read: async (name) => files.get(name),
      write: async (name, text) => void files.set(name, text),
      remove: async (name) => void files.delete(name),
    },
  });
  return {
    ...store,
    network,
    start: sync.syncWithServer,
    async signOutAndIn() {
      await finish(sync.handOver());
    },
    holds() {
      const state = store.getState();
      const notes = sessions.getSessions(state).map(({ id, note }) => [id, note]);
      const money = bankrolls
        .getBankrolls(state)
        .flatMap(({ transactions }) => transactions.map(({ id }) => id));
      return { notes: Object.fromEntries(notes.sort()), money: money.sort() };
    },
  };
}

test('whatever two devices go through, they end with the same records, and none is lost', async () => {
  const sql = openStore(':memory:').createTagStore();
  const world = { sql, events: new EventEmitter(), tokens: null!, deviceId: '', origin: '', now: Date.now };

  for (let seed = 1; seed <= 60; seed++) {
    const roll = createDice(seed);
    const user = (await createAccount(world, { email: `${seed}@example.org` }))!;
    const open = (deviceId: string) => createPhone({ ...world, viewer: user, deviceId }, user, roll);
    const phones = [await open('one'), await open('two')] as const;
    const syncAll = async () => {
      for (const { start } of phones) {
        await finish(start());
        await pass(1000);
      }
    };
    skew = 0;
    await syncAll();

    for (const { network } of phones) network.isGood = false;
    const notes = new Map<string, string>();
    const money = new Set<string>();
    for (let step = 0; step < 60; step++) {
      const { dispatch, getState, holds, start, signOutAndIn } = phones[roll(2)]!;
      const name = `${seed}.${step}`;
      const held = Object.keys(holds().notes);
      const id = held[roll(held.length)];
      const action = roll(20);
      if (action < 3) {
        const bankrollId = bankrolls.getBankrolls(getState())[0]!.id;
        dispatch(
          sessions.addSession(aSession({ id: name, note: name, bankrollId, exchangeRateOverride: '1' })),
        );
        notes.set(name, name);
      } else if (action < 8 && id) {
        dispatch(sessions.setSessionNote(id, name));
        notes.set(id, name);
      } else if (action < 10 && id) {
        dispatch(sessions.deleteSession(id));
        notes.delete(id);
      } else if (action < 13) {
        const [bankroll] = bankrolls.getBankrolls(getState());
        const tx = { id: name, type: 'DEPOSIT', amount: 5, date: '2024-01-01T00:00:00Z' } as const;
        dispatch(bankrolls.addBankrollTransaction(bankroll!.id, tx));
        money.add(name);
      } else if (action < 18) void start();
      else if (action === 18) await signOutAndIn();
      else if (seed % 2) skew = 1000 * (roll(9) - 4) ** 5;
      await pass(roll(2) ? 10 : 10 + roll(1500));
    }

    for (const { network } of phones) network.isGood = true;
    for (let round = 0; round < 3; round++) await syncAll();
    const [one, two] = phones.map(({ holds }) => holds());
    assert.deepEqual(one, two, `seed ${seed}`);
    assert.deepEqual(one!.money, [...money].sort(), `seed ${seed}`);
    // Without a clock to go by, either of two changes may hold that didn't know of each other.
    if (seed % 2 === 0) assert.deepEqual(one!.notes, Object.fromEntries([...notes].sort()), `seed ${seed}`);
  }
});
