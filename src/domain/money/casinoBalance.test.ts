import { getBalanceFromTransactions, joinCasinoBalances, joinMovements } from './index.ts';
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

/** "=500@14": 500 counted, dated 14 o'clock. */
const movements = (text: string) =>
  text.split(' ').map((id) => {
    const [, sign, amount, hour] = /^(.)(\d+)@(\d+)$/.exec(id)!;
    const type = ({ '+': 'DEPOSIT', '-': 'WITHDRAWAL', '=': 'SET_BALANCE' } as const)[sign as '+'];
    return { id, type, amount: Number(amount), date: `2024-03-04T${hour}:00:00Z` };
  });

test.each([
  ['paid in before it was counted elsewhere', '+100@12 +1000@10', '=500@13 +1000@10', 500],
  ['and after that', '+30@14 +100@12 +1000@10', '=500@13 +1000@10', 530],
  ['counted on both', '=700@14 +1000@10', '+20@15 =500@13 +1000@10', 720],
  [
    'entered late, after it was counted on the same device',
    '+40@09 =500@13 +1000@10',
    '+100@12 +1000@10',
    540,
  ],
  ['brought back from before it was counted', '=500@13 +70@15 +1000@10', '=500@13 +1000@10', 500],
])('money at a venue that two devices moved apart from each other, %s', (_, one, other, worth) => {
  const [earlier, later] = [movements(one), movements(other)];
  expect(getBalanceFromTransactions(joinMovements({ earlier, later }))).toBe(worth);
  expect(getBalanceFromTransactions(joinMovements({ earlier: later, later: earlier }))).toBe(worth);
});
