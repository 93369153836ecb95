import type { CasinoBalancesState } from '../types';

export const casinoBalancesReducer = (state: CasinoBalancesState = { balances: [] }): CasinoBalancesState =>
  state;
