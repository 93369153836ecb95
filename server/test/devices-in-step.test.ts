import '../../test/app-modules.ts';
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import * as api from '../../src/api/operations.ts';
import { aHand } from '../../src/domain/hand/aHand.ts';
import { extendHandInfo } from '../../src/domain/hand/index.ts';
import { getBalanceFromTransactions } from '../../src/domain/money/index.ts';
import { aSession } from '../../src/domain/session/aSession.ts';
import type { Session } from '../../src/domain/session/types.ts';
import { bringBack, createPackage } from '../../src/domain/staking/index.ts';
import { toISO } from '../../src/domain/time/index.ts';
import { device, server } from './device.ts';

const { createSync } = await import('../../src/api/sync/createSync.ts');
const { createStore } = await import('../../src/state/createStore.ts');
const {
  bookForSession,
  createCasinoBalanceForVenue,
  deleteSessionWithBookings,
  depositIntoCasinoBalance,
  getCasinoBalances,
  setCasinoBalance,
  updateTransactionForVenue,
} = await import('../../src/state/casino-balances/index.ts');
const {
  addExpense,
  addSession,
  deleteSession,
  editSession,
  getSessions,
  renameGame,
  renameLocation,
  setCashout,
  setEnd,
  setSessionNote,
  updateExpense,
} = await import('../../src/state/sessions/index.ts');
const { getHands, saveHand } = await import('../../src/state/hands/index.ts');
const { createPlayer, deletePlayer, getPlayers, setNote, updatePlayer } = await import(
  '../../src/state/players/index.ts'
);
const {
  addBankrollTransaction,
  createBankroll,
  deleteBankroll,
  deleteBankrollTransaction,
  editBankroll,
  getBankrolls,
  updateSessionExchangeRates,
} = await import('../../src/state/bankrolls/index.ts');
const { getAppLanguage, getNotepad, setAppLanguage, setNotepad } = await import(
  '../../src/state/settings/index.ts'
);
const { getAppliedFilters, setFilters, setLastSyncedAt } = await import('../../src/state/device/index.ts');
const { changePackage, deletePackage, getPackages, savePackage } = await import(
  '../../src/state/packages/index.ts'
);
const { sources } = await import('../../src/domain/sources.ts');

// Runs keep a second's distance, which the tests don't wait for unless they are about it.
let ahead = 0;
sources.now = () => Date.now() + ahead;

const disk = { readAll: async () => [], write: async () => undefined };

/** A device of an account with the app's real store, client and sync. */
async function phone(email?: string) {
  const { store, persistor } = createStore(() => disk, { read: async () => undefined });
  await persistor.flush();
  // Each installation draws its own ids; those of one process are the same.
  store.dispatch({ type: 'LOGOUT' });
  const files = new Map<string, string>();
  let account: Awaited<ReturnType<typeof device>> | undefined = await device(email);
  let isOffline = false;
  let isSilent = false;
  const sync = createSync({
    store,
    getUid: () => account?.uid,
    async send(input) {
      if (isOffline) throw new Error('No network');
      if (isSilent) await new Promise(() => undefined);
      return (await account!.send(api.SyncDocument, input)).sync;
    },
    files: {
      read: async (name) => files.get(name),
      write: async (name, text) => void files.set(name, text),
      remove: async (name) => void files.delete(name),
    },
  });
  return {
    ...sync,
    ...store,
    email: account.email,
    setOffline(value: boolean) {
      isOffline = value;
    },
    /** The server takes requests and never answers. */
    setSilent(value: boolean) {
      isSilent = value;
    },
    async sync() {
      ahead += 1000;
      await sync.syncWithServer();
    },
    async signOut() {
      await sync.handOver();
      account = undefined;
    },
    async signIn(as?: string) {
      account = await device(as);
    },
    /** What was paid into the bankrolls. */
    movements: () =>
      getBankrolls(store.getState()).flatMap(({ transactions }) => transactions.map(({ id }) => id)),
    /** Note by id, to compare what two devices hold. */
    notes: () => Object.fromEntries(getSessions(store.getState()).map(({ id, note }) => [id, note])),
  };
}

const session = (id: string, note: string) =>
  ({ id, version: 3, type: 'Cashgame', note, start: '2024-03-04T15:05:09+01:00' }) as Session;
