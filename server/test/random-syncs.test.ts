import assert from 'node:assert/strict';
import { test } from 'node:test';
import { aSession } from '../../src/domain/session/aSession.ts';
import { createAccount } from '../features/identity.ts';
import { clock, createDice, finish, openPhone, openWorld, pass, syncAll } from './phones.ts';

const sessions = await import('../../src/state/sessions/index.ts');
const bankrolls = await import('../../src/state/bankrolls/index.ts');
const { getNotepad, setNotepad } = await import('../../src/state/settings/index.ts');
const { setLastSyncedAt } = await import('../../src/state/device/index.ts');

function look({ getState }: Awaited<ReturnType<typeof openPhone>>) {
  const state = getState();
  const notes = sessions.getSessions(state).map(({ id, note }) => [id, note]);
  const money = bankrolls.getBankrolls(state).flatMap(({ transactions }) => transactions.map(({ id }) => id));
  const lines = getNotepad(state).split('\n').filter(Boolean);
  return { notes: Object.fromEntries(notes.sort()), money: money.sort(), lines: lines.sort() };
}

test('whatever two devices go through, they end with the same records, and none is lost', async () => {
  const world = openWorld();

  for (let seed = 1; seed <= 60; seed++) {
    const roll = createDice(seed);
    const user = (await createAccount(world, { email: `${seed}@example.org` }))!;
    const open = (deviceId: string) => openPhone({ ...world, viewer: user, deviceId }, roll);
    const phones = [await open('one'), await open('two')] as const;
    clock.skew = 0;
    await syncAll(phones);

    for (const { network } of phones) network.isGood = false;
    const notes = new Map<string, string>();
    const money = new Set<string>();
    const lines = new Set<string>();
    for (let step = 0; step < 60; step++) {
      const phone = phones[roll(2)]!;
      const { dispatch, getState } = phone;
      const name = `${seed}.${step}`;
      const held = Object.keys(look(phone).notes);
      const id = held[roll(held.length)];
      const action = roll(26);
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
      } else if (action < 15) {
        const [bankroll] = bankrolls.getBankrolls(getState());
        const [tx] = bankroll!.transactions;
        if (tx) dispatch(bankrolls.deleteBankrollTransaction(bankroll!.id, tx.id));
        if (tx) money.delete(tx.id);
      } else if (action < 17) {
        dispatch(setNotepad(`${getNotepad(getState())}\n${name}`));
        lines.add(name);
      } else if (action < 22) void phone.syncWithServer();
      else if (action < 24) {
        dispatch(setLastSyncedAt(0));
        void phone.syncWithServer();
      } else if (action === 24) await finish(phone.handOver());
      else if (seed % 2) clock.skew = 1000 * (roll(9) - 4) ** 5;
      await pass(roll(2) ? 10 : 10 + roll(1500));
    }

    for (const { network } of phones) network.isGood = true;
    for (let round = 0; round < 3; round++) await syncAll(phones);
    const [one, two] = phones.map(look);
    assert.deepEqual(one, two, `seed ${seed}`);
    assert.deepEqual([one!.money, one!.lines], [[...money].sort(), [...lines].sort()], `seed ${seed}`);
    // Without a clock to go by, either of two changes may hold that didn't know of each other.
    if (seed % 2 === 0) assert.deepEqual(one!.notes, Object.fromEntries([...notes].sort()), `seed ${seed}`);
  }
});
