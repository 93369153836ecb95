import { joinHands } from '../../src/domain/hand/joining.ts';
import { joinPlayers } from '../../src/domain/player/joining.ts';
import { joinSessions } from '../../src/domain/session/index.ts';
import { joinPackages } from '../../src/domain/staking/index.ts';
import type { Context, Row } from '../context.ts';
import { publishSessions } from './publishing.ts';
import { changeRecord, type Kind, type Run, readEach } from './records.ts';

const joins = { sessions: joinSessions, hands: joinHands, players: joinPlayers, packages: joinPackages };

/** What the device is about to write over. */
export const findStored = ({ sql }: Context, userId: string, kind: Kind, sent: { id: string }[]): Row[] =>
  sent
    .map(
      ({ id }) =>
        sql.get`SELECT id, revision, data FROM records WHERE user_id = ${userId} AND kind = ${kind} AND id = ${id}`,
    )
    .filter((row) => row !== undefined);

/**
 * Whether the device changed what its last run had joined here and answered. Older apps don't note what they take out:
 * joined once more, it would come back.
 */
function isAnswered({ sql }: Context, seen: number, { revision, data }: Row, sent: string): boolean {
  const run = sql.get`SELECT synced_at FROM sync_runs WHERE revision = ${seen}
    AND EXISTS (SELECT 1 FROM sync_runs WHERE revision = ${revision!} AND device_id = '' AND seen = ${seen})`;
  if (!run) return false;
  // A record that changed while the run lasted is still the device's own. The others bear the time of the answer.
  const [{ lastUpdatedAt = 0 }, { lastSyncedAt }] = [String(data), sent].map((text) => JSON.parse(text));
  return lastSyncedAt === Math.max(Number(run.synced_at), lastUpdatedAt);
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
  const unknown = stored.filter(
    (row) => Number(row.revision) > seen && !isAnswered(context, seen, row, brought.get(String(row.id))!),
  );
  readEach(unknown, ({ id, data }) => {
    const now = context.sql.get`SELECT revision, data FROM records
      WHERE user_id = ${userId} AND kind = ${kind} AND id = ${id!}`!;
    const record = JSON.parse(String(now.data));
    const other = now.revision === revision ? String(data) : brought.get(String(id))!;
    const joined = joins[kind](record, JSON.parse(other));
    if (joined === record) return;
    const changed = changeRecord(context, kind, { ownerId: userId, record: joined });
    if (kind === 'sessions') publishSessions(context, userId, changed);
  });
}
