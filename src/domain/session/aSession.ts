import type { Expense, Session } from './types.ts';

/** For tests: they name what matters, the rest is filled in. */
export const aSession = (fields: Partial<Session> = {}): Session => ({
  version: 3,
  id: 'session',
  type: 'Cashgame',
  game: "No Limit Hold'em",
  stake: '1/2',
  currency: 'USD',
  start: '2024-06-01T18:00:00Z',
  expenses: [],
  hands: [],
  players: [],
  ...fields,
});

export const anExpense = (amount: number, fields: Partial<Expense> = {}): Expense => ({
  id: `expense of ${amount}`,
  category: 'rebuy',
  timestamp: '2024-06-01T18:00:00Z',
  amount,
  ...fields,
});