const deposit = (id: string) => ({ id, type: 'DEPOSIT', amount: 50, date: '2024-03-04T15:05:09Z' }) as const;
const runs = () => server.switches.requests.filter(({ name }) => name === 'Sync').length;

test('two devices that change the same records in turn hold the same ones', async () => {
  const one = await phone();
  const two = await phone(one.email);
  one.dispatch(addSession(session('a', '1')));
  one.dispatch(addSession(session('b', '1')));
  await one.sync();
  two.dispatch(addSession(session('c', '2')));
  await two.sync();
  assert.deepEqual(two.notes(), { a: '1', b: '1', c: '2' });

  two.dispatch(setSessionNote('a', '2'));
  two.dispatch(deleteSession('b'));
  await two.sync();
  await one.sync();
  one.dispatch(setSessionNote('c', '1'));
  await one.sync();
  await two.sync();
  assert.deepEqual(one.notes(), { a: '2', c: '1' });
  assert.deepEqual(two.notes(), one.notes());
});

test('an answer that is lost loses and doubles nothing', async () => {
  const one = await phone();
  const two = await phone(one.email);
  one.dispatch(addSession(session('a', '1')));
  server.switches.disturbNext('Sync', { loseAnswer: true });
  await one.sync();
  one.dispatch(setSessionNote('a', '2'));
  one.dispatch(setNotepad('tight'));
  await one.sync();
  await two.sync();
  assert.deepEqual([one.notes(), two.notes(), getNotepad(two.getState())], [{ a: '2' }, { a: '2' }, 'tight']);
});

test('whoever needs the server to know all changes has them sent at once, or hears that they were not', async () => {
  const one = await phone();
  const two = await phone(one.email);
  await one.sync();
  one.dispatch(addSession(session('a', '1')));
  one.setOffline(true);
  await assert.rejects(one.sendChanges());
  one.setOffline(false);
  await one.sendChanges();
  one.dispatch(setSessionNote('a', '2'));
  await one.sendChanges();
  await one.sendChanges();
  await two.sync();
  assert.deepEqual(two.notes(), { a: '2' });
});

test('records that change on two devices at once keep what each of them entered', async () => {
  const one = await phone();
  const two = await phone(one.email);
  const hand = extendHandInfo(aHand({ id: 'h', actions: 'SB BET 1' }));
  one.dispatch(addSession(aSession({ id: 'a' })));
  one.dispatch(createPlayer('p'));
  one.dispatch(saveHand(hand));
  one.dispatch(setNotepad('+50'));
  await one.sync();
  await two.sync();

  const look = ({ getState }: typeof one) => {
    const [player] = getPlayers(getState());
    const [game] = getSessions(getState());
    const [held] = getHands(getState());
    const money = game!.expenses.map(({ amount }) => amount).sort();
    const notepad = getNotepad(getState()).split('\n').sort();
    return [money, player!.name, player!.note, held!.note, held!.history.actions.length, notepad];
  };
  const enter = (device: typeof one, amount: number) => device.dispatch(addExpense('a', 'rebuy', amount));
  enter(one, 300);
  one.dispatch(setNote('p', 'bluffs'));
  one.dispatch(setNotepad('+50\n+50'));
  one.dispatch(saveHand({ ...hand, note: 'unlucky' }));
  enter(two, 200);
  two.dispatch(updatePlayer('p', 'Ann', '1'));
  two.dispatch(setNotepad('+50\n-20'));
  two.dispatch(saveHand(extendHandInfo(aHand({ id: 'h', actions: 'SB BET 1, BB BET 2' }))));
  // The one has changed more by the time it hears of the other.
  await two.sync();
  server.switches.disturbNext('Sync', { delay: 50 });
  const run = one.sync();
  await setTimeout(20);
  enter(one, 400);
  one.dispatch(setNotepad('+50\n+50\n+70'));
  await run;
  await one.sync();
  await two.sync();
  assert.deepEqual(look(one), [[200, 300, 400], 'Ann', 'bluffs', 'unlucky', 2, ['+50', '+50', '+70', '-20']]);
  assert.deepEqual(look(two), look(one));
});

