import { auth } from '@/platform/identity';

export { AuthContextProvider } from './AuthContextProvider';
export { AuthContext, type AuthUser, useAuthContext } from './context';

/** The signed-in user's token as it is at hand. It may have expired: see `getUpToDateAccessToken`. */
export const getAccessToken = (): string | undefined => auth.getCachedIdToken();
export const loggedIn = (): boolean => Boolean(getAccessToken());
