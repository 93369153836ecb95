import { useStakingPackageMetaQuery } from '@/api/operations';

/** The requests that the player received for a package, and the offers made, as far as they wait for an answer. */
export const usePendingProposals = (packageId: string) =>
  useStakingPackageMetaQuery({
    variables: {
      receivedPurchaseRequestsInput: { packageId },
      sentSaleOffersByPackageIdInput: { packageId, limit: 50, offset: 0 },
    },
  });
