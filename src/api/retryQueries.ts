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

/** Behind its first page a list's reader would lose their place. The list knows whether they are there. */
function isLong(query: ObservableQuery): boolean {
  if (query.options.refetchWritePolicy !== 'overwrite') return false;
  const [list] = Object.values((query.getCurrentResult().data ?? {}) as Record<string, unknown[]>);
  return Boolean(list && list.length > query.variables.input.limit);
}
