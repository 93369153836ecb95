export { EmptyReportState, MostRecentReportCard, ReportCard } from './ReportCards';
export { StakingEmptyListView } from './StakingEmptyListView';
export { InlineStakingPackageCard, StakingPackageCard } from './StakingPackageCard';
export { TournamentCard } from './TournamentCard';
export { useCreateStakingPackage } from './useCreateStakingPackage';
