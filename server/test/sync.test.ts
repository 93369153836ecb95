import assert from 'node:assert/strict';
import { test } from 'node:test';
import type * as api from '../../src/api/operations.ts';
import { anExpense, aSession } from '../../src/domain/session/aSession.ts';
import { device, server, toSession } from './device.ts';

const session = (lastUpdatedAt: number, note: string) => ({
  id: 's',
  lastUpdatedAt,
  data: JSON.stringify({ note }),
  public: false,
  showOnProfile: false,
});
const settings = (settingsId: string, notepad: string) => ({
  settingsId,
  notepad,
  lastUpdatedAt: Date.now(),
});
const deposit = { id: 't', type: 'DEPOSIT' as const, amount: 5, date: '2024-03-04T15:05:09Z' };
const notes = ({ sessions }: api.SyncMutation['sync']) => sessions.map(({ data }) => JSON.parse(data).note);

test('two devices of a user exchange records', async () => {
  const phone = await device();
  const tablet = await device(phone.email);
  const first = await phone.sync({
    newLastSyncedAt: 10,
    sessions: [session(5, 'a')],
    settings: { ...settings('phone', 'kept'), weekStreaks: ['2974'] },
  });
  assert.deepEqual([first.newLastSyncedAt, first.sessions, first.settings], [10, [], null]);

  // A new device gets everything; its default settings replace nothing. Its clock may be years ahead.
  const fresh = await tablet.sync({ newLastSyncedAt: 9e12, settings: settings('tablet', '') });
  assert.deepEqual(
    [notes(fresh), fresh.settings?.settingsId, fresh.settings?.notepad, fresh.settings?.weekStreaks],
    [['a'], 'phone', 'kept', ['2974']],
  );

  await tablet.sync({ lastSyncedAt: 9e12, newLastSyncedAt: 9e12, settings: settings('phone', 'changed') });
  assert.equal((await phone.sync({ lastSyncedAt: 10, newLastSyncedAt: 10 })).settings?.notepad, 'changed');

  // A change made with the record in view wins whatever the clocks say; of two blind ones the later wins.
  await tablet.sync({ lastSyncedAt: 9e12, newLastSyncedAt: 9e12 + 1, sessions: [session(4, 'b')] });
  const older = await phone.sync({ lastSyncedAt: 10, newLastSyncedAt: 20, sessions: [session(3, 'c')] });
  assert.deepEqual(notes(older), ['b']);
  // An answer is lost on its way, so the phone asks again from where it stood.
  server.switches.disturbNext('Sync', { loseAnswer: true });
  await assert.rejects(
    phone.sync({ lastSyncedAt: 10, newLastSyncedAt: 25, sessions: [session(24, 'lost')] }),
  );
  const repeated = await phone.sync({ lastSyncedAt: 10, newLastSyncedAt: 30, sessions: [session(25, 'd')] });
  assert.deepEqual(notes(repeated), []);
  assert.deepEqual(notes(await tablet.sync({ lastSyncedAt: 9e12 + 1, newLastSyncedAt: 9e12 + 2 })), ['d']);
  assert.deepEqual(notes(await tablet.sync({ lastSyncedAt: 9e12 + 2 })), []);
  assert.deepEqual(notes(await (await device()).sync({})), []);
});

test('hands come back in the order in which they came', async () => {
  const phone = await device();
  const hands = (...ids: string[]) =>
    ids.map((id) => ({ id, lastUpdatedAt: 5, data: '{}', public: false, timestamp: 0 }));
  await phone.sync({ newLastSyncedAt: 10, hands: hands('c', 'a', 'd') });
  await phone.sync({ lastSyncedAt: 10, newLastSyncedAt: 20, hands: hands('b', 'a') });
  const stored = await (await device(phone.email)).sync({});
  assert.deepEqual(
    stored.hands.map(({ id }) => id),
    ['c', 'a', 'd', 'b'],
  );
});

