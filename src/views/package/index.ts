export { BuyinWarning } from './BuyinWarning';
export { FinishedMark } from './finished';
export { LeftForSaleProgressBar } from './LeftForSaleProgressBar';
export { PackageDescription } from './PackageDescription';
export { PackageBanner, PackageFigures, SharePrices } from './PackageFigures';
export { PackagePicker } from './PackagePicker';
export { PackageShare } from './PackageShare';
export { PackageTabs } from './PackageTabs';
export { Person, PersonName, type PersonProps } from './Person';
export { ProposedTerms } from './ProposedTerms';
export {
  PurchasedPackageList,
  PurchasedStakingEmptyListView,
  PurchasedStakingNotLoggedIn,
  usePurchasedPackages,
} from './PurchasedPackageList';
export { PurchasedStakingPackageCard } from './PurchasedStakingPackageCard';
export { EmptyReportState, MostRecentReportCard, ReportCard } from './ReportCards';
export { SessionStakingPackageComponents } from './SessionStakingPackageComponents';
export { StakeSentScreen } from './StakeSentScreen';
export { StakeTerms, useStakeTerms } from './StakeTerms';
export { StakingEmptyListView } from './StakingEmptyListView';
export { InlineStakingPackageCard, StakingPackageCard } from './StakingPackageCard';
export { showStakeFailure } from './showStakeFailure';
export { TournamentCard, writeBullets } from './TournamentCard';
export { useCloseWhenGone } from './useCloseWhenGone';
export { useCreateStakingPackage } from './useCreateStakingPackage';
export { useOwnPackage } from './useOwnPackage';
export { useSharePackage } from './useSharePackage';
