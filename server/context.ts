import { type EventEmitter, on } from 'node:events';
import type { SQLOutputValue, SQLTagStore } from 'node:sqlite';
import { GraphQLError } from 'graphql';
import type { Resolvers } from './schema.ts';
import type { Tokens } from './tokens.ts';

/** One part of the server: its root fields of the schema and its REST paths. */
export interface Feature {
  resolvers?: Partial<Resolvers<Context>>;
  /** Keys such as 'GET /files/:name'. */
  routes?: Record<string, Route>;
}

export type Route = (
  request: Request,
  context: Context,
  params: Record<string, string>,
) => Response | Promise<Response>;

/** What SQL answers, by column. */
export type Row = Record<string, SQLOutputValue>;

/** What resolvers and routes get beside their arguments. */
export interface Context {
  sql: SQLTagStore;
  tokens: Tokens;
  /** What subscriptions deliver, under the id of the user who gets it; 'mail'; pushes, under their token; and 'sessions-ended'. */
  events: EventEmitter;
  /** The signed-in user, if the request carried a valid ID token. */
  viewer?: string;
  deviceId: string;
  /** The last sync run whose answer the device has applied, by its clock. Older apps don't tell. */
  appliedAt?: number;
  /** The server's address as the client wrote it. */
  origin: string;
  /** The same as the server itself knows it, for links that reach somebody else than who asked. */
  address: string;
  /** Where the request came from, by its connection. */
  sender: string;
  /** Epoch milliseconds. Scenes set it back, to give their players a past. */
  now: () => number;
}

/** Completes a context where there is no request: in scenes and tests. */
export const withoutRequest = { deviceId: '', origin: '', address: '', sender: '' };

/** Begins a stored address of this server; clients get the name by which they know it. */
export const HERE = 'stackory-server:/';

/** Ends the request. A screen may show the message as it stands. */
export function refuse(message: string, code?: string): never {
  throw new GraphQLError(message, { extensions: { code } });
}

export const signedIn = ({ viewer }: Context) => viewer ?? refuse('Please sign in.', 'unauthenticated');

export const isAdmin = ({ sql, viewer }: Context) =>
  !!sql.get`SELECT 1 FROM users WHERE id = ${viewer ?? null} AND admin`;

export function requireAdmin(context: Context) {
  signedIn(context);
  if (!isAdmin(context)) refuse('Only administrators may do this.');
}

/** All statements of the work take effect, or none. */
export function transaction<Result>({ sql }: Context, work: () => Result): Result {
  // Scenes are filled in by one transaction as a whole.
  if (sql.db.isTransaction) return work();
  sql.run`BEGIN IMMEDIATE`;
  try {
    const result = work();
    sql.run`COMMIT`;
    return result;
  } catch (error) {
    sql.run`ROLLBACK`;
    throw error;
  }
}

/** The signed-in user's events for one subscription field, all or those that are accepted. */
export function listen<Event extends object>(
  context: Context,
  field: keyof Event,
  accepts: (event: Event) => boolean = () => true,
): AsyncIterableIterator<Event> {
  const events = on(context.events, signedIn(context));
  // No generator: it would stop only at its next event, and keep its listener until then.
  return {
    async next() {
      for (;;) {
        const { done, value } = await events.next();
        if (done) return { done, value };
        if (field in value[0] && accepts(value[0])) return { value: value[0] };
      }
    },
    return: async () => ({ done: true, value: await events.return?.() }),
    [Symbol.asyncIterator]() {
      return this;
    },
  };
}