const withMoney = (...transactions: (typeof deposit)[]) => ({
  ...settings('phone', ''),
  bankrollsState: {
    bankrolls: [
      { id: 'b', name: 'Main', currency: 'EUR', initialAmount: 0, isDefaultBankroll: true, transactions },
    ],
  },
});

test('a phone that was restored from the backup of another one goes on from where that one stood', async () => {
  const phone = await device();
  const restored = await device(phone.email);
  const payIn = (id: string) => ({ ...deposit, id });
  await phone.sync({ newLastSyncedAt: 10, sessions: [session(5, 'a')], settings: withMoney(payIn('1')) });
  await phone.sync({ lastSyncedAt: 10, newLastSyncedAt: 20, settings: withMoney(payIn('2'), payIn('1')) });
  const answer = await restored.sync({
    lastSyncedAt: 10,
    newLastSyncedAt: 30,
    settings: withMoney(payIn('3')),
  });
  const money = answer.settings?.bankrollsState?.bankrolls?.[0]?.transactions?.map(({ id }) => id);
  assert.deepEqual([notes(answer), money?.sort()], [[], ['2', '3']]);

  // What waited to be sent when the backup was made comes from both, and is one change.
  const noted = { ...withMoney(), notepad: '+50' };
  await phone.sync({ lastSyncedAt: 20, newLastSyncedAt: 40, settings: noted });
  const twin = await (await device(phone.email)).sync({
    lastSyncedAt: 20,
    newLastSyncedAt: 50,
    settings: noted,
  });
  assert.equal(twin.settings?.notepad, '+50');
});

test('a device that lay unused goes on from what it had, however much changed since', async () => {
  const phone = await device();
  const tablet = await device(phone.email);
  const payIn = (id: string) => ({ ...deposit, id });
  await phone.sync({ newLastSyncedAt: 1, settings: withMoney(payIn('kept'), payIn('deleted')) });
  await tablet.sync({ newLastSyncedAt: 1 });
  for (let run = 1; run < 120; run++) {
    const now = withMoney(payIn(`phone ${run}`), payIn('kept'));
    await phone.sync({ lastSyncedAt: run, newLastSyncedAt: run + 1, settings: now });
  }
  const answer = await tablet.sync({
    lastSyncedAt: 1,
    newLastSyncedAt: 2,
    settings: withMoney(payIn('tablet'), payIn('kept'), payIn('deleted')),
  });
  const money = answer.settings?.bankrollsState?.bankrolls?.[0]?.transactions?.map(({ id }) => id);
  assert.deepEqual(money?.sort(), ['kept', 'phone 119', 'tablet']);
});

test('what was played before signing in stays in its bankroll, or in the one of the account that is the same', async () => {
  const { email, ...phone } = await device();
  const begin = (id: string, name: string, currency: string, initialAmount = 0) => ({
    ...settings(id, ''),
    bankrollsState: {
      bankrolls: [{ id, name, currency, initialAmount, isDefaultBankroll: true, transactions: [] }],
    },
  });
  await phone.sync({ newLastSyncedAt: 1, settings: begin('dollars', 'Main Bankroll', 'USD') });
  // A star marks the default one.
  const list = ({ settings }: Awaited<ReturnType<typeof phone.sync>>) =>
    settings?.bankrollsState?.bankrolls?.map((each) => `${each.id}${each.isDefaultBankroll ? '*' : ''}`);
  for (const [id, name, currency, isPlayed, playedFrom, all] of [
    ['chosen', 'Main Bankroll', 'EUR', false, undefined, ['dollars*']],
    ['euros', 'Live poker', 'EUR', true, 'euros', ['dollars', 'euros*']],
    ['same', 'Live poker', 'EUR', true, 'euros', ['dollars', 'euros*']],
    ['main', 'Main Bankroll', 'USD', true, 'dollars', ['dollars', 'euros*']],
  ] as const) {
    const played = aSession({ id: `played from ${id}`, bankrollId: id });
    const newcomer = await device(email);
    await newcomer.sync({
      newLastSyncedAt: 1,
      sessions: isPlayed ? [toSession(played)] : [],
      settings: begin(id, name, currency),
    });
    const stored = await (await device(email)).sync({});
    const session = stored.sessions.find((each) => each.id === played.id);
    assert.deepEqual([session && JSON.parse(session.data).bankrollId, list(stored)], [playedFrom, all], id);
  }

  // Only an account that was never used gives way.
  for (const [amount, all] of [
    [0, ['dollars', 'funded*']],
    [300, ['dollars*', 'funded']],
  ] as const) {
    const known = await device();
    await known.sync({ newLastSyncedAt: 1, settings: begin('dollars', 'Main Bankroll', 'USD', amount) });
    const funded = { newLastSyncedAt: 1, settings: begin('funded', 'Main Bankroll', 'EUR', 500) };
    assert.deepEqual(list(await (await device(known.email)).sync(funded)), all);
  }
});

