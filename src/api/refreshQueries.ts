import type { ApolloClient } from '@apollo/client';
import { log } from '../platform/log/index.ts';

/** Asks anew for what these queries show on the open screens, and answers whether all came. Never fails. */
export async function refreshQueries(client: ApolloClient, ...names: string[]): Promise<boolean> {
  try {
    await client.refetchQueries({
      include: 'active',
      onQueryUpdated: ({ queryName }) => names.includes(queryName ?? ''),
    });
    return true;
  } catch (error) {
    log.info(`${names.join(', ')} could not be refreshed`, error);
    return false;
  }
}
