import type { BankrollTransaction } from '@/domain/money/types';
import type { BankrollAction } from '../actions';

/** Only imports bring ids of their own, and transactions. */
export const createBankroll = (
  name: string,
  currency: string,
  initialAmount: number,
  id?: string,
  transactions?: BankrollTransaction[],
): BankrollAction => ({ type: 'CREATE_BANKROLL', name, currency, initialAmount, id, transactions });

export const editBankroll = (
  bankrollId: string,
  changes: { name?: string; currency?: string; initialAmount?: number },
): BankrollAction => ({ type: 'EDIT_BANKROLL', bankrollId, ...changes });

export const setDefaultBankroll = (bankrollId: string): BankrollAction => ({
  type: 'SET_DEFAULT_BANKROLL',
  bankrollId,
});

export const addBankrollTransaction = (bankrollId: string, tx: BankrollTransaction): BankrollAction => ({
  type: 'ADD_BANKROLL_TRANSACTION',
  bankrollId,
  tx,
});

export const editBankrollTransaction = (bankrollId: string, newTx: BankrollTransaction): BankrollAction => ({
  type: 'EDIT_BANKROLL_TRANSACTION',
  bankrollId,
  newTx,
});

export const deleteBankrollTransaction = (bankrollId: string, txId: string): BankrollAction => ({
  type: 'DELETE_BANKROLL_TRANSACTION',
  bankrollId,
  txId,
});

export const setSelectedBankrollId = (bankrollId?: string): BankrollAction => ({
  type: 'SET_SELECTED_BANKROLL',
  bankrollId,
});
