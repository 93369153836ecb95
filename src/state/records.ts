import type { Action } from '@reduxjs/toolkit';
import type { Copies } from '@/domain/joining';
import { none, updateId, updateWhere } from '@/domain/lists';
import type { SyncedRecord } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { log } from '@/platform/log';
import type { SentRecords, SyncRecord, SyncResult } from './actions';

/** A later stamp than its last sync's makes the next one send a record, also when the clock was set back. */
export const _setUpdatedAt = <Item extends SyncedRecord>(record: Item): Item => ({
  ...record,
  lastUpdatedAt: Math.max(sources.now(), (record.lastSyncedAt ?? 0) + 1),
});

export const _setDeletedAt = <Item extends SyncedRecord>(record: Item): Item =>
  _setUpdatedAt({ ...record, deletedAt: sources.now() });

/** A copy with those fields; one that is given as absent is removed. */
export function withFields<Item extends object>(record: Item, fields: Partial<Item>): Item {
  const next = { ...record, ...fields };
  for (const name in fields) if (fields[name] === undefined) delete next[name];
  return next;
}

export const isVisible = (record: SyncedRecord): boolean => !record.deletedAt;

/** Signing out keeps these alone. */
export const isNewToServer = (record: SyncedRecord): boolean => !record.lastSyncedAt;

export const isChangedSinceSync = (record: SyncedRecord): boolean =>
  (record.lastUpdatedAt ?? 0) > (record.lastSyncedAt ?? -1);

const sendAgain = <Item extends SyncedRecord>(record: Item): Item => ({
  ...record,
  lastSyncedAt: (record.lastUpdatedAt ?? 0) - 1,
});

/**
 * For what changed with something else, such as a bankroll that was deleted. The record is sent with the time when the
 * player last changed it: nothing comes back by that which another device has deleted since.
 */
export const _keepUpdatedAt = <Item extends SyncedRecord>(record: Item): Item =>
  isChangedSinceSync(record) ? record : sendAgain(record);

/** Stamps the record and puts it in the place of the one with its id, or at the end. */
export function putRecord<Item extends SyncedRecord>(records: Item[], record: Item): Item[] {
  const stamped = _setUpdatedAt(record);
  const next = updateId(records, record.id, () => stamped);
  return next === records ? [...records, stamped] : next;
}

/** The records given, then those that they don't replace. */
export function putFirst<Item extends SyncedRecord>(
  records: Item[],
  others: readonly Item[],
  change = (record: Item) => record,
): Item[] {
  const ids = new Set(records.map(({ id }) => id));
  return [...records, ...others.filter(({ id }) => !ids.has(id)).map(change)];
}

interface HandHolder extends SyncedRecord {
  hands?: string[];
}

export const holdsHand =
  (handId: string) =>
  ({ hands }: HandHolder): boolean =>
    hands?.includes(handId) ?? false;

export const addHand = <Item extends HandHolder>(record: Item, handId: string): Item =>
  _setUpdatedAt(holdsHand(handId)(record) ? record : { ...record, hands: [...(record.hands ?? []), handId] });

export const removeHand = <Item extends HandHolder>(record: Item, handId: string): Item =>
  _keepUpdatedAt({ ...record, hands: record.hands?.filter((id) => id !== handId) });

/** Copies of sample records, as new records of the player's own. */
export const copyRecords = <Item extends SyncedRecord>(samples: readonly Item[]): Item[] =>
  samples.map((sample) => _setUpdatedAt({ ...sample, id: sources.newId() }));

/** What a backup holds takes the place of all there is; the rest is deleted on the next sync. */
export const restoreRecords = <Item extends SyncedRecord>(
  current: Item[],
  backup: Item[],
  remove: (record: Item) => Item = _setDeletedAt,
): Item[] => putFirst(backup.map(_setUpdatedAt), current, remove);

interface Merging<Item> {
  kind: 'sessions' | 'hands' | 'players' | 'packages';
  /** The list as the run had read it. */
  read?: readonly Item[];
  join: Join<Item>;
  isReadable?: (record: Item) => boolean;
}

/**
 * The list after a sync. Records that changed since the run read them stay as they are, for the next run to
 * send, unless another device changed them later still. Of the others the server's copy wins, and deletions that
 * it knows of are forgotten.
 */
