import type { ApolloClient, ObservableQuery } from '@apollo/client';
import { log } from '@/platform/log';

/** Asks again for what the open screens failed to load. */
export function retryQueries(client: ApolloClient): void {
  for (const query of client.getObservableQueries('active')) {
    const { error, loading } = query.getCurrentResult();
    if (!error || loading || isLong(query)) continue;
    query.refetch().catch((problem) => log.info(`${query.queryName} failed again`, problem));
  }
}

/** Read anew, a list goes back to its first page. `PagedList` does that only for a reader who is still at the top. */
function isLong(query: ObservableQuery): boolean {
  if (query.options.refetchWritePolicy !== 'overwrite') return false;
  const [list] = Object.values((query.getCurrentResult().data ?? {}) as Record<string, unknown[]>);
  return Boolean(list && list.length > query.variables.input.limit);
}
