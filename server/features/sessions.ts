import { getCashout, getTitleForSession } from '../../src/domain/session/index.ts';
import { getStakersPart } from '../../src/domain/staking/index.ts';
import { type Context, type Feature, type Row, refuse, signedIn } from '../context.ts';
import type { PublicSession, SessionEvent, StakingInfo } from '../schema.ts';
import { LONGEST_NAME } from '../texts.ts';
import { player, userSearchResult } from './people.ts';
import { type Comment, commentsOf, type Like, likesOf } from './reactions.ts';
import { findPackage, findRecord, readEach, type Stored } from './records.ts';
import { type PublicEvent, publicEvents, suggestedLikesFor } from './sessionEvents.ts';

/** A session that its player shares; whoever has its link may open it. The player sees it in any case. */
export function findSession(context: Context, id: string): Stored<'sessions'> | undefined {
  const stored = findRecord(context, 'sessions', id);
  return stored && (stored.record.public || stored.ownerId === context.viewer) ? stored : undefined;
}

export const requireSession = (context: Context, id: string) =>
  findSession(context, id) ?? refuse('This session is not shared any more.');

const withReactions = (event: PublicEvent, comments: Comment[] = [], likes: Like[] = []) =>
  ({
    ...event,
    // Feeds count them. Who wants to read them asks for them.
    comments: comments.map((comment) => ({ ...comment, text: comment.text.slice(0, LONGEST_NAME) })),
    likes,
    suggestedLikes: suggestedLikesFor(event),
  }) as SessionEvent;

/** The viewer's share of the player's action, through the player's package that the session was played for. */
function stakingInfo(context: Context, { ownerId, record: session }: Stored<'sessions'>): StakingInfo | null {
  const stored = session.packageId ? findPackage(context, session.packageId) : undefined;
  const pkg = stored?.ownerId === ownerId ? stored.record : undefined;
  const tournament = pkg?.tournaments.find(({ id }) => id === session.packageTournamentId);
  const stakes = pkg?.stakers.filter(({ userId }) => userId && userId === context.viewer) ?? [];
  if (!pkg || !tournament || !stakes.length) return null;
  return { packageId: pkg.id, percentage: getStakersPart(stakes, tournament).held };
}

const isWatching = ({ sql, viewer }: Context, sessionId: string) =>
  !!sql.get`SELECT 1 FROM watched_sessions
    WHERE user_id = ${viewer ?? null} AND session_id = ${sessionId} AND NOT is_shut_out`;

/** With an update's id, the session is reduced to that update. */
export function publicSession(context: Context, stored: Stored<'sessions'>, eventId?: string): PublicSession {
  const { ownerId, record: session } = stored;
  const events = publicEvents(session).filter(({ id }) => !eventId || id === eventId);
  // At once: a hostile session has thousands of updates.
  const comments = Map.groupBy(commentsOf(context, session.id, eventId), ({ targetId }) => targetId);
  const likes = Map.groupBy(likesOf(context, session.id, eventId), ({ targetId }) => targetId);
  return {
    ...player(context, ownerId),
    id: session.id,
    type: session.type,
    start: session.start,
    pausedSince: session.pausedSince,
    end: session.end,
    cashout: session.end ? getCashout(session) : null,
    title: getTitleForSession(session),
    currency: session.currency,
    location: session.location,
    isWatching: isWatching(context, session.id),
    stakingInfo: stakingInfo(context, stored),
    events: events.map((event) => withReactions(event, comments.get(event.id), likes.get(event.id))),
  };
}

export const publicSessions = (context: Context, rows: Row[]): PublicSession[] =>
  readEach(rows, ({ id }) => {
    const stored = findSession(context, String(id));
    return stored && publicSession(context, stored);
  });

export const sessions: Feature = {
  resolvers: {
    session({ input: { id } }, context) {
      const stored = findSession(context, id);
      return stored ? publicSession(context, stored) : null;
    },

    recentSessions({ input: { offset, limit } }, context) {
      const rows = context.sql.all`SELECT session_id AS id FROM session_updates
        WHERE timestamp <= ${context.now()} AND on_profile
        GROUP BY session_id ORDER BY max(timestamp) DESC LIMIT ${limit} OFFSET ${offset}`;
      return publicSessions(context, rows);
    },

    sessionFollowerWhitelist({ input: { id } }, context) {
      const stored = findRecord(context, 'sessions', id);
      if (stored?.ownerId !== signedIn(context)) return [];
      const chosen = context.sql.all`SELECT id FROM users
        WHERE id IN (SELECT value FROM json_each(${JSON.stringify(stored.record.followerWhitelist ?? [])}))`;
      return chosen.map((row) => userSearchResult(context, String(row.id)));
    },

    setWatchSession({ input: { sessionId, watch } }, context) {
      const user = signedIn(context);
      if (watch) {
        requireSession(context, sessionId);
        context.sql.run`INSERT OR REPLACE INTO watched_sessions VALUES (${user}, ${sessionId}, 0)`;
      } else {
        context.sql.run`DELETE FROM watched_sessions WHERE user_id = ${user} AND session_id = ${sessionId}`;
      }
      return publicSession(context, requireSession(context, sessionId));
    },

    validateWatchedSessions({ input: { sessionIds } }, context) {
      signedIn(context);
      // A finished session brings no further updates.
      return [...new Set(sessionIds)].filter((id) => {
        const session = findSession(context, id)?.record;
        return session && !session.end && isWatching(context, id);
      });
    },
  },
};
