import { createTokenSource } from './tokens.ts';
import type { AuthState, AuthUser } from './types.ts';

interface Session {
  user: AuthUser;
  idToken: string;
  refreshToken: string;
  receivedAt?: number;
  isRefused?: boolean;
}

interface Account {
  uid: string;
  email: string;
  emailVerified: boolean;
  createdAt: number;
}

type Answer = Account & Pick<Session, 'idToken' | 'refreshToken'>;

interface Options {
  /** Asks the identity service; fails with its code and message. */
  ask(name: string, options: { method: string; json?: object; token?: string }): Promise<unknown>;
  secrets: {
    get(key: string): Promise<string | null>;
    set(key: string, value: string): Promise<void>;
    remove(key: string): Promise<void>;
    onChangedElsewhere?(key: string, listener: (value: string | null) => void): void;
  };
  log: { warn(event: string, ...details: unknown[]): void };
}

const KEY = 'identity';

const toUser = ({ uid, email, emailVerified, createdAt }: Account): AuthUser => ({
  uid,
  email,
  emailVerified,
  metadata: { creationTime: new Date(createdAt).toISOString() },
});

/** Who is signed in on this device. They stay so without a network, and after a restart. */
export function createIdentity({ ask, secrets, log }: Options) {
  let session: Session | undefined;
  let state: AuthState = { user: null, initializing: true };
  const listeners = new Set<() => void>();

  function publish(next: Session | undefined) {
    session = next;
    const user = next?.user ?? null;
    // A new token alone is no news to screens.
    if (!state.initializing && JSON.stringify(user) === JSON.stringify(state.user)) return;
    state = { user, initializing: false };
    for (const listener of listeners) listener();
  }

  const restored = secrets
    .get(KEY)
    .then((text) => state.initializing && publish(text ? JSON.parse(text) : undefined))
    .catch((error) => {
      log.warn('The stored sign-in could not be read', error);
      if (state.initializing) publish(undefined);
    });
  let lastWrite: Promise<unknown> = restored;

  // All tabs share the records, so they must share their owner.
  secrets.onChangedElsewhere?.(KEY, (text) => publish(text ? JSON.parse(text) : undefined));

  /** Returns once the device remembers it. */
  function keep(next: Session | undefined): Promise<unknown> {
    publish(next);
    const write = () => (next ? secrets.set(KEY, JSON.stringify(next)) : secrets.remove(KEY));
    lastWrite = lastWrite.then(write).catch((error) => log.warn('The sign-in could not be stored', error));
    return lastWrite;
  }

  async function open(name: string, json: object): Promise<AuthUser> {
    const { idToken, refreshToken, ...account } = (await ask(name, { method: 'POST', json })) as Answer;
    const user = toUser(account);
    await keep({ user, idToken, refreshToken, receivedAt: Date.now() });
    return user;
  }

  async function refresh(): Promise<string | undefined> {
    const asking = session;
    if (!asking) return;
    try {
      const json = { refreshToken: asking.refreshToken };
      const answer = (await ask('refresh', { method: 'POST', json })) as Answer;
      // Whoever signed in meanwhile must not send what was asked in the name of the user before.
      if (session?.user.uid !== asking.user.uid) return;
      if (session.refreshToken !== asking.refreshToken) return session.idToken;
      const { idToken, refreshToken } = answer;
      void keep({ user: toUser(answer), idToken, refreshToken, receivedAt: Date.now() });
      return idToken;
    } catch (error) {
      // The password was changed elsewhere, or the account is gone.
      if ((error as { code?: string }).code === 'user-token-expired' && session === asking)
        await keep(undefined);
      throw error;
    }
  }

  const getToken = createTokenSource(() => session, refresh);
  /** Nothing is asked in nobody's name before it is known who is signed in. */
  const getIdToken = () => (state.initializing ? restored.then(getToken) : getToken());

  /** The server didn't take a token that should be valid. Whether the sign-in has ended shows when a new one is asked for. */
  function renew(refused: string | undefined) {
    if (!session || session.idToken !== refused) return;
    session.isRefused = true;
    void getIdToken().catch((error) => log.warn('No new token in place of a refused one', error));
  }

  /** Sends a request that carries the player's token. */
  async function inPlayersName<Answer>(
    send: (token: string | undefined) => Promise<Answer>,
  ): Promise<Answer> {
    const token = await getIdToken();
    return send(token).catch((error) => {
      if (error.code === 'unauthenticated') renew(token);
      throw error;
    });
  }

  const askSignedIn = (name: string, method = 'POST', json?: object) =>
    inPlayersName((token) => ask(name, { method, json, token }));

  async function reload(): Promise<void> {
    const account = (await askSignedIn('account', 'GET')) as Account;
    if (session?.user.uid === account.uid) await keep({ ...session, user: toUser(account) });
  }

  return {
    /** Settles once it is known who is signed in. */
    restored,
    getState: () => state,
    subscribe(listener: () => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** The token as it is at hand, expired or not. */
    getCachedIdToken: () => session?.idToken,
    /** A token that is valid now, or nothing when nobody is signed in. */
    getIdToken,
    renew,
    inPlayersName,

    signUp: (email: string, password: string) => open('sign-up', { email, password }),
    logIn: (email: string, password: string) => open('log-in', { email, password }),
    logInWithGoogle: (idToken: string, nonce?: string) => open('log-in-with-google', { idToken, nonce }),
    /** Doesn't wait for the service, which may be out of reach. */
    async signOut() {
      const left = session;
      await keep(undefined);
      if (!left) return;
      const json = { refreshToken: left.refreshToken };
      void ask('sign-out', { method: 'POST', json }).catch((error) =>
        log.warn('The service was not told of the sign-out', error),
      );
    },

    /** Asks what became of the account, such as a verified address. */
    reload,
    sendVerificationEmail: () => askSignedIn('send-verification'),
    async changeEmail(email: string) {
      await askSignedIn('change-email', 'POST', { email });
      await reload();
    },
    sendPasswordReset: (email: string) => ask('forgot-password', { method: 'POST', json: { email } }),
    async deleteAccount() {
      await askSignedIn('account', 'DELETE').catch(async (error) => {
        // Where only the answer got lost, the sign-in has ended with the account.
        const isGone =
          error.code !== 'unauthenticated' &&
          (await refresh().then(
            () => false,
            ({ code }) => code === 'user-token-expired',
          ));
        if (!isGone) throw error;
      });
      await keep(undefined);
    },
  };
}
