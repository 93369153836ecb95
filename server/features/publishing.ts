import { getTitleForSession } from '../../src/domain/session/index.ts';
import type { Context, Row } from '../context.ts';
import { textsOf } from './inbox.ts';
import { nameOf } from './people.ts';
import { push } from './push.ts';
import { findRecord, readEach, type Stored } from './records.ts';
import { isDrawn, type PublicEvent } from './sessionEvents.ts';
import { publicSession } from './sessions.ts';

/** Older updates come from a phone that was offline or from an import: nobody wants to be woken by them. */
const NEWS = 60 * 60 * 1000;
/** How far a phone's clock may run ahead. */
const CLOCK_ERROR = 5 * 60 * 1000;

/**
 * Lists the updates of the public sessions that a run brought, so that the feeds find them by their time,
 * and tells those who want to know.
 */
export function publishSessions(context: Context, userId: string, revision: number) {
  const { sql } = context;
  const changed = sql.all`SELECT id, last_updated_at FROM records
    WHERE user_id = ${userId} AND kind = 'sessions' AND revision = ${revision}`;
  readEach(changed, ({ id, last_updated_at: changedAt }) => {
    const stored = findRecord(context, 'sessions', String(id));
    if (stored && stored.ownerId !== userId) return;
    const known = sql.all`DELETE FROM session_updates
      WHERE session_id = ${id!} AND player_id = ${userId} RETURNING id, timestamp, is_untold, on_profile`;
    // Who could find it hears of it while they still can. Who is sent its link may watch it again.
    const { showOnProfile, followerWhitelist = [] } = stored?.record ?? {};
    sql.run`UPDATE watched_sessions SET is_shut_out = iif(${Number(!!showOnProfile)} OR user_id IN
        (SELECT value FROM json_each(${JSON.stringify(followerWhitelist)})), 0, 1)
      WHERE session_id = ${id!} AND (is_shut_out OR ${Number(known.some((row) => row.on_profile))}
        OR user_id IN (SELECT user_id FROM session_followers WHERE session_id = ${id!}))`;
    sql.run`DELETE FROM session_followers WHERE session_id = ${id!} AND player_id = ${userId}`;
    if (stored?.record.public) publish(context, stored, known, Number(changedAt));
  });
}

/** Whoever resumes a session leaves a break that says nothing: that is no news. */
const isNews = (event: PublicEvent) =>
  event.__typename !== 'BreakEvent' || !!event.text || !!event.imgUris?.length || !!event.chipStack;

/** `changedAt` is by the clock of the phone that changed the session. */
function publish(context: Context, stored: Stored<'sessions'>, known: Row[], changedAt: number) {
  const { id, start, showOnProfile, followerWhitelist = [], packageId } = stored.record;
  // Fails for a session that no feed could show.
  const events = publicSession(context, stored).events as PublicEvent[];
  const drawn = events.filter(isDrawn);

  const now = context.now();
  const knownTimes = new Map(known.map((row) => [row.id, Number(row.timestamp)]));
  // That clock may run ahead: what has happened by it counts from when it came. What is scheduled waits for its time.
  const phoneTime = Math.max(now, changedAt);
  const hasBegun = new Date(start).getTime() <= phoneTime;
  const updates = drawn.map((event, index) => {
    const { timestamp } = event;
    const listedAt = knownTimes.get(event.id) ?? now - index;
    const isAhead = timestamp > now && (hasBegun || timestamp <= phoneTime);
    // It stays there when its own time has come: who has seen it would else find it new again.
    const wasAhead = timestamp <= now && listedAt < timestamp && timestamp < listedAt + CLOCK_ERROR;
    return { event, time: isAhead || wasAhead ? Math.min(listedAt, now) : timestamp };
  });
  const news = updates.flatMap(({ event, time }) => {
    const isRecent = time > now - NEWS && time <= now;
    const isKnown = (knownTimes.get(event.id) ?? Number.POSITIVE_INFINITY) <= now;
    return isNews(event) && isRecent && !isKnown ? [event] : [];
  });

  context.sql.run`INSERT OR IGNORE INTO session_followers
    SELECT ${id}, value, ${stored.ownerId} FROM json_each(${JSON.stringify(followerWhitelist)})`;
  // Nobody was told of a session that was only scheduled.
  const isUntold = known.some((row) => row.is_untold);
  for (const { event, time } of updates) {
    context.sql.run`INSERT OR IGNORE INTO session_updates
      VALUES (${event.id}, ${id}, ${stored.ownerId}, ${time}, ${Number(!!showOnProfile)},
        ${String(event.text ?? '')}, ${packageId ?? null},
        ${Number(!hasBegun || (isUntold && !news.length))})`;
  }
  if (news.length > 0) announce(context, stored, news, hasBegun && (isUntold || !known.length));
}

/**
 * Those who watch the session, and those who see it in their feed and asked for this kind of news or have answered to it.
 */
function announce(
  context: Context,
  { ownerId, record }: Stored<'sessions'>,
  news: readonly PublicEvent[],
  isStart: boolean,
) {
  // After a while without a network several come at once.
  const isUpdate = news.some((event) => event.__typename !== 'ExpenseEvent' || !event.isInitialBuyin);
  const isCash = news.some(
    (event) =>
      event.__typename === 'BountyEvent' || (event.__typename === 'BustEvent' && !!event.amountCashed),
  );
  const listeners = context.sql.all`SELECT id, sessions FROM (
      SELECT user_id AS id FROM watched_sessions WHERE session_id = ${record.id} AND NOT is_shut_out
      UNION SELECT id FROM (
        SELECT follower_id AS id FROM follows WHERE followed_id = ${ownerId} AND ((sessions AND ${Number(isStart)})
          OR (updates AND ${Number(isUpdate)}) OR (cashes AND ${Number(isCash)}))
        UNION SELECT user_id FROM likes WHERE root_id = ${record.id}
        UNION SELECT user_id FROM comments WHERE root_id = ${record.id})
      WHERE id != ${ownerId} AND (${Number(!!record.showOnProfile)} OR id IN
        (SELECT value FROM json_each(${JSON.stringify(record.followerWhitelist ?? [])}))))
    LEFT JOIN follows ON follower_id = id AND followed_id = ${ownerId}`;
  for (const { id, sessions } of listeners) {
    // Who wants to hear of no new session is told of what happened in it.
    const isNew = isStart && sessions !== 0;
    push(context, String(id), {
      body: `${nameOf(context, ownerId)} ${isNew ? 'started a session' : 'posted an update'}: ${getTitleForSession(record)}`,
      data: textsOf({
        type: isNew ? 'NEW_SESSION' : 'SESSION_UPDATE',
        sessionId: record.id,
        threadId: record.id,
        subjectId: ownerId,
      }),
    });
  }
}