test('money kept at a venue follows a session that one device ended, moved or added to without the other', async () => {
  const one = await phone();
  const two = await phone(one.email);
  const at = (day: number, hour: number) => toISO(new Date(2024, 5, day, hour));
  const id = 'a';
  const session = aSession({ id, location: 'Harbour', start: at(8, 18) });
  one.dispatch(addSession(session));
  one.dispatch(createCasinoBalanceForVenue('Harbour', 'USD'));
  const [balance] = getCasinoBalances(one.getState());
  one.dispatch(depositIntoCasinoBalance(balance!.id, 1000, at(1, 12)));
  await one.sync();
  await two.sync();

  const end = (device: typeof one, moment: string, amount: number, id = 'a') => {
    device.dispatch(setCashout(id, amount, moment));
    device.dispatch(setEnd(id, moment));
    device.dispatch(bookForSession({ session: { ...session, id }, type: 'DEPOSIT', amount, moment }));
  };
  end(one, at(8, 23), 300);
  await setTimeout(5);
  end(two, at(8, 22), 310);
  const holds = (at = 0) =>
    [one, two].map(({ getState }) =>
      getBalanceFromTransactions(getCasinoBalances(getState())[at]!.transactions),
    );
  const syncAll = async () => {
    for (const each of [one, two, one, two, one, two]) await each.sync();
  };
  for (const each of [one, two]) await each.sync();
  // An edit of the session takes along the booking of the end that doesn't hold.
  const left = getCasinoBalances(two.getState())[0]!.transactions.find(({ amount }) => amount === 300);
  two.dispatch(updateTransactionForVenue(balance!.id, { ...left!, date: at(8, 21) }));
  await two.sync();
  await syncAll();
  assert.deepEqual(holds(), [1310, 1310]);

  one.dispatch(editSession(id, { start: at(1, 18), end: at(1, 22) }));
  two.dispatch(addExpense(id, 'rebuy', 200, false, undefined, at(8, 20)));
  two.dispatch(bookForSession({ session, type: 'WITHDRAWAL', amount: 200, moment: at(8, 20) }));
  await syncAll();
  for (const { dispatch, getState } of [one, two]) {
    const [rebuy] = getSessions(getState())[0]!.expenses;
    assert.equal(toISO(rebuy!.timestamp), at(1, 20));
    // Whoever corrects it finds what it booked.
    dispatch(bookForSession({ session, type: 'WITHDRAWAL', amount: 250, moment: rebuy!.timestamp }));
  }
  assert.deepEqual(holds(), [1060, 1060]);
  // Both corrected one booking.
  await syncAll();
  assert.deepEqual(holds(), [1060, 1060]);

  // It turns out to have been played elsewhere, while the other device corrects the rebuy.
  one.dispatch(createCasinoBalanceForVenue('Lakeside', 'USD'));
  one.dispatch(depositIntoCasinoBalance(getCasinoBalances(one.getState())[1]!.id, 500, at(1, 12)));
  await syncAll();
  const [known] = getSessions(one.getState());
  const moved = { ...known!, location: 'Lakeside' };
  one.dispatch(editSession(id, { location: 'Lakeside' }));
  one.dispatch(bookForSession({ session: moved, type: 'WITHDRAWAL', amount: 250, moment: at(1, 20) }));
  one.dispatch(bookForSession({ session: moved, type: 'DEPOSIT', amount: 310, moment: at(1, 22) }));
  await setTimeout(5);
  two.dispatch(updateExpense({ id, expenseId: known!.expenses[0]!.id, data: { amount: 100 } }));
  two.dispatch(bookForSession({ session, type: 'WITHDRAWAL', amount: 100, moment: at(1, 20) }));
  // And buys chips that the first one knows nothing of.
  two.dispatch(addExpense(id, 'rebuy', 60, false, undefined, at(1, 19)));
  two.dispatch(bookForSession({ session, type: 'WITHDRAWAL', amount: 60, moment: at(1, 19) }));
  await syncAll();
  assert.deepEqual([holds(0), holds(1)], [Array(2).fill(1000), Array(2).fill(650)]);

  // Chips that were paid for while the other device deletes the session.
  two.dispatch(addExpense(id, 'rebuy', 50, false, undefined, at(1, 21)));
  two.dispatch(bookForSession({ session: moved, type: 'WITHDRAWAL', amount: 50, moment: at(1, 21) }));
  await setTimeout(5);
  one.dispatch(deleteSessionWithBookings(id));
  await syncAll();
  assert.deepEqual([holds(0), holds(1)], [Array(2).fill(1000), Array(2).fill(500)]);

  // One that was deleted while the other device played on is there again, with what it had booked.
  const other = { ...session, id: 'c' };
  one.dispatch(addSession(other));
  one.dispatch(bookForSession({ session: other, type: 'WITHDRAWAL', amount: 200, moment: session.start }));
  await syncAll();
  one.dispatch(deleteSessionWithBookings('c'));
  await setTimeout(5);
  two.dispatch(setSessionNote('c', 'on'));
  await syncAll();
  assert.deepEqual([one.notes(), holds()], [{ c: 'on' }, [800, 800]]);
  one.dispatch(deleteSessionWithBookings('c'));
  await syncAll();

  // What a session bought into with cash paid out there goes with it, but a reset leaves all money where it is.
  for (const [remove, left] of [
    [deleteSessionWithBookings('b'), 1000],
    [{ type: 'RESET' }, 1300],
  ] as const) {
    one.dispatch(addSession({ ...session, id: 'b' }));
    await syncAll();
    end(two, at(8, 23), 300, 'b');
    await setTimeout(5);
    one.dispatch(remove as never);
    await syncAll();
    assert.deepEqual([one.notes(), holds()], [{}, [left, left]]);
  }
});

