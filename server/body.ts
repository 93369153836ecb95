import type { z } from 'zod';
import { refuse } from './context.ts';

const refuseBody = () => refuse('This request cannot be read.', 'malformed-request');

/** The object that a request brings. */
export async function readJson(request: Pick<Request, 'json'>) {
  const body = await request.json().catch(refuseBody);
  return typeof body === 'object' && body ? body : refuseBody();
}

/** The same, for a body that is worked with right away. */
export async function readShape<Shape>(request: Request, shape: z.ZodType<Shape>): Promise<Shape> {
  const { data } = shape.safeParse(await readJson(request));
  return data ?? refuseBody();
}

/** The fields of a form. */
export const readForm = async (request: Request) =>
  Object.fromEntries(
    (await request.formData().catch(refuseBody)) as unknown as Iterable<[string, string | File]>,
  );
