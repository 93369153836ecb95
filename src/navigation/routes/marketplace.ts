import type {
  PackageReportFragmentFragment as PackageReport,
  PurchasedPackageReportFragmentFragment as PurchasedPackageReport,
} from '@/api/operations';
import { toolPage, within } from './stacks';

export const routes = {
  PublicPackage: within('SocialStack', 'HomeStack', 'MyScheduleStack', 'ToolsStack')<{ pkgId: string }>(),
  PackageFeedScreen: toolPage<{ packageId: string }>(),
  PackageReport: toolPage<{ report: PackageReport }>(),
  PlayerReport: toolPage<{ report: PackageReport }>(),
  /** The seller reads those of all stakers, a staker the own one. */
  StakerReport: toolPage<{
    report: PackageReport | PurchasedPackageReport;
    staker: PurchasedPackageReport['staker'];
  }>(),
  PurchasedPackage: toolPage<{ pkgId: string; tab?: string }>(),
  PurchasedPackageList: toolPage(),
  SentPurchaseRequestList: toolPage(),
};
