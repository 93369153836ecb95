import { getBankrollBalances } from './bankrolls';
import { useAppSelector } from './store';

/** Gives the balance of a bankroll in its own currency; 0 for an unknown one. */
export function useBankrollBalances(): (bankrollId: string) => number {
  const balances = useAppSelector(getBankrollBalances);
  return (bankrollId) => balances.get(bankrollId) ?? 0;
}
