import { compressToUTF16, decompressFromUTF16 } from 'lz-string';
import { login } from '@/api/account';
import { aHand } from '@/domain/hand/aHand';
import { getProfit } from '@/domain/session';
import { anExpense, aSession } from '@/domain/session/aSession';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { createPackage, createPackageTournamentFromFormInput, createStaker } from '@/domain/staking';
import { documents, files, storage } from '@/platform/cloud/double';
import { accounts, auth } from '@/platform/identity/double';
import { remoteValues } from '@/platform/remote-config/double';
import { forgetAccount, setOwner } from '@/state/accountLists';
import {
  addBankrollTransaction,
  createBankroll,
  createBankrollDepositTransaction,
  deleteBankrollTransaction,
  editBankroll,
  getBankrollBalances,
  getDefaultBankroll,
  setDefaultBankroll,
} from '@/state/bankrolls';
import { createCasinoBalanceForVenue } from '@/state/casino-balances';
import { getPhotosWaitingForUpload, runMigrations, setLastSyncedAt } from '@/state/device';
import { getFigures } from '@/state/figures';
import { createHandRange, deleteHandRange, getHandRanges, updateHandRange } from '@/state/hand-ranges';
import { getHands, getHandsRaw } from '@/state/hands';
import { changePackage, savePackage } from '@/state/packages';
import { getPlayers, updatePlayer } from '@/state/players';
import { isVisible } from '@/state/records';
import { getSessions } from '@/state/sessions';
import { getNotepad, setNotepad } from '@/state/settings';
import { store } from '@/state/store';
import {
  type BackupEntry,
  createBackup,
  createRestoreActionForBackup,
  deleteBackup,
  getBackups,
  getLastBackup,
  getRestoreStateFromBackupId,
  legacy_getRestoreStateFromBackupId,
  restoreBackup,
  type StoredBackup,
  shouldCreateAutomaticBackup,
} from '.';

const NOW = Date.parse('2024-12-17T18:02:31.900Z');
const DAY = 24 * 60 * 60 * 1000;

const hold = (records: { sessions?: Session[]; hands?: object[]; players?: object[] }) =>
  store.dispatch({
    type: 'RESTORE_FROM_BACKUP',
    payload: { sessions: [], hands: [], players: [], ...records },
  } as never);

/** What the player sees, without the stamps of the sync. */
const getIds = () => {
  const state = store.getState();
  return [getSessions(state), getHands(state), getPlayers(state)].map((list) => list.map(({ id }) => id));
};

beforeEach(() => {
  sources.now = () => NOW;
  documents.clear();
  files.clear();
  store.dispatch(forgetAccount());
  store.dispatch({ type: 'RESET' });
});

const photo = { id: 'seat', uri: 'https://seat', filePath: '/seat.jpg' };
const game = aSession({ id: 'game', tableSize: 9, photos: [photo], note: 'Aña’s 🂡' });
const hand = aHand({ id: 'hand', timestamp: 1 });
const ann = { id: 'ann', name: 'Ann', avatar: '4', note: 'folds', tags: [], hands: ['hand'] };

test('what was deleted, changed and added since a backup is undone by it', async () => {
  hold({ sessions: [game], hands: [hand], players: [ann] });
  await createBackup({ userId: 'me', automaticBackup: false });
  const [entry] = await getBackups('me');
  expect(entry).toEqual({
    id: 'me-2024-12-17T18:02:31.900Z',
    data: {
      id: 'me-2024-12-17T18:02:31.900Z',
      timestamp: new Date('2024-12-17T18:02:31Z'),
      sessions: 1,
      players: 1,
      hands: 1,
      isAutomaticBackup: false,
      md5: expect.stringMatching(/^[0-9a-f]{32}$/),
    },
  });

  hold({ sessions: [aSession({ id: 'later' })], players: [{ ...ann, note: 'raises' }] });
  store.dispatch(createRestoreActionForBackup(await getRestoreStateFromBackupId(entry!.id)));
  expect(getIds()).toEqual([['game'], ['hand'], ['ann']]);
  const [restored] = getSessions(store.getState());
  expect(restored).toMatchObject({ note: game.note, photos: [{ id: 'seat', uri: 'https://seat' }] });
  expect(restored!.photos![0]).not.toHaveProperty('filePath');
  expect(getPlayers(store.getState())[0]!.note).toBe('folds');

  await deleteBackup('me', entry!.id);
  expect([documents.size, files.size]).toEqual([0, 0]);
});

