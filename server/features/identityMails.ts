import { readForm, readJson } from '../body.ts';
import { type Context, type Feature, refuse } from '../context.ts';
import { escapeHtml, page } from '../pages.ts';
import {
  type Account,
  changeEmail,
  checkEmail,
  checkPassword,
  findAccount,
  hash,
  ownAccount,
} from './identity.ts';
import { checkWait, forgetTries, noteTry } from './tries.ts';

/** The server's own addresses, where the links of its e-mails lead. */
const VERIFY = '/identity/verify';
const RESET = '/identity/reset-password';

async function sendVerification(context: Context) {
  const { uid, email } = ownAccount(context);
  const code = await context.tokens.sign('verify', uid, '3d', { email });
  context.events.emit('mail', {
    to: email,
    subject: 'Verify your e-mail address',
    text: 'Open this link to verify your Stackory account:',
    link: `${context.address}${VERIFY}?code=${code}`,
  });
  return Response.json(true);
}

async function sendReset({ tokens, events, address }: Context, { uid, email, generation }: Account) {
  const code = await tokens.sign('reset', uid, '1h', { email, generation });
  events.emit('mail', {
    to: email,
    subject: 'Choose a new password',
    text: 'Open this link within an hour to choose a new password for Stackory:',
    link: `${address}${RESET}?code=${code}`,
  });
}

/** Takes a code once, and only while the account has the address that it went to. */
async function changePassword(context: Context, code: unknown, password: unknown) {
  const { sql, tokens, events } = context;
  const stored = await hash(context, checkPassword(password));
  const { sub = '', email, generation = -1 } = (await tokens.verify('reset', code)) ?? {};
  const user = sql.get`UPDATE users
    SET password = ${stored}, generation = generation + 1, email_verified = 1
    WHERE uid = ${sub} AND email = ${String(email)} AND generation = ${Number(generation)} RETURNING id`;
  if (!user) refuse('This link was used or has expired. Please ask for a new one.', 'invalid-action-code');
  // Whoever was signed in gets no more private messages either, until they sign in again.
  sql.run`DELETE FROM push_tokens WHERE user_id = ${String(user.id)}`;
  events.emit('sessions-ended', user.id);
  forgetTries(context, String(email));
}

export const identityMails: Feature = {
  routes: {
    'POST /identity/send-verification': (_request, context) => sendVerification(context),

    async [`GET ${VERIFY}`](request: Request, { sql, tokens }: Context) {
      const claims = await tokens.verify('verify', new URL(request.url).searchParams.get('code'));
      const { changes } = sql.run`UPDATE users SET email_verified = 1
        WHERE uid = ${claims?.sub ?? ''} AND email = ${String(claims?.email)}`;
      return changes
        ? page('Your e-mail address is verified', '<p>You can go back to Stackory.</p>')
        : page('This link has expired', '<p>Ask for a new one on your profile in Stackory.</p>', 400);
    },

    async 'POST /identity/change-email'(request, context) {
      changeEmail(context, (await readJson(request)).email);
      return sendVerification(context);
    },

    /** Answers alike whether or not the address has an account, and as soon. */
    async 'POST /identity/forgot-password'(request, context) {
      const address = checkEmail((await readJson(request)).email);
      checkWait(context, 'new-password', address);
      noteTry(context, 'new-password', address);
      const account = findAccount(context, address);
      if (account) setImmediate(() => sendReset(context, account));
      return Response.json(true);
    },

    [`GET ${RESET}`](request: Request) {
      const code = escapeHtml(new URL(request.url).searchParams.get('code') ?? '');
      return page(
        'Choose a new password',
        `<form method="post"><input type="hidden" name="code" value="${code}">
        <input type="password" name="password" minlength="6" required autofocus aria-label="New password">
        <button>Save</button></form>`,
      );
    },

    async [`POST ${RESET}`](request: Request, context: Context) {
      const isForm = request.headers.get('content-type')?.includes('form');
      const { code, password } = isForm ? await readForm(request) : await readJson(request);
      await changePassword(context, code, password);
      return isForm
        ? page('Your password is changed', '<p>You can log in to Stackory with it.</p>')
        : Response.json(true);
    },
  },
};
