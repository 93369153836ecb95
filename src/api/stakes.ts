import type { ApolloClient } from '@apollo/client';
import { refreshQueries } from './refreshQueries';

/** Asks anew, on all open screens, who holds, wants or is offered which share. Never fails. */
export const refreshStakes = (client: ApolloClient): Promise<boolean> =>
  refreshQueries(
    client,
    'HomeTab',
    'PublicPackage',
    'SentPurchaseRequests',
    'SentPurchaseRequestsByPackageId',
    'ReceivedSaleOffersByPackageId',
    'PurchasedPackage',
    'PurchasedPackages',
    'PurchasedPackageReports',
    'StakingPackageMeta',
  );