test('money counted at a venue includes what the other device had paid in before', async () => {
  const one = await phone();
  const two = await phone(one.email);
  one.dispatch(createCasinoBalanceForVenue('Harbour', 'USD'));
  await one.sync();
  await two.sync();
  const { id } = getCasinoBalances(one.getState())[0]!;
  two.dispatch(depositIntoCasinoBalance(id, 100, '2024-06-08T18:00:00Z'));
  one.dispatch(setCasinoBalance(id, 500, '2024-06-08T19:00:00Z'));
  one.dispatch(depositIntoCasinoBalance(id, 20, '2024-06-08T20:00:00Z'));
  await one.sync();
  two.dispatch(setNotepad('late'));
  for (const each of [two, one]) await each.sync();
  const holds = ({ getState }: typeof one) =>
    getBalanceFromTransactions(getCasinoBalances(getState())[0]!.transactions);
  assert.deepEqual([one, two].map(holds), [520, 520]);
});

test('what changes while a run lasts stays, and is sent by the next one', async () => {
  const one = await phone();
  const two = await phone(one.email);
  one.dispatch(addSession(session('a', '1')));
  await one.sync();
  await two.sync();
  two.dispatch(setSessionNote('a', '2'));
  const bankrollId = getBankrolls(one.getState())[0]!.id;
  two.dispatch(editBankroll(bankrollId, { currency: 'EUR' }));
  await two.sync();

  server.switches.disturbNext('Sync', { delay: 50 });
  const run = one.sync();
  await setTimeout(20);
  one.dispatch(setSessionNote('a', '3'));
  one.dispatch(addSession(session('b', '1')));
  one.dispatch(setNotepad('loose'));
  one.dispatch(addBankrollTransaction(bankrollId, deposit('t')));
  await run;
  assert.deepEqual(one.notes(), { a: '3', b: '1' });
  await setTimeout(1100);
  await two.sync();
  assert.deepEqual([two.notes(), getNotepad(two.getState())], [one.notes(), 'loose']);
  assert.deepEqual([two.movements(), getBankrolls(two.getState())[0]!.currency], [['t'], 'EUR']);
});

test('of two quick edits the second is sent once the pause is over', async () => {
  const one = await phone();
  const two = await phone(one.email);
  one.dispatch(addSession(session('a', '1')));
  one.debouncedSync({ onlyIfLocalUpdates: true });
  await setTimeout(300);
  one.dispatch(setSessionNote('a', '2'));
  one.debouncedSync({ onlyIfLocalUpdates: true });
  await setTimeout(1300);
  await two.sync();
  assert.deepEqual(two.notes(), { a: '2' });

  const before = runs();
  one.debouncedSync({ onlyIfLocalUpdates: true });
  await setTimeout(1300);
  assert.equal(runs(), before);
});

