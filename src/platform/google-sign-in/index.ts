import { maybeCompleteAuthSession, openAuthSessionAsync } from 'expo-web-browser';
import { jwtDecode } from 'jwt-decode';
import { sources } from '@/domain/sources';
import { appUrl, googleClientId, serverUrl, webHost } from '../settings';

export interface GoogleAccount {
  idToken: string;
  email: string;
  /** What the question bore: the token that answers it bears the same. */
  nonce?: string;
}

/**
 * In the browser Google's answer opens this very app in a small window. There this hands it to the window that
 * asked, which closes the small one, and answers yes.
 */
export const handOverAnswer = (): boolean => maybeCompleteAuthSession().type === 'success';

// Google itself returns to nothing but an address of the web. On a phone this one opens the app.
const redirect = googleClientId ? `${webHost}/google` : `${appUrl}google`;

function getPage(hint: string, state: string): string {
  if (!googleClientId) {
    const question = { redirect, hint, state, nonce: state };
    return `${serverUrl}/identity/google?${new URLSearchParams(question)}`;
  }
  const question = {
    client_id: googleClientId,
    redirect_uri: redirect,
    response_type: 'id_token',
    scope: 'openid email profile',
    login_hint: hint,
    nonce: state,
    state,
  };
  return `https://accounts.google.com/o/oauth2/v2/auth?${new URLSearchParams(question)}`;
}

/** Lets the player choose a Google account; answers nothing when they leave it. */
export async function chooseGoogleAccount(hint = ''): Promise<GoogleAccount | undefined> {
  const state = sources.newId();
  const result = await openAuthSessionAsync(getPage(hint, state), redirect);
  if (result.type !== 'success') return;
  // Google answers behind the "#", the page that stands in for it behind the "?".
  const answer = new URLSearchParams(result.url.replace(/^[^?#]*[?#]/, ''));
  const idToken = answer.get('id_token') ?? answer.get('idToken');
  // Any link may open the app while the page is open, also one that leads into somebody else's account.
  if (!idToken || answer.get('state') !== state) return;
  return { idToken, email: jwtDecode<{ email: string }>(idToken).email, nonce: state };
}
