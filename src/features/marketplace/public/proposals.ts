import type { ApolloClient } from '@apollo/client';
import { useAuthContext } from '@/api/auth';
import {
  type PublicPackageFragmentFragment as PublicPackage,
  PublicPackageDocument,
  ReceivedSaleOffersByPackageIdDocument,
  SentPurchaseRequestsByPackageIdDocument,
  useReceivedSaleOffersByPackageIdQuery,
  useSentPurchaseRequestsByPackageIdQuery,
} from '@/api/operations';
import { formatPackageCost, getPriceError } from '@/domain/staking';

/** The newest one is what counts. */
const newestOf = (packageId: string) => ({ input: { packageId, limit: 1, offset: 0 } });

/** The last request that the player sent for a package, and the last offer received. */
export function useProposals(packageId: string) {
  const { user } = useAuthContext();
  const options = { variables: newestOf(packageId), skip: !user };
  const requests = useSentPurchaseRequestsByPackageIdQuery(options);
  const offers = useReceivedSaleOffersByPackageIdQuery(options);
  // A query that is skipped goes on showing its last answer.
  if (!user) return { isKnown: true };
  return {
    /** If the server can't tell, there are none. */
    isKnown: [requests, offers].every(({ data, error }) => data || error),
    request: requests.data?.sentPurchaseRequestsByPackageId[0],
    offer: offers.data?.receivedSaleOffersByPackageId[0],
  };
}

const fetchPolicy = 'network-only';

/** The same from the server, for whoever got no answer to what they did. The open page follows. */
export async function findRequest(client: ApolloClient, packageId: string) {
  const query = SentPurchaseRequestsByPackageIdDocument;
  const { data } = await client.query({ query, variables: newestOf(packageId), fetchPolicy });
  return data?.sentPurchaseRequestsByPackageId[0];
}

export async function findOffer(client: ApolloClient, packageId: string) {
  const query = ReceivedSaleOffersByPackageIdDocument;
  const { data } = await client.query({ query, variables: newestOf(packageId), fetchPolicy });
  return data?.receivedSaleOffersByPackageId[0];
}

/**
 * The seller may have changed the package since the player looked: nobody agrees to a price that they haven't seen.
 * Tells that one has changed, and the open page follows.
 */
export async function findPriceChange(
  client: ApolloClient,
  pkg: PublicPackage,
  { percentage, markup }: { percentage: number; markup?: number | null },
): Promise<string | undefined> {
  const variables = { input: { id: pkg.id } };
  const { data } = await client.query({ query: PublicPackageDocument, variables, fetchPolicy });
  const now = data?.publicPackage ?? pkg;
  return getPriceError({
    seen: formatPackageCost(pkg, percentage, markup),
    now: formatPackageCost(now, percentage, markup),
  });
}
