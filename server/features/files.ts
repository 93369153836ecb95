import { type Feature, refuse, signedIn } from '../context.ts';

export const files: Feature = {
  tables: `CREATE TABLE IF NOT EXISTS files (name TEXT PRIMARY KEY, data BLOB NOT NULL) STRICT;`,

  resolvers: {
    async getSignedUploadUrl({ input: { photoId } }, context) {
      signedIn(context);
      if (!/^[a-z]+-[0-9a-f-]{36}\.(jpeg|mp4)$/.test(photoId)) refuse('No file can have this name.');
      const token = await context.tokens.sign('upload', photoId, '10m');
      return { url: `${context.origin}/files/${photoId}?token=${token}`, fileName: photoId };
    },
  },

  routes: {
    async 'PUT /files/:name'(request, { sql, tokens }, { name = '' }) {
      const claims = await tokens.verify('upload', new URL(request.url).searchParams.get('token'));
      if (claims?.sub !== name) return new Response(null, { status: 403 });
      // A name is written once, so that nobody can replace another user's picture.
      const { changes } = sql.run`INSERT OR IGNORE INTO files VALUES (${name}, ${await request.bytes()})`;
      return new Response(null, { status: changes ? 200 : 409 });
    },

    'GET /files/:name'(_request, { sql }, { name = '' }) {
      const file = sql.get`SELECT data FROM files WHERE name = ${name}`;
      const headers = { 'content-type': name.endsWith('mp4') ? 'video/mp4' : 'image/jpeg' };
      if (!file) return new Response(null, { status: 404 });
      return new Response(file.data as Uint8Array<ArrayBuffer>, { headers });
    },
  },
};
