import { refuse } from './context.ts';

const refuseBody = () => refuse('This request cannot be read.', 'malformed-request');

/** The object that a request brings. */
export async function readJson(request: Pick<Request, 'json'>) {
  const body = await request.json().catch(refuseBody);
  return typeof body === 'object' && body ? body : refuseBody();
}

/** The fields of a form. */
export const readForm = async (request: Request) =>
  Object.fromEntries(
    (await request.formData().catch(refuseBody)) as unknown as Iterable<[string, string | File]>,
  );
