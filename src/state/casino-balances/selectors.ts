import { none } from '@/domain/lists';
import type { CasinoBalance } from '@/domain/money/types';
import type { Session } from '@/domain/session/types';
import type { CasinoBalancesState, RootState } from '../types';

export const getCasinoBalancesState = (state: RootState): CasinoBalancesState => state.casinoBalances;
export const getCasinoBalances = (state: RootState): CasinoBalance[] => state.casinoBalances.balances ?? none;

/** The balance that a session can pay from and into: kept at its venue, in its currency. */
export const getCasinoBalanceForSession = (
  state: RootState,
  { location, currency }: Pick<Session, 'location' | 'currency'>,
): CasinoBalance | undefined =>
  getCasinoBalances(state).find((balance) => balance.venue === location && balance.currency === currency);
