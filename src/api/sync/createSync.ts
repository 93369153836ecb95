import { Mutex } from 'async-mutex';
import { sources } from '@/domain/sources';
import { log } from '@/platform/log';
import { forgetAccount, setOwner } from '@/state/accountLists';
import type { SyncResult } from '@/state/actions';
import { moveBookingsSince } from '@/state/casino-balances';
import {
  getAppliedAt,
  getLastSyncedAt,
  getSince,
  getSyncedUid,
  runMigrations,
  setIsSyncing,
} from '@/state/device';
import { withSlices } from '@/state/migrations/steps';
import { updateFollowersSince } from '@/state/packages';
import { applySyncResult } from '@/state/sessions';
import type { AppDispatch, RootState } from '@/state/types';
import type { SyncInput, SyncMutation } from '../operations';
import { toSyncResult } from './answer';
import { type Changes, getChanges, hasMore, hasSame, isEmpty, toSyncInput } from './input';
import { createLeftBehind, type Files } from './leftBehind';

interface SyncOptions {
  /** Asks the server for nothing when there is nothing to tell it. */
  onlyIfLocalUpdates?: boolean;
  /** Doesn't wait when another run has just ended. */
  atOnce?: boolean;
}

interface Options {
  store: { getState(): RootState; dispatch: AppDispatch };
  /** The account that requests are made for. */
  getUid: () => string | undefined;
  /** `appliedAt` is the last run whose answer the device has applied: an input that asks for everything doesn't tell. */
  send: (input: SyncInput, appliedAt: number) => Promise<SyncMutation['sync'] | undefined>;
  files: Files;
}

/** The least time between the end of one run and the next. */
const PAUSE = 1000;
const DEBOUNCE = 200;
/** A failed run is tried again after this, then after twice as long, and so on. */
const FIRST_RETRY = 30_000;
const LAST_RETRY = 60 * 60 * 1000;
/** How long signing out waits for the last run. */
const LAST_RUN = 10_000;

/** Whether the answer is still for these records. The settings' id is another once their account has left. */
const isSameTree = (one: RootState, other: RootState) =>
  one.settings.settingsId === other.settings.settingsId &&
  one.sync.resetAt === other.sync.resetAt &&
  one.sync.restoredAt === other.sync.restoredAt;

type Counted = Record<'sessions' | 'hands' | 'players' | 'packages', unknown[]> & { settings?: unknown };
const count = ({ sessions, hands, players, packages, settings }: Counted) => ({
  sessions: sessions.length,
  hands: hands.length,
  players: players.length,
  packages: packages.length,
  settings: Boolean(settings),
});

/**
 * Keeps the records of this device in step with the server, and so with the player's other devices. That is two matters:
 * whose the records are while accounts come and go, and when a run starts. Tests run it against the local server:
 * `server/test/devices-in-step.test.ts`.
 */
