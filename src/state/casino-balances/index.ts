import type { CasinoBalance } from '@/domain/money/types';
import type { CasinoBalancesState, RootState } from '../types';

export * from './actions';
export * from './factories';
export { casinoBalancesReducer, initialCasinoBalances } from './reducer';

const NONE: CasinoBalance[] = [];

export const getCasinoBalancesState = (state: RootState): CasinoBalancesState => state.casinoBalances;
export const getCasinoBalances = (state: RootState): CasinoBalance[] => state.casinoBalances.balances ?? NONE;
