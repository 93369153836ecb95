export { RequestError, type RequestOptions } from './types';

import { RequestError, type RequestOptions } from './types';

/** What was asked, and what each address answers; all others can't be reached. For tests to read and fill. */
export const requests: { url: string; options?: RequestOptions }[] = [];
export const answers = new Map<string, unknown>();

export async function request(url: string, options?: RequestOptions): Promise<Response> {
  requests.push({ url, options });
  if (!answers.has(url)) throw new RequestError('network-request-failed', 'No connection.');
  const answer = answers.get(url);
  if (answer instanceof Error) throw answer;
  return { ok: true, json: async () => answer, arrayBuffer: async () => answer } as Response;
}
