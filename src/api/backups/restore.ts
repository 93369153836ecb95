import type { Hand } from '@/domain/hand/types';
import {
  type AnySession,
  migrateCashoutForSession,
  migrateHandOfAnyVersion,
  migrateSessionsToV2,
  migrateSessionToV3,
} from '@/domain/migrations';
import type { Bankroll, CasinoBalance } from '@/domain/money/types';
import type { Player } from '@/domain/player/types';
import type { HandRange } from '@/domain/ranges/types';
import { isCompletePackage } from '@/domain/readable';
import type { Session, SyncedRecord } from '@/domain/session/types';
import {
  changeFollowers,
  getFormerStakerIds,
  getStakerIdsForPackage,
  type StakingPackage,
} from '@/domain/staking';
import { validateHand, validatePlayer, validateSession } from '@/domain/validation';
import { log } from '@/platform/log';
import type { SharedAction } from '@/state/actions';
import { getBankrolls } from '@/state/bankrolls';
import { getCasinoBalances } from '@/state/casino-balances';
import { getHandRanges, isUntouchedRange } from '@/state/hand-ranges';
import { getHandsRaw } from '@/state/hands';
import { getPackages, getPackagesRaw } from '@/state/packages';
import { createPlayer, getPlayersRaw } from '@/state/players';
import { isVisible, withFields } from '@/state/records';
import { getSessionsRaw } from '@/state/sessions';
import { store } from '@/state/store';
import {
  findUnnamedBankroll,
  forgetBookings,
  restoreBankrolls,
  restoreCasinoBalances,
  restoreEntries,
} from './money';

/** What a backup of any age holds: nothing in it is sure. */
export interface StoredBackup {
  sessions?: unknown[];
  players?: unknown[];
  hands?: unknown[];
  packages?: unknown[];
  bankrolls?: Bankroll[];
  casinoBalances?: CasinoBalance[];
  handRanges?: HandRange[];
  notepad?: string;
}

/**
 * The packages of a backup that are gone. Without them, the sessions played for them would count as the player's
 * alone. Those that are still there know who has joined since.
 */
export function getLostPackages({ packages = [] }: StoredBackup): StakingPackage[] {
  const present = new Set(
    getPackagesRaw(store.getState())
      .filter(isVisible)
      .map(({ id }) => id),
  );
  return (packages as StakingPackage[]).filter(
    (pkg) => pkg?.id && isCompletePackage(pkg) && !present.has(pkg.id),
  );
}

export const getPackageIds = ({ packages = [] }: StoredBackup): string[] =>
  (packages as (StakingPackage | null)[]).flatMap((pkg) => pkg?.id || []);

type RestoreAction = Extract<SharedAction, { type: 'RESTORE_FROM_BACKUP' }>;

/**
 * The action deletes whatever it doesn't hold. So it also holds what the device has of records that the backup
 * has but that can't be read, and all records of a kind that the backup doesn't know. Calls back for each that
 * can't be read.
 */
export function createRestoreActionForBackup(
  backup: StoredBackup,
  onUnreadable: () => void = () => undefined,
): RestoreAction {
  const state = store.getState();
  const own = new Map(getSessionsRaw(state).map((session) => [session.id, session]));
  const packages = new Map(getPackages(state).map((pkg) => [pkg.id as string | undefined, pkg]));

  function readRecords<Item extends SyncedRecord>(
    stored: unknown[] | undefined,
    present: Item[],
    read: (record: unknown) => Item | undefined,
  ): Item[] {
    const visible = present.filter(isVisible);
    if (!stored) return visible;
    const presentById = new Map(visible.map((record) => [record.id, record]));
    return stored.flatMap((record) => {
      try {
        const readable = read(record);
        if (readable) return [readable];
      } catch (error) {
        log.warn('A record of a backup could not be converted', error);
      }
      onUnreadable();
      return presentById.get((record as Item | null)?.id ?? '') ?? [];
    });
  }

  const players = readRecords(backup.players, getPlayersRaw(state), readPlayer);
  const sessions = readRecords(backup.sessions, [...own.values()], (record) => {
    const session = readSession(record);
    return (
      session && updateFollowers(keepPictures(session, own.get(session.id)), packages.get(session.packageId))
    );
  });
  const hands = readRecords(backup.hands, getHandsRaw(state), (hand) => readHand(hand, players));

  const { casinoBalances, handRanges, notepad } = backup;
  const present = getBankrolls(state);
  const bankrolls = backup.bankrolls ?? findUnnamedBankroll(present, sessions);
  const balances = getCasinoBalances(state);
  const restored = new Set(sessions.map(({ id }) => id));
  const deleted = [...own.values()].filter((session) => isVisible(session) && !restored.has(session.id));
  return {
    type: 'RESTORE_FROM_BACKUP',
    payload: {
      sessions,
      hands,
      players,
      bankrolls: bankrolls && restoreBankrolls(present, bankrolls),
      casinoBalances: casinoBalances
        ? restoreCasinoBalances(balances, casinoBalances)
        : forgetBookings(balances, deleted),
      handRanges: handRanges && restoreEntries(getHandRanges(state), handRanges, isUntouchedRange),
      notepad,
    },
  };
}

/** A package that is still there stays as it is: whoever has left it since must not see the session again. */
const updateFollowers = (session: Session, pkg: StakingPackage | undefined): Session =>
  pkg
    ? changeFollowers(session, { joined: getStakerIdsForPackage(pkg), left: getFormerStakerIds(pkg) })
    : session;

/** Pictures that had no address yet when the backup was made: they may have one by now, or wait here for it. */
function keepPictures(session: Session, own: Session | undefined): Session {
  const complete = <Item extends { id: string; uri?: string; url?: string }>(
    stored?: Item[],
    known?: Item[],
  ) =>
    stored?.map((picture) =>
      picture.uri || picture.url ? picture : { ...known?.find(({ id }) => id === picture.id), ...picture },
    );
  return withFields(session, {
    photos: complete(session.photos, own?.photos),
    documentScanUrls: complete(session.documentScanUrls, own?.documentScanUrls),
  });
}

/** One whose name was cleared still has its notes. */
function readPlayer(record: unknown): Player | undefined {
  const player = record as Player;
  const { name, avatar } = createPlayer(player.id).value;
  return validatePlayer({ ...player, name: player.name || name, avatar: player.avatar || avatar });
}

function readSession(record: unknown): Session | undefined {
  const [session] = migrateSessionsToV2([record as AnySession]);
  const valid = validateSession(session, (breach) => log.warn('A session of a backup is incomplete', breach));
  // What an import must have, such as a table size, players may leave out of their own sessions.
  const own = session?.version === 3 ? session : undefined;
  const accepted = valid ?? own;
  return accepted && migrateCashoutForSession(migrateSessionToV3(accepted));
}

function readHand(record: unknown, players: Player[]): Hand | undefined {
  const hand = validateHand(record);
  return hand?.version === 3 ? hand : hand && migrateHandOfAnyVersion(hand, players);
}
