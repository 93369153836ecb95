import { configureStore } from '@reduxjs/toolkit';
import { getBalanceFromTransactions } from '@/domain/money';
import { aSession } from '@/domain/session/aSession';
import { createPackageFromQuickFormInput } from '@/domain/staking';
import { getPackages, savePackage } from '../packages';
import { topLevelReducer } from '../rootReducer';
import { addSession, getSessions, linkPackage, renameLocation } from '../sessions';
import type { RootState } from '../types';
import {
  bookForSession,
  createCasinoBalanceForVenue,
  deletePackageWithSessions,
  deleteSessionWithBookings,
  deleteTransactionForSessionIdAndTimestamp,
  depositIntoCasinoBalance,
  getCasinoBalances,
  type SessionBooking,
  setCasinoBalance,
  updateVenueCurrency,
  withdrawFromCasinoBalance,
} from '.';

const reduce = (state: RootState, ...actions: { type: string }[]) =>
  actions.reduce<RootState>(topLevelReducer, state);
const fresh = reduce(
  topLevelReducer(undefined, { type: 'START' }),
  createCasinoBalanceForVenue('Aria', 'USD'),
  createCasinoBalanceForVenue('Aria', 'EUR'),
  createCasinoBalanceForVenue('aria', 'USD'),
);
const [aria, other] = getCasinoBalances(fresh).map(({ id }) => id) as [string, string];
const at20 = '2024-06-12T20:00:00Z';
const sameMoment = '2024-06-12T22:00:00+02:00';
const at21 = '2024-06-12T21:00:00Z';

const transactions = (state: RootState) => getCasinoBalances(state)[0]!.transactions;
const balance = (state: RootState) => getBalanceFromTransactions(transactions(state));

test('a venue has one balance, named exactly', () => {
  expect(getCasinoBalances(fresh).map(({ venue, currency }) => [venue, currency])).toEqual([
    ['Aria', 'USD'],
    ['aria', 'USD'],
  ]);
});

test('a balance goes with its venue’s new name, unless that has one', () => {
  const state = reduce(fresh, renameLocation('Aria', 'Aria, LV'), renameLocation('Aria, LV', 'aria'));
  expect(getCasinoBalances(state).map(({ id, venue }) => [id, venue])).toEqual([
    [aria, 'Aria, LV'],
    [other, 'aria'],
  ]);
});

test('what stood before the newest set amount no longer counts', () => {
  const state = reduce(
    fresh,
    depositIntoCasinoBalance(aria, 999, at20),
    setCasinoBalance(aria, 100, at20),
    withdrawFromCasinoBalance(aria, 20, at20),
    depositIntoCasinoBalance(aria, 50, at20),
    updateVenueCurrency(aria, 'EUR'),
  );
  expect(balance(state)).toBe(130);
  expect(balance(fresh)).toBe(0);
});

describe('a withdrawal', () => {
  const with200 = reduce(fresh, setCasinoBalance(aria, 200, at20));

  test.each([
    ['takes no more than there is', with200, 300, 200],
    ['takes nothing from an empty balance', fresh, 80, 0],
    ['takes nothing from a negative balance', reduce(fresh, setCasinoBalance(aria, -30, at20)), 80, 0],
  ])('%s', (_, state, asked, booked) => {
    expect(transactions(reduce(state, withdrawFromCasinoBalance(aria, asked, at20)))[0]!.amount).toBe(booked);
  });

  test('saved again by its session replaces the first, whose money is there again', () => {
    const buyIn = (amount: number, date = at20) =>
      withdrawFromCasinoBalance(aria, amount, date, undefined, 's1');
    expect(balance(reduce(with200, buyIn(200)))).toBe(0);
    expect(balance(reduce(with200, buyIn(200), buyIn(200, sameMoment)))).toBe(0);
    expect(balance(reduce(with200, buyIn(200), buyIn(150)))).toBe(50);
    expect(balance(reduce(with200, buyIn(50), buyIn(50, at21)))).toBe(100);
  });
});

