import { createContext, use } from 'react';

/** The signed-in user as the identity service knows them. */
export interface AuthUser {
  uid: string;
  email: string | null;
  emailVerified: boolean;
  metadata: { creationTime?: string };
}

export interface AuthContextValue {
  user: AuthUser | null;
  /** Until the identity service has said whether somebody is signed in. */
  initializing: boolean;
}

export const AuthContext = createContext<AuthContextValue>({ user: null, initializing: false });
export const useAuthContext = () => use(AuthContext);