test('a bankroll that one device deleted stays away, though another one chose its default anew', async () => {
  const phone = await device();
  const tablet = await device(phone.email);
  const hold = (...ids: string[]) => ({
    ...settings('phone', ''),
    bankrollsState: {
      bankrolls: ids.map((id) => ({
        ...{ id: id[0]!, name: id[0]!, currency: 'EUR', initialAmount: 300, transactions: [] },
        isDefaultBankroll: id.endsWith('*'),
      })),
    },
  });
  await phone.sync({ newLastSyncedAt: 1, settings: hold('a*', 'b', 'c') });
  await tablet.sync({ newLastSyncedAt: 1 });
  await tablet.sync({ lastSyncedAt: 1, newLastSyncedAt: 2, settings: hold('a', 'b*', 'c') });
  const answer = await phone.sync({ lastSyncedAt: 1, newLastSyncedAt: 2, settings: hold('a*', 'c') });
  assert.deepEqual(
    answer.settings?.bankrollsState?.bankrolls?.map(({ id }) => id),
    ['a', 'c'],
  );
});

test('a note from before signing in comes once, though two phones have it from one backup', async () => {
  const { email, ...tablet } = await device();
  await tablet.sync({ newLastSyncedAt: 1, settings: settings('tablet', '+50') });
  for (const [notepad, joined] of [
    ['+50', '+50\n+50'],
    ['+50', '+50\n+50'],
    ['+50\n+50', '+50\n+50\n+50'],
  ] as const) {
    const answer = await (await device(email)).sync({
      newLastSyncedAt: 1,
      settings: settings('phone', notepad),
    });
    assert.equal(answer.settings?.notepad, joined);
  }
});

test('a request that arrives once more changes nothing, and is answered as before', async () => {
  const phone = await device();
  const first = { newLastSyncedAt: 10, sessions: [session(5, 'a')], settings: withMoney() };
  const answer = await phone.sync(first);
  await phone.sync({
    lastSyncedAt: 10,
    newLastSyncedAt: 20,
    sessions: [session(4, 'b')],
    settings: withMoney(deposit),
  });
  assert.deepEqual(await phone.sync(first), answer);
  const stored = await (await device(phone.email)).sync({});
  assert.deepEqual(notes(stored), ['b']);
  assert.equal(stored.settings?.bankrollsState?.bankrolls?.[0]?.transactions?.length, 1);
});

test('what a session paid from one venue is paid once, though it moved to another while it was corrected', async () => {
  const phone = await device();
  const tablet = await device(phone.email);
  const pay = (aria: number[], rio: number[]) => ({
    ...settings('phone', ''),
    casinoBalancesState: {
      balances: Object.entries({ aria, rio }).map(([id, amounts]) => ({
        id,
        transactions: amounts.map((amount) => ({ ...deposit, amount })),
      })),
    },
  });
  await phone.sync({ newLastSyncedAt: 10, settings: pay([5], []) });
  await tablet.sync({ newLastSyncedAt: 20 });
  await tablet.sync({ lastSyncedAt: 20, newLastSyncedAt: 30, settings: pay([7], []) });
  await phone.sync({ lastSyncedAt: 10, newLastSyncedAt: 40, settings: pay([], [5]) });
  const stored = await (await device(phone.email)).sync({});
  const left = stored.settings?.casinoBalancesState?.balances?.map((balance) => [
    balance!.id,
    balance!.transactions?.map(({ amount }) => amount),
  ]);
  assert.deepEqual(left, [
    ['aria', []],
    ['rio', [7]],
  ]);
});

