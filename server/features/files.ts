import { readFile } from 'node:fs/promises';
import { type Feature, HERE, refuse, signedIn } from '../context.ts';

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

/** What others see of the pictures and videos that somebody attached. */
export function getUploads({ imgUris, imgAspectRatios }: Attached) {
  const shown = (imgUris ?? []).flatMap((uri, index) =>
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
    async 'PUT /files/:name'(request, { sql, tokens }, { name = '' }) {
      const claims = await tokens.verify('upload', new URL(request.url).searchParams.get('token'));
      if (claims?.sub !== name) return new Response(null, { status: 403 });
      // A name is written once, so that nobody can replace another user's picture.
      const { changes } = sql.run`INSERT OR IGNORE INTO files
        VALUES (${name}, ${String(claims.owner)}, ${await request.bytes()})`;
      return new Response(null, { status: changes ? 200 : 409 });
    },

    'GET /files/:name'(request, { sql }, { name = '' }) {
      const file = sql.get`SELECT data FROM files WHERE name = ${name}`;
      const headers = {
        'content-type': name.endsWith('mp4') ? 'video/mp4' : 'image/jpeg',
        'cache-control': 'max-age=31536000, immutable',
        'accept-ranges': 'bytes',
      };
      if (!file) return new Response(null, { status: 404 });
      const data = file.data as Uint8Array<ArrayBuffer>;
      const range = readRange(request.headers.get('range'), data.length);
      if (!range) return new Response(data, { headers });
      const [from, to] = range;
      const isThere = from < to;
      const part = isThere ? `${from}-${to - 1}` : '*';
      return new Response(isThere ? data.subarray(from, to) : null, {
        status: isThere ? 206 : 416,
        headers: { ...headers, 'content-range': `bytes ${part}/${data.length}` },
      });
    },

    async 'GET /default-avatar.jpg'() {
      return new Response(await readFile(DEFAULT_AVATAR), { headers: { 'content-type': 'image/jpeg' } });
    },
  },
};