test('the file is what the library would write, however many records there are', async () => {
  const sessions = Array.from({ length: 300 }, (_, at) =>
    aSession({ id: `${at}`, note: `Nº ${at * at} 日` }),
  );
  hold({ sessions });
  await createBackup({ userId: 'me', automaticBackup: true });
  const [packed] = files.values();
  const text = decompressFromUTF16(packed!);
  const state = store.getState();
  expect(JSON.parse(text)).toEqual({
    id: 'me-2024-12-17T18:02:31.900Z',
    sessions: getSessions(state),
    players: [],
    hands: [],
    isAutomaticBackup: true,
  });
  expect(packed).toBe(compressToUTF16(text));
});

test('a backup whose file could not be stored is never listed', async () => {
  hold({ sessions: [game] });
  const upload = jest.spyOn(storage, 'upload').mockRejectedValueOnce(new Error('No network'));
  await expect(createBackup({ userId: 'me', automaticBackup: false })).rejects.toThrow('No network');
  expect(await getBackups('me')).toEqual([]);
  upload.mockRestore();
});

describe('restoring loses nothing', () => {
  const restore = (backup: StoredBackup) => store.dispatch(createRestoreActionForBackup(backup));

  test('that the backup has, but that can’t be read from it, or that it knows nothing of', () => {
    hold({ sessions: [game, aSession({ id: 'newer' })], hands: [hand], players: [ann] });
    restore({ sessions: [{ id: 'game', breaks: 5 }, { id: 'unknown' }, null, aSession({ id: 'other' })] });
    expect(getIds()).toEqual([['game', 'other'], ['hand'], ['ann']]);
    expect(getSessions(store.getState())[0]!.note).toBe(game.note);
  });

  test('of a picture that had no address yet', () => {
    const seat = { id: 'seat', filePath: '/seat.jpg' };
    const ticket = { id: 'ticket', filePath: '/ticket.jpg' };
    hold({
      sessions: [{ ...game, photos: [seat], documentScanUrls: [{ ...ticket, url: 'https://ticket' }] }],
    });
    restore({ sessions: [{ ...game, photos: [{ id: 'seat' }], documentScanUrls: [ticket] }] });
    expect(getSessions(store.getState())[0]).toMatchObject({
      photos: [seat],
      documentScanUrls: [{ ...ticket, url: 'https://ticket' }],
    });
  });

  test('that the player left incomplete', () => {
    const bare = aSession({ id: 'bare', stake: '', location: '', tableSize: undefined });
    restore({ sessions: [bare], players: [{ ...ann, name: '' }] });
    expect(getIds()).toEqual([['bare'], [], ['ann']]);
    expect(getPlayers(store.getState())[0]).toMatchObject({ name: 'Player', note: 'folds' });
  });

  test('of the money in sessions of any age', () => {
    const old = {
      ...aSession({ end: '2024-06-01T22:00:00Z', tableSize: 9, expenses: [anExpense(100)] }),
      limit: 'No Limit',
      table: '6-max',
      location: 'Aria',
      cashout: 250,
    };
    restore({
      sessions: [undefined, 2, 3].flatMap((version) => [
        { ...old, version, id: `cash ${version}` },
        { ...old, version, id: `tournament ${version}`, type: 'Tournament' },
      ]),
    });
    expect(getSessions(store.getState()).map((session) => getProfit(session, false, [] as never))).toEqual(
      Array(6).fill(150),
    );
  });

  test.each([
    ['a file that is cut off', () => getRestoreStateFromBackupId('me-1')],
    ['a file that is gone', () => getRestoreStateFromBackupId('me-2')],
    ['an empty document', () => legacy_getRestoreStateFromBackupId('me', 'old')],
  ])('to %s', async (_, read) => {
    files.set('backups/me-1.lz', compressToUTF16('{"sessions":[]}').slice(0, 4));
    await expect(read()).rejects.toThrow();
  });
});

test('a hand that lost its history is kept, though nobody sees it', async () => {
  hold({ hands: [hand, { ...hand, id: 'broken', history: undefined }] });
  await createBackup({ userId: 'me', automaticBackup: false });
  hold({});
  const [entry] = await getBackups('me');
  store.dispatch(createRestoreActionForBackup(await getRestoreStateFromBackupId(entry!.id)));
  expect(getIds()[1]).toEqual(['hand']);
  expect(getHandsRaw(store.getState()).filter(isVisible)).toHaveLength(2);
});

test('a session comes back to those who stake it now', () => {
  const staker = (userId: string) =>
    createStaker({ id: userId, userId, name: userId, percentageBought: 0.1 });
  const pkg = createPackage({ name: 'Summer', currency: 'USD', type: 'SIMPLE', maxPercentageSold: 1 });
  store.dispatch(savePackage({ ...pkg, stakers: [staker('bob')] }));
  store.dispatch(changePackage(pkg.id, (now) => ({ ...now, stakers: [staker('cleo')] })));
  const played = { ...game, packageId: pkg.id, public: true, followerWhitelist: ['bob', 'dan'] };
  const { payload } = createRestoreActionForBackup({ sessions: [played] });
  expect(payload.sessions[0]?.followerWhitelist).toEqual(['dan', 'cleo']);
});

