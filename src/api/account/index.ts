import { t } from '@/i18n';
import { chooseGoogleAccount, type GoogleAccount } from '@/platform/google-sign-in';
import { request } from '@/platform/http';
import { type AuthUser, auth } from '@/platform/identity';
import { log } from '@/platform/log';
import { getRestEndpoint } from '../apollo';

export { Strings } from './strings';

export const login = (email: string, password: string): Promise<AuthUser> => auth.logIn(email, password);

export async function signup(email: string, password: string): Promise<AuthUser> {
  try {
    const user = await auth.signUp(email, password);
    await auth.sendVerificationEmail();
    return user;
  } catch (error) {
    log.error('Signing up failed', error);
    throw error;
  }
}

/** Answers nothing when the player leaves Google's page. With a hint no other account will do. */
export async function signInWithGoogle(loginHint?: string): Promise<AuthUser | undefined> {
  let account: GoogleAccount | undefined;
  try {
    account = await chooseGoogleAccount(loginHint);
  } catch (error) {
    log.warn('Google could not be asked', error);
  }
  if (!account) return;
  if (loginHint && account.email !== loginHint) {
    throw new Error(t('Settings.pleaseSignInWithEmailError', { email: loginHint }));
  }
  return auth.logInWithGoogle(account.idToken, account.nonce);
}

export const resetPassword = async (email: string): Promise<void> =>
  void (await auth.sendPasswordReset(email));

export const legacyGetFirebaseUid = (): string | undefined => auth.getState().user?.uid;
export const legacyIsSignedIn = (): boolean => legacyGetFirebaseUid() !== undefined;

export async function sendVerificationEmail(): Promise<void> {
  if (legacyIsSignedIn()) await auth.sendVerificationEmail();
}

/** Asks whether the address was verified meanwhile. A failure is made up for by the next look. */
export const reloadUser = (): Promise<void> =>
  auth.reload().catch((error) => log.info('The account could not be asked for', error));

export async function updateEmail(email: string): Promise<void> {
  if (legacyIsSignedIn()) await auth.changeEmail(email);
}

export async function isUserNameAvailable(username: string | undefined): Promise<boolean> {
  if (!username) return false;
  const url = `${getRestEndpoint()}/username/available?username=${encodeURIComponent(username)}`;
  const answer = await (await request(url)).json();
  return answer.available === true;
}