test('a clock that was set back hides no change', async () => {
  const one = await phone();
  const two = await phone(one.email);
  one.dispatch(createBankroll('Trip', 'EUR', 0, 'trip'));
  one.dispatch(createBankroll('Home', 'EUR', 0, 'home'));
  one.dispatch(addSession({ ...session('a', '1'), bankrollId: 'trip' }));
  for (const own of [one, two, two, one]) await own.sync();
  ahead -= 24 * 60 * 60 * 1000;
  one.dispatch(deleteBankroll('trip', 'home'));
  one.dispatch(setNotepad('rested'));
  await one.sync();
  await two.sync();
  assert.deepEqual(
    [getSessions(two.getState())[0]!.bankrollId, getNotepad(two.getState())],
    ['home', 'rested'],
  );
  one.dispatch(setSessionNote('a', '2'));
  await one.sync();
  await two.sync();
  assert.deepEqual(two.notes(), { a: '2' });
});

test('what changes a session along with something else brings none back that another device deleted', async () => {
  const one = await phone();
  const two = await phone(one.email);
  const home = getBankrolls(one.getState())[0]!.id;
  one.dispatch(createBankroll('Trip', 'EUR', 0, 'trip'));
  one.dispatch(createPlayer('p'));
  for (const change of [
    renameGame('PLO', 'Omaha'),
    renameLocation('Aria', 'Bellagio'),
    deletePlayer('p'),
    updateSessionExchangeRates('trip', 'USD', 1.1),
    deleteBankroll('trip', home),
  ]) {
    const known = {
      bankrollId: 'trip',
      game: 'PLO',
      location: 'Aria',
      exchangeRateOverride: 1,
      players: ['p'],
    };
    for (const id of ['a', 'b']) one.dispatch(addSession(aSession({ id, note: '1', ...known })));
    for (const own of [one, two]) await own.sync();
    one.dispatch(deleteSession('a'));
    await setTimeout(5);
    two.dispatch(change as never);
    for (const own of [two, one, two]) await own.sync();
    assert.deepEqual([one.notes(), two.notes()], [{ b: '1' }, { b: '1' }]);
  }
  assert.equal(getSessions(one.getState())[0]!.bankrollId, home);
});

test('an answer that comes after signing out is dropped, and the next sign-in brings all records', async () => {
  const one = await phone();
  one.dispatch(addSession(session('a', '1')));
  await one.sync();
  const two = await phone(one.email);
  server.switches.disturbNext('Sync', { delay: 100 });
  const run = two.sync();
  await setTimeout(20);
  two.dispatch({ type: 'LOGOUT' });
  await run;
  assert.deepEqual(two.notes(), {});
  await two.sync();
  assert.deepEqual(two.notes(), { a: '1' });
});

test('whoever signs in does not wait for an answer that the last account never got', async () => {
  const one = await phone();
  const other = await phone();
  other.dispatch(addSession(session('b', '1')));
  await other.sync();
  one.dispatch(addSession(session('a', '1')));
  one.setSilent(true);
  const run = one.sync();
  await setTimeout(20);
  one.setSilent(false);
  await one.signIn(other.email);
  await one.welcome();
  await run;
  await one.sync();
  assert.deepEqual(one.notes(), { b: '1' });
});

test('signing out without a network keeps what was not sent for the account alone', async () => {
  const one = await phone();
  one.dispatch(addSession(session('a', '1')));
  one.dispatch(addSession(session('b', '1')));
  await one.sync();
  const [bankroll] = getBankrolls(one.getState());
  one.dispatch(setSessionNote('a', '2'));
  one.dispatch(deleteSession('b'));
  one.dispatch(addSession(session('c', '1')));
  one.dispatch(setNotepad('tight'));
  one.dispatch(setFilters([{ type: 'text', query: 'Aria' }] as never));
  one.dispatch(addBankrollTransaction(bankroll!.id, deposit('t')));
  server.switches.disturbNext('Sync', { status: 503 });
  await one.signOut();
  const holds = () => [one.notes(), getNotepad(one.getState()), getAppliedFilters(one.getState())];
  assert.deepEqual(holds(), [{}, '', []]);

  await one.signIn();
  await one.sync();
  assert.deepEqual(holds(), [{}, '', []]);
  await one.signOut();

  await one.signIn(one.email);
  await one.sync();
  assert.deepEqual(holds(), [{ a: '2', c: '1' }, 'tight', []]);
  assert.deepEqual(one.movements(), ['t']);
});