test("a session's bookings of one moment are taken back at every venue", () => {
  const booked = reduce(
    fresh,
    depositIntoCasinoBalance(aria, 70, at20, undefined, 's1'),
    depositIntoCasinoBalance(aria, 7, at21, undefined, 's1'),
    depositIntoCasinoBalance(aria, 1, at20),
    depositIntoCasinoBalance(other, 5, sameMoment, undefined, 's1'),
  );
  const left = reduce(booked, deleteTransactionForSessionIdAndTimestamp('s1', new Date(at20)));
  expect(getCasinoBalances(left).map((one) => one.transactions.map(({ amount }) => amount))).toEqual([
    [1, 7],
    [],
  ]);
  expect(reduce(booked, { type: 'RESET' }).casinoBalances).toBe(booked.casinoBalances);
  expect(getCasinoBalances(reduce(booked, { type: 'LOGOUT' }))).toEqual([]);
});

test('a correction behind a balance that was set since leaves the set balance', () => {
  const buyIn = (amount: number) => withdrawFromCasinoBalance(aria, amount, at20, undefined, 's1');
  const counted = reduce(
    fresh,
    setCasinoBalance(aria, 200, at20),
    buyIn(50),
    setCasinoBalance(aria, 500, at21),
  );
  const corrected = reduce(counted, buyIn(300));
  expect(balance(corrected)).toBe(500);
  expect(transactions(corrected).map(({ amount }) => amount)).toEqual([500, 200, 200]);
});

test('what a deleted session had moved is back where it was', () => {
  const store = configureStore({ reducer: topLevelReducer, preloadedState: fresh });
  store.dispatch(setCasinoBalance(aria, 200, at20));
  store.dispatch(withdrawFromCasinoBalance(aria, 150, at20, undefined, 's1'));
  store.dispatch(withdrawFromCasinoBalance(aria, 10, at20, undefined, 's2'));
  store.dispatch(depositIntoCasinoBalance(aria, 400, at21, undefined, 's1'));
  store.dispatch(deleteSessionWithBookings('s1'));
  expect(balance(store.getState())).toBe(190);
});

test('a package deleted with its sessions takes their bookings along, and no others', () => {
  const store = configureStore({ reducer: topLevelReducer, preloadedState: fresh });
  const { dispatch, getState } = store;
  const pkg = createPackageFromQuickFormInput({
    name: 'Sunday',
    currency: 'USD',
    buyinInCents: 15_000,
    nbOfBullets: 1,
  });
  dispatch(savePackage(pkg));
  dispatch(setCasinoBalance(aria, 500, at20));
  for (const id of ['played', 'other']) {
    dispatch(addSession(aSession({ id })));
    dispatch(withdrawFromCasinoBalance(aria, 150, at20, undefined, id));
  }
  dispatch(linkPackage('played', pkg.id, pkg.tournaments[0]!.id, []));
  dispatch(linkPackage('other', pkg.id, 'gone since', []));
  dispatch(deletePackageWithSessions(pkg.id));
  expect(getPackages(getState())).toEqual([]);
  expect(getSessions(getState()).map(({ id }) => id)).toEqual(['other']);
  expect(balance(getState())).toBe(350);
});

describe('the booking of a buy-in', () => {
  const session = { id: 's1', location: 'Aria', currency: 'USD' };
  const play = (...bookings: Partial<SessionBooking>[]) => {
    const store = configureStore({ reducer: topLevelReducer, preloadedState: fresh });
    store.dispatch(setCasinoBalance(aria, 200, at20));
    for (const booking of bookings) {
      store.dispatch(bookForSession({ session, type: 'WITHDRAWAL', amount: 80, moment: at20, ...booking }));
    }
    const [first, second] = getCasinoBalances(store.getState());
    return [first, second].map((one) => getBalanceFromTransactions(one!.transactions));
  };

  test.each<[string, Partial<SessionBooking>[], number[]]>([
    ['follows a new amount', [{}, { amount: 120 }], [80, 0]],
    ['follows a new time', [{}, { moment: at21, movedFrom: at20 }, { moment: at21, amount: 10 }], [190, 0]],
    ['goes when nothing is left of it', [{}, { amount: 0 }], [200, 0]],
    ['leaves the venue with the session', [{}, { session: { ...session, location: 'Rio' } }], [200, 0]],
    [
      'leaves what came back at the same moment',
      [{ type: 'DEPOSIT', amount: 50 }, {}, { amount: 0 }],
      [250, 0],
    ],
    ['needs a balance in the same currency', [{ session: { ...session, currency: 'EUR' } }], [200, 0]],
  ])('%s', (_, bookings, balances) => {
    expect(play(...bookings)).toEqual(balances);
  });
});
