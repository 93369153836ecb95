import { z } from 'zod';
import type { Hand } from '../../src/domain/hand/types.ts';
import type { Player } from '../../src/domain/player/types.ts';
import type { Session } from '../../src/domain/session/types.ts';
import type { StakingPackage } from '../../src/domain/staking/types.ts';
import type { Context, Row } from '../context.ts';

/** What players synchronise, by kind. */
interface Kinds {
  sessions: Session;
  hands: Hand;
  players: Player;
  packages: StakingPackage;
}

export type Kind = keyof Kinds;

export interface Stored<Kind extends keyof Kinds> {
  ownerId: string;
  record: Kinds[Kind];
}

const toStored = <Kind extends keyof Kinds>(row: Row): Stored<Kind> => ({
  ownerId: String(row.user_id),
  record: JSON.parse(String(row.data)),
});

/**
 * The record as others get it, which may lack long texts and is never written back. Whoever brought an id first owns it:
 * another player's record with the same id is never found.
 */
export function findRecord<Kind extends keyof Kinds>(
  { sql }: Context,
  kind: Kind,
  id: string,
): Stored<Kind> | undefined {
  const row = sql.get`SELECT user_id, data, deleted_at FROM shown_records
    WHERE kind = ${kind} AND id = ${id} ORDER BY place LIMIT 1`;
  return row && row.deleted_at === null ? toStored(row) : undefined;
}

/** Whom the seller names as a buyer gets all of them at each start, asked or not. */
const [MOST_TOURNAMENTS, MOST_BULLETS] = [200, 1000];

/** What the figures of a package need. A share that is no number would take every list along that tells of it. */
const countable = z
  .object({
    stakers: z.array(z.object({ percentageBought: z.number() })),
    tournaments: z.array(z.object({ id: z.string(), bullets: z.array(z.object({})) })).max(MOST_TOURNAMENTS),
  })
  .refine(({ tournaments }) => tournaments.flatMap(({ bullets }) => bullets).length <= MOST_BULLETS);

/** A package that makes sense. Others count as missing. */
export function findPackage(context: Context, id: string): Stored<'packages'> | undefined {
  const stored = findRecord(context, 'packages', id);
  return countable.safeParse(stored?.record).success ? stored : undefined;
}

/**
 * What can be made of the rows. Records are written on players' devices: one that makes no sense is left out, and
 * spoils neither its owner's sync nor what others see.
 */
export function readEach<Item, Result>(
  rows: readonly Item[],
  read: (row: Item) => Result | undefined,
): Result[] {
  const results: Result[] = [];
  for (const row of rows) {
    try {
      const result = read(row);
      if (result !== undefined) results.push(result);
    } catch (error) {
      console.error('A record could not be read', error);
    }
  }
  return results;
}

/** A device's sync, by revisions. */
export interface Run {
  /** The run after which the device asks for all changes: 0 for everything. */
  seen: number;
  /** This run, which marks whatever it stores. */
  revision: number;
}

/**
 * The run that a device names by its time. A phone that was restored from another one's backup goes on from that one's
 * run.
 */
export const findRun = ({ sql, deviceId }: Context, userId: string, syncedAt: number): number =>
  Number(
    sql.get`SELECT revision FROM sync_runs WHERE user_id = ${userId} AND synced_at = ${syncedAt} AND device_id <> ''
      ORDER BY device_id = ${deviceId} DESC, revision LIMIT 1`?.revision ?? 0,
  );

/** The last run whose answer the device applied, also when it asks for everything anew. */
export const findApplied = (context: Context, userId: string, { seen }: Pick<Run, 'seen'>): number =>
  seen || findRun(context, userId, context.appliedAt ?? 0);

/** The server's own changes count as runs too, without a device. */
export const startRun = (
  { sql }: Context,
  userId: string,
  { deviceId = '', syncedAt = 0, seen = 0 } = {},
): number =>
  Number(
    sql.run`INSERT INTO sync_runs (user_id, device_id, synced_at, seen)
      VALUES (${userId}, ${deviceId}, ${syncedAt}, ${seen})`.lastInsertRowid,
  );

/**
 * Changes a player's record on their behalf; their devices get it with their next run. It keeps its time, so that it
 * takes back nothing that a device has changed and not sent yet. Answers the revision.
 */
export function changeRecord<Kind extends keyof Kinds>(
  context: Context,
  kind: Kind,
  { ownerId, record }: Stored<Kind>,
): number {
  const revision = startRun(context, ownerId);
  const state = JSON.stringify({ deletedAt: record.deletedAt ?? null });
  context.sql.run`UPDATE records
    SET data = ${JSON.stringify(record)}, fields = json_patch(fields, ${state}), revision = ${revision}
    WHERE user_id = ${ownerId} AND kind = ${kind} AND id = ${record.id}`;
  return revision;
}
