import { settle } from '../lists.ts';
import type { CasinoBalanceTransaction } from './types.ts';

/** What is on account now, from movements given newest first: the newest amount set, and what moved since. */
export function getBalanceFromTransactions(transactions: readonly CasinoBalanceTransaction[]): number {
  const set = transactions.findIndex(({ type }) => type === 'SET_BALANCE');
  const since = set < 0 ? transactions : transactions.slice(0, set);
  return settle(
    since.reduceRight(
      (balance, { type, amount }) => (type === 'DEPOSIT' ? balance + amount : balance - amount),
      transactions[set]?.amount ?? 0,
    ),
  );
}
