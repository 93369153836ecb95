import type { ApolloClient } from '@apollo/client';
import { log } from '../platform/log/index.ts';

/** Asks anew for what these queries show on the open screens. Never fails. */
export const refreshQueries = (client: ApolloClient, ...names: string[]): Promise<unknown> =>
  Promise.resolve(
    client.refetchQueries({
      include: 'active',
      onQueryUpdated: ({ queryName }) => names.includes(queryName ?? ''),
    }),
  ).catch((error) => log.info(`${names.join(', ')} could not be refreshed`, error));
