import { jwtDecode } from 'jwt-decode';
import { firstValueFrom, from, timeout } from 'rxjs';

interface Token {
  idToken: string;
  /** By the device's clock. */
  receivedAt?: number;
  isRefused?: boolean;
}

/** A device's clock may be wrong by hours, so what counts is for how long the device has had the token. */
function isExpired({ idToken, receivedAt, isRefused }: Token): boolean {
  if (isRefused) return true;
  const { exp = 0, iat } = jwtDecode(idToken);
  const now = Date.now();
  if (!iat || !receivedAt) return 1000 * exp <= now;
  return now < receivedAt || now - receivedAt >= 1000 * (exp - iat);
}

/**
 * Answers the token to send. Callers that find it expired share one refresh, which has a limit of its own:
 * all requests wait for it.
 */
export function createTokenSource(
  cached: () => Token | undefined,
  refresh: () => Promise<string | undefined>,
) {
  let refreshing: Promise<string | undefined> | undefined;
  return async () => {
    const token = cached();
    if (!token || !isExpired(token)) return token?.idToken;
    refreshing ??= firstValueFrom(from(refresh()).pipe(timeout(20_000))).finally(
      () => (refreshing = undefined),
    );
    return refreshing;
  };
}
