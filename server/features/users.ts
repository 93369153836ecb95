import { type Context, type Feature, refuse, signedIn } from '../context.ts';
import type { Profile } from '../schema.ts';
import { isUploaded } from './files.ts';
import { findAccount } from './identity.ts';
import { findPerson, followCounts, publicUser, userSearchResult } from './people.ts';

function ownProfile(context: Context): Profile {
  const id = signedIn(context);
  const { uid, email, email_verified } = findAccount(
    context,
    context.sql.get`SELECT uid FROM users WHERE id = ${id}`!.uid,
  )!;
  return {
    ...findPerson(context, id)!,
    firebaseId: uid,
    email,
    emailVerified: !!email_verified,
    ...followCounts(context, id),
  };
}

const isFree = ({ sql, viewer }: Context, handle: string) =>
  !sql.get`SELECT 1 FROM users WHERE handle = ${handle} AND id IS NOT ${viewer ?? null}`;

/** For LIKE … ESCAPE '\\'; an "@" in front means the handle all the same. */
export const containing = (query: string) =>
  `%${query
    .trim()
    .replace(/^@/, '')
    .replace(/[%_\\]/g, '\\$&')}%`;

const idsOf = (rows: Record<string, unknown>[]) => rows.map(({ id }) => String(id));

export const users: Feature = {
  resolvers: {
    profile: (_args, context) => ownProfile(context),

    updateProfile({ input: { handle, ...fields } }, context) {
      const id = signedIn(context);
      if (handle && !isFree(context, handle)) refuse('This handle is already taken.');
      if (handle && !/^[a-z0-9_-]{1,20}$/.test(handle))
        refuse('A handle has at most 20 characters: a to z, digits, "_" and "-".');
      if (fields.avatarUrl && !isUploaded(fields.avatarUrl)) delete fields.avatarUrl;
      context.sql.run`UPDATE users SET handle = coalesce(${handle || null}, handle),
        profile = json_patch(profile, ${JSON.stringify(fields)}) WHERE id = ${id}`;
      return ownProfile(context);
    },

    user({ input: { id, handle } }, context) {
      const row = context.sql
        .get`SELECT id FROM users WHERE id = ${id ?? null} OR handle = ${handle ?? null}`;
      return row ? publicUser(context, String(row.id)) : null;
    },

    searchUsers({ input: { query, offset, limit } }, context) {
      if (!query.trim()) return [];
      const rows = context.sql.all`SELECT id FROM users
        WHERE search LIKE ${containing(query)} ESCAPE '\\'
          AND id IS NOT ${context.viewer ?? null}
        ORDER BY (SELECT count(*) FROM follows WHERE followed_id = id) DESC, handle, id
        LIMIT ${limit ?? 20} OFFSET ${offset ?? 0}`;
      return idsOf(rows).map((id) => userSearchResult(context, id));
    },

    /** Without a text: those whom the user follows, is followed by or talks with. */
    searchContacts({ input: { query, offset, limit } }, context) {
      const viewer = signedIn(context);
      const rows = context.sql.all`SELECT id FROM users
        WHERE id != ${viewer}
          AND search LIKE ${containing(query)} ESCAPE '\\'
          AND (${query.trim()} != ''
            OR id IN (SELECT followed_id FROM follows WHERE follower_id = ${viewer})
            OR id IN (SELECT follower_id FROM follows WHERE followed_id = ${viewer})
            OR id IN (SELECT user_id FROM chat_members WHERE chat_id IN
              (SELECT chat_id FROM chat_members WHERE user_id = ${viewer})))
        ORDER BY coalesce(profile ->> 'name', handle) COLLATE NOCASE, id LIMIT ${limit} OFFSET ${offset}`;
      return idsOf(rows).map((id) => userSearchResult(context, id));
    },

    /** Whom the user could follow. */
    featuredAccounts({ input: { limit } }, context) {
      const viewer = context.viewer ?? null;
      const rows = context.sql.all`SELECT id FROM users
        WHERE handle IS NOT NULL AND id IS NOT ${viewer}
          AND id NOT IN (SELECT followed_id FROM follows WHERE follower_id = ${viewer})
        ORDER BY (SELECT count(*) FROM follows WHERE followed_id = id) DESC, id LIMIT ${limit}`;
      return idsOf(rows).map((id) => publicUser(context, id));
    },
  },

  routes: {
    'GET /username/available': (request, context) =>
      Response.json({ available: isFree(context, new URL(request.url).searchParams.get('username') ?? '') }),
  },
};
