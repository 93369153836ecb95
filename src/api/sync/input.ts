import type { Hand } from '@/domain/hand/types';
import { marks } from '@/domain/player/marks';
import type { Player } from '@/domain/player/types';
import type { Moment, Session, SyncedRecord } from '@/domain/session/types';
import type { StakingPackage } from '@/domain/staking/types';
import { toDate } from '@/domain/time';
import { getLastSyncedAt, getSettingsSyncedAt } from '@/state/device';
import { getHandsRaw } from '@/state/hands';
import { getPackagesRaw } from '@/state/packages';
import { getPlayersRaw } from '@/state/players';
import { isChangedSinceSync } from '@/state/records';
import { getSessionsRaw } from '@/state/sessions';
import { getSettingsForSync, type SettingsForSync } from '@/state/settings';
import type { RootState } from '@/state/types';
import type { SettingsForSync as SentSettings, SyncInput } from '../operations';
import { inputTypes } from '../schema';

/** A setting that `schema.graphql` lacks would never leave this device, without a sound. */
type Known<Settings> = Settings & { [Name in Exclude<keyof Settings, keyof SentSettings>]: never };

/** What the server lacks. */
export interface Changes {
  sessions: Session[];
  hands: Hand[];
  players: Player[];
  packages: StakingPackage[];
  settings?: Known<SettingsForSync>;
  /** Go along with others, and are sent for none. */
  marks: SyncedRecord[];
}

export function getChanges(state: RootState): Changes {
  const pick = <Item extends SyncedRecord>(records: Item[]) =>
    getLastSyncedAt(state) ? records.filter(isChangedSinceSync) : records;
  const settings = getSettingsForSync(state);
  return {
    sessions: pick(getSessionsRaw(state)),
    hands: pick(getHandsRaw(state)),
    players: pick(getPlayersRaw(state)),
    packages: pick(getPackagesRaw(state)),
    settings: settings.lastUpdatedAt > getSettingsSyncedAt(state) ? settings : undefined,
    marks: getMarks(state),
  };
}

/**
 * When all was reset and when a backup was restored, so that the later of the two holds whichever device the server
 * hears first.
 */
function getMarks({ sync: { resetSince, resetAt = resetSince, restoredAt } }: RootState): SyncedRecord[] {
  // A reset from before an update has no time of its own.
  const times = Object.entries({ [marks.reset]: resetAt, [marks.restored]: restoredAt });
  return times.flatMap(([id, at]) => (at ? { id, lastUpdatedAt: at, deletedAt: at } : []));
}

const getRecords = ({ sessions, hands, players, packages }: Changes): SyncedRecord[] => [
  ...sessions,
  ...hands,
  ...players,
  ...packages,
];

export const isEmpty = (changes: Changes): boolean => !changes.settings && !getRecords(changes).length;

/** Whether there is something that an earlier look didn't see. */
export function hasMore(changes: Changes, earlier: Changes): boolean {
  const seen = new Set(getRecords(earlier));
  const isNew = changes.settings !== undefined && changes.settings !== earlier.settings;
  return isNew || getRecords(changes).some((record) => !seen.has(record));
}

/** Whether a record is still there as an earlier look saw it. */
export function hasSame(changes: Changes, earlier: Changes): boolean {
  const seen = new Set(getRecords(earlier));
  return getRecords(changes).some((record) => seen.has(record));
}

function toEpoch(moment?: Moment | number | null): number | undefined {
  const date = moment ? toDate(moment) : undefined;
  return date instanceof Date ? date.getTime() : undefined;
}

export function toSyncInput(
  changes: Changes,
  { lastSyncedAt, now }: { lastSyncedAt: number; now: number },
): SyncInput {
  const toRecord = <Item extends SyncedRecord>(record: Item) => ({
    ...record,
    lastUpdatedAt: record.lastUpdatedAt ?? now,
    data: JSON.stringify(record),
  });
  const input = {
    lastSyncedAt,
    newLastSyncedAt: now,
    sessions: changes.sessions.map((session) => ({
      ...toRecord(session),
      public: Boolean(session.public),
      showOnProfile: Boolean(session.showOnProfile),
      start: toEpoch(session.start),
      end: toEpoch(session.end),
      pausedSince: toEpoch(session.pausedSince),
    })),
    hands: changes.hands.map((hand) => ({
      ...toRecord(hand),
      timestamp: toEpoch(hand.timestamp),
      public: false,
    })),
    players: [...changes.players, ...changes.marks].map(toRecord),
    packages: changes.packages.map(toRecord),
    settings: changes.settings,
  };
  return convert(input, 'SyncInput') as SyncInput;
}

/**
 * The value as the schema wants it, or nothing where it can't be that. Fields that the schema doesn't know stay
 * here. The server would refuse the whole run, and every later one, for a single number typed as text.
 */
function convert(value: unknown, declared: string): unknown {
  const type = declared.replace(/!$/, '');
  if (value === undefined || value === null) return;
  if (type.startsWith('[')) {
    if (!Array.isArray(value)) return;
    return value.map((item) => convert(item, type.slice(1, -1))).filter((item) => item !== undefined);
  }
  switch (type) {
    case 'Boolean':
      return Boolean(value);
    case 'Float': {
      const number = value === '' ? Number.NaN : Number(value);
      return Number.isFinite(number) ? number : undefined;
    }
    case 'ID':
    case 'String':
      if (value instanceof Date) return value.toJSON() ?? undefined;
      return typeof value === 'object' ? undefined : String(value);
  }
  const fields: Record<string, unknown> = {};
  for (const [name, fieldType] of Object.entries(inputTypes[type]!)) {
    const field = convert((value as Record<string, unknown>)[name], fieldType);
    if (field !== undefined) fields[name] = field;
    else if (fieldType.endsWith('!')) return;
  }
  return fields;
}