test('backups of the first kind are listed and read too', async () => {
  documents.set('users/me/backups-metadata/old', { timestamp: '2019-01-01T00:00:00Z', sessions: 1 });
  documents.set('users/me/backups/old', { state: compressToUTF16(JSON.stringify({ sessions: [game] })) });
  expect(await getLastBackup('me')).toMatchObject({ id: 'old', data: { sessions: 1 } });
  expect((await legacy_getRestoreStateFromBackupId('me', 'old')).sessions).toHaveLength(1);
  await deleteBackup('me', 'old');
  expect(documents.size).toBe(0);
});

describe('a backup comes back', () => {
  beforeEach(async () => {
    accounts.set('ann@example.org', 'secret');
    const { uid } = await login('ann@example.org', 'secret');
    store.dispatch(setOwner(uid));
    store.dispatch(setLastSyncedAt(1));
    hold({ sessions: [game] });
    await createBackup({ userId: uid, automaticBackup: false });
    hold({ sessions: [aSession({ id: 'later' })] });
  });
  // No other device can be heard here.
  const sure = async () => true;
  const restoreLast = async (isSure = sure) => {
    const { uid } = auth.getState().user!;
    return restoreBackup(uid, (await getLastBackup(uid))!, isSure);
  };

  test('with the packages that its sessions were played for, as long as these are gone', async () => {
    const main = createPackageTournamentFromFormInput({
      buyinInCents: 100_00,
      nbOfBullets: 1,
      currency: 'USD',
    });
    const pkg = {
      ...createPackage({ name: 'Summer', currency: 'USD', type: 'SIMPLE', maxPercentageSold: 1 }),
      tournaments: [main],
      stakers: [createStaker({ name: 'Bob', percentageBought: 0.25 })],
    };
    store.dispatch(savePackage(pkg));
    hold({
      sessions: [{ ...game, expenses: [anExpense(100)], packageId: pkg.id, packageTournamentId: main.id }],
    });
    const { uid } = auth.getState().user!;
    await createBackup({ userId: uid, automaticBackup: false });
    store.dispatch({ type: 'RESET' });
    store.dispatch(setLastSyncedAt(1));
    const profit = () => {
      const [session] = getSessions(store.getState());
      return session && getFigures(store.getState()).getProfit(session);
    };
    expect(profit()).toBeUndefined();
    await restoreBackup(uid, (await getBackups(uid))[0]!, sure);
    expect(profit()).toBe(-75);

    store.dispatch(changePackage(pkg.id, (now) => ({ ...now, stakers: [] })));
    await restoreBackup(uid, (await getBackups(uid))[0]!, sure);
    expect(profit()).toBe(-100);
  });

  test('with all the money, the notes and the hand ranges, also after a reset', async () => {
    const { dispatch, getState } = store;
    const look = () => {
      const state = getState();
      const { bankrolls, casinoBalances, handRanges } = state;
      const places = getSessions(state).map(({ id, bankrollId }) => [id, bankrollId]);
      return [
        bankrolls,
        casinoBalances,
        handRanges,
        places,
        [...getBankrollBalances(state)],
        getNotepad(state),
      ];
    };
    const main = getDefaultBankroll(getState()).id;
    const deposit = createBankrollDepositTransaction(1000, '2024-01-01T00:00:00Z');
    dispatch(addBankrollTransaction(main, deposit));
    dispatch(createBankroll('London', 'GBP', 500, 'london'));
    dispatch(setDefaultBankroll('london'));
    hold({ sessions: [{ ...game, bankrollId: main, expenses: [anExpense(100)] }] });
    dispatch(createCasinoBalanceForVenue('Aria', 'USD'));
    dispatch(updateHandRange('Tight', [], 'SyGnQX2vC'));
    dispatch(createHandRange('Loose', [], 'loose'));
    dispatch(setNotepad('Seat 7'));
    dispatch(runMigrations());
    const before = look();
    expect(getBankrollBalances(getState()).get(main)).toBe(900);
    const { uid } = auth.getState().user!;
    await createBackup({ userId: uid, automaticBackup: false });
    const [entry] = await getBackups(uid);

    dispatch({ type: 'RESET' });
    dispatch(setLastSyncedAt(1));
    await restoreBackup(uid, entry!, sure);
    expect(look()).toEqual(before);

    // What is still there stays as it is now.
    dispatch(deleteHandRange('loose'));
    dispatch(setNotepad('Seat 8'));
    dispatch(editBankroll('london', { initialAmount: 700 }));
    await restoreBackup(uid, entry!, sure);
    expect(getHandRanges(getState()).map(({ title }) => title)).toEqual(['Tight', 'Loose']);
    expect([getNotepad(getState()), getBankrollBalances(getState()).get('london')]).toEqual(['Seat 8', 700]);
  });

  test('with papers that had no address yet, which go up once more', async () => {
    const { uid } = auth.getState().user!;
    hold({ sessions: [{ ...game, documentScanUrls: [{ id: 'ticket', filePath: '/ticket.jpg' }] }] });
    await createBackup({ userId: uid, automaticBackup: false });
    const [entry] = await getBackups(uid);
    hold({});
    await restoreBackup(uid, entry!, sure);
    await restoreBackup(uid, entry!, sure);
    const waiting = { id: 'ticket', sessionId: 'game', filePath: '/ticket.jpg' };
    expect(getPhotosWaitingForUpload(store.getState())).toEqual([waiting]);
  });

  test('with word of what it could not give back', async () => {
    const [path, packed] = [...files][0]!;
    const content = JSON.parse(decompressFromUTF16(packed));
    files.set(path, compressToUTF16(JSON.stringify({ ...content, players: [null, ann, { id: 'bob' }] })));
    expect([await restoreLast(), getIds()]).toEqual([1, [['game'], [], ['ann', 'bob']]]);
  });

  test('only if the player wants it without the latest changes of other devices', async () => {
    // Also where the clock was set back since the last sync.
    store.dispatch(setLastSyncedAt(NOW + DAY));
    expect(await restoreLast(async () => false)).toBeUndefined();
    expect(getIds()[0]).toEqual(['later']);
    await restoreLast();
    expect(getIds()[0]).toEqual(['game']);
  });

  test.each([
    ['has signed out', async () => auth.signOut()],
    [
      'has signed out and in again',
      async () => {
        await auth.signOut();
        await login('ann@example.org', 'secret');
      },
    ],
    ['is signing out, and the records have gone', async () => store.dispatch(forgetAccount())],
  ])('not when the player %s meanwhile', async (_, leave) => {
    const download = jest.spyOn(storage, 'download').mockImplementationOnce(async (path) => {
      await leave();
      return files.get(path)!;
    });
    expect(await restoreLast()).toBeUndefined();
    expect(getIds()[0]).not.toContain('game');
    download.mockRestore();
  });
});

