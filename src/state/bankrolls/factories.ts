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

/** As a new installation and a reset have it; onboarding may have chosen its currency. */
export const isUntouchedBankroll = ({ name, initialAmount, transactions }: Bankroll): boolean =>
  name === 'Main Bankroll' && !initialAmount && !transactions.length;

const create =
  (type: BankrollTransaction['type']) =>
  (amount: number, date: string, description?: string): BankrollTransaction => ({
    type,
    id: sources.newId(),
    amount,
    date,
    description,
  });

export const createBankrollDepositTransaction = create('DEPOSIT');
export const createBankrollWithdrawalTransaction = create('WITHDRAWAL');
