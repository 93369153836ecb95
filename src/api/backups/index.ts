import { addDays } from 'date-fns/addDays';
import { decompressFromUTF16 } from 'lz-string';
import { sources } from '@/domain/sources';
import { bringBack } from '@/domain/staking';
import { toWholeSeconds } from '@/domain/time';
import { db, type StoredDocument, storage } from '@/platform/cloud';
import { auth } from '@/platform/identity';
import { log } from '@/platform/log';
import { addPhotoToUpload, getPhotosWaitingForUpload, getSyncedUid, runMigrations } from '@/state/device';
import { changePackage, savePackage } from '@/state/packages';
import { getAutomaticBackupIntervalInDays } from '@/state/remote-config';
import { store } from '@/state/store';
import { awaitRecords, hasCaughtUp } from '../sync';
import { getDigest, pack, readContent } from './content';
import { createRestoreActionForBackup, getLostPackages, getPackageIds, type StoredBackup } from './restore';

export { createRestoreActionForBackup, type StoredBackup };

/** A backup as it is listed. */
export interface BackupEntry {
  id: string;
  data: {
    /** Backups of the first kind have none, and are read and restored in another way. */
    id?: string;
    timestamp?: Date;
    sessions: number;
    players: number;
    hands: number;
    isAutomaticBackup?: boolean;
    md5?: string;
  };
}

const getList = (userId: string) => `users/${userId}/backups-metadata`;
const getLegacyList = (userId: string) => `users/${userId}/backups`;
const getPath = (backupId: string) => `backups/${backupId}.lz`;

const toEntry = ({ id, data }: StoredDocument): BackupEntry => {
  const timestamp = data.timestamp ? toWholeSeconds(new Date(data.timestamp as string)) : undefined;
  return { id, data: { ...(data as unknown as BackupEntry['data']), timestamp } };
};

/** Keeps a copy of all that the player has entered in their cloud. */
export async function createBackup({
  userId,
  automaticBackup,
}: {
  userId: string;
  automaticBackup: boolean;
}) {
  const content = readContent();
  const id = `${userId}-${new Date(sources.now()).toISOString()}`;
  const md5 = await getDigest(content);
  const text = await pack({ id, ...content, isAutomaticBackup: automaticBackup });
  await storage.upload({ path: getPath(id), text, type: 'text/html;charset=utf-16' });
  // Last, so that only whole backups are ever listed.
  await db.set(getList(userId), id, {
    id,
    timestamp: new Date(sources.now()),
    sessions: content.sessions.length,
    players: content.players.length,
    hands: content.hands.length,
    isAutomaticBackup: automaticBackup,
    md5,
  });
}

/** Newest first. */
export async function getBackups(userId: string): Promise<BackupEntry[]> {
  const time = ({ data }: BackupEntry) => data.timestamp?.getTime() ?? 0;
  return (await db.getAll(getList(userId))).map(toEntry).sort((a, b) => time(b) - time(a));
}

export async function getLastBackup(userId: string): Promise<BackupEntry | undefined> {
  const last = await db.getLast(getList(userId), 'timestamp');
  return last && toEntry(last);
}

/** From then on the next one is made by itself. */
export function getNextAutoBackupDate(lastBackup: BackupEntry | undefined): Date | undefined {
  const timestamp = lastBackup?.data.timestamp;
  return timestamp && addDays(timestamp, getAutomaticBackupIntervalInDays());
}

/** Whether one is due, and would hold anything new. */
export async function shouldCreateAutomaticBackup(lastBackup: BackupEntry | undefined): Promise<boolean> {
  const skip = (reason: string) => {
    log.info(`Skipping backup because ${reason}`);
    return false;
  };
  const due = getNextAutoBackupDate(lastBackup);
  if (due && due.getTime() > sources.now()) return skip('next backup date is in future');
  const content = readContent();
  const { sessions, players, hands, packages = [] } = content;
  if (![sessions, players, hands, packages].some(({ length }) => length)) return skip('of empty state');
  if (lastBackup?.data.md5 && lastBackup.data.md5 === (await getDigest(content))) {
    return skip('md5 hash matches');
  }
  return true;
}

/** Fails when there is nothing to restore. */
function unpack(packed: unknown): StoredBackup {
  const text = typeof packed === 'string' && decompressFromUTF16(packed);
  if (!text) throw new Error('Backup download failed.');
  return JSON.parse(text);
}

export const getRestoreStateFromBackupId = async (backupId: string): Promise<StoredBackup> =>
  unpack(await storage.download(getPath(backupId)));

export const legacy_getRestoreStateFromBackupId = async (
  userId: string,
  backupId: string,
): Promise<StoredBackup> => unpack((await db.get(getLegacyList(userId), backupId))?.state);

/**
 * Puts the backup in the place of all sessions, hands and players, and answers how many of these could not be read.
 * Packages that are gone come back. Asks first where other devices can't be heard. Answers nothing and changes nothing
 * when the player isn't sure, or has signed out meanwhile: whoever is next would get it.
 */
export async function restoreBackup(
  userId: string,
  { id, data }: BackupEntry,
  isSure: () => Promise<boolean>,
): Promise<number | undefined> {
  const { dispatch, getState } = store;
  const isSignedIn = () => auth.getState().user?.uid === userId;
  let hasLeft = !isSignedIn();
  const unsubscribe = auth.subscribe(() => {
    hasLeft ||= !isSignedIn();
  });
  // The records leave the device shortly before their account does.
  const isHere = () => !hasLeft && getSyncedUid(getState()) === userId;
  try {
    const backup = await (data.id
      ? getRestoreStateFromBackupId(id)
      : legacy_getRestoreStateFromBackupId(userId, id));
    if (!isHere()) return;
    // What the account has elsewhere would join the restored records later, and what a reset took there isn't gone here.
    await awaitRecords();
    if (!(await hasCaughtUp()) && !(await isSure())) return;
    if (!isHere()) return;

    // First, so that the sessions find their stakers.
    for (const pkg of getLostPackages(backup)) dispatch(savePackage(pkg));
    // Another device may have deleted one, which this one would hear of only later.
    for (const id of getPackageIds(backup)) dispatch(changePackage(id, bringBack));
    let unreadable = 0;
    const restore = createRestoreActionForBackup(backup, () => {
      unreadable += 1;
    });
    // Without a pause in between, so that all is saved in one go.
    dispatch(restore);
    dispatch(runMigrations());
    // Papers that had no address yet when the backup was made: other devices would never see them.
    const waiting = new Set(getPhotosWaitingForUpload(getState()).map(({ id }) => id));
    for (const session of restore.payload.sessions) {
      for (const { id, url, filePath } of session.documentScanUrls ?? []) {
        if (!url && filePath && !waiting.has(id)) dispatch(addPhotoToUpload(session.id, id, filePath));
      }
    }
    return unreadable;
  } finally {
    unsubscribe();
  }
}

export async function deleteBackup(userId: string, backupId: string): Promise<void> {
  // A backup lies in one of the two places.
  const ignore = (error: unknown) => log.info('Nothing deleted there', error);
  await db.remove(getLegacyList(userId), backupId).catch(ignore);
  await db.remove(getList(userId), backupId);
  await storage.remove(getPath(backupId)).catch(ignore);
}
