import type { Bankroll, BankrollTransaction } from '@/domain/money/types';
import { sources } from '@/domain/sources';

export const getFallbackBankroll = (): Bankroll => ({
  id: sources.newId(),
  name: 'Main Bankroll',
  currency: 'USD',
  initialAmount: 0,
  isDefaultBankroll: true,
  transactions: [],
});

export const createBankrollDepositTransaction = (
  amount: number,
  date: string,
  description?: string,
): BankrollTransaction => ({ type: 'DEPOSIT', id: sources.newId(), amount, date, description });

export const createBankrollWithdrawalTransaction = (
  amount: number,
  date: string,
  description?: string,
): BankrollTransaction => ({ type: 'WITHDRAWAL', id: sources.newId(), amount, date, description });