test('whoever signs in owns what follows, also before the first answer', async () => {
  const one = await phone();
  server.switches.disturbNext('Sync', { status: 503 });
  await one.sync();
  one.dispatch(addBankrollTransaction(getBankrolls(one.getState())[0]!.id, deposit('t')));
  one.dispatch(addSession(session('a', '1')));
  // The sign-in has ended from outside.
  await one.signIn();
  await one.sync();
  assert.deepEqual([one.notes(), one.movements()], [{}, []]);
  await one.signIn(one.email);
  await one.sync();
  assert.deepEqual([one.notes(), one.movements()], [{ a: '1' }, ['t']]);
});

test('an account that is deleted leaves nothing to the next one', async () => {
  const one = await phone();
  one.dispatch(addSession(session('a', '1')));
  server.switches.disturbNext('Sync', { status: 503 });
  await one.sync();
  await one.forget('uid');
  await one.signIn();
  await one.sync();
  assert.deepEqual(one.notes(), {});
});

test('records stay with their account when its sign-in ended elsewhere and somebody else signs in', async () => {
  const one = await phone();
  one.dispatch(addSession(session('a', '1')));
  await one.sync();
  one.dispatch(setSessionNote('a', '2'));
  await one.signIn();
  await one.sync();
  assert.deepEqual(one.notes(), {});
  await one.signIn(one.email);
  await one.sync();
  assert.deepEqual(one.notes(), { a: '2' });
});

test('one value of another type stops no run, and records keep what the server does not know', async () => {
  const one = await phone();
  const two = await phone(one.email);
  const odd = { tableSize: '9', tournamentRank: 'first', isBounty: null, start: 5, mood: { calm: true } };
  one.dispatch(addSession({ ...session('a', '1'), ...odd } as never));
  const [bankroll] = getBankrolls(one.getState());
  const moved = { id: 7, type: 'DEPOSIT', amount: '50', date: new Date(0), colour: 'red' };
  one.dispatch(addBankrollTransaction(bankroll!.id, moved as never));
  await one.sync();
  await two.sync();
  assert.partialDeepStrictEqual(getSessions(two.getState())[0], { ...odd, note: '1' });
  assert.partialDeepStrictEqual(getBankrolls(two.getState())[0]!.transactions, [
    { id: '7', amount: 50, date: '1970-01-01T00:00:00.000Z' },
  ]);
});

test('a bankroll and the notes of the days before signing in join those of the account', async () => {
  const one = await phone();
  one.dispatch(setNotepad('+50'));
  await one.sync();
  const two = await phone(one.email);
  two.dispatch(setNotepad('+50\n-20'));
  two.dispatch(createBankroll('Trip', 'EUR', 300));
  two.dispatch(addSession(session('a', '2')));
  await two.sync();
  await setTimeout(1100);
  await one.sync();
  const bankrolls = (own: typeof one) =>
    getBankrolls(own.getState()).map((each) => [each.name, each.isDefaultBankroll, each.initialAmount]);
  assert.deepEqual(bankrolls(two), [
    ['Main Bankroll', true, 0],
    ['Trip', false, 300],
  ]);
  assert.deepEqual([bankrolls(one), one.notes()], [bankrolls(two), two.notes()]);
  for (const { getState } of [one, two]) assert.equal(getNotepad(getState()), '+50\n+50\n-20');
  // Older apps keep the text when they sign out, and bring it again.
  two.dispatch({ type: 'LOGOUT' });
  two.dispatch(setNotepad('+50\n+50\n-20\n+70'));
  await two.sync();
  assert.equal(getNotepad(two.getState()), '+50\n+50\n-20\n+70');
});

