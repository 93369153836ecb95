/** A pot of money in one currency. Every session belongs to one. */
export interface Bankroll {
  id: string;
  name: string;
  currency: string;
  initialAmount: number;
  /** It can't be deleted, and takes the sessions that name none. */
  isDefaultBankroll: boolean;
  /** Newest first. */
  transactions: BankrollTransaction[];
}

export interface BankrollTransaction {
  type: 'DEPOSIT' | 'WITHDRAWAL';
  id: string;
  amount: number;
  /** ISO-8601 text. */
  date: string;
  description?: string;
}

/** Money that the player keeps on account at a venue. */
export interface CasinoBalance {
  id: string;
  venue: string;
  currency: string;
  /** Newest first. */
  transactions: CasinoBalanceTransaction[];
}

export interface CasinoBalanceTransaction {
  /** "SET_BALANCE" carries the balance itself, the others what was moved. */
  type: 'SET_BALANCE' | 'DEPOSIT' | 'WITHDRAWAL';
  id: string;
  amount: number;
  date: string;
  description?: string;
  /** The session whose buy-in or cash-out booked it. */
  sessionId?: string;
}

/** Units of each currency for one euro, at a moment in epoch milliseconds. */
export interface CurrencyRateSnapshot {
  ts: number;
  rates: Record<string, number>;
}

/** Units of each currency for one unit of a common base; only the ratio of two means something. */
export type LatestCurrencyRates = Record<string, number>;
