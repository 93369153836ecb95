/*
 * Places the pages for buying and following stakes. Most live in the home and tools tabs; the
 * request and its confirmation cover them from the root. The reports take records already loaded,
 * the package pages just an id.
 */
import type {
  PackageReportFragmentFragment as PackageReport,
  PublicPackageFragmentFragment as PublicPackage,
  PurchasedPackageReportFragmentFragment as PurchasedPackageReport,
  SentPurchaseRequestFragmentFragment as SentPurchaseRequest,
} from '@/api/operations';
import { above, toolPage, within } from './stacks';

export const routes = {
  PublicPackage: within('SocialStack', 'HomeStack', 'MyScheduleStack', 'ToolsStack')<{ pkgId: string }>(),
  RequestStake: above<{ pkg: PublicPackage }>(),
  RequestStakeSuccess: above<{ purchaseRequest: SentPurchaseRequest }>(),
  PackageFeedScreen: toolPage<{ pkg: { id: string; name?: string | null } }>(),
  PackageReport: toolPage<{ report: PackageReport }>(),
  PlayerReport: toolPage<{ report: PackageReport }>(),
  /** The seller reads those of all stakers, a staker the own one. */
  StakerReport: toolPage<{
    /**
     * Before narrowing, only fields that both kinds of report share can be read.
     */
    report: PackageReport | PurchasedPackageReport;
    staker: PurchasedPackageReport['staker'];
  }>(),
  PurchasedPackage: toolPage<{ pkgId: string; tab?: string }>(),
  PurchasedPackageList: toolPage(),
  SentPurchaseRequestList: toolPage(),
};
