import { type EventEmitter, on } from 'node:events';
import type { SQLTagStore } from 'node:sqlite';
import { GraphQLError } from 'graphql';
import type { Resolvers } from './schema.ts';
import type { Tokens } from './tokens.ts';

/** One part of the server: its tables, its root fields of the schema and its REST paths. */
export interface Feature {
  tables?: string;
  resolvers?: Partial<Resolvers<Context>>;
  /** Keys such as 'GET /files/:name'. */
  routes?: Record<string, Route>;
}

export type Route = (
  request: Request,
  context: Context,
  params: Record<string, string>,
) => Response | Promise<Response>;

/** What resolvers and routes get beside their arguments. */
export interface Context {
  sql: SQLTagStore;
  tokens: Tokens;
  /** What subscriptions deliver, under the id of the user who gets it; and 'mail', in place of e-mails. */
  events: EventEmitter;
  /** The signed-in user, if the request carried a valid ID token. */
  viewer?: string;
  deviceId: string;
  /** The server's address as the client wrote it. */
  origin: string;
}

/** Ends the request. A screen may show the message as it stands. */
export function refuse(message: string): never {
  throw new GraphQLError(message);
}

export const signedIn = ({ viewer }: Context) => viewer ?? refuse('Please sign in.');

export function requireAdmin(context: Context) {
  const user = context.sql.get`SELECT admin FROM users WHERE id = ${signedIn(context)}`;
  if (!user?.admin) refuse('Only administrators may do this.');
}

/** All statements of the work take effect, or none. */
export function transaction<Result>({ sql }: Context, work: () => Result): Result {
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

/** The signed-in user's events for one subscription field. */
export function listen<Event extends object>(
  context: Context,
  field: keyof Event,
): AsyncIterableIterator<Event> {
  const events = on(context.events, signedIn(context));
  // No generator: it would stop only at its next event, and keep its listener until then.
  return {
    async next() {
      for (;;) {
        const { done, value } = await events.next();
        if (done) return { done, value };
        if (field in value[0]) return { value: value[0] };
      }
    },
    return: async () => ({ done: true, value: await events.return?.() }),
    [Symbol.asyncIterator]() {
      return this;
    },
  };
}
