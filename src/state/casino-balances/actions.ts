import type { CasinoBalanceTransaction } from '@/domain/money/types';
import type { CasinoBalanceAction } from '../actions';

export const createCasinoBalanceForVenue = (venue: string, currency: string): CasinoBalanceAction => ({
  type: 'CREATE_BALANCE_FOR_VENUE',
  venue,
  currency,
});

export const deleteCasinoBalance = (balanceId: string): CasinoBalanceAction => ({
  type: 'DELETE_BALANCE_FOR_VENUE',
  balanceId,
});

const book =
  (type: 'CASINO_BALANCE_DEPOSIT' | 'CASINO_BALANCE_WITHDRAWAL') =>
  (
    balanceId: string,
    amount: number,
    date: string,
    description?: string,
    sessionId?: string,
    id?: string,
  ): CasinoBalanceAction => ({ type, balanceId, amount, date, description, sessionId, id });

export const depositIntoCasinoBalance = book('CASINO_BALANCE_DEPOSIT');
/** Takes no more than there is. */
export const withdrawFromCasinoBalance = book('CASINO_BALANCE_WITHDRAWAL');

export const setCasinoBalance = (
  balanceId: string,
  amount: number,
  date: string,
  description?: string,
): CasinoBalanceAction => ({ type: 'SET_CASINO_BALANCE', balanceId, amount, date, description });

export const deleteTransactionForVenue = (balanceId: string, transactionId: string): CasinoBalanceAction => ({
  type: 'DELETE_TRANSACTION_FOR_VENUE',
  balanceId,
  transactionId,
});

/** Takes back what a session booked at that moment, at whatever venue. */
export const deleteTransactionForSessionIdAndTimestamp = (
  sessionId: string,
  timestamp: Date | string | number,
): CasinoBalanceAction => ({
  type: 'DELETE_TRANSACTION_FOR_SESSION_ID_AND_TIMESTAMP',
  sessionId,
  timestamp,
});

export const updateTransactionForVenue = (
  balanceId: string,
  updatedTransaction: CasinoBalanceTransaction,
): CasinoBalanceAction => ({ type: 'UPDATE_TRANSACTION_FOR_VENUE', balanceId, updatedTransaction });

/** Amounts stay as they are. */
export const updateVenueCurrency = (balanceId: string, currency: string): CasinoBalanceAction => ({
  type: 'UPDATE_VENUE_CURRENCY',
  balanceId,
  currency,
});
