/*
 * Feeds actions to the real `topLevelReducer` and checks the settings directly or through their
 * selectors. Most tests fold actions over the shared `fresh` state; the one on the first day of
 * the week runs a store. Clock and locale come from `sources` and are replaced before each test,
 * so week numbers and time stamps are predictable. Many checks use `toBe`, because unchanged state
 * has to remain the same object.
 */
import { configureStore } from '@reduxjs/toolkit';
import { aSession } from '@/domain/session/aSession';
import { sources } from '@/domain/sources';
import { addBankrollTransaction, createBankroll, getBankrolls } from '../bankrolls';
import { createCasinoBalanceForVenue } from '../casino-balances';
import { topLevelReducer } from '../rootReducer';
import type { RootState, SettingsState } from '../types';
import {
  addFavoriteTool,
  addStreakSaver,
  blockUserId,
  getFavoriteTools,
  getSettingsForSync,
  getStreakSavers,
  getTimeFormat,
  getUsedStreakSavers,
  getWeekStreaks,
  getWeeksStartOnMonday,
  sendSettings,
  setAppLanguage,
  setDarkMode,
  setDiscreteMode,
  setFeatureOverride,
  setHandsPerHour,
  setHasSeenOnboarding,
  setNotepad,
  setTimeFormat,
  setWeekStreaks,
  setWeeksStartOnMonday,
  useStreakSaversForWeekNumbers as spendStreakSavers,
} from '.';

/**
 * Lets tests pass plain objects with extra fields where the reducer's own action type would refuse
 * them.
 */
type Action = Parameters<typeof topLevelReducer>[1] & Record<string, unknown>;

/**
 * Shared by the tests, so it holds only as long as reducers never change their input.
 */
const fresh = topLevelReducer(undefined, { type: 'START' });
/**
 * Applies the actions from left to right, each to the result of the one before. No middleware is
 * involved, so only plain actions work here.
 */
const reduce = (state: RootState, ...actions: object[]) =>
  actions.reduce<RootState>((tree, action) => topLevelReducer(tree, action as Action), state);
/**
 * Puts values into the record without any reducer, such as a null.
 */
const withSettings = (settings: Partial<SettingsState>): RootState => ({
  ...fresh,
  settings: { ...fresh.settings, ...settings },
});

/**
 * The replaced clock reads this variable at each call, so raising it within a test moves the time
 * for reducers and selectors alike.
 */
let now = 0;
beforeEach(() => {
  // Months count from 0, so 5 is June. The date is local time, like those of the sessions below.
  now = new Date(2024, 5, 12, 20).getTime(); // a Wednesday
  sources.now = () => now;
  sources.locale = () => 'de-DE';
});

test('a choice that travels notes the time, one of this device does not', () => {
  const { settings } = reduce(fresh, setDarkMode('dark'), setTimeFormat('24h'), setAppLanguage('fr'));
  expect(settings).toMatchObject({ darkMode: 'dark', timeFormat: '24h', appLanguage: 'fr' });
  // Setting the language leaves the stamp absent too, although the language is part of the sync
  // payload.
  expect(settings.settingsLastUpdatedAt).toBeUndefined();
  expect(reduce(fresh, sendSettings()).settings.settingsLastUpdatedAt).toBe(now);
  // A casino balance lies outside the settings but travels in their payload, so creating one has
  // to stamp them.
  expect(reduce(fresh, createCasinoBalanceForVenue('Aria', 'USD')).settings.settingsLastUpdatedAt).toBe(now);
});

test('what changes nothing keeps the record', () => {
  const noted = reduce(fresh, setNotepad('villain 3-bets'), addStreakSaver('one'));
  // With the clock moved on, a needless new stamp would show as a changed record.
  now += 1;
  // `toBe` on the whole tree: repeating the same text or the same saver id, or sending an unknown
  // action, must not copy even the root.
  expect(reduce(noted, setNotepad('villain 3-bets'), addStreakSaver('one'), { type: 'UNKNOWN' })).toBe(noted);
});

