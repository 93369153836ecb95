import { joinHands } from '../../src/domain/hand/joining.ts';
import { joinPlayers } from '../../src/domain/player/joining.ts';
import { joinSessions } from '../../src/domain/session/index.ts';
import { joinPackages } from '../../src/domain/staking/index.ts';
import type { Context, Row } from '../context.ts';
import { publishSessions } from './publishing.ts';
import { changeRecord, type Kind, type Run, readEach } from './records.ts';

const joins = { sessions: joinSessions, hands: joinHands, players: joinPlayers, packages: joinPackages };

/** What the device is about to write over; once, however often it names a record. */
export const findStored = ({ sql }: Context, userId: string, kind: Kind, sent: { id: string }[]): Row[] =>
  sql.all`SELECT id, revision, data FROM records WHERE user_id = ${userId} AND kind = ${kind}
    AND id IN (SELECT value FROM json_each(${JSON.stringify(sent.map(({ id }) => id))}))`;

/**
 * Whether the device had the record as it is stored here when it changed it: then there is nothing to join. Older apps
 * keep what changes while a run lasts without joining it with the answer, and note nothing that they take out: joined
 * without need, it would come back.
 */
function isKnown(
  { sql, deviceId }: Context,
  userId: string,
  seen: number,
  { revision }: Row,
  sent: string,
): boolean {
  // The device's copy tells which run it was last in step with.
  const { lastSyncedAt = 0 } = JSON.parse(sent);
  const run = sql.get`SELECT revision FROM sync_runs WHERE user_id = ${userId} AND device_id = ${deviceId}
    AND synced_at = ${lastSyncedAt} AND revision <= ${seen} ORDER BY revision DESC LIMIT 1`;
  const confirmed = run?.revision ?? null;
  // It is no newer than that run, the device's own, or came with that run's answer.
  return !!sql.get`SELECT 1 FROM sync_runs WHERE revision = ${revision!} AND (
    revision <= coalesce(${confirmed}, ${seen}) OR (device_id = ${deviceId} AND revision <= ${seen})
    OR sent_with = ${confirmed})`;
}

/**
 * Two devices may have changed one record apart from each other. Nothing that either entered gets lost by that.
 */
export function joinStored(
  context: Context,
  userId: string,
  kind: Kind,
  { seen, revision }: Run,
  sent: { id: string; data: string }[],
  stored: Row[],
) {
  const brought = new Map(sent.map(({ id, data }) => [id, data]));
  const unknown = stored.filter((row) => !isKnown(context, userId, seen, row, brought.get(String(row.id))!));
  readEach(unknown, ({ id, data }) => {
    const now = context.sql.get`SELECT revision, data FROM records
      WHERE user_id = ${userId} AND kind = ${kind} AND id = ${id!}`!;
    // The copy that holds is stored by now.
    const later = JSON.parse(String(now.data));
    const earlier = JSON.parse(now.revision === revision ? String(data) : brought.get(String(id))!);
    const joined = joins[kind]({ earlier, later } as never);
    if (joined === later) return;
    const changed = changeRecord(context, kind, { ownerId: userId, record: joined });
    if (kind === 'sessions') publishSessions(context, userId, changed);
  });
}
