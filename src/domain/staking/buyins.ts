import type { Session } from '../session/types.ts';
import type { PackageTournament } from './types.ts';

/** Whether an entry of the session cost something else than those that were sold. */
export function isBuyinDifferent(
  { expenses }: Pick<Session, 'expenses'>,
  { bullets }: Pick<PackageTournament, 'bullets'>,
): boolean {
  const sold = bullets[0]?.buyinInCents;
  return (
    Boolean(sold) && expenses.some(({ category, amount }) => category === 'rebuy' && amount * 100 !== sold)
  );
}
