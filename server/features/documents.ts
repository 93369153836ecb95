import { readJson } from '../body.ts';
import { type Context, type Feature, refuse } from '../context.ts';
import { ownAccount } from './identity.ts';

/** Documents stand below their owner's identity id, and only the owner reaches them. */
function ownerOf(context: Context, uid = '') {
  const account = ownAccount(context);
  return account.uid === uid ? account.id : refuse('These documents belong to somebody else.');
}

/** The cloud's document database, as far as backups need it. A document is any JSON object. */
export const documents: Feature = {
  routes: {
    /** `?orderBy=field` puts the highest first, `?limit=` cuts. */
    'GET /documents/users/:uid/:collection'(request, context, { uid, collection = '' }) {
      const { searchParams } = new URL(request.url);
      const rows = context.sql.all`SELECT id, data FROM documents
        WHERE user_id = ${ownerOf(context, uid)} AND collection = ${collection}
        ORDER BY data ->> ${searchParams.get('orderBy') ?? 'id'} DESC LIMIT ${Number(searchParams.get('limit') ?? -1)}`;
      return Response.json(rows.map(({ id, data }) => ({ id, data: JSON.parse(String(data)) })));
    },

    'GET /documents/users/:uid/:collection/:id'(_request, context, { uid, collection = '', id = '' }) {
      const row = context.sql.get`SELECT data FROM documents
        WHERE user_id = ${ownerOf(context, uid)} AND collection = ${collection} AND id = ${id}`;
      return Response.json(row ? JSON.parse(String(row.data)) : null);
    },

    async 'PUT /documents/users/:uid/:collection/:id'(request, context, { uid, collection = '', id = '' }) {
      const data = JSON.stringify(await readJson(request));
      context.sql.run`INSERT OR REPLACE INTO documents
        VALUES (${ownerOf(context, uid)}, ${collection}, ${id}, ${data})`;
      return Response.json(true);
    },

    'DELETE /documents/users/:uid/:collection/:id'(_request, context, { uid, collection = '', id = '' }) {
      context.sql.run`DELETE FROM documents
        WHERE user_id = ${ownerOf(context, uid)} AND collection = ${collection} AND id = ${id}`;
      return Response.json(true);
    },
  },
};
