import { ApolloClient, ApolloLink, CombinedGraphQLErrors, HttpLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { type GraphQLFormattedError, OperationTypeNode } from 'graphql';
import { createClient as createSocket } from 'graphql-ws';
import { catchError, from, lastValueFrom, map, mergeMap, of, TimeoutError, tap, timeout } from 'rxjs';
import { createCache } from './cache.ts';
import { createOvertakenAnswers } from './overtakenAnswers.ts';

const LIMIT = 20_000;
/** How long an open connection may stay silent after it was asked for a sign of life. */
const PONG_LIMIT = 5000;

interface Options {
  version: string;
  /** Asked at each request, so that it may change. */
  getEndpoint: () => string;
  getSubscriptionEndpoint: () => string;
  getHeaders: () => Record<string, string>;
  getToken: () => Promise<string | undefined>;
  /** Told of a token that the server didn't take. */
  onRefused?: (token: string | undefined) => void;
  log: (event: string, ...details: unknown[]) => void;
  /** What a player reads when no answer comes. */
  getOfflineMessage?: () => string;
}

/** A server quotes the input that it can't take. That may be what a player wrote, and errors are logged. */
const withoutInput = (error: GraphQLFormattedError): GraphQLFormattedError => ({
  ...error,
  message: error.message.replace(/got invalid value .*/s, 'got an invalid value'),
});

/** Requests whose context names the same turn reach the server one after the other, as they were made. */
export function createTurns() {
  const turns = new Map<string, Promise<unknown>>();
  return new ApolloLink((operation, forward) => {
    const { turn } = operation.getContext();
    if (!turn) return forward(operation);
    const answer = Promise.resolve(turns.get(turn)).then(() => lastValueFrom(forward(operation)));
    const end = answer
      .catch(() => undefined)
      .then(() => {
        if (turns.get(turn) === end) turns.delete(turn);
      });
    turns.set(turn, end);
    return from(answer);
  });
}

/** Changes that no list shows, and those of messages, which the chats bring into late answers themselves. */
const QUIET =
  /^((Add|Delete|Edit|Send)Message|GetSignedUploadUrl|HeartBeat|Mark(As|Chat)Read|ReportImpressions|Sync|Typing|UpdateDeviceTokens|ValidateWatchedSessions)/;
/** How often at most. Somebody may press faster than a slow network answers. */
const TRIES = 3;

/** What was asked before a change and is answered after it may not know of it: it is asked once more. */
export function createFreshAnswers() {
  let changes = 0;
  const count = () => {
    changes += 1;
  };
  return new ApolloLink((operation, forward) => {
    if (operation.operationType === OperationTypeNode.MUTATION) {
      // A sync brings the feeds what is shared of a session.
      const isSeen =
        !QUIET.test(operation.operationName ?? '') || operation.variables.input?.sessions?.length;
      // One that got no answer may have arrived.
      return forward(operation).pipe(tap(isSeen ? { next: count, error: count } : {}));
    }
    const ask = (tries: number): ReturnType<typeof forward> => {
      const before = changes;
      return forward(operation).pipe(
        mergeMap((result) =>
          changes === before || !tries ? of(result) : ask(tries - 1).pipe(catchError(() => of(result))),
        ),
      );
    };
    return ask(TRIES);
  });
}

interface Connection {
  listeners: Set<() => void>;
  renew: () => void;
}
const connections = new WeakMap<ApolloClient, Connection>();

/** Calls back each time subscriptions have got their connection. What happened without it was missed. */
export function onConnected(client: ApolloClient, listener: () => void): () => void {
  const listeners = connections.get(client)?.listeners;
  listeners?.add(listener);
  return () => void listeners?.delete(listener);
}

/** For subscriptions whose connection may have died unnoticed, as while the app was in the background. */
export const renewConnection = (client: ApolloClient): void => connections.get(client)?.renew();

export function createApiClient({
  version,
  getEndpoint,
  getSubscriptionEndpoint,
  getHeaders,
  getToken,
  onRefused,
  log,
  getOfflineMessage = () => 'No connection',
}: Options) {
  const logErrors = new ErrorLink(({ error, operation }) => {
    if (!CombinedGraphQLErrors.is(error)) return;
    for (const each of error.errors) {
      log('[GraphQL error]:', JSON.stringify(each, null, 2));
      if (each.extensions?.code === 'unauthenticated') {
        onRefused?.(operation.getContext().headers?.Authorization ?? socketToken);
      }
    }
  });
  const hideInput = new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      map((result) =>
        'errors' in result && result.errors ? { ...result, errors: result.errors.map(withoutInput) } : result,
      ),
    ),
  );
  const addHeaders = new SetContextLink(async ({ headers }) => {
    const token = await getToken();
    return { headers: { ...getHeaders(), ...headers, ...(token && { Authorization: token }) } };
  });
  const limitTime = new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      timeout({ first: operation.getContext().timeout ?? LIMIT }),
      catchError((error) => {
        // So a request ends that got no answer at all, or none in time.
        const isOffline = error instanceof TypeError || error instanceof TimeoutError;
        throw isOffline ? new Error(getOfflineMessage(), { cause: error }) : error;
      }),
    ),
  );

  const listeners = new Set<() => void>();
  let socketToken: string | undefined;
  let silence: ReturnType<typeof setTimeout>;
  const socket = createSocket({
    url: getSubscriptionEndpoint,
    async connectionParams() {
      socketToken = await getToken();
      return { accessToken: socketToken };
    },
    keepAlive: 10_000,
    // More than an hour without a network. Whoever waits for an answer has it soon after that.
    retryAttempts: 1000,
    shouldRetry(problem) {
      log('Subscription connection error', problem);
      return true;
    },
    async retryWait(retries) {
      const wait = Math.min(1000 * retries, 5000);
      log('Retrying subscription connection in', wait, 'ms');
      await new Promise((done) => setTimeout(done, wait));
    },
    on: {
      connected() {
        for (const listener of listeners) listener();
      },
      // A phone that changes its network isn't told that the old connection is dead.
      ping(isReceived) {
        if (!isReceived) silence = setTimeout(() => socket.terminate(), PONG_LIMIT);
      },
      message: () => clearTimeout(silence),
      closed: () => clearTimeout(silence),
    },
  });

  const client = new ApolloClient({
    clientAwareness: { name: 'app', version },
    cache: createCache(),
    link: ApolloLink.from([
      logErrors,
      ApolloLink.split(
        ({ operationType }) => operationType === OperationTypeNode.SUBSCRIPTION,
        new GraphQLWsLink(socket),
        ApolloLink.from([
          createOvertakenAnswers(),
          createFreshAnswers(),
          createTurns(),
          addHeaders,
          limitTime,
          hideInput,
          new HttpLink({ uri: getEndpoint }),
        ]),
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
  connections.set(client, { listeners, renew: () => socket.terminate() });
  // The connection was opened in the name of the user before.
  client.onResetStore(async () => socket.terminate());
  return client;
}
