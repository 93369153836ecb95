export { EmptyReportState, MostRecentReportCard, ReportCard } from './ReportCards';
export { TournamentCard } from './TournamentCard';
