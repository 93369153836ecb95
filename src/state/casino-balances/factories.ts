import type { CasinoBalanceTransaction } from '@/domain/money/types';
import { sources } from '@/domain/sources';

export const createSetBalanceTransaction = (
  amount: number,
  date: string,
  description?: string,
): CasinoBalanceTransaction => ({ type: 'SET_BALANCE', id: sources.newId(), amount, date, description });

const create =
  (type: 'DEPOSIT' | 'WITHDRAWAL') =>
  (amount: number, date: string, description?: string, sessionId?: string): CasinoBalanceTransaction => ({
    type,
    id: sources.newId(),
    amount,
    date,
    description,
    sessionId,
  });

export const createDepositTransaction = create('DEPOSIT');
export const createWithdrawalTransaction = create('WITHDRAWAL');
