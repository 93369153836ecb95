import { createSelector } from '@reduxjs/toolkit';
import { none } from '@/domain/lists';
import type { Bankroll } from '@/domain/money/types';
import type { Session } from '@/domain/session/types';
import type { BankrollsState, RootState } from '../types';
import { getFallbackBankroll } from './factories';

export const getBankrollState = (state: RootState): BankrollsState => state.bankrolls;
export const getBankrolls = (state: RootState): Bankroll[] => state.bankrolls.bankrolls ?? none;

export const getSelectedBankrollId = (state: RootState): string | undefined =>
  state.bankrolls.selectedBankrollId || getBankrolls(state)[0]?.id;

/** Where there is no bankroll, one that isn't stored. */
export const getSelectedBankroll = createSelector(
  [getBankrolls, getSelectedBankrollId],
  (bankrolls, selectedId): Bankroll =>
    bankrolls.find(({ id }) => id === selectedId) ?? bankrolls[0] ?? getFallbackBankroll(),
);

export const getDefaultBankroll = createSelector(
  [getBankrolls, getSelectedBankroll],
  (bankrolls, selected): Bankroll => bankrolls.find(({ isDefaultBankroll }) => isDefaultBankroll) ?? selected,
);

export const getDefaultBankrollCurrency = (state: RootState): string => getDefaultBankroll(state).currency;

/** A bankroll that is gone has left its sessions to the default one. */
export const getBankrollOfSession = (
  state: RootState,
  { bankrollId }: Pick<Session, 'bankrollId'>,
): Bankroll => getBankrolls(state).find(({ id }) => id === bankrollId) ?? getDefaultBankroll(state);
