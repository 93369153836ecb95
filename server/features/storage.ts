import { randomUUID } from 'node:crypto';
import { type Context, type Feature, refuse, transaction } from '../context.ts';
import { keepBytes, readBytes, sizeOf } from '../pieces.ts';
import { ownAccount } from './identity.ts';

/** A user's files are those whose name begins with the user's identity id. */
function ownerOf(context: Context, name: string) {
  const { id, uid } = ownAccount(context);
  return name.startsWith(uid) ? id : refuse('This file belongs to somebody else.');
}

const addressOf = ({ origin }: Context, folder: string, name: string, key: unknown) =>
  `${origin}/storage/${folder}/${encodeURIComponent(name)}?key=${key}`;

/** Answers the address from which everybody who knows it can load the file. */
export function storeFile(
  context: Context,
  ownerId: string,
  folder: string,
  name: string,
  type: string,
  data: Uint8Array,
): string {
  return transaction(context, () => {
    const { key } = context.sql.get`INSERT INTO stored_files
      VALUES (${folder}, ${name}, ${ownerId}, ${type}, ${randomUUID()})
      ON CONFLICT DO UPDATE SET type = excluded.type RETURNING key`!;
    keepBytes(context, String(key), data);
    return addressOf(context, folder, name, key);
  });
}

/** The cloud's file storage: backups, and exports that are shared by their address. */
export const storage: Feature = {
  routes: {
    async 'PUT /storage/:folder/:name'(request, context, { folder = '', name = '' }) {
      const owner = ownerOf(context, name);
      const type = request.headers.get('content-type') ?? 'application/octet-stream';
      return Response.json({
        url: storeFile(context, owner, folder, name, type, await request.bytes()),
      });
    },

    'GET /storage/:folder/:name/address'(_request, context, { folder = '', name = '' }) {
      ownerOf(context, name);
      const row = context.sql.get`SELECT key FROM stored_files WHERE folder = ${folder} AND name = ${name}`;
      if (!row) refuse('This file does not exist.', 'object-not-found');
      return Response.json({ url: addressOf(context, folder, name, row.key) });
    },

    'GET /storage/:folder/:name'(request, context, { folder = '', name = '' }) {
      const key = new URL(request.url).searchParams.get('key') ?? '';
      const file = context.sql.get`SELECT type FROM stored_files
        WHERE folder = ${folder} AND name = ${name} AND key = ${key}`;
      if (!file) return new Response(null, { status: 404 });
      const size = sizeOf(context, key);
      // Always a download: a file of another user must not run as a page of this address.
      const headers = {
        'content-type': String(file.type),
        'content-length': String(size),
        'content-disposition': 'attachment',
        'x-content-type-options': 'nosniff',
      };
      return new Response(readBytes(context, key, 0, size), { headers });
    },

    'DELETE /storage/:folder/:name'(_request, context, { folder = '', name = '' }) {
      context.sql.run`DELETE FROM stored_files
        WHERE folder = ${folder} AND name = ${name} AND user_id = ${ownerOf(context, name)}`;
      return Response.json(true);
    },
  },
};
