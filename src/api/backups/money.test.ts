import { getBalanceFromTransactions } from '@/domain/money';
import type { Bankroll, CasinoBalance } from '@/domain/money/types';
import { aSession } from '@/domain/session/aSession';
import { findUnnamedBankroll, forgetBookings, restoreBankrolls, restoreCasinoBalances } from './money';

/** "a=5* b": what was paid in at first, and a star for the default one. */
const readBankrolls = (text: string): Bankroll[] =>
  text.split(' ').map((entry) => {
    const [id, amount = '0'] = entry.replace('*', '').split('=');
    return {
      id: id!,
      name: 'Main Bankroll',
      currency: 'USD',
      initialAmount: Number(amount),
      isDefaultBankroll: entry.endsWith('*'),
      transactions: [],
    };
  });
const writeBankrolls = (bankrolls: Bankroll[]) =>
  bankrolls
    .map(
      ({ id, initialAmount, isDefaultBankroll }) =>
        `${id}${initialAmount ? `=${initialAmount}` : ''}${isDefaultBankroll ? '*' : ''}`,
    )
    .join(' ');

test.each([
  ['all that a reset took', 'new*', 'a=5 b* c', 'a=5 b* c'],
  ['the one whose id the reset gave to the new one', 'a*', 'a=5* b=7', 'a=5* b=7'],
  ['those that were deleted', 'a=9* c=1', 'a=5* b=7 c=1', 'a=9* b=7 c=1'],
  ['nothing but a default that was deleted', 'a=5*', 'a=5 b=7*', 'a=5 b=7*'],
  ['nothing in place of what was chosen or added since', 'a=5 b=7* d=3', 'a=5* b=7', 'a=5 b=7* d=3'],
  ['the only one, as the default', 'new*', 'a', 'a*'],
  ['all, beside what was paid in after a reset', 'new=3*', 'a=5*', 'a=5* new=3'],
])('a backup brings back %s', (_, present, stored, restored) => {
  expect(writeBankrolls(restoreBankrolls(readBankrolls(present), readBankrolls(stored)))).toBe(restored);
});

test('a backup that names no bankroll was made with a new one, which comes back to its sessions', () => {
  const find = (present: string, ...ids: string[]) =>
    findUnnamedBankroll(
      readBankrolls(present),
      ids.map((bankrollId) => aSession({ bankrollId })),
    );
  expect(find('b=5*', 'a', 'a')).toEqual(readBankrolls('a'));
  expect([find('b=5*', 'a', 'c'), find('a=5* b', 'a'), find('b*')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

const TYPES = { '+': 'DEPOSIT', '-': 'WITHDRAWAL', '=': 'SET_BALANCE' } as const;

/** "a-5 +100": newest first, after the session that booked it. */
const aBalance = (moves: string, fields: Partial<CasinoBalance> = {}): CasinoBalance => ({
  id: 'aria',
  venue: 'Aria',
  currency: 'USD',
  transactions: moves.split(' ').map((move) => {
    const [, sessionId, sign, amount] = /^(\w*)([-+=])(\d+)$/.exec(move)!;
    const type = TYPES[sign as '+'];
    return { id: move, type, amount: Number(amount), date: '', sessionId: sessionId || undefined };
  }),
  ...fields,
});
const look = (balances: CasinoBalance[]) =>
  balances.map(({ id, transactions }) => [
    id,
    transactions.map((transaction) => transaction.id).join(' '),
    getBalanceFromTransactions(transactions),
  ]);

test.each([
  ['one session was deleted and one played', 'c-1000 +3000', 'a-500 +3000', 'a-500 +3000', 2500],
  ['a session was corrected', 'a-700 +3000', 'a-500 +3000', 'a-500 +3000', 2500],
  ['more was paid in', '+200 a-500 +3000', 'a-500 +3000', '+200 a-500 +3000', 2700],
  ['the amount was set', 'c-100 =4000 +3000', 'b+50 a-500 +3000', '=4000 b+50 a-500 +3000', 4000],
  ['an amount set before was deleted', '+3000', 'b+50 =70 a-500 +3000', 'b+50 a-500 +3000', 2550],
])('what is kept at a venue, when since the backup %s', (_, present, stored, restored, worth) => {
  expect(look(restoreCasinoBalances([aBalance(present)], [aBalance(stored)]))).toEqual([
    ['aria', restored, worth],
  ]);
});

test('a venue’s balance that was deleted comes back, unless another has taken its place', () => {
  const [aria, rio] = [aBalance('a-500 +3000'), aBalance('b-50 +100', { id: 'rio', venue: 'Rio' })];
  expect(look(restoreCasinoBalances([rio], [aria, rio]))).toEqual(look([aria, rio]));
  const anew = aBalance('c-20 +2000', { id: 'anew' });
  expect(look(restoreCasinoBalances([anew], [aria]))).toEqual([['anew', '+2000', 2000]]);
  // The same one, joined with another device's.
  const joined = aBalance('c-20 +7 +3000', { id: 'joined' });
  expect(look(restoreCasinoBalances([joined], [aria]))).toEqual([['joined', '+7 a-500 +3000', 2507]]);
});

test('an older backup takes back what the sessions booked that it deletes', () => {
  expect(look(forgetBookings([aBalance('c-1000 a-500 +3000')], [{ id: 'c' }]))).toEqual([
    ['aria', 'a-500 +3000', 2500],
  ]);
});
