import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/marketplace';
import { PackageReportScreen } from './report/PackageReportScreen';
import { PlayerReportScreen } from './report/PlayerReportScreen';
import { StakerReportScreen } from './report/StakerReportScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  PublicPackage: later,
  RequestStake: later,
  RequestStakeSuccess: later,
  PackageFeedScreen: later,
  PackageReport: () => PackageReportScreen,
  PlayerReport: () => PlayerReportScreen,
  StakerReport: () => StakerReportScreen,
  PurchasedPackage: later,
  PurchasedPackageList: later,
  SentPurchaseRequestList: later,
};
