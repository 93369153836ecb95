import type { Hand } from '@/domain/hand/types';
import {
  type AnySession,
  migrateCashoutForSession,
  migrateHandOfAnyVersion,
  migrateSessionsToV2,
  migrateSessionToV3,
} from '@/domain/migrations';
import type { Player } from '@/domain/player/types';
import type { Session } from '@/domain/session/types';
import { validateHand, validatePlayer, validateSession } from '@/domain/validation';
import { log } from '@/platform/log';
import type { SharedAction } from '@/state/actions';
import { getHands } from '@/state/hands';
import { createPlayer, getPlayers } from '@/state/players';
import { isVisible } from '@/state/records';
import { getSessionsRaw } from '@/state/sessions';
import { store } from '@/state/store';

/** What a backup of any age holds: nothing in it is sure. */
export interface StoredBackup {
  sessions?: unknown[];
  players?: unknown[];
  hands?: unknown[];
}

type RestoreAction = Extract<SharedAction, { type: 'RESTORE_FROM_BACKUP' }>;

/**
 * The action deletes whatever it doesn't hold. So it also holds what the device has of records that the backup
 * has but that can't be read, and all records of a kind that the backup doesn't know.
 */
export function createRestoreActionForBackup(backup: StoredBackup): RestoreAction {
  const state = store.getState();
  const players = readRecords(backup.players, getPlayers(state), readPlayer);
  const sessions = readRecords(backup.sessions, getSessionsRaw(state).filter(isVisible), readSession);
  const hands = readRecords(backup.hands, getHands(state), (hand) => readHand(hand, players));
  return { type: 'RESTORE_FROM_BACKUP', payload: { sessions, hands, players } };
}

function readRecords<Item extends { id: string }>(
  stored: unknown[] | undefined,
  present: Item[],
  read: (record: unknown) => Item | undefined,
): Item[] {
  if (!stored) return present;
  return stored.flatMap((record) => {
    try {
      const readable = read(record);
      if (readable) return [readable];
    } catch (error) {
      log.warn('A record of a backup could not be converted', error);
    }
    return present.filter(({ id }) => id === (record as Item | null)?.id);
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
