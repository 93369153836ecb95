import { jwtDecode } from 'jwt-decode';
import { firstValueFrom, from, timeout } from 'rxjs';

const isExpired = (token: string) => 1000 * (jwtDecode(token).exp ?? 0) <= Date.now();

/**
 * Answers the token to send. Callers that find it expired share one refresh, which has a limit of its own:
 * all requests wait for it.
 */
export function createTokenSource(
  cached: () => string | undefined,
  refresh: () => Promise<string | undefined>,
) {
  let refreshing: Promise<string | undefined> | undefined;
  return async () => {
    const token = cached();
    if (!token || !isExpired(token)) return token;
    refreshing ??= firstValueFrom(from(refresh()).pipe(timeout(20_000))).finally(
      () => (refreshing = undefined),
    );
    return refreshing;
  };
}
