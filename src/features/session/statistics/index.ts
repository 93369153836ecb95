import type { Session } from '@/domain/session/types';

/** Places for the figures of one session. Nothing is drawn yet. */
export const CashgameSessionStats = (_: { session: Session }) => null;
export const TournamentSessionStats = (_: { session: Session }) => null;
