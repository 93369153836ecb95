import { randomBytes } from 'node:crypto';
import { EventEmitter, once } from 'node:events';
import { readFileSync } from 'node:fs';
import type { IncomingMessage, Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { type HttpBindings, serve } from '@hono/node-server';
import {
  buildSchema,
  type DocumentNode,
  execute,
  GraphQLError,
  parse,
  specifiedRules,
  type ValidationRule,
  validate,
} from 'graphql';
import { useServer } from 'graphql-ws/use/ws';
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { WebSocketServer } from 'ws';
import { parseBody } from './body.ts';
import { type Context, HERE, type Route, refuse, signedIn, withoutRequest } from './context.ts';
import { features, resolvers } from './features/index.ts';
import { page } from './pages.ts';
import { playScene } from './scenes/index.ts';
import { openStore } from './store.ts';
import { createSwitches } from './switches.ts';
import { checkTexts } from './texts.ts';
import { createTokens } from './tokens.ts';
import { serveWeb } from './web.ts';

const schema = buildSchema(readFileSync(new URL('../src/api/schema.graphql', import.meta.url), 'utf8'));

/** The app asks for no larger one. */
const LARGEST_PAGE = 100;

type Resolve = (args: { input?: { limit?: number | null } }, ...rest: unknown[]) => unknown;

/** For the store, a limit below zero is none. */
const limitInput =
  (field: string | symbol, resolve: Resolve): Resolve =>
  ({ input, ...args }, ...rest) => {
    // What a sync brings is its player's, and others get of it what they can load.
    if (field !== 'sync') checkTexts(input);
    if (typeof input?.limit !== 'number') return resolve({ input, ...args }, ...rest);
    const limit = Math.min(Math.max(input.limit, 0), LARGEST_PAGE);
    return resolve({ ...args, input: { ...input, limit } }, ...rest);
  };

const rootValue = new Proxy({ ...resolvers } as object as Record<string | symbol, Resolve>, {
  get: (served, field) =>
    limitInput(
      field,
      served[field] ?? (() => refuse(`The local server has no resolver for ${String(field)}.`)),
    ),
});

/** In characters. The app's own questions stay far below it, and a long one takes all memory to be read. */
const LONGEST_QUERY = 100_000;

/** Under other names, a short question could ask for one feed a thousand times. The app gives none. */
const refuseNames: ValidationRule = (context) => ({
  Field(node) {
    if (node.alias) context.reportError(new GraphQLError('No field can have another name.', { nodes: node }));
  },
});
const checkQuestion = (document: DocumentNode) =>
  validate(schema, document, [...specifiedRules, refuseNames]);

/** In bytes. Videos and the first sync of many years stay below it. */
const MAX_BODY = 200 * 1024 * 1024;
/** The same for who isn't signed in: their longest are a few spoken sentences. */
const MAX_UNKNOWN_BODY = 5 * 1024 * 1024;

/** Where a server that listens on all of this machine's addresses can be reached by others. */
const findNetworkAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((each) => each?.family === 'IPv4' && !each.internal)?.address;

/** No host has a longer name. It stands in an answer as often as somebody's text names this server. */
const LONGEST_HOST = 260;
const originOf = ({ headers }: IncomingMessage) => `http://${headers.host?.slice(0, LONGEST_HOST)}`;

/**
 * This server has one name for the browser beside it and another for a phone, so addresses on it are stored
 * without either.
 */
const localize = (text: string, origin: string) => text.replaceAll(`${origin}/`, HERE);
const globalize = (result: unknown, origin: string) => JSON.stringify(result).replaceAll(HERE, `${origin}/`);

/** A player's records may hold a value of another type. It counts as missing, and spoils nobody's feed. */
const isOddValue = ({ message }: GraphQLError) =>
  /^(Boolean|Float|ID|Int|String) cannot represent/.test(message);

const answerOperation: Route = async (request, contextValue) => {
  const body = parseBody(localize(await request.text(), contextValue.origin));
  const { query, variables: variableValues, operationName } = body;
  const source = String(query);
  if (source.length > LONGEST_QUERY) refuse('This question is too long.', 'malformed-request');
  const document = parse(source);
  const mistakes = checkQuestion(document);
  if (mistakes.length) return Response.json({ errors: mistakes });
  const result = await execute({ schema, document, rootValue, variableValues, operationName, contextValue });
  const told = result.data ? result.errors?.filter((error) => !isOddValue(error)) : result.errors;
  const errors = told?.map((error) => {
    const { originalError } = error;
    if (!originalError || originalError instanceof GraphQLError) return error;
    console.error(originalError);
    return { ...error.toJSON(), message: 'Something went wrong.' };
  });
  const headers = { 'content-type': 'application/json' };
  const answer = { data: result.data, ...(errors?.length && { errors }) };
  return new Response(globalize(answer, contextValue.origin), { headers });
};

/**
 * Without options: on a free port of this machine, with an empty store in memory.
 * `scene` names ready-made players and records to begin with, `web` the folder of the app's web build, `address` where
 * the links of its e-mails lead, if not to where it listens.
 */
export async function startServer({
  host = '127.0.0.1',
  port = 0,
  store = ':memory:',
  scene = '',
  web = '',
  address = process.env.ADDRESS ?? '',
  test = false,
} = {}) {
  const database = openStore(store);
  const sql = database.createTagStore();
  if (!sql.get`SELECT key FROM keys`) sql.run`INSERT INTO keys VALUES (${randomBytes(32)})`;
  const tokens = createTokens(sql.get`SELECT key FROM keys`!.key as Uint8Array);
  const events = new EventEmitter().setMaxListeners(0);
  const switches = createSwitches();

  async function contextFor(request: IncomingMessage, token: unknown): Promise<Context> {
    const { sub = '', generation = null } = (await tokens.verify('id', token)) ?? {};
    // Tokens from before an update bear no generation.
    const user = sql.get`SELECT id FROM users
      WHERE uid = ${sub} AND generation = coalesce(${generation as number | null}, generation)`;
    return {
      sql,
      tokens,
      events,
      viewer: user?.id as string | undefined,
      now: Date.now,
      deviceId: String(request.headers.deviceid),
      appliedAt: Number(request.headers.appliedat) || 0,
      origin: originOf(request),
      address: address.replace(/\/$/, '') || url,
      sender: String(request.socket.remoteAddress),
    };
  }

  // The web build has another origin. Any may ask: the token travels in a header, never in a cookie.
  const app = new Hono<{ Bindings: HttpBindings }>().use(cors(), compress());
  app.onError((error, c) => {
    if (error instanceof GraphQLError && c.req.path === '/graphql') return c.json({ errors: [error] });
    // Some paths are pages that people open.
    if (error instanceof GraphQLError && c.req.header('accept')?.includes('text/html'))
      return page(error.message, '', 400);
    // The code tells the program what the message tells the user.
    if (error instanceof GraphQLError)
      return c.json({ error: error.extensions.code ?? 'refused', message: error.message }, 400);
    console.error(error);
    return c.json({ error: 'internal', message: 'Something went wrong.' }, 500);
  });
  const routes = Object.assign(
    { 'POST /graphql': answerOperation },
    ...features.map((feature) => feature.routes),
  );
  for (const [name, route] of Object.entries<Route>({ ...routes, ...(test && switches.routes) })) {
    const [method = '', path = ''] = name.split(' ');
    app.on(method, path, async (c) => {
      const isLocal = /^(::1|(::ffff:)?127\..*)$/.test(c.env.incoming.socket.remoteAddress ?? '');
      if (path.startsWith('/test/') && !isLocal) return c.notFound();
      const context = await contextFor(c.env.incoming, c.req.header('authorization')?.replace('Bearer ', ''));
      const isKnown = context.viewer || (await tokens.verify('upload', c.req.query('token')));
      const limitBody = bodyLimit({
        maxSize: isKnown ? MAX_BODY : MAX_UNKNOWN_BODY,
        async onError() {
          // The rest isn't read, so nothing can follow it.
          c.header('connection', 'close');
          if (!isKnown) {
            // A token may just have expired. Browsers hear so only once they have sent all of a long sync.
            await c.req.raw.body?.pipeTo(new WritableStream()).catch(() => undefined);
            signedIn(context);
          }
          return c.json({ error: 'too-large', message: 'This is too large to be sent.' }, 413);
        },
      });
      const work = () => route(c.req.raw, context, c.req.param());
      let answer: Response | undefined;
      const refusal = await limitBody(c, async () => {
        answer = await (test ? switches.disturb(name, c.req.raw, work) : work());
      });
      return refusal ?? answer!;
    });
  }

  if (web) app.get('*', async (c) => serveWeb(web, c.req.path, c.req.header('accept-encoding')));
  if (scene) await playScene(scene, { sql, tokens, events, now: Date.now, ...withoutRequest });

  const http = serve({ fetch: app.fetch, hostname: host, port }) as Server;
  // A slow network takes longer than Node's five minutes for the records of years.
  http.requestTimeout = 0;
  await once(http, 'listening').catch((error) => {
    database.close();
    throw error;
  });
  const subscriptions = useServer<Record<string, unknown>, { context: Context }>(
    {
      schema,
      validate: (_schema, document) => checkQuestion(document),
      roots: { subscription: rootValue },
      // Who opened a connection keeps it for longer than an ID token lasts, until their sessions end.
      async onConnect({ extra, connectionParams }) {
        const context = await contextFor(extra.request, connectionParams?.accessToken);
        extra.context = context;
        const end = (userId: string) => userId === context.viewer && extra.socket.close();
        events.on('sessions-ended', end);
        extra.socket.once('close', () => events.off('sessions-ended', end));
      },
      context: ({ extra }) => extra.context,
      onNext: ({ extra }, _id, _payload, _args, result) =>
        JSON.parse(globalize(result, originOf(extra.request))),
    },
    new WebSocketServer({ server: http, path: '/graphql', maxPayload: LONGEST_QUERY }),
  );
  const name = ['0.0.0.0', '::'].includes(host) ? (findNetworkAddress() ?? '127.0.0.1') : host;
  const url = `http://${name.includes(':') ? `[${name}]` : name}:${(http.address() as AddressInfo).port}`;

  async function close() {
    await subscriptions.dispose();
    http.close().closeAllConnections();
    database.close();
  }
  return { url, sql, events, switches, close };
}
