export { CashgameSessionStats, TournamentSessionStats } from './SessionStats';
