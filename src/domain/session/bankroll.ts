import { settle } from '../lists.ts';
import type { BankrollTransaction, CurrencyRateSnapshot } from '../money/types.ts';
import { convertValueForSession, getProfit, type KnownPackages } from './money.ts';
import type { Session } from './types.ts';

interface BankrollBalanceInput {
  bankrollTransactions: readonly BankrollTransaction[];
  /** The bankroll's, which every session is converted into. */
  currency: string;
  legacyRates: readonly CurrencyRateSnapshot[];
  sessions: readonly Session[];
  initialBalance: number;
}

export function getBankrollBalanceV2(input: BankrollBalanceInput, known: KnownPackages): number {
  const { bankrollTransactions, currency, legacyRates, sessions, initialBalance } = input;
  const paidIn = bankrollTransactions.reduce(
    (sum, { type, amount }) => (type === 'WITHDRAWAL' ? sum - amount : sum + amount),
    initialBalance,
  );
  return settle(
    sessions.reduce(
      (sum, session) => sum + getConvertedProfit(session, currency, legacyRates, known),
      paidIn,
    ),
  );
}

interface Conversion {
  profit: number;
  currency: string;
  rates: readonly CurrencyRateSnapshot[];
  converted: number;
}
/** One change asks for the balance of all sessions; the others are not converted again. */
const conversions = new WeakMap<Session, Conversion>();

function getConvertedProfit(
  session: Session,
  currency: string,
  rates: readonly CurrencyRateSnapshot[],
  known: KnownPackages,
): number {
  const profit = getProfit(session, false, known);
  const last = conversions.get(session);
  if (last?.profit === profit && last.currency === currency && last.rates === rates) return last.converted;
  const converted = convertValueForSession(profit, session, session.start, rates, currency);
  conversions.set(session, { profit, currency, rates, converted });
  return converted;
}
