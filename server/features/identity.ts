import { randomBytes, randomUUID, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { readJson } from '../body.ts';
import { type Context, type Feature, refuse, signedIn } from '../context.ts';
import { checkWait, forgetTries, noteTry } from './tries.ts';

export interface Account {
  id: string;
  uid: string;
  email: string;
  email_verified: number;
  /** Empty for an account that only Google opens. */
  password: string;
  google: number;
  generation: number;
  created_at: number;
}

const derive = promisify<string, string, number, object, Buffer>(scrypt);

/** By sender. */
const turns = new Map<string, Promise<Buffer>>();

/** A sender's passwords take turns: hundreds at once would keep everybody else from signing in. */
export async function hash({ sender }: Context, password: string, salt = randomBytes(16).toString('hex')) {
  const turn = Promise.allSettled([turns.get(sender)]).then(() =>
    derive(password, salt, 32, { N: 2 ** 14, r: 8, p: 5 }),
  );
  turns.set(sender, turn);
  const key = await turn;
  if (turns.get(sender) === turn) turns.delete(sender);
  return `${salt}.${key.toString('hex')}`;
}

/** Takes as long where there is no password or no account: how long it takes would tell. */
async function matches(context: Context, password: string, stored = '') {
  const given = await hash(context, password, stored.split('.')[0] || undefined);
  return given.length === stored.length && timingSafeEqual(Buffer.from(given), Buffer.from(stored));
}

/** By the identity's id or by its address. */
export const findAccount = ({ sql }: Context, key: unknown) =>
  sql.get`SELECT * FROM users WHERE uid = ${String(key)} OR email = ${String(key)}` as unknown as
    | Account
    | undefined;

/** The account whose token the request carries. */
export const ownAccount = (context: Context) =>
  context.sql.get`SELECT * FROM users WHERE id = ${signedIn(context)}` as unknown as Account;

const toIdentity = ({ uid, email, email_verified, created_at }: Account) => ({
  uid,
  email,
  emailVerified: !!email_verified,
  createdAt: created_at,
});

/** What the app keeps of a sign-in, which goes on through all refreshes. */
export async function openSession({ tokens }: Context, account: Account, signIn: string = randomUUID()) {
  const { uid, email, generation } = account;
  return Response.json({
    ...toIdentity(account),
    idToken: await tokens.sign('id', uid, '1h', { email, generation }),
    refreshToken: await tokens.sign('refresh', uid, '1y', { generation, signIn }),
  });
}

/** Whose sign-in a refresh token continues, unless it has ended. */
async function readRefreshToken(context: Context, token: unknown) {
  const claims = await context.tokens.verify('refresh', token);
  const account = claims && findAccount(context, claims.sub);
  if (!account || account.generation !== claims.generation) return;
  // Older tokens don't name their sign-in, so their claims stand for it. The signature can be spelled in several ways.
  const signIn = String(claims.signIn ?? String(token).split('.')[1]);
  return context.sql.get`SELECT 1 FROM ended_sign_ins WHERE id = ${signIn}` ? undefined : { account, signIn };
}

/** In characters: no mail goes to a longer address. Reading one would take minutes. */
const LONGEST_EMAIL = 254;

export function checkEmail(email: unknown): string {
  const address = String(email ?? '').trim();
  const isEmail = address.length <= LONGEST_EMAIL && /^\S+@\S+$/.test(address);
  return isEmail ? address : refuse('This is not an e-mail address.', 'invalid-email');
}

/**
 * Moves the account to another address. Whoever owns that one hasn't said so yet, and Google vouches for its own alone:
 * its owner must not land in an account that somebody else opened and can still read.
 */
export function changeEmail(context: Context, email: unknown) {
  const address = checkEmail(email);
  const { changes } = context.sql.run`UPDATE OR IGNORE users
    SET email = ${address}, email_verified = email_verified AND email = ${address}, google = google AND email = ${address}
    WHERE id = ${signedIn(context)}`;
  if (!changes) refuse('This e-mail address has an account already.', 'email-already-in-use');
}

export function checkPassword(password: unknown): string {
  const isLong = typeof password === 'string' && password.length >= 6;
  return isLong ? password : refuse('A password needs at least 6 characters.', 'weak-password');
}

interface NewAccount {
  /** Scenes choose it, so that settings and links can name their players. */
  id?: string;
  email: string;
  password?: string;
  google?: boolean;
  /** Whether the address is known to be theirs. */
  verified?: boolean;
  handle?: string;
  name?: string;
}

/** Answers the new profile's id, or nothing when the address has an account. */
export async function createAccount(
  context: Context,
  {
    id = randomBytes(12).toString('hex'),
    email,
    password,
    google = false,
    verified = google,
    handle,
    ...profile
  }: NewAccount & Record<string, unknown>,
): Promise<string | undefined> {
  const { changes } = context.sql.run`INSERT OR IGNORE INTO users
      (id, uid, email, email_verified, password, google, created_at, handle, profile)
    VALUES (${id}, ${randomUUID()}, ${email}, ${Number(verified)}, ${password ? await hash(context, password) : ''},
      ${Number(google)}, ${context.now()}, ${handle ?? null}, ${JSON.stringify(profile)})`;
  return changes ? id : undefined;
}

export const identity: Feature = {
  routes: {
    async 'POST /identity/sign-up'(request, context) {
      const { email, password } = await readJson(request);
      const address = checkEmail(email);
      const id = await createAccount(context, { email: address, password: checkPassword(password) });
      if (!id) refuse('This e-mail address has an account already.', 'email-already-in-use');
      return openSession(context, findAccount(context, address)!);
    },

    async 'POST /identity/log-in'(request, context) {
      const { email, password } = await readJson(request);
      const address = checkEmail(email);
      checkWait(context, 'log-in', address);
      const account = findAccount(context, address);
      const isRight = await matches(context, String(password), account?.password);
      // Hundreds may have been sent at once.
      checkWait(context, 'log-in', address);
      if (account && isRight) {
        forgetTries(context, address);
        return openSession(context, account);
      }
      noteTry(context, 'log-in', address);
      return refuse('The e-mail address or the password is wrong.', 'invalid-credential');
    },

    async 'POST /identity/refresh'(request, context) {
      const known = await readRefreshToken(context, (await readJson(request)).refreshToken);
      return known
        ? openSession(context, known.account, known.signIn)
        : refuse('Please sign in again.', 'user-token-expired');
    },

    /** Ends this device's sign-in alone. */
    async 'POST /identity/sign-out'(request, context) {
      const known = await readRefreshToken(context, (await readJson(request)).refreshToken);
      if (known) {
        context.sql.run`INSERT OR IGNORE INTO ended_sign_ins VALUES (${known.signIn}, ${known.account.id})`;
      }
      return Response.json(true);
    },

    'GET /identity/account': (_request, context) => Response.json(toIdentity(ownAccount(context))),

    'DELETE /identity/account'(_request, context) {
      context.sql.run`DELETE FROM users WHERE id = ${signedIn(context)}`;
      return Response.json(true);
    },
  },
};
