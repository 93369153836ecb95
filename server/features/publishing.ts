import { getTitleForSession } from '../../src/domain/session/index.ts';
import type { Context } from '../context.ts';
import { textsOf } from './inbox.ts';
import { nameOf } from './people.ts';
import { push } from './push.ts';
import { findRecord, type Stored } from './records.ts';
import { isShown, type PublicEvent, publicEvents } from './sessionEvents.ts';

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
  for (const id of changed.map((row) => String(row.id))) {
    const stored = findRecord(context, 'sessions', id);
    if (stored && stored.ownerId !== userId) continue;
    const known = sql.all`DELETE FROM session_updates
      WHERE session_id = ${id} AND player_id = ${userId} RETURNING id`;
    if (!stored?.record.public) continue;

    const events = publicEvents(stored.record).filter(isShown);
    const followers = JSON.stringify(stored.record.followerWhitelist ?? []);
    for (const event of events) {
      sql.run`INSERT OR IGNORE INTO session_updates VALUES (${event.id}, ${id}, ${userId}, ${event.timestamp},
        ${Number(!!stored.record.showOnProfile)}, ${followers}, ${event.text ?? ''}, ${stored.record.packageId ?? null})`;
    }
    const isNews = (event: PublicEvent) =>
      event.timestamp > context.now() - NEWS && !known.some((row) => row.id === event.id);
    const news = events.find(isNews);
    if (news) announce(context, stored, news, known.length === 0);
  }
}

/** Those who watch the session, and those who see it in their feed and asked for this kind of news. */
function announce(
  context: Context,
  { ownerId, record }: Stored<'sessions'>,
  event: PublicEvent,
  isNew: boolean,
) {
  const isCash =
    event.__typename === 'BountyEvent' || (event.__typename === 'BustEvent' && !!event.amountCashed);
  const listeners = context.sql.all`
    SELECT user_id AS id FROM watched_sessions WHERE session_id = ${record.id}
    UNION SELECT follower_id FROM follows WHERE followed_id = ${ownerId}
      AND (updates OR (sessions AND ${Number(isNew)}) OR (cashes AND ${Number(isCash)}))
      AND (${Number(!!record.showOnProfile)} OR follower_id IN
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
