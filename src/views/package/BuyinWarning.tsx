import type { Session } from '@/domain/session/types';
import { isBuyinDifferent, type PackageTournament } from '@/domain/staking';
import { SmallError } from '@/ui/cards';

/** For a session that cost something else than what its stakers paid for. */
export const BuyinWarning = ({ session, tournament }: { session: Session; tournament: PackageTournament }) =>
  isBuyinDifferent(session, tournament) && (
    <SmallError largeIcon text="Buyin amount does not match. This can influence the price of your package." />
  );