export function mergeSynced<Item extends SyncedRecord>(
  current: Item[],
  { input, result }: { input: SentRecords; result: SyncResult },
  { kind, read = current, join, isReadable = () => true }: Merging<Item>,
): Item[] {
  const sent = input[kind];
  const returned = result[kind];
  if (!returned.length && !sent?.length) return current;

  // Comparing ids is what costs most among many records, of which a sync concerns few.
  const ids = new Set([...returned, ...(sent ?? none)].map(({ id }) => id));
  const isConcerned = (record: Item) => isNewToServer(record) || ids.has(record.id);
  const findById = (records: readonly Item[]) => new Map(records.map((record) => [record.id, record]));
  const concerned = new Set(current.filter(isConcerned));
  const now = findById([...concerned]);
  const before = read === current ? now : findById(read.filter(isConcerned));
  const isUnchanged = (id: string) => hasSameFields(before.get(id), now.get(id));

  // The clock of the device that changed it may be ahead.
  const confirm = (record: Item): Item => ({
    ...record,
    lastSyncedAt: Math.max(result.newLastSyncedAt, record.lastUpdatedAt ?? 0),
  });

  // Of two changes that didn't know of each other the later one holds, here as on the server.
  const isLater = ({ id, lastUpdatedAt }: SyncRecord) =>
    lastUpdatedAt > (now.get(id)?.lastUpdatedAt ?? Number.POSITIVE_INFINITY);
  const received = returned
    .filter((record) => isUnchanged(record.id) || isLater(record))
    .map(({ data }) => confirm(parseRecord<Item>(data)))
    .filter(isReadable);
  const receivedIds = new Set(received.map(({ id }) => id));
  const sentIds = new Set(sent?.map(({ id }) => id));
  const isConfirmed = (record: Item) =>
    (sentIds.has(record.id) || isNewToServer(record)) && isUnchanged(record.id);

  const kept = current.flatMap((record) => {
    if (!concerned.has(record)) return record;
    if (receivedIds.has(record.id)) return none;
    if (!isConfirmed(record)) return record;
    return record.deletedAt ? none : confirm(record);
  });
  return joinReturned([...received.filter(isVisible), ...kept], { now, before }, returned, join);
}

type Join<Item> = (copies: Copies<Item>) => Item;

function parseRecord<Item extends SyncedRecord>(data: string): Item {
  const record = JSON.parse(data) as Item | null;
  if (!record?.id) throw new Error('A synced record has no id');
  return record;
}

/** Joins what changed here while the sync ran with what came from other devices: neither knew of the other. */
function joinReturned<Item extends SyncedRecord>(
  merged: Item[],
  { now, before }: Record<'now' | 'before', ReadonlyMap<string, Item>>,
  returned: readonly SyncRecord[],
  join: Join<Item>,
): Item[] {
  const changed = returned.filter(({ id }) => now.has(id) && now.get(id) !== before.get(id));
  const theirs = new Map(changed.map(({ id, data }) => [id, data]));
  if (!theirs.size) return merged;
  return updateWhere(
    merged,
    ({ id }) => theirs.has(id),
    (item) => {
      const own = now.get(item.id)!;
      const joined = join({
        earlier: item === own ? parseRecord<Item>(theirs.get(item.id)!) : own,
        later: item,
      });
      // Sent again, but with the time of the last change: joining undoes no deletion that came after that.
      return joined === item ? item : sendAgain(joined);
    },
  );
}

/**
 * The list after a change here, with notes in what it changed. What comes from the server is none, and neither are the
 * followers of a package.
 */
export function noteChanges<Item extends SyncedRecord>(
  { type }: Action,
  before: Item[],
  after: Item[],
  note: (before: Item, after: Item) => Item,
): Item[] {
  if (after === before || type === 'APPLY_SYNC_RESULT' || type === 'CHANGE_FOLLOWERS_OF_PACKAGE')
    return after;
  let known: Map<string, Item> | undefined;
  return after.map((record, index) => {
    const own = before[index];
    if (own === record) return record;
    if (own && own.id === record.id) return note(own, record);
    known ??= new Map(before.map((each) => [each.id, each]));
    return note(known.get(record.id) ?? record, record);
  });
}

/** Sessions follow their package. That is no change of their own, and isn't sent. */
const ofPackage = ['packageUpdatedAt', 'followerWhitelist'];

function hasSameFields(before: SyncedRecord | undefined, now: SyncedRecord | undefined): boolean {
  if (before === now) return true;
  if (!before || !now) return false;
  const fields = new Set([...Object.keys(before), ...Object.keys(now)]) as Set<keyof SyncedRecord>;
  return [...fields].every((name) => before[name] === now[name] || ofPackage.includes(name));
}

/** An answer that one slice can't apply must not keep the others from it. */
export function applySafely<State>(state: State, apply: () => State): State {
  try {
    return apply();
  } catch (error) {
    log.error('A sync result could not be applied', error);
    return state;
  }
}
