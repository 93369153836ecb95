export { RequestError, type RequestOptions } from './types';

import { RequestError, type RequestOptions } from './types';

/** Sends a request and answers what came back. Whatever a server refuses is a failure with its own words. */
export async function request(
  url: string,
  { token, json, timeout = 20_000, ...options }: RequestOptions = {},
): Promise<Response> {
  const headers = new Headers(options.headers);
  if (token) headers.set('Authorization', `Bearer ${token}`);
  // Replaces a content type from the caller's headers, as `json` also takes precedence over
  // `options.body` below.
  if (json) headers.set('Content-Type', 'application/json');
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), timeout);
  const body = json ? JSON.stringify(json) : options.body;
  // The timer stops once the answer's headers are there, so reading a long body is not cut short.
  // Running out of time rejects `fetch` too and so gives the same code as a lost connection.
  const response = await fetch(url, { ...options, headers, body, signal: limit.signal })
    .catch(() => {
      throw new RequestError(
        'network-request-failed',
        'No connection. Please check your network and try again.',
      );
    })
    .finally(() => clearTimeout(timer));
  if (response.ok) return response;
  // A refusal may have no JSON, such as a gateway's HTML page. A 502 then becomes the code
  // "status-502" with the general message.
  const refusal = await response.json().catch(() => undefined);
  throw new RequestError(
    refusal?.error ?? `status-${response.status}`,
    refusal?.message ?? 'Something went wrong.',
  );
}
