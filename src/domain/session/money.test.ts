import { stackoryRateHistory } from '../money/index.ts';
import type { PackageTournament, Staker, StakingPackage } from '../staking/types.ts';
import { anExpense, aSession } from './aSession.ts';
import {
  buyin,
  createBustEvent,
  createCashoutEvent,
  getInitialBuyin,
  getProfit,
  getProfitInBigBlinds,
  getProfitInPercentage,
  getProfitPublicSession,
  getSumOfExpensesWithoutRebuys,
  profit,
  rawProfit,
  type Session,
} from './index.ts';

const none = { packages: [] };

const evening = aSession({
  expenses: [
    anExpense(100),
    anExpense(20, { category: 'food' }),
    anExpense(5, { category: 'tip', fromStack: true }),
  ],
  events: [createCashoutEvent({ amount: 300 })],
});

test('the chips on the table pay some costs, so the profit has them already', () => {
  expect(buyin(evening)).toBe(100);
  expect(getSumOfExpensesWithoutRebuys(evening)).toBe(25);
  expect(rawProfit(evening)).toBe(175);
  expect(getProfit(evening, false, none)).toBe(180);
  expect(getProfit(evening, true, none)).toBe(200);
  expect(getProfitInBigBlinds(evening, false, none)).toBe(90);
  expect(getProfitInPercentage(evening, true, none)).toBe(2);
});

test('cents that come back whole leave neither a loss nor a win', () => {
  const even = aSession({
    expenses: [anExpense(1.1), anExpense(2.2)],
    events: [createCashoutEvent({ amount: 3.3 })],
  });
  expect([rawProfit(even), getProfit(even, false, none), getProfit(even, true, none)]).toEqual([0, 0, 0]);
});

test('prizes, cash-outs and bounties all come back', () => {
  const tournament = aSession({
    expenses: [anExpense(100), anExpense(50, { category: 'addon' })],
    events: [createBustEvent({ amountCashed: 400 }), createBustEvent({})],
    bounties: [{ amount: 25, timestamp: '2024-06-01T20:00:00Z' }],
  });
  expect(getProfit(tournament, false, none)).toBe(275);
});

test.each<[NonNullable<Session['PBT']>, profit: number, withoutCosts: number]>([
  [{ stakeMode: 'sold', stakeIn: 60, stakeOut: 150 }, 90, 110],
  [{ stakeMode: 'bought', stakeIn: 50, stakeOut: 120 }, 70, 70],
  [{ stakeMode: 'no-staking', stakeIn: 50 }, 180, 200],
])('staking by hand, %o', (PBT, withCosts, withoutCosts) => {
  const staked = { ...evening, PBT };
  expect([getProfit(staked, false, none), getProfit(staked, true, none)]).toEqual([withCosts, withoutCosts]);
});

describe('shares sold through a package', () => {
  const aPackage = (stakers: Partial<Staker>[], tournament: Partial<PackageTournament> = {}) => ({
    packages: [
      { id: 'package', stakers, tournaments: [{ id: 'main', markup: 1, ...tournament }] } as StakingPackage,
    ],
  });
  const sold = { ...evening, packageId: 'package', packageTournamentId: 'main' };
  const halfSold = [{ percentageBought: 0.3, markup: 1.2 }, { percentageBought: 0.2 }];

  test.each([
    ['stakers take half and pay with a markup', aPackage(halfSold), 106],
    ['only half of this tournament is for sale', aPackage(halfSold, { maxPercentageSold: 0.5 }), 153],
    ['nobody bought', aPackage([]), 200],
    ['shares of nothing', aPackage([{ percentageBought: 0, markup: 1.5 }]), 200],
    ['the package is gone', none, 200],
  ])('%s', (_, known, withoutCosts) => {
    expect(getProfit(sold, true, known)).toBeCloseTo(withoutCosts, 10);
    expect(getProfit(sold, false, known)).toBeCloseTo(withoutCosts - 20, 10);
  });

  test('a deleted package no longer counts', () => {
    const { packages } = aPackage(halfSold);
    expect(getProfit(sold, true, { packages: [{ ...packages[0]!, deletedAt: 1 }] })).toBe(200);
  });
});

test('the first buy-in is the first in the list, also when the start was moved past a rebuy', () => {
  const meal = anExpense(15, { category: 'food' });
  const expenses = [meal, anExpense(50, { timestamp: '2024-06-01T20:00:00Z' }), anExpense(100)];
  expect(getInitialBuyin(aSession({ expenses }))).toBe(50);
  expect(getInitialBuyin(aSession())).toBe(0);
  expect(getInitialBuyin(aSession({ expenses, PBT: { stakeMode: 'bought', stakeIn: 30 } }))).toBe(30);
});

test.each<[Partial<Session>, number]>([
  [{}, 182.83206874], // 200 ÷ 1.0939
  [{ exchangeRateOverride: '0.900', exchangeRateOverrideCurrency: 'EUR' }, 180],
  [{ exchangeRateOverride: 0, PBT: { exchangeRateOverride: 1.2 } }, 219.39848249], // 200 × 1.2 ÷ 1.0939
])('the profit converts at the rate of the session: %o', (fields, euros) => {
  const session = { ...evening, ...fields };
  expect(profit(session, session.start, stackoryRateHistory, 'EUR', false, none)).toBeCloseTo(euros, 8);
  expect(profit(session, session.start, stackoryRateHistory, undefined, true, none)).toBe(180);
});

test("another player's session counts what its events tell", () => {
  const session = {
    events: [
      { __typename: 'ExpenseEvent', amount: 100, category: 'rebuy' },
      { __typename: 'ExpenseEvent', amount: 20, category: 'food' },
      { __typename: 'ExpenseEvent', amount: 5, category: 'tip', fromStack: true },
      { __typename: 'CashoutEvent', amount: 300 },
      { __typename: 'BustEvent', amountCashed: null },
      { __typename: 'BountyEvent', amount: 10 },
      { __typename: 'PostEvent', amount: 999 },
    ],
  };
  expect([getProfitPublicSession(session), getProfitPublicSession(session, true)]).toEqual([190, 210]);
  expect(getProfitPublicSession({})).toBe(0);
});
