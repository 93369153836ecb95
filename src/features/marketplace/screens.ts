import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/marketplace';
import { PublicPackageScreen } from './public/PublicPackageScreen';
import { RequestStakeScreen } from './public/RequestStakeScreen';
import { RequestStakeSuccessScreen } from './public/RequestStakeSuccessScreen';
import { PackageReportScreen } from './report/PackageReportScreen';
import { PlayerReportScreen } from './report/PlayerReportScreen';
import { StakerReportScreen } from './report/StakerReportScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  PublicPackage: () => PublicPackageScreen,
  RequestStake: () => RequestStakeScreen,
  RequestStakeSuccess: () => RequestStakeSuccessScreen,
  PackageFeedScreen: later,
  PackageReport: () => PackageReportScreen,
  PlayerReport: () => PlayerReportScreen,
  StakerReport: () => StakerReportScreen,
  PurchasedPackage: later,
  PurchasedPackageList: later,
  SentPurchaseRequestList: later,
};
