import type { ApolloClient } from '@apollo/client';
import { log } from '@/platform/log';

/** Asks again for what the open screens failed to load. */
export function retryQueries(client: ApolloClient): void {
  for (const query of client.getObservableQueries('active')) {
    const { error, loading } = query.getCurrentResult();
    if (!error || loading) continue;
    query.refetch().catch((problem) => log.info(`${query.queryName} failed again`, problem));
  }
}
