/** A signed-in user as the identity service knows them. `uid` is not the id of their profile. */
export interface AuthUser {
  uid: string;
  email: string | null;
  emailVerified: boolean;
  metadata: { creationTime?: string };
}

export interface AuthState {
  user: AuthUser | null;
  /** Until it is known whether somebody is signed in. */
  initializing: boolean;
}
