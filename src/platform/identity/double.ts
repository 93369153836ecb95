export type { AuthState, AuthUser } from './types';

import { RequestError } from '../http/types';
import { log } from '../log/double';
import { secrets } from '../secrets/double';
import { createIdentity } from './service';

/** Who has an account: the password by e-mail. For tests to read and fill. */
export const accounts = new Map<string, string>();

/**
 * Has the payload alone, with an expiry in seconds that lies in the year 2255, so it does not run
 * out during a test.
 */
const idToken = `.${btoa(JSON.stringify({ exp: 9e9 }))}.`;
const open = (email: string) => ({
  uid: `uid of ${email}`,
  email,
  emailVerified: false,
  createdAt: 0,
  idToken,
  refreshToken: email,
});

/**
 * A sign-up stores the password, replacing an earlier one, and then passes the same check as a
 * log-in. An unknown address fails that check even without a password, as `undefined` is not ''.
 * Other requests are simply answered with `true`.
 */
function answer(name: string, { email = '', password = '' }: Record<string, string>) {
  if (name === 'log-in-with-google') return open('google@example.org');
  if (name === 'sign-up') accounts.set(email, password);
  if (name !== 'sign-up' && name !== 'log-in') return true;
  if (accounts.get(email) === password) return open(email);
  throw new RequestError('invalid-credential', 'The e-mail address or the password is wrong.');
}

export const auth = createIdentity({
  // Spreading turns a missing `json` into an empty object, so that the defaults in `answer` apply.
  ask: async (name, { json }) => answer(name, { ...json }),
  secrets,
  log,
});
