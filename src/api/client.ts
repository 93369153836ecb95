import { ApolloClient, ApolloLink, CombinedGraphQLErrors, HttpLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { OperationTypeNode } from 'graphql';
import { createClient as createSocket } from 'graphql-ws';
import { firstValueFrom, from, timeout } from 'rxjs';
import { createCache } from './cache.ts';

const LIMIT = 20_000;

const expiry = (token: string) =>
  1000 * JSON.parse(atob(token.split('.')[1]!.replaceAll('-', '+').replaceAll('_', '/'))).exp;

/** Answers the token to send. Callers that find it expired share one refresh, which may not hang. */
export function createTokenSource(
  cached: () => string | undefined,
  refresh: () => Promise<string | undefined>,
) {
  let refreshing: Promise<string | undefined> | undefined;
  return async () => {
    const token = cached();
    if (!token || expiry(token) > Date.now()) return token;
    refreshing ??= firstValueFrom(from(refresh()).pipe(timeout(LIMIT))).finally(
      () => (refreshing = undefined),
    );
    return refreshing;
  };
}

interface Options {
  version: string;
  /** Asked at each request, so that it may change. */
  getEndpoint: () => string;
  getHeaders: () => Record<string, string>;
  getToken: () => Promise<string | undefined>;
  log: (event: string, ...details: unknown[]) => void;
}

export function createApiClient({ version, getEndpoint, getHeaders, getToken, log }: Options) {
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
    url: () => getEndpoint().replace('http', 'ws'),
    connectionParams: async () => ({ accessToken: await getToken() }),
    keepAlive: 10_000,
    retryAttempts: 100,
    shouldRetry: () => true,
    retryWait: (retries) => new Promise((done) => setTimeout(done, 1000 * retries)),
    on: { closed: (event) => log('Subscription connection closed', event) },
  });

  return new ApolloClient({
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
}
