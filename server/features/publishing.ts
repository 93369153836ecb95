import { getTitleForSession } from '../../src/domain/session/index.ts';
import type { Context } from '../context.ts';
import { textsOf } from './inbox.ts';
import { nameOf } from './people.ts';
import { push } from './push.ts';
import { checkLength } from './reactions.ts';
import { findRecord, readEach, type Stored } from './records.ts';
import { isShown, type PublicEvent } from './sessionEvents.ts';
import { publicSession } from './sessions.ts';

/** Older updates come from a phone that was offline or from an import: nobody wants to be woken by them. */
const NEWS = 60 * 60 * 1000;

/**
 * Lists the updates of the public sessions that a run brought, so that the feeds find them by their time,
 * and tells those who want to know.
 */
export function publishSessions(context: Context, userId: string, revision: number) {
  const { sql } = context;
  const changed = sql.all`SELECT id FROM records
    WHERE user_id = ${userId} AND kind = 'sessions' AND revision = ${revision}`;
  readEach(changed, ({ id }) => {
    const stored = findRecord(context, 'sessions', String(id));
    if (stored && stored.ownerId !== userId) return;
    const known = sql.all`DELETE FROM session_updates
      WHERE session_id = ${id!} AND player_id = ${userId} RETURNING id, timestamp`;
    if (stored?.record.public)
      publish(context, stored, new Map(known.map((row) => [row.id, Number(row.timestamp)])));
  });
}

/** Whoever resumes a session leaves a break that says nothing: that is no news. */
const isTold = (event: PublicEvent) =>
  event.__typename !== 'BreakEvent' || !!event.text || !!event.imgUris?.length || !!event.chipStack;

function publish(context: Context, stored: Stored<'sessions'>, known: Map<unknown, number>) {
  const { id, showOnProfile, followerWhitelist = [], packageId } = stored.record;
  // Fails for a session that no feed could show.
  const events = publicSession(context, stored).events as PublicEvent[];
  const shown = events.filter((event) => isShown(event) && Number.isFinite(event.timestamp));
  // No page could draw a longer one, and everybody's feed would hold it.
  for (const { text } of shown) checkLength(String(text ?? ''));
  // A phone's clock may run ahead: what has begun by it counts from when it came. What is scheduled comes at its time.
  const now = context.now();
  const hasBegun = new Date(stored.record.start).getTime() <= Math.max(now, stored.changedAt ?? 0);
  const timeOf = ({ id: eventId, timestamp }: PublicEvent) =>
    hasBegun && timestamp > now ? Math.min(known.get(eventId) ?? now, now) : timestamp;
  for (const event of shown) {
    context.sql.run`INSERT OR IGNORE INTO session_updates
      VALUES (${event.id}, ${id}, ${stored.ownerId}, ${timeOf(event)}, ${Number(!!showOnProfile)},
        ${JSON.stringify(followerWhitelist)}, ${String(event.text ?? '')}, ${packageId ?? null})`;
  }
  const news = shown.filter(
    (event) => isTold(event) && timeOf(event) > now - NEWS && timeOf(event) <= now && !known.has(event.id),
  );
  if (news.length > 0) announce(context, stored, news, known.size === 0);
}

/**
 * Those who watch the session, and those who see it in their feed and asked for this kind of news or have answered to it.
 */
function announce(
  context: Context,
  { ownerId, record }: Stored<'sessions'>,
  news: readonly PublicEvent[],
  isNew: boolean,
) {
  // After a while without a network several come at once.
  const isCash = news.some(
    (event) =>
      event.__typename === 'BountyEvent' || (event.__typename === 'BustEvent' && !!event.amountCashed),
  );
  const listeners = context.sql.all`
    SELECT user_id AS id FROM watched_sessions WHERE session_id = ${record.id}
    UNION SELECT id FROM (
      SELECT follower_id AS id FROM follows WHERE followed_id = ${ownerId}
        AND ((updates AND ${Number(!isNew)}) OR (sessions AND ${Number(isNew)}) OR (cashes AND ${Number(isCash)}))
      UNION SELECT user_id FROM likes WHERE root_id = ${record.id}
      UNION SELECT user_id FROM comments WHERE root_id = ${record.id})
    WHERE id != ${ownerId} AND (${Number(!!record.showOnProfile)} OR id IN
      (SELECT value FROM json_each(${JSON.stringify(record.followerWhitelist ?? [])})))`;
  const body = isNew
    ? `${nameOf(context, ownerId)} started a session: ${getTitleForSession(record)}`
    : `${nameOf(context, ownerId)} posted an update: ${getTitleForSession(record)}`;
  const data = textsOf({
    type: isNew ? 'NEW_SESSION' : 'SESSION_UPDATE',
    sessionId: record.id,
    threadId: record.id,
  });
  for (const { id } of listeners) push(context, String(id), { body, data });
}
