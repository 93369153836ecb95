import { later, type Screens } from '@/navigation';

export const screens = {
  PublicPackage: later,
  PackageFeedScreen: later,
  PackageReport: later,
  PlayerReport: later,
  PurchasedPackage: later,
  PurchasedPackageList: later,
  SentPurchaseRequestList: later,
} satisfies Screens;
