import { type Context, refuse } from '../context.ts';
import type { BasicUser, Company, User, UserSearchResult } from '../schema.ts';
import { getUpload } from './files.ts';

/** What a user tells of themselves. */
interface PublicFields extends BasicUser {
  bio?: string | null;
  company?: Company | null;
}

export const findPerson = ({ sql }: Context, id: string | null): PublicFields | undefined => {
  const row = sql.get`SELECT profile, handle FROM users WHERE id = ${id}`;
  if (!row) return undefined;
  const { avatarUrl, ...profile } = JSON.parse(String(row.profile));
  return {
    ...profile,
    id,
    handle: row.handle,
    avatarUrl: getUpload(avatarUrl),
  };
};

const readPerson = (context: Context, id: string) =>
  findPerson(context, id) ?? refuse('This user does not exist.');

export function basicUser(context: Context, id: string): BasicUser {
  const { name, handle, avatarUrl } = readPerson(context, id);
  return { id, name, handle, avatarUrl };
}

/** A user as the author of posts, comments and sessions. */
export function player(context: Context, id: string) {
  const { name, handle, avatarUrl, company } = readPerson(context, id);
  return {
    playerId: id,
    playerName: name,
    playerHandle: handle,
    playerAvatarUrl: avatarUrl,
    playerIsCompany: !!company,
  };
}

/** The name that texts about a user carry. */
export function nameOf(context: Context, id: string): string {
  const { name, handle } = readPerson(context, id);
  return name || handle || 'Somebody';
}

export const follows = ({ sql }: Context, follower: string | undefined, followed: string) =>
  !!sql.get`SELECT 1 FROM follows WHERE follower_id = ${follower ?? null} AND followed_id = ${followed}`;

export const userSearchResult = (context: Context, id: string): UserSearchResult => ({
  ...readPerson(context, id),
  isFollowedByMe: follows(context, context.viewer, id),
  isFollowingMe: !!context.viewer && follows(context, id, context.viewer),
});

export function followCounts({ sql }: Context, id: string) {
  const row = sql.get`SELECT count(*) FILTER (WHERE followed_id = ${id}) AS followers,
    count(*) FILTER (WHERE follower_id = ${id}) AS following FROM follows
    WHERE followed_id = ${id} OR follower_id = ${id}`;
  return { followerCount: Number(row?.followers), followingCount: Number(row?.following) };
}

export const publicUser = (context: Context, id: string): User => ({
  ...userSearchResult(context, id),
  ...followCounts(context, id),
});
