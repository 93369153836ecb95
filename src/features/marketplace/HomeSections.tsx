import type { useHomeTabQuery } from '@/api/operations';

interface HomeTabProps {
  query: ReturnType<typeof useHomeTabQuery>;
}

// ---- The marketplace's places on the home screen

export const ReceivedSaleOfferSection = (_props: HomeTabProps) => null;
export const PurchasedPackageSection = (_props: HomeTabProps) => null;
export const SentPurchaseRequestSection = (_props: HomeTabProps) => null;