describe('an automatic backup is due', () => {
  const madeAgo = (days: number, md5?: string) =>
    ({ id: 'last', data: { timestamp: new Date(NOW - days * DAY), md5 } }) as BackupEntry;

  test.each([
    ['where there is none yet', undefined, undefined, true],
    ['not before a week has passed', '', 6.99, false],
    ['after a week', 'not a number', 7.01, true],
    ['not sooner than the makers want', '10', 9.9, false],
    ['as soon as the makers want', '2', 2.1, true],
  ])('%s', async (_, interval, days, isDue) => {
    hold({ sessions: [game] });
    remoteValues.auto_backup_interval_in_days = interval ?? '';
    expect(await shouldCreateAutomaticBackup(days === undefined ? undefined : madeAgo(days))).toBe(isDue);
    delete remoteValues.auto_backup_interval_in_days;
  });

  test('only when there is something new to keep', async () => {
    store.dispatch(createBankroll('London', 'GBP', 500));
    expect(await shouldCreateAutomaticBackup(undefined)).toBe(false);
    hold({ sessions: [game], players: [ann] });
    await createBackup({ userId: 'me', automaticBackup: true });
    const { md5 } = (await getLastBackup('me'))!.data;
    hold({ sessions: [{ ...game, photos: [{ ...photo, filePath: '/moved.jpg' }] }], players: [ann] });
    expect(await shouldCreateAutomaticBackup(madeAgo(8, md5))).toBe(false);
    const { id } = getDefaultBankroll(store.getState());
    const deposit = createBankrollDepositTransaction(50, '2024-01-01T00:00:00Z');
    store.dispatch(addBankrollTransaction(id, deposit));
    expect(await shouldCreateAutomaticBackup(madeAgo(8, md5))).toBe(true);
    store.dispatch(deleteBankrollTransaction(id, deposit.id));
    expect(await shouldCreateAutomaticBackup(madeAgo(8, md5))).toBe(false);
    store.dispatch(updatePlayer('ann', 'Anna', '4'));
    expect(await shouldCreateAutomaticBackup(madeAgo(8, md5))).toBe(true);
  });
});
