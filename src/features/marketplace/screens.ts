import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/marketplace';

export const screens: ScreensOf<keyof typeof routes> = {
  PublicPackage: later,
  PackageFeedScreen: later,
  PackageReport: later,
  PlayerReport: later,
  StakerReport: later,
  PurchasedPackage: later,
  PurchasedPackageList: later,
  SentPurchaseRequestList: later,
};
