import { type Feature, refuse, signedIn } from '../context.ts';
import { notifyOnce } from './inbox.ts';
import { basicUser, findPerson, nameOf, userSearchResult } from './people.ts';
import { containing } from './users.ts';

export const follow: Feature = {
  resolvers: {
    followUser({ input: { id } }, context) {
      const viewer = signedIn(context);
      if (id === viewer) refuse('You cannot follow yourself.');
      if (!findPerson(context, id)) refuse('This user does not exist.');
      const { changes } = context.sql.run`INSERT OR IGNORE INTO follows (follower_id, followed_id)
        VALUES (${viewer}, ${id})`;
      if (changes) {
        notifyOnce(context, id, {
          type: 'NEW_FOLLOWER',
          message: `${nameOf(context, viewer)} started following you`,
          subjectId: viewer,
          followerId: viewer,
          followerHandle: basicUser(context, viewer).handle,
        });
      }
      return true;
    },

    unfollowUser({ input: { id } }, context) {
      context.sql.run`DELETE FROM follows WHERE follower_id = ${signedIn(context)} AND followed_id = ${id}`;
      return true;
    },

    searchFollowers({ input: { id, query, offset, limit } }, context) {
      const rows = context.sql.all`SELECT id FROM users JOIN follows ON follower_id = id
        WHERE followed_id = ${id}
          AND search LIKE ${containing(query)} ESCAPE '\\'
        ORDER BY follows.rowid DESC LIMIT ${limit} OFFSET ${offset}`;
      return rows.map((row) => userSearchResult(context, String(row.id)));
    },

    searchFollowing({ input: { id, query, offset, limit } }, context) {
      const rows = context.sql.all`SELECT id FROM users JOIN follows ON followed_id = id
        WHERE follower_id = ${id}
          AND search LIKE ${containing(query)} ESCAPE '\\'
        ORDER BY follows.rowid DESC LIMIT ${limit} OFFSET ${offset}`;
      return rows.map((row) => userSearchResult(context, String(row.id)));
    },

    followingNotificationPreferences({ input: { userId } }, context) {
      const row = context.sql.get`SELECT posts, sessions, cashes, updates FROM follows
        WHERE follower_id = ${signedIn(context)} AND followed_id = ${userId}`;
      return {
        isCompany: !!findPerson(context, userId)?.company,
        allowNewPostNotifs: !!row?.posts,
        allowNewSessionNotifs: !!row?.sessions,
        allowCashNotifs: !!row?.cashes,
        allowSessionUpdateNotifs: !!row?.updates,
      };
    },

    setFollowingNotificationPreferences({ input }, context) {
      const { changes } = context.sql.run`UPDATE follows SET
          posts = ${Number(input.allowNewPostNotifs)}, sessions = ${Number(input.allowNewSessionNotifs)},
          cashes = ${Number(input.allowCashNotifs)}, updates = ${Number(input.allowSessionUpdateNotifs)}
        WHERE follower_id = ${signedIn(context)} AND followed_id = ${input.userId}`;
      return changes ? true : refuse('You do not follow this user.');
    },
  },
};
