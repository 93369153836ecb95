import { updateId } from '@/domain/lists';
import { getBalanceFromTransactions } from '@/domain/money';
import type { CasinoBalance, CasinoBalanceTransaction } from '@/domain/money/types';
import { sources } from '@/domain/sources';
import { toDate } from '@/domain/time';
import type { CasinoBalanceAction, SharedAction } from '../actions';
import { mergeEntries } from '../mergeEntries';
import type { CasinoBalancesState } from '../types';
import {
  createDepositTransaction,
  createSetBalanceTransaction,
  createWithdrawalTransaction,
} from './factories';

export const initialCasinoBalances: CasinoBalance[] = [];
const initialState: CasinoBalancesState = { balances: initialCasinoBalances };

type Action = CasinoBalanceAction | Extract<SharedAction, { type: 'LOGOUT' | 'APPLY_SYNC_RESULT' }>;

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
    case 'DELETE_BALANCE_FOR_VENUE':
      return withBalances(balances.filter(({ id }) => id !== action.balanceId));
    case 'CASINO_BALANCE_DEPOSIT': {
      const { amount, date, description, sessionId } = action;
      return updateTransactions(action.balanceId, (transactions) => [
        createDepositTransaction(amount, date, description, sessionId),
        ...transactions.filter((transaction) => !isReplaced(transaction, 'DEPOSIT', action)),
      ]);
    }
    case 'CASINO_BALANCE_WITHDRAWAL': {
      const { date, description, sessionId } = action;
      return updateTransactions(action.balanceId, (transactions) => {
        const others = transactions.filter((transaction) => !isReplaced(transaction, 'WITHDRAWAL', action));
        const amount = Math.max(0, Math.min(action.amount, getBalanceFromTransactions(others)));
        return [createWithdrawalTransaction(amount, date, description, sessionId), ...others];
      });
    }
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
      const isBooking = ({ sessionId, date }: CasinoBalanceTransaction) =>
        sessionId === action.sessionId && isSameMoment(date, action.timestamp);
      return withBalances(
        balances.map((balance) =>
          balance.transactions.some(isBooking)
            ? { ...balance, transactions: balance.transactions.filter((one) => !isBooking(one)) }
            : balance,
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
        balances: mergeEntries(server.map(withTransactions), balances, action.read.casinoBalances.balances),
      };
    }
    case 'LOGOUT':
      return initialState;
    default:
      return state;
  }
}

/** A session that books again at the same moment corrects what it booked. */
const isReplaced = (
  transaction: CasinoBalanceTransaction,
  type: CasinoBalanceTransaction['type'],
  { sessionId, date }: { sessionId?: string; date: string },
): boolean =>
  Boolean(sessionId) &&
  transaction.sessionId === sessionId &&
  transaction.type === type &&
  isSameMoment(transaction.date, date);

const isSameMoment = (a: string, b: Date | string | number): boolean =>
  toDate(a).getTime() === toDate(b).getTime();

/** The server may leave an empty list out. */
const withTransactions = (balance: CasinoBalance): CasinoBalance =>
  balance.transactions ? balance : { ...balance, transactions: [] };
