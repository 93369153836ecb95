import { configureStore } from '@reduxjs/toolkit';
import type { Expense, Session } from '@/domain/session/types';
import { migrate } from '../migrations';
import { topLevelReducer } from '../rootReducer';
import { getSessionById, getSessionsRaw } from '../sessions';
import {
  addBankrollTransaction,
  cleanUpEmptyBankrolls,
  createBankroll,
  createBankrollDepositTransaction,
  createBankrollWithdrawalTransaction,
  deleteBankroll,
  getBankrollBalances,
  getBankrolls,
  getSelectedBankroll,
  selectNextBankroll,
  selectPrevBankroll,
  setDefaultBankroll,
  setSelectedBankrollId,
  startDuplicate,
  updateSessionExchangeRates,
} from '.';

const buyIn: Expense = { id: 'e', category: 'rebuy', amount: 100, timestamp: '2024-06-01T18:00:00Z' };
const aSession = (id: string, fields: Partial<Session>): Session => ({
  ...{ version: 3, type: 'Cashgame', game: "No Limit Hold'em", stake: '1/2', currency: 'EUR' },
  ...{ id, start: '2024-06-01T18:00:00Z', expenses: [buyIn], hands: [], players: [], ...fields },
});

function start(...sessions: Session[]) {
  const store = configureStore({ reducer: topLevelReducer });
  store.dispatch(createBankroll('London', 'GBP', 0, 'london'));
  store.dispatch(createBankroll('Online', 'USD', 0, 'online'));
  store.dispatch({ type: 'RAW_SET_SESSIONS', sessions });
  return store;
}
const names = (store: ReturnType<typeof start>) => getBankrolls(store.getState()).map(({ name }) => name);

describe('a removed bankroll', () => {
  test.each([
    // 1.1 USD for a euro, and a dollar is 0.85451 / 1.0939 = 0.781 pounds.
    ['london', { exchangeRateOverride: '1.100', exchangeRateOverrideCurrency: 'USD' }, 0.8591, 'GBP'],
    ['london', {}, 0.855, 'GBP'],
    // 1.0939 / 30600; rounded to three decimals these dong would be nothing.
    [undefined, { currency: 'VND' }, 0.00003575, 'USD'],
    [
      undefined,
      { currency: 'USD', exchangeRateOverride: 0.9, exchangeRateOverrideCurrency: 'EUR' },
      1,
      'USD',
    ],
  ])('gives its sessions to %s with their rate: %o', (target, fields, rate, currency) => {
    const store = start(aSession('s', { bankrollId: 'online', ...fields }), aSession('other', {}));
    const other = getSessionById(store.getState(), 'other');
    const to = target ?? getBankrolls(store.getState())[0]!.id;
    store.dispatch(deleteBankroll('online', to));
    const moved = getSessionById(store.getState(), 's');
    expect(moved).toMatchObject({ bankrollId: to, exchangeRateOverrideCurrency: currency });
    expect(moved?.exchangeRateOverride).toBeCloseTo(rate, 10);
    expect(getSessionById(store.getState(), 'other')).toBe(other);
    expect(names(store)).toEqual(['Main Bankroll', 'London']);
  });

  test('stays when there is nowhere to move to', () => {
    const store = start(aSession('s', { bankrollId: 'online' }));
    store.dispatch(deleteBankroll('online', 'unknown'));
    store.dispatch(deleteBankroll('online', 'online'));
    expect(names(store)).toHaveLength(3);
    expect(getSessionById(store.getState(), 's')?.bankrollId).toBe('online');
  });
});

test('cleaning up keeps every bankroll with a session, a movement or a starting amount', () => {
  const store = start(
    aSession('s', { bankrollId: 'online' }),
    aSession('gone', { bankrollId: 'london', deletedAt: 1 }),
  );
  store.dispatch(createBankroll('Vault', 'EUR', 500));
  store.dispatch(createBankroll('Empty', 'EUR', 0));
  store.dispatch(cleanUpEmptyBankrolls());
  expect(names(store)).toEqual(['Main Bankroll', 'Online', 'Vault']);
  expect(getSessionsRaw(store.getState())[1]?.bankrollId).toBe('london');
});

test('the selection goes round', () => {
  const store = start();
  const selected = () => getSelectedBankroll(store.getState()).name;
  store.dispatch(selectPrevBankroll());
  expect(selected()).toBe('Online');
  store.dispatch(selectNextBankroll());
  expect(selected()).toBe('Main Bankroll');
  store.dispatch(setSelectedBankrollId('gone'));
  store.dispatch(selectNextBankroll());
  expect(selected()).toBe('London');
});

test('a new currency takes the rates of its sessions along, unless it would make them worthless', () => {
  const rate = (session: Session, factor: number) => {
    const store = start(session);
    store.dispatch(updateSessionExchangeRates('london', 'USD', factor));
    const { exchangeRateOverride, exchangeRateOverrideCurrency } = getSessionById(store.getState(), 's')!;
    return [exchangeRateOverride, exchangeRateOverrideCurrency];
  };
  const inPounds = { bankrollId: 'london', exchangeRateOverride: 0.5, exchangeRateOverrideCurrency: 'GBP' };
  expect(rate(aSession('s', inPounds), 1.5)).toEqual([0.75, 'USD']);
  expect(rate(aSession('s', { ...inPounds, currency: 'USD' }), 1.5)).toEqual([1, 'USD']);
  expect(rate(aSession('s', inPounds), 0)).toEqual([0.5, 'GBP']);
  // A restored session may have a rate into another currency: 1 EUR is worth $1.094.
  expect(rate(aSession('s', { ...inPounds, exchangeRateOverrideCurrency: 'USD' }), 1.5)).toEqual([
    0.5,
    'USD',
  ]);
  const inEuros = { ...inPounds, currency: 'SEK', exchangeRateOverrideCurrency: 'EUR' };
  expect(rate(aSession('s', inEuros), 1.5)).toEqual([0.547, 'USD']);
});

test('a balance is what was paid in and what was won, in the currency of the bankroll', () => {
  const won = { events: [{ id: 'c', type: 'CASHOUT' as const, amount: 300, timestamp: '' }] };
  const store = start(
    aSession('a', { ...won, bankrollId: 'online' }), // 200 EUR are 218.78 USD
    aSession('b', {
      ...won,
      bankrollId: 'online',
      exchangeRateOverride: 1.2,
      exchangeRateOverrideCurrency: 'USD',
    }),
    aSession('running', { currency: 'USD' }),
  );
  store.dispatch(addBankrollTransaction('online', createBankrollDepositTransaction(50, '')));
  store.dispatch(addBankrollTransaction('online', createBankrollWithdrawalTransaction(30, '')));
  const main = getBankrolls(store.getState())[0]!.id;
  const balance = (id: string) => getBankrollBalances(store.getState()).get(id);
  expect(balance('online')).toBeCloseTo(20 + 218.78 + 240, 10);
  expect(balance(main)).toBe(-100);
  store.dispatch(setDefaultBankroll('online'));
  expect(balance(main)).toBe(0);
  expect(balance('online')).toBeCloseTo(478.78 - 100, 10);
});

test('a duplicated session in another currency counts the same after the next start', () => {
  const store = start();
  store.dispatch(startDuplicate(aSession('s', { bankrollId: 'online' })));
  const balance = (state = store.getState()) => getBankrollBalances(state).get('online');
  // 100 EUR at 1.094, as a new session would pay them
  expect(balance()).toBeCloseTo(-109.4, 10);
  expect(balance(migrate(store.getState()))).toBe(balance());
});