test('a wipe keeps who the device is; signing out keeps the choices and takes a new identity', () => {
  const used = reduce(
    fresh,
    setHasSeenOnboarding(true),
    setHandsPerHour(30),
    setFeatureOverride('chat', true),
    blockUserId('u1'),
    setWeekStreaks([5]),
  );
  const { deviceId, settingsId } = used.settings;
  const wiped = reduce(used, { type: 'RESET' }).settings;
  expect(wiped).toMatchObject({ deviceId, settingsId, hasSeenOnboarding: true, settingsLastUpdatedAt: now });
  // Removed rather than set to defaults, so the selectors supply them again: `getHandsPerHour`
  // would read 27, not 30.
  expect([wiped.handsPerHour, wiped.featureOverrides, wiped.weekStreaks]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(wiped.blockedUserIds).toEqual([]);

  // Starts from `used`, not from the wiped state, so the 30 hands per hour are still there to be
  // kept.
  const signedOut = reduce(used, { type: 'LOGOUT' }).settings;
  expect(signedOut).toMatchObject({
    deviceId,
    handsPerHour: 30,
    weekStreaks: [],
    initialStreaksCalculated: false,
  });
  expect(signedOut.settingsId).not.toBe(settingsId);
});

// Each row holds the stored choice, the locale and the expected answer. The null row shows that
// null doesn't fall back to the locale: "de-DE" alone would give true.
test.each([
  [undefined, 'de-DE', true],
  [undefined, 'en-US', false],
  [undefined, 'fr-CA', false],
  [null, 'de-DE', false],
  [true, 'en-US', true],
])('weeks start on Monday with the choice %s on a %s device: %s', (weeksStartOnMonday, locale, expected) => {
  sources.locale = () => locale;
  const state = withSettings({ weeksStartOnMonday });
  expect(getWeeksStartOnMonday(state)).toBe(expected);
  // The server gets the choice in force: a "no" never chosen would come back as one.
  expect(getSettingsForSync(state).weeksStartOnMonday).toBe(expected);
});

test('the clock reads 12 hours until the player chooses', () => {
  expect(getTimeFormat(fresh)).toBe('12h');
});

describe('streaks', () => {
  // Days below 1 roll back into May: day 0 is 31 May and day -5 is 26 May.
  const session = (day: number) => ({ start: new Date(2024, 5, day, 19).toISOString() });
  // Monday, 1 January 1970's week is 0: Monday, 10 June 2024 begins week 2841.
  const thisWeek = '2841';

  test('a session of this week counts when it is added, an older one only when imported', () => {
    const playing = reduce(fresh, { type: 'ADD_SESSION', session: session(10) });
    expect(playing.settings.weekStreaks).toEqual([thisWeek]);
    // 9 June is the Sunday before, which ends week 2840 when weeks start on Monday. The settings
    // must even stay the same object.
    expect(reduce(fresh, { type: 'ADD_SESSION', session: session(9) }).settings).toBe(fresh.settings);
    // The 9th and 8th both fall in week 2840 and the 12th in 2841, which is there already, so only
    // one week is new. Entries without a readable start are passed over.
    const sessions = [session(9), session(8), session(12), { start: 'unreadable' }, {}];
    const imported = reduce(playing, { type: 'ADD_SESSIONS', sessions });
    // New weeks are appended, so the stored list isn't sorted; `getWeekStreaks` does that for its
    // readers.
    expect(imported.settings.weekStreaks).toEqual([thisWeek, '2840']);
  });

  test('a backup brings the streak back that a wipe took', () => {
    const payload = { sessions: [session(10), session(9)], hands: [], players: [] };
    const restored = reduce(fresh, { type: 'RESET' }, { type: 'RESTORE_FROM_BACKUP', payload });
    expect(restored.settings.weekStreaks).toEqual([thisWeek, '2840']);
  });

  test('savers are spent in order, all or none', () => {
    const three = reduce(fresh, ...['a', 'b', 'c'].map(addStreakSaver), setWeekStreaks(['10', '9']));
    // Four weeks against three savers: nothing is spent, not even for the first three weeks.
    expect(reduce(three, spendStreakSavers(['5', '6', '7', '8'])).settings).toBe(three.settings);
    // Savers go in the order they were added to weeks in the order given: a covers 8, b covers 7,
    // and c is left.
    const bridged = reduce(three, spendStreakSavers(['8', '7']));
    expect(getStreakSavers(bridged)).toEqual([{ id: 'c' }]);
    expect(getUsedStreakSavers(bridged)).toEqual([
      { id: 'a', usedInWeek: '8' },
      { id: 'b', usedInWeek: '7' },
    ]);
    // Covered weeks join the stored ones. The selector compares numbers; as text, "10" would come
    // before "7".
    expect(getWeekStreaks(bridged)).toEqual([7, 8, 9, 10]);
  });

  test('another first day of the week counts the weeks anew, and those that savers cover stay', () => {
    const { dispatch, getState } = configureStore({ reducer: topLevelReducer });
    // Sunday, 26 May, and two Mondays
    const sessions = [session(-5), session(3), session(10)].map((fields, at) =>
      aSession({ id: `${at}`, ...fields }),
    );
    dispatch(setWeeksStartOnMonday(true));
    dispatch({ type: 'ADD_SESSIONS', sessions });
    dispatch(addStreakSaver('a'));
    // No session falls in week 2800, so it can only come from the saver.
    dispatch(spendStreakSavers(['2800']));
    // With weeks from Monday, 26 May is the last day of week 2838, while 3 and 10 June open 2840
    // and 2841.
    expect(getWeekStreaks(getState())).toEqual([2800, 2838, 2840, 2841]);
    dispatch(setWeeksStartOnMonday(false));
    // With weeks from Sunday, 26 May opens week 2839 instead. The Mondays keep their numbers, and
    // 2800 stays although no session would bring it back.
    expect(getWeekStreaks(getState())).toEqual([2800, 2839, 2840, 2841]);
  });
});

test('pinned tools stand once', () => {
  expect(getFavoriteTools(reduce(fresh, ...['faq', 'notepad', 'faq'].map(addFavoriteTool)))).toEqual([
    'faq',
    'notepad',
  ]);
});

describe('with the server', () => {
  // `read` is the state that the run was made from; comparing it with the current one tells what
  // changed in between. Null settings stand for an answer that brings none.
  const answer = (read: RootState, settings: object | null) => ({
    type: 'APPLY_SYNC_RESULT',
    input: { sessions: [], hands: [], players: [] },
    result: { sessions: [], hands: [], players: [], packages: [], settings, newLastSyncedAt: now },
    read,
  });
  // Shaped like an entry from the server, type name included. Fields in `rest` win over the
  // defaults.
  const bankroll = (id: string, rest = {}) => ({
    ...{ __typename: 'Bankroll', id, name: id, currency: 'EUR', initialAmount: 0 },
    ...{ isDefaultBankroll: id === 'home', transactions: [], ...rest },
  });

  test('the payload is the same object until something in it changes, and names no types', () => {
    // The cast lets a type name into the record that `StreakSaver` doesn't declare.
    const stored = withSettings({ streakSavers: [{ id: 'a', __typename: 'StreakSaver' } as never] });
    const payload = getSettingsForSync(stored);
    expect(payload).toMatchObject({ transactions: '[]', handsPerHour: 27, lastUpdatedAt: now });
    expect(payload.streakSavers).toEqual([{ id: 'a' }]);
    now += 1000;
    // A new root with the same slices hits the cache, so `lastUpdatedAt` also keeps its first
    // value although the clock has moved.
    expect(getSettingsForSync({ ...stored })).toBe(payload);
    expect(getSettingsForSync(reduce(stored, createBankroll('Online', 'EUR', 50)))).not.toBe(payload);
  });

  test('its settings replace the synced ones and leave the device its own', () => {
    const local = reduce(fresh, setDarkMode('dark'), setHandsPerHour(30), setDiscreteMode(true));
    now += 5000;
    const synced = reduce(
      local,
      answer(local, {
        settingsId: 'server',
        handsPerHour: null,
        transactions: '[]',
        discreteMode: false,
        bankrollsState: { selectedBankrollId: null, bankrolls: [bankroll('home')] },
      }),
    );
    // The null replaces the local 30 and is stored as it came, so the selector would read 27
    // again.
    expect(synced.settings).toMatchObject({ settingsId: 'server', handsPerHour: null, discreteMode: false });
    expect(synced.settings).toMatchObject({ darkMode: 'dark', settingsLastUpdatedAt: now });
    // The type name stays in the stored bankroll; it is removed only when the payload is built.
    expect(getBankrolls(synced)).toEqual([bankroll('home')]);
    expect(reduce(local, answer(local, null)).settings).toBe(local.settings);
  });

  test('what the player changes while it answers is kept and goes out with the next run', () => {
    const stored = reduce(
      fresh,
      createBankroll('Online', 'USD', 0, 'online'),
      createBankroll('Old', 'USD', 0, 'old'),
    );
    // Built before the clock moves, so its `newLastSyncedAt` lies 300 ms before the changes below.
    const run = answer(stored, {
      settingsId: 'server',
      handsPerHour: 25,
      notepad: 'from the tablet',
      bankrollsState: { bankrolls: [bankroll('home'), bankroll('online'), bankroll('old')] },
    });
    now += 300;
    const deposit = { type: 'DEPOSIT', id: 'd1', amount: 100, date: '2024-06-12T20:00:00Z' } as const;
    const changed = reduce(
      stored,
      setNotepad('typed meanwhile'),
      addBankrollTransaction('online', deposit),
      { type: 'DELETE_BANKROLL', bankrollId: 'old' },
      createBankroll('New', 'USD', 10, 'new'),
    );
    // The answer meets `changed`, while its `read` is still `stored`, which lacks those changes.
    const synced = reduce(changed, run);
    // Both texts of the notepad survive, the server's first. The hands per hour weren't touched
    // meanwhile, so the server's 25 is taken.
    expect(synced.settings).toMatchObject({ notepad: 'from the tablet\ntyped meanwhile', handsPerHour: 25 });
    // "old" stays deleted although the answer still lists it, "online" keeps its deposit, and
    // "new" stays although the server doesn't know it.
    expect(getBankrolls(synced).map(({ id, transactions }) => [id, transactions.length])).toEqual([
      ['home', 0],
      ['online', 1],
      ['new', 0],
    ]);
    // Were the stamp not later than the last sync, the merged settings would look as if the server
    // had them already.
    expect(getSettingsForSync(synced).lastUpdatedAt).toBeGreaterThan(synced.sync.lastSyncedAt);
  });
});
