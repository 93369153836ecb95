import { getBalanceFromTransactions } from '@/domain/money';
import { topLevelReducer } from '../rootReducer';
import type { RootState } from '../types';
import {
  createCasinoBalanceForVenue,
  deleteTransactionForSessionIdAndTimestamp,
  depositIntoCasinoBalance,
  getCasinoBalances,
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
