import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/marketplace';
import { PublicPackageScreen } from './public/PublicPackageScreen';
import { RequestStakeScreen } from './public/RequestStakeScreen';
import { RequestStakeSuccessScreen } from './public/RequestStakeSuccessScreen';
import { PackageFeedScreen } from './purchased/PackageFeedScreen';
import { PurchasedPackageListScreen } from './purchased/PurchasedPackageListScreen';
import { PurchasedPackageScreen } from './purchased/PurchasedPackageScreen';
import { PackageReportScreen } from './report/PackageReportScreen';
import { PlayerReportScreen } from './report/PlayerReportScreen';
import { StakerReportScreen } from './report/StakerReportScreen';
import { SentPurchaseRequestListScreen } from './SentPurchaseRequestListScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  PublicPackage: () => PublicPackageScreen,
  RequestStake: () => RequestStakeScreen,
  RequestStakeSuccess: () => RequestStakeSuccessScreen,
  PackageFeedScreen: () => PackageFeedScreen,
  PackageReport: () => PackageReportScreen,
  PlayerReport: () => PlayerReportScreen,
  StakerReport: () => StakerReportScreen,
  PurchasedPackage: () => PurchasedPackageScreen,
  PurchasedPackageList: () => PurchasedPackageListScreen,
  SentPurchaseRequestList: () => SentPurchaseRequestListScreen,
};
