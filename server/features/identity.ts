import { randomBytes, randomUUID, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { type Context, type Feature, refuse } from '../context.ts';

const derive = promisify<string, string, number, object, Buffer>(scrypt);

async function hash(password: string, salt = randomBytes(16).toString('hex')) {
  const key = await derive(password, salt, 32, { N: 2 ** 14, r: 8, p: 5 });
  return `${salt}.${key.toString('hex')}`;
}

const matches = async (password: string, stored: string) =>
  timingSafeEqual(Buffer.from(await hash(password, stored.split('.')[0])), Buffer.from(stored));

const find = ({ sql }: Context, key: unknown) =>
  sql.get`SELECT * FROM users WHERE uid = ${String(key)} OR email = ${String(key)}` as
    | { uid: string; email: string; password: string; generation: number; created_at: number }
    | undefined;

async function session(context: Context, key: unknown) {
  const { uid, email, generation, created_at: createdAt } = find(context, key)!;
  const idToken = await context.tokens.sign('id', uid, '1h', { email });
  const refreshToken = await context.tokens.sign('refresh', uid, '1y', { generation });
  return Response.json({ uid, email, createdAt, idToken, refreshToken });
}

/** Answers the new profile's id, or nothing when the address has an account. */
export async function createAccount(
  { sql }: Context,
  {
    email,
    password,
    handle,
    ...profile
  }: { email: string; password: string; handle?: string; name?: string },
): Promise<string | undefined> {
  const id = randomBytes(12).toString('hex');
  const { changes } =
    sql.run`INSERT OR IGNORE INTO users (id, uid, email, password, created_at, handle, profile)
    VALUES (${id}, ${randomUUID()}, ${email}, ${await hash(password)}, ${Date.now()}, ${handle ?? null},
      ${JSON.stringify(profile)})`;
  return changes ? id : undefined;
}

export const identity: Feature = {
  // A new password raises the generation, which ends the older sessions and reset codes.
  tables: `CREATE TABLE IF NOT EXISTS users (
    id TEXT PRIMARY KEY, uid TEXT UNIQUE NOT NULL, email TEXT UNIQUE NOT NULL COLLATE NOCASE,
    password TEXT NOT NULL, generation INTEGER NOT NULL DEFAULT 0, created_at INTEGER NOT NULL,
    admin INTEGER NOT NULL DEFAULT 0, handle TEXT UNIQUE COLLATE NOCASE, profile TEXT NOT NULL DEFAULT '{}'
  ) STRICT;`,

  routes: {
    async 'POST /identity/sign-up'(request, context) {
      const { email, password } = await request.json();
      if (!/^\S+@\S+$/.test(email)) refuse('invalid-email');
      if (!(password?.length >= 6)) refuse('weak-password');
      const id = await createAccount(context, { email, password });
      return id ? session(context, email) : refuse('email-already-in-use');
    },

    async 'POST /identity/log-in'(request, context) {
      const { email, password } = await request.json();
      const user = find(context, email);
      return user && (await matches(password, user.password))
        ? session(context, email)
        : refuse('invalid-credential');
    },

    async 'POST /identity/refresh'(request, context) {
      const claims = await context.tokens.verify('refresh', (await request.json()).refreshToken);
      const isCurrent = claims && find(context, claims.sub)?.generation === claims.generation;
      return isCurrent ? session(context, claims.sub) : refuse('user-token-expired');
    },

    /** Answers alike whether or not the address has an account. */
    async 'POST /identity/forgot-password'(request, context) {
      const { uid, email, generation } = find(context, (await request.json()).email) ?? {};
      const code = uid && (await context.tokens.sign('reset', uid, '1h', { generation }));
      if (code) context.events.emit('mail', { to: email, code });
      return Response.json(true);
    },

    async 'POST /identity/reset-password'(request, { sql, tokens }) {
      const { code, password } = await request.json();
      if (!(password?.length >= 6)) refuse('weak-password');
      const claims = await tokens.verify('reset', code);
      const { changes } =
        sql.run`UPDATE users SET password = ${await hash(password)}, generation = generation + 1
        WHERE uid = ${claims?.sub ?? ''} AND generation = ${Number(claims?.generation)}`;
      return changes ? Response.json(true) : refuse('invalid-action-code');
    },
  },
};
