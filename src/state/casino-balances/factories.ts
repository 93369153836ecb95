import type { CasinoBalanceTransaction } from '@/domain/money/types';
import { sources } from '@/domain/sources';

export const createSetBalanceTransaction = (
  amount: number,
  date: string,
  description?: string,
): CasinoBalanceTransaction => ({ type: 'SET_BALANCE', id: sources.newId(), amount, date, description });

export const createDepositTransaction = (
  amount: number,
  date: string,
  description?: string,
  sessionId?: string,
): CasinoBalanceTransaction => ({
  type: 'DEPOSIT',
  id: sources.newId(),
  amount,
  date,
  description,
  sessionId,
});

export const createWithdrawalTransaction = (
  amount: number,
  date: string,
  description?: string,
  sessionId?: string,
): CasinoBalanceTransaction => ({
  type: 'WITHDRAWAL',
  id: sources.newId(),
  amount,
  date,
  description,
  sessionId,
});