test('two devices without a network both add money to a bankroll; a wipe takes it all', async () => {
  const one = await phone();
  const two = await phone(one.email);
  await one.sync();
  await two.sync();
  const add = (own: typeof one, id: string) =>
    own.dispatch(addBankrollTransaction(getBankrolls(own.getState())[0]!.id, deposit(id)));
  add(one, 'a');
  await setTimeout(5);
  add(two, 'b');
  for (const own of [one, two, one]) await own.sync();
  assert.deepEqual(
    [one.movements(), two.movements()],
    [
      ['b', 'a'],
      ['b', 'a'],
    ],
  );

  await one.sync();
  one.dispatch({ type: 'RESET' });
  for (const own of [one, two, one]) await own.sync();
  assert.deepEqual([one.movements(), two.movements()], [[], []]);
});

test('a package that one device deleted comes back with a backup only, whatever others did to it', async () => {
  const one = await phone();
  const two = await phone(one.email);
  const pkg = createPackage({ name: '', currency: 'USD', type: 'SIMPLE', maxPercentageSold: 1 });
  const holds = () => [one, two].map(({ getState }) => getPackages(getState()).map(({ name }) => name));
  const change = (own: typeof one) =>
    own.dispatch(changePackage(pkg.id, (now) => ({ ...now, name: 'Changed' })));
  const remove = (own: typeof one) => own.dispatch(deletePackage(pkg.id));

  for (const [first, second] of [
    [one, two],
    [two, one],
  ] as const) {
    for (const steps of [
      [remove, change],
      [change, remove],
    ]) {
      first.dispatch(savePackage(bringBack(pkg)));
      await first.sync();
      await second.sync();
      assert.deepEqual(holds(), [[''], ['']]);
      // The deletion may be the earlier or the later step, and be sent first or last.
      for (const step of steps) {
        step(step === remove ? one : two);
        await setTimeout(5);
      }
      await first.sync();
      await second.sync();
      await first.sync();
      assert.deepEqual(holds(), [[], []]);
    }
  }
});

test('the later of a reset and a restored backup holds, whichever the server hears of first', async () => {
  for (const [order, isLeft] of [
    [['reset one', 'sync one', 'restore two'], true],
    [['reset one', 'restore two', 'sync two'], true],
    [['restore two', 'sync two', 'reset one'], false],
    [['restore two', 'reset one', 'sync one'], false],
  ] as const) {
    const one = await phone();
    const [two, three] = [await phone(one.email), await phone(one.email)];
    one.dispatch(addSession(session('a', '1')));
    one.dispatch(addBankrollTransaction(getBankrolls(one.getState())[0]!.id, deposit('t')));
    one.dispatch(setNotepad('+50'));
    for (const own of [one, two, three]) await own.sync();

    const [sessions, bankrolls] = [getSessions(two.getState()), getBankrolls(two.getState())];
    const payload = { sessions, hands: [], players: [], bankrolls, notepad: '+50' };
    const steps = {
      'reset one': () => one.dispatch({ type: 'RESET' }),
      'restore two': () => two.dispatch({ type: 'RESTORE_FROM_BACKUP', payload }),
      'sync one': one.sync,
      'sync two': two.sync,
    };
    for (const step of order) {
      await steps[step]();
      await setTimeout(5);
    }
    for (const own of [one, two, three, one, two, three]) await own.sync();
    const holds = (own: typeof one) => [own.notes(), own.movements(), getNotepad(own.getState())];
    const left = isLeft ? [{ a: '1' }, ['t'], '+50'] : [{}, [], ''];
    assert.deepEqual([one, two, three].map(holds), [left, left, left], order.join());
  }
});

