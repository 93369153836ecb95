import { toolPage, within } from './stacks';

export const routes = {
  PublicPackage: within('SocialStack', 'HomeStack', 'MyScheduleStack', 'ToolsStack')<{ pkgId: string }>(),
  PackageFeedScreen: toolPage<{ packageId: string }>(),
  PackageReport: toolPage<{ pkgId: string }>(),
  PlayerReport: toolPage<{ pkgId: string }>(),
  PurchasedPackage: toolPage<{ pkgId: string; tab?: string }>(),
  PurchasedPackageList: toolPage(),
  SentPurchaseRequestList: toolPage(),
};
