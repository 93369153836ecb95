import { type RequestOptions, request } from '@/platform/http';
import { auth } from '@/platform/identity';
import { getRestEndpoint } from './apollo';

/** Asks one of the server's plain HTTP paths in the player's name. What it refuses fails with its message. */
export const requestRest = (path: string, options?: Omit<RequestOptions, 'token'>): Promise<Response> =>
  auth.inPlayersName((token) => request(getRestEndpoint() + path, { ...options, token }));
