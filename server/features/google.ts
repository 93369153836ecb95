import { createRemoteJWKSet, jwtVerify } from 'jose';
import { readForm, readJson } from '../body.ts';
import { type Context, type Feature, refuse } from '../context.ts';
import { escapeHtml, page } from '../pages.ts';
import { LONGEST_NAME } from '../texts.ts';
import { checkEmail, createAccount, findAccount, openSession } from './identity.ts';

/** The app's web client at Google. Without it a page of this server stands in, where everybody may be anybody. */
const { GOOGLE_CLIENT_ID } = process.env;

const keys = createRemoteJWKSet(new URL('https://www.googleapis.com/oauth2/v3/certs'));

async function readClaims({ tokens }: Context, idToken: unknown) {
  if (!GOOGLE_CLIENT_ID) return tokens.verify('google', idToken);
  const issuer = ['https://accounts.google.com', 'accounts.google.com'];
  const options = { audience: GOOGLE_CLIENT_ID, issuer };
  const claims = (await jwtVerify(String(idToken), keys, options).catch(() => undefined))?.payload;
  return claims?.email_verified ? claims : undefined;
}

/** Where the app waits for the answer. Anything else could run as a script of this server's address. */
function checkRedirect(address: unknown): URL {
  const url = URL.canParse(String(address)) ? new URL(String(address)) : undefined;
  return url && ['stackory:', 'http:', 'https:'].includes(url.protocol)
    ? url
    : refuse('The page needs an address to go back to.');
}

const standIn: Feature['routes'] = {
  'GET /identity/google'(request, { sql }) {
    const { searchParams } = new URL(request.url);
    checkRedirect(searchParams.get('redirect'));
    const question = ['redirect', 'state', 'nonce']
      .map(
        (name) => `<input type="hidden" name="${name}" value="${escapeHtml(searchParams.get(name) ?? '')}">`,
      )
      .join('');
    const accounts = sql.all`SELECT email, profile ->> 'name' AS name FROM users WHERE google ORDER BY email`;
    const choices = accounts.map(({ email, name }) => {
      const address = escapeHtml(String(email));
      return `<button class="plain" name="email" value="${address}">${escapeHtml(String(name ?? ''))} ${address}</button>`;
    });
    return page(
      'Choose a Google account',
      `<p>This page stands in for Google on your machine.</p>
      <form method="post">${question}${choices.join('')}</form>
      <form method="post">${question}
        <input name="name" placeholder="Name" aria-label="Name">
        <input name="email" type="email" required placeholder="Email" aria-label="Email"
          value="${escapeHtml(searchParams.get('hint') ?? '')}">
        <button>Continue</button></form>`,
    );
  },

  /** Goes back to the app with `idToken`, `email` and `state` in the address, as the provider would. */
  async 'POST /identity/google'(request, { tokens }) {
    const { redirect, state = '', nonce, email, name } = await readForm(request);
    const url = checkRedirect(redirect);
    url.searchParams.set('idToken', await tokens.sign('google', String(email), '5m', { email, name, nonce }));
    url.searchParams.set('email', String(email));
    url.searchParams.set('state', String(state));
    return new Response(null, { status: 303, headers: { location: url.href } });
  },
};

export const google: Feature = {
  routes: {
    ...(!GOOGLE_CLIENT_ID && standIn),

    async 'POST /identity/log-in-with-google'(request, context) {
      const answer = await readJson(request);
      const { email, name, nonce } = (await readClaims(context, answer.idToken)) ?? {};
      // Apps from before an update don't send theirs.
      const isForeign = 'nonce' in answer && answer.nonce !== nonce;
      if (!email || isForeign) refuse('Google did not confirm this account.', 'invalid-credential');
      await createAccount(context, {
        email: checkEmail(email),
        name: name ? String(name).slice(0, LONGEST_NAME) : undefined,
        google: true,
      });
      const account = findAccount(context, email)!;
      // Whoever chose the password may not be the owner of the address.
      return account.google
        ? openSession(context, account)
        : refuse(
            'This e-mail address has an account with a password. Please log in with it.',
            'account-exists-with-different-credential',
          );
    },
  },
};