export function createSync({ store, getUid, send, files }: Options) {
  const { dispatch, getState } = store;
  const mutex = new Mutex();
  const leaving = new Mutex();
  const leftBehind = createLeftBehind(files);

  /** The request that is on its way, with the records of then. */
  let request: { state: RootState; abandon: () => void } | undefined;

  /** A run may outlast the account that it began for. */
  function sendFor(uid: string, input: SyncInput, appliedAt = 0) {
    if (getUid() !== uid) throw new Error('Somebody else has signed in');
    const abandoned = new Promise<never>((_, fail) => {
      request = { state: getState(), abandon: () => fail(new Error('Its account has left')) };
    });
    return Promise.race([send(input, appliedAt), abandoned]).finally(() => {
      request = undefined;
    });
  }

  const findChanges = () => getChanges(getState());

  const used = new Set<number>();
  /** No two runs have the same: by it the server knows a request that arrives twice. */
  function takeTime(): number {
    let time = sources.now();
    while (used.has(time)) time++;
    used.add(time);
    return time;
  }

  // Whose the records are

  /** What the account has not sent waits in its file, then nothing of it stays on the device. */
  const putAway = (uid: string): Promise<void> =>
    leaving.runExclusive(async () => {
      if (getSyncedUid(getState()) !== uid) return;
      let kept: Changes;
      do {
        kept = findChanges();
        if (!isEmpty(kept)) {
          const state = getState();
          const times = { lastSyncedAt: getSince(state), now: takeTime() };
          await leftBehind.keep(uid, toSyncInput(kept, times), getAppliedAt(state));
        }
      } while (hasMore(findChanges(), kept));
      dispatch(forgetAccount());
    });

  /**
   * The records are whose sign-in finds them. Those of somebody whose sign-in ended from outside wait for them in
   * their file.
   */
  async function claimRecords(): Promise<void> {
    const uid = getUid();
    const owner = getSyncedUid(getState());
    if (!uid || owner === uid) return;
    if (!owner) return void dispatch(setOwner(uid));
    await putAway(owner);
    return claimRecords();
  }

  /** For whoever has just signed in. They don't wait for what a slow server still owes to the last account. */
  async function welcome(): Promise<void> {
    await claimRecords();
    if (!request || isSameTree(request.state, getState())) return;
    request.abandon();
    debouncedSync();
  }

  /**
   * Before signing out: sends what the server lacks, keeps what it can't take now, and takes all that is the
   * account's off the device.
   */
  async function handOver(): Promise<void> {
    if (getUid()) {
      await claimRecords();
      await new Promise<void>((done) => {
        const timer = setTimeout(done, LAST_RUN);
        void runInTurn({ onlyIfLocalUpdates: true }, true).then(() => {
          clearTimeout(timer);
          done();
        });
      });
    }
    const owner = getSyncedUid(getState());
    if (owner) await putAway(owner);
  }

  /** The account is gone, and with it what it had not sent. */
  async function forget(uid: string): Promise<void> {
    dispatch(forgetAccount({ deletedUid: uid }));
    await leftBehind.drop(uid);
  }

  // When a run starts, and is tried again

  /** Answers the changes that it read, if it got that far. */
  async function run(options: SyncOptions, isLast: boolean): Promise<Changes | undefined> {
    const uid = getUid();
    if (!uid) {
      log.info('Sync with server blocked, no access token');
      return;
    }
    dispatch(setIsSyncing(true));
    let changes: Changes | undefined;
    try {
      await claimRecords();
      const elapsed = sources.now() - getLastSyncedAt(getState());
      if (elapsed >= 0 && elapsed < PAUSE && !isLast && !options.atOnce) {
        runLater(options, PAUSE - elapsed);
        return;
      }
      const refused = await leftBehind.send(uid, (input, appliedAt) => sendFor(uid, input, appliedAt));
      const read = getState();
      changes = getChanges(read);
      if (options.onlyIfLocalUpdates && isEmpty(changes)) {
        log.info('Sync was requested to run with updates only, but no updates were found. Aborting.');
        return changes;
      }
      log.info('Syncing with updates for', count(changes));
      const now = takeTime();
      const input = toSyncInput(changes, { lastSyncedAt: getSince(read), now });
      const result = await sendFor(uid, input, getAppliedAt(read));
      retryAfter = FIRST_RETRY;
      forgetPlan();
      if (result && isSameTree(read, getState())) {
        log.info('Sync returned', count(result), `after ${sources.now() - now} ms`);
        applyAnswer(input, toSyncResult(result), read, uid);
      }
      await leftBehind.setAside(uid, refused);
    } catch (error) {
      log.warn('Sync failed', error);
      if (!isLast) runLater({ onlyIfLocalUpdates: true }, retryAfter);
      retryAfter = Math.min(2 * retryAfter, LAST_RETRY);
    }
    return changes;
  }

  function applyAnswer(input: SyncInput, result: SyncResult, read: RootState, uid: string) {
    const before = getState();
    dispatch(applySyncResult(input, result, read, uid));
    dispatch(updateFollowersSince(read, before));
    // Most answers bring nothing. What follows looks through all records, which takes a phone long.
    const { sync, ...slices } = getState();
    if (withSlices(before, slices) === before) return;
    dispatch(moveBookingsSince(before, result.sessions));
    dispatch(runMigrations());
  }

  const runInTurn = (options: SyncOptions, isLast = false) =>
    mutex.runExclusive(async () => {
      try {
        return await run(options, isLast);
      } catch (error) {
        log.error('Sync failed', error);
      } finally {
        dispatch(setIsSyncing(false));
      }
    });

  /** What changed while it ran is sent by another run. */
  async function runAndFollowUp(options: SyncOptions): Promise<Changes | undefined> {
    const changes = await runInTurn(options);
    if (changes && hasMore(findChanges(), changes)) runLater({ onlyIfLocalUpdates: true }, PAUSE);
    return changes;
  }

  /** Never fails. */
  const syncWithServer = async (options: SyncOptions = {}): Promise<void> =>
    void (await runAndFollowUp(options));

  /** For requests about records that may have changed a moment ago. Fails while the server lacks any of them. */
  async function sendChanges(): Promise<void> {
    const changes = await runAndFollowUp({ onlyIfLocalUpdates: true, atOnce: true });
    if (!changes || hasSame(findChanges(), changes)) throw new Error('The changes could not be sent.');
  }

  let retryAfter = FIRST_RETRY;
  let planned: { at: number; timer: ReturnType<typeof setTimeout>; isFull: boolean } | undefined;

  function forgetPlan() {
    clearTimeout(planned?.timer);
    planned = undefined;
  }

  /** One run for all who ask meanwhile: as soon as any of them wants it, and a full one if any wants that. */
  function runLater({ onlyIfLocalUpdates = false }: SyncOptions, delay: number) {
    const at = Math.min(Date.now() + delay, planned?.at ?? Number.POSITIVE_INFINITY);
    const isFull = !onlyIfLocalUpdates || Boolean(planned?.isFull);
    forgetPlan();
    const start = () => {
      planned = undefined;
      void syncWithServer({ onlyIfLocalUpdates: !isFull });
    };
    planned = { at, isFull, timer: setTimeout(start, at - Date.now()) };
  }

  /** For a run that is under way since before the network was back: should it fail, the next one is near. */
  function retrySoon(): void {
    retryAfter = FIRST_RETRY;
  }

  let debounce: ReturnType<typeof setTimeout>;

  /** For bursts of calls: runs once after the last, with its options. */
  function debouncedSync(options?: SyncOptions): void {
    clearTimeout(debounce);
    debounce = setTimeout(() => void syncWithServer(options), DEBOUNCE);
  }

  return {
    syncWithServer,
    sendChanges,
    debouncedSync,
    retrySoon,
    welcome,
    handOver,
    forget,
    isBusy: () => mutex.isLocked(),
  };
}
