export { TournamentCard } from './TournamentCard';
