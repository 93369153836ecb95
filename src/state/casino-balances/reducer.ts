import { updateId, updateWhere } from '@/domain/lists';
import { getBalanceFromTransactions } from '@/domain/money';
import type { CasinoBalance, CasinoBalanceTransaction } from '@/domain/money/types';
import { sources } from '@/domain/sources';
import type { CasinoBalanceAction, SharedAction } from '../actions';
import { mergeEntries, withTransactions } from '../mergeEntries';
import type { CasinoBalancesState } from '../types';
import { isBookingOf } from './bookings';
import {
  createDepositTransaction,
  createSetBalanceTransaction,
  createWithdrawalTransaction,
} from './factories';

export const initialCasinoBalances: CasinoBalance[] = [];
const initialState: CasinoBalancesState = { balances: initialCasinoBalances };

type Action =
  | CasinoBalanceAction
  | Extract<SharedAction, { type: 'LOGOUT' | 'APPLY_SYNC_RESULT' | 'RESTORE_FROM_BACKUP' }>;

export function casinoBalancesReducer(
  state: CasinoBalancesState = initialState,
  action: Action,
): CasinoBalancesState {
  const { balances } = state;
  const withBalances = (next: CasinoBalance[]) => (next === balances ? state : { ...state, balances: next });
  const update = (id: string, change: (balance: CasinoBalance) => CasinoBalance) =>
    withBalances(updateId(balances, id, change));
  const updateTransactions = (
    id: string,
    change: (transactions: CasinoBalanceTransaction[]) => CasinoBalanceTransaction[],
  ) => update(id, (balance) => ({ ...balance, transactions: change(balance.transactions) }));

  switch (action.type) {
    case 'CREATE_BALANCE_FOR_VENUE': {
      const { venue, currency } = action;
      if (balances.some((balance) => balance.venue === venue)) return state;
      return withBalances([...balances, { id: sources.newId(), venue, currency, transactions: [] }]);
    }
    case 'RENAME_LOCATION': {
      // The sessions that book here go by the new name too. What another balance has already stays its own.
      const { oldValue, newValue: venue } = action;
      if (balances.some((balance) => balance.venue === venue)) return state;
      return withBalances(
        updateWhere(
          balances,
          (balance) => balance.venue === oldValue,
          (balance) => ({ ...balance, venue }),
        ),
      );
    }
    case 'DELETE_BALANCE_FOR_VENUE':
      return withBalances(balances.filter(({ id }) => id !== action.balanceId));
    case 'CASINO_BALANCE_DEPOSIT':
    case 'CASINO_BALANCE_WITHDRAWAL':
      return updateTransactions(action.balanceId, (transactions) => book(transactions, action));
    case 'SET_CASINO_BALANCE':
      return updateTransactions(action.balanceId, (transactions) => [
        createSetBalanceTransaction(action.amount, action.date, action.description),
        ...transactions,
      ]);
    case 'DELETE_TRANSACTION_FOR_VENUE':
      return updateTransactions(action.balanceId, (transactions) =>
        transactions.filter(({ id }) => id !== action.transactionId),
      );
    case 'DELETE_TRANSACTION_FOR_SESSION_ID_AND_TIMESTAMP': {
      const isBooking = (one: CasinoBalanceTransaction) =>
        isBookingOf(one, action.sessionId, action.timestamp);
      return withBalances(
        updateWhere(
          balances,
          ({ transactions }) => transactions.some(isBooking),
          (balance) => ({ ...balance, transactions: balance.transactions.filter((one) => !isBooking(one)) }),
        ),
      );
    }
    case 'UPDATE_TRANSACTION_FOR_VENUE': {
      const { balanceId, updatedTransaction } = action;
      return updateTransactions(balanceId, (transactions) =>
        updateId(transactions, updatedTransaction.id, () => updatedTransaction),
      );
    }
    case 'UPDATE_VENUE_CURRENCY':
      return update(action.balanceId, (balance) => ({ ...balance, currency: action.currency }));
    case 'APPLY_SYNC_RESULT': {
      const server = action.result.settings?.casinoBalancesState?.balances;
      if (!server) return state;
      return {
        balances: mergeEntries({
          server: server.map(withTransactions),
          local: balances,
          read: action.read?.casinoBalances.balances,
        }),
      };
    }
    case 'RESTORE_FROM_BACKUP':
      return withBalances(action.payload.casinoBalances ?? balances);
    case 'LOGOUT':
      return initialState;
    default:
      return state;
  }
}

type Booking = Extract<CasinoBalanceAction, { type: 'CASINO_BALANCE_DEPOSIT' | 'CASINO_BALANCE_WITHDRAWAL' }>;

function book(transactions: CasinoBalanceTransaction[], booking: Booking): CasinoBalanceTransaction[] {
  const { amount, date, description, sessionId } = booking;
  const type = booking.type === 'CASINO_BALANCE_DEPOSIT' ? 'DEPOSIT' : 'WITHDRAWAL';
  // A session that books again at the same moment corrects what it booked.
  const isCorrected = (one: CasinoBalanceTransaction) =>
    one.id === booking.id || (Boolean(sessionId) && one.type === type && isBookingOf(one, sessionId, date));
  const others = transactions.filter((one) => !isCorrected(one));

  // Behind an amount that was set since, a correction keeps its place: the amount set holds.
  const corrected = transactions.findIndex(isCorrected);
  const set = transactions.findIndex((one) => one.type === 'SET_BALANCE');
  const place = set >= 0 && set < corrected ? corrected : 0;
  const older = others.slice(place);

  const isDeposit = type === 'DEPOSIT';
  const create = isDeposit ? createDepositTransaction : createWithdrawalTransaction;
  const booked = isDeposit ? amount : Math.max(0, Math.min(amount, getBalanceFromTransactions(older)));
  const transaction = create(booked, date, description, sessionId);
  // Two devices may correct or move it apart from each other: it is one booking still.
  const id = transactions[corrected]?.id ?? booking.id ?? transaction.id;
  return [...others.slice(0, place), { ...transaction, id }, ...older];
}
