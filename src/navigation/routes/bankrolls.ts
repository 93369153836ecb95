/*
 * Places the bankroll pages in their own stack. Casino balances differ: their list opens within
 * the home or tools tab, while the form for a transaction covers the tabs from the root.
 */
import type { CasinoBalanceTransaction } from '@/domain/money/types';
import { above, toolPage, within } from './stacks';

const page = within('BankrollStack');

export const routes = {
  ManageBankroll: page(),
  CreateBankroll: page<
    { editBankrollId?: string; focusField?: 'description' | 'amount' | 'currency' } | undefined
  >(),
  BankrollDetails: page<{ bankrollId: string }>(),
  CreateBankrollTransaction: page<{
    bankrollId: string;
    type: 'DEPOSIT' | 'WITHDRAWAL';
    editTransactionId?: string;
  }>(),

  CasinoBalances: toolPage(),
  CreateCasinoBalanceTransaction: above<{
    balanceId: string;
    venue: string;
    transactionType?: CasinoBalanceTransaction['type'];
    transactionToEdit?: CasinoBalanceTransaction;
  }>(),
};
