import { type Context, type Feature, refuse, signedIn } from '../context.ts';
import type { BasicUser, Profile } from '../schema.ts';

function read({ sql }: Context, id: string): Profile {
  const row = sql.get`SELECT profile, json_object('id', id, 'firebaseId', uid, 'email', email, 'handle', handle) AS own
    FROM users WHERE id = ${id}`;
  if (!row) refuse('This user does not exist.');
  const counts = { emailVerified: false, followerCount: 0, followingCount: 0 };
  return { ...JSON.parse(String(row.profile)), ...JSON.parse(String(row.own)), ...counts };
}

export function basicUser(context: Context, id: string): BasicUser {
  const { name, handle, avatarUrl } = read(context, id);
  return { id, name, handle, avatarUrl };
}

const isFree = ({ sql, viewer }: Context, handle: string) =>
  !sql.get`SELECT 1 FROM users WHERE handle = ${handle} AND id IS NOT ${viewer ?? null}`;

export const users: Feature = {
  resolvers: {
    profile: (_args, context) => read(context, signedIn(context)),

    updateProfile({ input: { handle, ...fields } }, context) {
      const id = signedIn(context);
      if (handle && !isFree(context, handle)) refuse('This handle is already taken.');
      context.sql.run`UPDATE users SET handle = coalesce(${handle ?? null}, handle),
        profile = json_patch(profile, ${JSON.stringify(fields)}) WHERE id = ${id}`;
      return read(context, id);
    },
  },

  routes: {
    'GET /username/available': (request, context) =>
      Response.json({ available: isFree(context, new URL(request.url).searchParams.get('username') ?? '') }),
  },
};
