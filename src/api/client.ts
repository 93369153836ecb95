import { ApolloClient, ApolloLink, CombinedGraphQLErrors, HttpLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { OperationTypeNode } from 'graphql';
import { createClient as createSocket } from 'graphql-ws';
import { timeout } from 'rxjs';
import { createCache } from './cache.ts';

const LIMIT = 20_000;

interface Options {
  version: string;
  /** Asked at each request, so that it may change. */
  getEndpoint: () => string;
  getSubscriptionEndpoint: () => string;
  getHeaders: () => Record<string, string>;
  getToken: () => Promise<string | undefined>;
  log: (event: string, ...details: unknown[]) => void;
}

export function createApiClient({
  version,
  getEndpoint,
  getSubscriptionEndpoint,
  getHeaders,
  getToken,
  log,
}: Options) {
  const logErrors = new ErrorLink(({ error }) => {
    if (!CombinedGraphQLErrors.is(error)) return;
    for (const each of error.errors) log('[GraphQL error]', each);
  });
  const addHeaders = new SetContextLink(async ({ headers }) => {
    const token = await getToken();
    return { headers: { ...headers, ...getHeaders(), ...(token && { Authorization: token }) } };
  });
  const limitTime = new ApolloLink((operation, forward) =>
    forward(operation).pipe(timeout({ first: operation.getContext().timeout ?? LIMIT })),
  );

  const socket = createSocket({
    url: getSubscriptionEndpoint,
    connectionParams: async () => ({ accessToken: await getToken() }),
    keepAlive: 10_000,
    retryAttempts: 100,
    shouldRetry: () => true,
    retryWait: (retries) => new Promise((done) => setTimeout(done, 1000 * retries)),
    on: { closed: (event) => log('Subscription connection closed', event) },
  });

  const client = new ApolloClient({
    clientAwareness: { name: 'app', version },
    cache: createCache(),
    link: ApolloLink.from([
      logErrors,
      ApolloLink.split(
        ({ operationType }) => operationType === OperationTypeNode.SUBSCRIPTION,
        new GraphQLWsLink(socket),
        ApolloLink.from([addHeaders, limitTime, new HttpLink({ uri: getEndpoint })]),
      ),
    ]),
    defaultOptions: {
      watchQuery: {
        fetchPolicy: 'cache-and-network',
        refetchWritePolicy: 'merge',
        notifyOnNetworkStatusChange: false,
      },
    },
  });
  // The connection was opened in the name of the user before.
  client.onResetStore(async () => socket.terminate());
  return client;
}
