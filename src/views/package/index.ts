export { BuyinWarning } from './BuyinWarning';
export { EmptyReportState, MostRecentReportCard, ReportCard } from './ReportCards';
export { SessionStakingPackageComponents } from './SessionStakingPackageComponents';
export { StakeSentScreen } from './StakeSentScreen';
export { StakeTerms, useStakeTerms } from './StakeTerms';
export { StakingEmptyListView } from './StakingEmptyListView';
export { InlineStakingPackageCard, StakingPackageCard } from './StakingPackageCard';
export { TournamentCard } from './TournamentCard';
export { useCreateStakingPackage } from './useCreateStakingPackage';
