import { readFile } from 'node:fs/promises';
import { type Context, type Feature, HERE, refuse, signedIn, transaction } from '../context.ts';
import { keepBytes, readBytes, sizeOf } from '../pieces.ts';

const DEFAULT_AVATAR = new URL('../../public/default-avatar.jpg', import.meta.url);

/** Others load nothing from elsewhere: that host would learn who looks, and when. */
export const isUploaded = (address: unknown): boolean => String(address).startsWith(`${HERE}files/`);

/** The address of a picture as others get it. */
export const getUpload = (address: string | null | undefined): string | null =>
  address && isUploaded(address) ? address : null;

interface Attached {
  imgUris?: string[] | null;
  imgAspectRatios?: number[] | null;
}

/** No phone could draw the thousands that a request may name. */
const MOST_PICTURES = 100;

/** What others see of the pictures and videos that somebody attached. */
export function getUploads({ imgUris, imgAspectRatios }: Attached) {
  const shown = (imgUris ?? [])
    .slice(0, MOST_PICTURES)
    .flatMap((uri, index) =>
      isUploaded(uri) ? [{ uri, ratio: Number(imgAspectRatios?.[index]) || 1 }] : [],
    );
  return { imgUris: shown.map(({ uri }) => uri), imgAspectRatios: shown.map(({ ratio }) => ratio) };
}

/** The bytes that a request asks for, from the first up to and without the last; players skip within a film so. */
function readRange(range: string | null, size: number): [from: number, to: number] | undefined {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (from) return [Number(from), to ? Math.min(Number(to) + 1, size) : size];
  return to ? [Math.max(0, size - Number(to)), size] : undefined;
}

/** Answers whether that name was free: it is written once, so that nobody can replace another user's picture. */
export const storePicture = (context: Context, name: string, bytes: Uint8Array, ownerId: string | null) =>
  transaction(context, () => {
    const { changes } = context.sql.run`INSERT OR IGNORE INTO files VALUES (${name}, ${ownerId})`;
    if (changes) keepBytes(context, name, bytes);
    return changes > 0;
  });

/** Pictures and videos that players show to others. */
export const files: Feature = {
  resolvers: {
    async getSignedUploadUrl({ input: { photoId } }, context) {
      const owner = signedIn(context);
      if (!/^[a-z]+-[0-9a-f-]{36}\.(jpeg|mp4)$/.test(photoId)) refuse('No file can have this name.');
      const token = await context.tokens.sign('upload', photoId, '10m', { owner });
      return { url: `${context.origin}/files/${photoId}?token=${token}`, fileName: photoId };
    },
  },

  routes: {
    async 'PUT /files/:name'(request, context, { name = '' }) {
      const claims = await context.tokens.verify('upload', new URL(request.url).searchParams.get('token'));
      if (claims?.sub !== name) return new Response(null, { status: 403 });
      const isNew = storePicture(context, name, await request.bytes(), String(claims.owner));
      return new Response(null, { status: isNew ? 200 : 409 });
    },

    'GET /files/:name'(request, context, { name = '' }) {
      if (!context.sql.get`SELECT 1 FROM files WHERE name = ${name}`)
        return new Response(null, { status: 404 });
      const size = sizeOf(context, name);
      const headers = {
        'content-type': name.endsWith('mp4') ? 'video/mp4' : 'image/jpeg',
        'cache-control': 'max-age=31536000, immutable',
        'accept-ranges': 'bytes',
        'x-content-type-options': 'nosniff',
      };
      const answer = (from: number, to: number, options: { status?: number; headers?: object } = {}) =>
        new Response(readBytes(context, name, from, to), {
          ...options,
          headers: { ...headers, 'content-length': String(to - from), ...options.headers },
        });
      const range = readRange(request.headers.get('range'), size);
      if (!range) return answer(0, size);
      const [from, to] = range;
      return from < to
        ? answer(from, to, { status: 206, headers: { 'content-range': `bytes ${from}-${to - 1}/${size}` } })
        : answer(0, 0, { status: 416, headers: { 'content-range': `bytes */${size}` } });
    },

    async 'GET /default-avatar.jpg'() {
      return new Response(await readFile(DEFAULT_AVATAR), { headers: { 'content-type': 'image/jpeg' } });
    },
  },
};
