import { type RequestOptions, request } from '@/platform/http';
import { getRestEndpoint, getUpToDateAccessToken } from './apollo';

/** Asks one of the server's plain HTTP paths in the player's name. What it refuses fails with its message. */
export const requestRest = async (path: string, options?: Omit<RequestOptions, 'token'>): Promise<Response> =>
  request(getRestEndpoint() + path, { ...options, token: await getUpToDateAccessToken() });
