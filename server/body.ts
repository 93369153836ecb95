import type { z } from 'zod';
import { refuse } from './context.ts';

const refuseBody = () => refuse('This request cannot be read.', 'malformed-request');

/** In one request, those inside its records included. Hands are full of them, and yet no sync holds so many. */
const MOST_LISTS = 5_000_000;

/** An empty list takes many times the memory of its text, and everybody would wait while millions are made. */
function checkLists(text: string) {
  let count = 0;
  for (let at = 0; at < text.length; at += 1) {
    if (text[at] === '[' || text[at] === '{') count += 1;
  }
  if (count > MOST_LISTS) refuse('This is too large to be sent.', 'too-large');
}

/** The object that a text holds. */
export function parseBody(text: string) {
  checkLists(text);
  try {
    const body = JSON.parse(text);
    if (typeof body === 'object' && body) return body;
  } catch {}
  return refuseBody();
}

/** The object that a request brings. */
export const readJson = async (request: Request) => parseBody(await request.text().catch(refuseBody));

/** The same, for a body that is worked with right away. */
export async function readShape<Shape>(request: Request, shape: z.ZodType<Shape>): Promise<Shape> {
  const { data } = shape.safeParse(await readJson(request));
  return data ?? refuseBody();
}

/** In characters. The forms of this server's pages have a few words; a million fields would take minutes. */
const LONGEST_FORM = 100_000;

/** The fields of a form. */
export async function readForm(request: Request): Promise<Record<string, string | File>> {
  if (/urlencoded/i.test(request.headers.get('content-type') ?? '')) {
    const text = await request.text().catch(refuseBody);
    if (text.length > LONGEST_FORM) refuseBody();
    return Object.fromEntries(new URLSearchParams(text));
  }
  return Object.fromEntries(
    (await request.formData().catch(refuseBody)) as unknown as Iterable<[string, string | File]>,
  );
}
