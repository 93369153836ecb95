import { getBalanceFromTransactions, joinCasinoBalances } from './index.ts';
import type { CasinoBalance } from './types.ts';

/** Movements newest first: "+5", "-3" or "=100", each an hour older than the one before. */
const balance = (id: string, moves: string, venue = 'Aria', currency = 'EUR'): CasinoBalance => ({
  id,
  venue,
  currency,
  transactions: moves.split(' ').map((move, at) => ({
    id: `${id}${at}`,
    type: ({ '+': 'DEPOSIT', '-': 'WITHDRAWAL', '=': 'SET_BALANCE' } as const)[move[0] as '+'],
    amount: Number(move.slice(1)),
    date: `2024-03-04T${20 - at}:00:00Z`,
  })),
});
const worth = ({ transactions }: CasinoBalance) => getBalanceFromTransactions(transactions);

test.each([
  ['+5 +10', '-3 +7', 19],
  ['+5 =100 +900', '-3 +7', 109],
  ['-3 +7', '+5 =100 +900', 109],
  ['+5 =100 +900', '-3 =50 =70', 152],
])('balances of one venue, %s and %s, are worth %d together', (one, other, sum) => {
  const joined = joinCasinoBalances([balance('a', one), balance('b', other)]);
  expect([joined.length, worth(joined[0]!)]).toEqual([1, sum]);
  // What a device brings back that had not joined them counts once.
  expect(joinCasinoBalances([...joined, balance('b', other)]).map(worth)).toEqual([sum]);
});

test('those of other venues and currencies stay apart', () => {
  const balances = [balance('a', '+5'), balance('b', '+5', 'Rio'), balance('c', '+5', 'Aria', 'USD')];
  expect(joinCasinoBalances(balances)).toBe(balances);
});
