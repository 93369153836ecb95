import type { FoundSessions, ImportResult } from '@/domain/imports';
import { cleanUpEmptyBankrolls, createBankroll, setDefaultBankroll } from '@/state/bankrolls';
import { runMigrations } from '@/state/device';
import { addSessions } from '@/state/sessions';
import type { AppThunk } from '@/state/types';

// All without a pause in between: the store then saves it in one go, or nothing of it. The migrations come last. They
// give each session the rate at which balances convert it.

export const addFoundSessions =
  ({ sessions }: FoundSessions): AppThunk =>
  (dispatch) => {
    dispatch(addSessions(sessions));
    dispatch(runMigrations());
  };

/** The first bankroll that comes along becomes the default one. Those that then hold nothing are removed. */
export const addImport =
  ({ bankrolls, sessions }: ImportResult): AppThunk =>
  (dispatch) => {
    for (const { id, name, currency, initialAmount, transactions } of bankrolls) {
      // Newest first, as if they had been entered one by one.
      dispatch(createBankroll(name, currency, initialAmount, id, [...transactions].reverse()));
    }
    if (bankrolls[0]) dispatch(setDefaultBankroll(bankrolls[0].id));
    dispatch(addSessions(sessions));
    dispatch(cleanUpEmptyBankrolls());
    dispatch(runMigrations());
  };