test('an older app takes out of a session what it knew of, and nothing else', async () => {
  const phone = await device();
  const tablet = await device(phone.email);
  const costs = ({ sessions }: api.SyncMutation['sync']) =>
    sessions.map(({ data }) =>
      JSON.parse(data)
        .expenses.map(({ id }: { id: string }) => id)
        .sort(),
    );
  /** The expenses as they were changed at a time, in a copy that came with an earlier run. */
  const sent = (lastUpdatedAt: number, lastSyncedAt: number, ...ids: string[]) => {
    const expenses = ids.map((id) => ({ ...anExpense(5), id }));
    return [
      { ...toSession({ ...aSession({ id: 's', expenses }), lastUpdatedAt, lastSyncedAt }), lastUpdatedAt },
    ];
  };
  await phone.sync({ newLastSyncedAt: 10, sessions: sent(5, 0, 'a') });
  await tablet.sync({ newLastSyncedAt: 11 });
  await tablet.sync({ lastSyncedAt: 11, newLastSyncedAt: 21, sessions: sent(20, 11, 'a', 'b') });
  const run = { lastSyncedAt: 10, newLastSyncedAt: 30, sessions: sent(25, 10, 'a', 'c') };
  const joined = await phone.sync(run);
  assert.deepEqual(costs(joined), [['a', 'b', 'c']]);
  assert.deepEqual(await phone.sync(run), joined);

  // Changed before that answer came, it doesn't know of the other's yet.
  const blind = await phone.sync({ lastSyncedAt: 30, newLastSyncedAt: 40, sessions: sent(29, 10, 'a') });
  assert.deepEqual(costs(blind), [['a', 'b', 'c']]);
  await phone.sync({ lastSyncedAt: 40, newLastSyncedAt: 50, sessions: sent(45, 40, 'a', 'c') });
  assert.deepEqual(costs(await (await device(phone.email)).sync({})), [['a', 'c']]);

  // Nor does it know of what came while it changed.
  await tablet.sync({ lastSyncedAt: 21, newLastSyncedAt: 51 });
  await tablet.sync({ lastSyncedAt: 51, newLastSyncedAt: 61, sessions: sent(55, 51, 'a', 'c', 'd') });
  await phone.sync({ lastSyncedAt: 50, newLastSyncedAt: 70 });
  await phone.sync({ lastSyncedAt: 70, newLastSyncedAt: 80, sessions: sent(65, 50, 'a', 'c', 'e') });
  assert.deepEqual(costs(await (await device(phone.email)).sync({})), [['a', 'c', 'd', 'e']]);
});

test('two devices that each remove what the other keeps still have a bankroll, and the same one', async () => {
  const phone = await device();
  const tablet = await device(phone.email);
  const keep = (...ids: string[]) => ({
    ...settings('phone', ''),
    bankrollsState: {
      bankrolls: ids.map((id) => ({ id, name: id, currency: 'USD', initialAmount: 5, transactions: [] })),
    },
  });
  await phone.sync({ newLastSyncedAt: 10, settings: keep('a', 'b') });
  await tablet.sync({ newLastSyncedAt: 20 });
  await phone.sync({ lastSyncedAt: 10, newLastSyncedAt: 30, settings: keep('a') });
  await tablet.sync({ lastSyncedAt: 20, newLastSyncedAt: 40, settings: keep('b') });
  const stored = await phone.sync({ lastSyncedAt: 30, newLastSyncedAt: 50 });
  assert.deepEqual(
    stored.settings?.bankrollsState?.bankrolls?.map(({ id }) => id),
    ['b'],
  );
});
