import { useApolloClient } from '@apollo/client/react';
import { retryQueries } from '@/api/retryQueries';
import { useRetryEffect } from '@/state/useRetryEffect';

/** What screens failed to load comes once the network is back. */
export function RetryEffect() {
  const client = useApolloClient();
  useRetryEffect(() => retryQueries(client));
  return null;
}