test('a reset takes what was there, not what another device enters apart from it', async () => {
  for (const order of [
    ['reset one', 'enter two', 'sync two', 'sync one'],
    ['enter two', 'reset one', 'sync one', 'sync two'],
    ['enter two', 'reset one', 'sync two', 'sync one'],
    ['send one late', 'reset one', 'enter two', 'sync two', 'sync one'],
  ] as const) {
    const one = await phone();
    const two = await phone(one.email);
    const add = (id: string, { dispatch, getState } = two) =>
      dispatch(addBankrollTransaction(getBankrolls(getState())[0]!.id, deposit(id)));
    await one.sync();
    await two.sync();
    add('t');
    two.dispatch(createBankroll('Trip', 'EUR', 300));
    two.dispatch(setNotepad('+50'));
    for (const own of [two, one]) await own.sync();

    const steps = {
      async 'send one late'() {
        add('v', one);
        server.switches.disturbNext('Sync', { delay: 300, loseAnswer: true });
        void one.sync();
        await setTimeout(50);
      },
      'reset one': () => one.dispatch({ type: 'RESET' }),
      'enter two'() {
        const trip = getBankrolls(two.getState()).find(({ name }) => name === 'Trip')!;
        two.dispatch(addBankrollTransaction(trip.id, deposit('u')));
        two.dispatch(createBankroll('Macau', 'EUR', 335));
        two.dispatch(setNotepad('+50\n+70'));
      },
      'sync one': one.sync,
      'sync two': two.sync,
    };
    for (const step of order) {
      await steps[step]();
      await setTimeout(5);
    }
    for (const own of [one, two, one]) await own.sync();
    const holds = ({ getState, movements }: typeof one) => [
      getBankrolls(getState())
        .map(({ name, initialAmount }) => `${name} ${initialAmount}`)
        .sort(),
      movements(),
      getNotepad(getState()),
    ];
    const left = [['Macau 335', 'Main Bankroll 0', 'Trip 0'], ['u'], '+70'];
    assert.deepEqual([one, two].map(holds), [left, left], order.join());
  }
});

test('a device that has yet to hear of a reset, or hears of it now, brings back nothing that is gone', async () => {
  const one = await phone();
  const two = await phone(one.email);
  const add = (id: string) => {
    const bankrolls = getBankrolls(two.getState());
    const used = bankrolls.find(({ transactions }) => transactions.length) ?? bankrolls[0]!;
    two.dispatch(addBankrollTransaction(used.id, deposit(id)));
    return used.id;
  };
  await one.sync();
  await two.sync();
  add('t');
  for (const own of [two, one]) await own.sync();
  one.dispatch({ type: 'RESET' });
  await setTimeout(5);
  const used = add('u');
  for (const own of [two, one]) await own.sync();
  two.dispatch(deleteBankrollTransaction(used, 'u'));
  add('v');
  for (const own of [two, one]) await own.sync();
  assert.deepEqual([one.movements(), two.movements()], [['v'], ['v']]);

  one.dispatch({ type: 'RESET' });
  await one.sync();
  server.switches.disturbNext('Sync', { delay: 50 });
  const run = two.sync();
  await setTimeout(20);
  add('w');
  await run;
  for (const own of [two, one]) await own.sync();
  assert.deepEqual([one.movements(), two.movements()], [['w'], ['w']]);
});

test('a reset replaces the settings and bankrolls of the account, whatever changed elsewhere', async () => {
  const one = await phone();
  one.dispatch(createBankroll('Trip', 'EUR', 300));
  one.dispatch(setAppLanguage('de'));
  await one.sync();
  const two = await phone(one.email);
  await two.sync();
  one.dispatch(addBankrollTransaction(getBankrolls(one.getState())[1]!.id, deposit('t')));
  await one.sync();

  // Also while everything was to be sent anew.
  two.dispatch(setLastSyncedAt(0));
  two.dispatch({ type: 'RESET' });
  for (const own of [two, two, one]) await own.sync();
  const holds = ({ getState }: typeof one) => [
    getBankrolls(getState()).map(({ name }) => name),
    getAppLanguage(getState()),
  ];
  assert.deepEqual([holds(one), holds(two)], Array(2).fill([['Main Bankroll'], 'en']));

  // It took nothing of what somebody types while a new device hears of it for the first time.
  const three = await phone(one.email);
  server.switches.disturbNext('Sync', { delay: 50 });
  const run = three.sync();
  await setTimeout(20);
  three.dispatch(editBankroll(getBankrolls(three.getState())[0]!.id, { initialAmount: 500 }));
  for (const sync of [() => run, three.sync, one.sync]) await sync();
  const start = ({ getState }: typeof one) => getBankrolls(getState()).map((each) => each.initialAmount);
  assert.deepEqual([one, three].map(start), [
    [0, 500],
    [0, 500],
  ]);
});
