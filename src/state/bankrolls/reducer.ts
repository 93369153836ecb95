import { updateId, updateWhere } from '@/domain/lists';
import type { Bankroll } from '@/domain/money/types';
import { marks } from '@/domain/player/marks';
import { sources } from '@/domain/sources';
import type { BankrollAction, SharedAction } from '../actions';
import { getAppliedAt } from '../device/sync';
import { mergeEntries, withTransactions } from '../mergeEntries';
import type { BankrollsState } from '../types';
import { getFallbackBankroll } from './factories';

export const initialBankrollsState: BankrollsState = { bankrolls: [getFallbackBankroll()] };

type Action =
  | BankrollAction
  | Extract<SharedAction, { type: 'RESET' | 'LOGOUT' | 'APPLY_SYNC_RESULT' | 'RESTORE_FROM_BACKUP' }>;

export function bankrollsReducer(
  stored: BankrollsState = initialBankrollsState,
  action: Action,
): BankrollsState {
  const state = withDefaultBankroll(stored);
  const { bankrolls } = state;
  const withBankrolls = (next: Bankroll[]) => (next === bankrolls ? state : { ...state, bankrolls: next });
  const update = (id: string, change: (bankroll: Bankroll) => Bankroll) =>
    withBankrolls(updateId(bankrolls, id, change));

  switch (action.type) {
    case 'CREATE_BANKROLL': {
      const { name, currency, initialAmount, transactions = [] } = action;
      if (action.id && bankrolls.some(({ id }) => id === action.id)) {
        throw new Error(`Trying to add a new bankroll with existing is: ${action.id}`);
      }
      const id = action.id ?? sources.newId();
      const bankroll = { id, name, currency, initialAmount, isDefaultBankroll: false, transactions };
      return withBankrolls([...bankrolls, bankroll]);
    }
    case 'DELETE_BANKROLL': {
      const others = bankrolls.filter(
        ({ id, isDefaultBankroll }) => id !== action.bankrollId || isDefaultBankroll,
      );
      return others.length === bankrolls.length ? state : withBankrolls(others);
    }
    case 'EDIT_BANKROLL':
      return update(action.bankrollId, (bankroll) => ({
        ...bankroll,
        name: action.name ?? bankroll.name,
        currency: action.currency ?? bankroll.currency,
        initialAmount: action.initialAmount ?? bankroll.initialAmount,
      }));
    case 'SET_DEFAULT_BANKROLL':
      if (!bankrolls.some(({ id }) => id === action.bankrollId)) return state;
      return withBankrolls(withDefault(bankrolls, action.bankrollId));
    case 'ADD_BANKROLL_TRANSACTION':
      return update(action.bankrollId, (bankroll) => ({
        ...bankroll,
        transactions: [action.tx, ...bankroll.transactions],
      }));
    case 'EDIT_BANKROLL_TRANSACTION':
      return update(action.bankrollId, (bankroll) => ({
        ...bankroll,
        transactions: updateId(bankroll.transactions, action.newTx.id, () => action.newTx),
      }));
    case 'DELETE_BANKROLL_TRANSACTION':
      return update(action.bankrollId, (bankroll) => ({
        ...bankroll,
        transactions: bankroll.transactions.filter(({ id }) => id !== action.txId),
      }));
    case 'SET_SELECTED_BANKROLL':
      return { ...state, selectedBankrollId: action.bankrollId };
    case 'APPLY_SYNC_RESULT': {
      const server = action.result.settings?.bankrollsState;
      if (!server?.bankrolls) return state;
      const read = action.read?.bankrolls ?? stored;
      const selectionChanged = stored.selectedBankrollId !== read.selectedBankrollId;
      const lists = {
        server: server.bankrolls.map(withTransactions),
        local: stored.bankrolls,
        read: read.bankrolls,
      };
      // A device's first answer tells of resets from before it came.
      const isFirst = !action.read || !getAppliedAt(action.read);
      const isReset = !isFirst && action.result.players.some(({ id }) => id === marks.reset);
      const merged = mergeEntries(isReset ? { ...lists, local: withoutTaken(lists) } : lists);
      return {
        bankrolls: withOneDefault(merged),
        selectedBankrollId: (selectionChanged ? stored : server).selectedBankrollId ?? undefined,
      };
    }
    case 'RESTORE_FROM_BACKUP':
      return withBankrolls(action.payload.bankrolls ?? bankrolls);
    case 'RESET':
    case 'LOGOUT':
      // Under an id of its own: the one that it replaces may come back from a backup, or with its account.
      return { bankrolls: [getFallbackBankroll()] };
    default:
      return state;
  }
}

/** Of the bankrolls that a reset elsewhere took, only money is left that was entered while the sync ran. */
const withoutTaken = ({ server, local, read }: Record<'server' | 'local' | 'read', Bankroll[]>): Bankroll[] =>
  local.flatMap((bankroll) => {
    const before = read.find(({ id }) => id === bankroll.id);
    if (!before || server.some(({ id }) => id === bankroll.id)) return bankroll;
    const known = new Set(before.transactions.map(({ id }) => id));
    const transactions = bankroll.transactions.filter(({ id }) => !known.has(id));
    return transactions.length ? { ...bankroll, initialAmount: 0, transactions } : [];
  });

/** That one is the default, and no other. */
export const withDefault = (bankrolls: Bankroll[], id: string | undefined): Bankroll[] =>
  updateWhere(
    bankrolls,
    (bankroll) => bankroll.isDefaultBankroll !== (bankroll.id === id),
    (bankroll) => ({ ...bankroll, isDefaultBankroll: bankroll.id === id }),
  );

/** Two devices may each have chosen one. */
const withOneDefault = (bankrolls: Bankroll[]): Bankroll[] =>
  withDefault(bankrolls, bankrolls.find(({ isDefaultBankroll }) => isDefaultBankroll)?.id);

function withDefaultBankroll(state: BankrollsState): BankrollsState {
  const [first, ...others] = state.bankrolls;
  if (!first || state.bankrolls.some(({ isDefaultBankroll }) => isDefaultBankroll)) return state;
  return { ...state, bankrolls: [{ ...first, isDefaultBankroll: true }, ...others] };
}
