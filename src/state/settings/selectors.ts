/*
 * Reads the settings out of the root state and supplies what is missing there, so defaults live in
 * these readers and not in the stored record. Plain readers return the stored value or a constant
 * fallback. Derived lists and the sync payload go through `createSelector`, so they are computed
 * again only when a slice they read is replaced, which requires reducers to return new objects on
 * change and the same ones otherwise. The payload joins the settings with three other slices and
 * passes through `withoutTypeNames` last; a missing time stamp takes the clock of that computation
 * and keeps it while the payload is cached.
 */
import { createSelector } from '@reduxjs/toolkit';
import { distinct } from '@/domain/lists';
import { sources } from '@/domain/sources';
import type { RootState, SettingsState } from '../types';
import type { SyncedKey } from './actions';

/**
 * Hands out the slice itself, not a copy. The memoised selectors below take it as input, so a
 * change to one setting makes all of them compute again.
 */
export const getSettingsState = (state: RootState): SettingsState => state.settings;

/** What is stored under a key, and what null or nothing there means. */
const setting =
  <Key extends keyof SettingsState>(key: Key, whenAbsent: NonNullable<SettingsState[Key]>) =>
  (state: RootState): NonNullable<SettingsState[Key]> =>
    state.settings[key] ?? whenAbsent;

/**
 * `??` replaces only null and undefined, so the flags with a false default read the same whether
 * never stored, stored as null or switched off.
 */
export const isDevModeEnabled = setting('devMode', false);
export const isAutomaticBackupsEnabled = setting('automaticBackupsEnabled', false);
export const hasSeenOnboarding = setting('hasSeenOnboarding', false);
export const hasSeenCurrencyNoticeInStats = setting('hasSeenCurrencyNoticeInStats', false);
export const getDiscreteMode = setting('discreteMode', false);
export const getIncludeExpenses = setting('includeExpenses', false);
export const getHasSentFirstBootEvent = setting('hasSentFirstBootEvent', false);
export const getEnableCalendarSync = setting('enableCalendarSync', false);
export const getHasSeenFeedOnboarding = setting('hasSeenFeedOnboarding', false);
export const getDisableSessionLiveOrPastDialog = setting('disableSessionLiveOrPastDialog', false);
export const getHideHomeScreenUpcoming = setting('hideHomeScreenUpcoming', false);
export const getHideHomeScreenTools = setting('hideHomeScreenTools', false);
export const getHideHomeScreenHandReplayer = setting('hideHomeScreenHandReplayer', false);
export const getHideHomeScreenStakingSelling = setting('hideHomeScreenStakingSelling', false);
export const getHideHomeScreenStakingBought = setting('hideHomeScreenStakingBought', false);
export const getHidePastFestivals = setting('hidePastFestivals', false);
export const getHideLongPressPlayerFold = setting('hideLongPressPlayerFold', false);
export const getHideButtonDragTip = setting('hideButtonDragTip', false);
export const getHideShareTip = setting('hideShareTip', false);
/**
 * These are on until switched off. A stored false survives because `??` doesn't treat it as
 * absent; with `||` the player could never turn them off.
 */
export const getEnableMultiTable = setting('enableMultiTable', true);
export const getEnableWeeklyNudgeNotifications = setting('enableWeeklyNudgeNotifications', true);
export const getShowOnlyVpipHandsForPlayer = setting('showOnlyVpipHandsForPlayer', true);
export const getEnableStreaks = setting('enableStreaks', true);
/**
 * The fallback serves readers in the app only. The sync payload takes `appLanguage` as stored, so
 * there it stays undefined until a language is set.
 */
export const getAppLanguage = setting('appLanguage', 'en');
export const getTimeFormat = setting('timeFormat', '12h');
export const getDarkMode = setting('darkMode', 'light');
export const getSelectedCalendarTab = setting('selectedCalendarTab', 'calendar');
export const getSelectedStatsTab = setting('selectedStatsTab', 'general');
export const getSelectedSocialTab = setting('selectedSocialTab', 'explore');
export const getScheduleViewType = setting('scheduleViewType', 'list');
export const getCalendarViewType = setting('calendarViewType', 'list');
export const getNotepad = setting('notepad', '');
/**
 * `getSettingsForSync` repeats the 27, and the two must stay equal, or the server would get
 * another rate than the app shows. A stored 0 is kept as 0.
 */
export const getHandsPerHour = setting('handsPerHour', 27);
export const getInitialBankroll = setting('initialBankroll', 0);
// The defaults below are one object each, so that their readers don't redraw for nothing.
export const getBankrollTransactions = setting('transactions', []);
/**
 * Without a stored list, callers all get the same array, so none of them may change it in place.
 */
export const getBlockedUserIds = setting('blockedUserIds', []);
export const getFeatureOverrides = setting('featureOverrides', {});
export const getYourScheduleFilters = setting('yourScheduleFilters', {});

/**
 * Until an epoch is stored, the answer is the current time and moves on with every call.
 */
export const getInstallEpoch = (state: RootState): number => state.settings.installEpoch ?? sources.now();
/**
 * Has no fallback: callers must handle null and undefined themselves.
 */
export const getBankrollCurrency = (state: RootState) => state.settings.bankrollCurrency;
export const getDeviceId = (state: RootState): string => state.settings.deviceId;
export const getApolloUrlOverride = (state: RootState) => state.settings.apolloUrlOverride;
export const getFeedbackSectionAnswer = (state: RootState) => state.settings.feedbackSectionAnswer;

/** Until the player chooses, weeks start as they do where the device is set up: on Sunday in the US and Canada. */
export function getWeeksStartOnMondayFromSettings({ weeksStartOnMonday }: SettingsState): boolean {
  // Only undefined asks the locale: "de-DE" gives true, "en-US" and "fr-CA" give false. A stored
  // null counts as a choice and becomes false, so weeks then start on Sunday even on a "de-DE"
  // device. The pattern is case-sensitive, so the language in "ca-ES" isn't taken for Canada.
  return weeksStartOnMonday === undefined ? !/US|CA/.test(sources.locale()) : Boolean(weeksStartOnMonday);
}
/**
 * The function above takes the slice alone because `getSettingsForSync` calls it where it has no
 * root state at hand.
 */
export const getWeeksStartOnMonday = (state: RootState): boolean =>
  getWeeksStartOnMondayFromSettings(state.settings);

/** The weeks that count for the streak, oldest first. */
export const getWeekStreaks = createSelector([getSettingsState], ({ weekStreaks }) =>
  (weekStreaks ?? []).map(Number).sort((a, b) => a - b),
);
/**
 * The loose comparison covers both undefined and null, so a saver without the field and one with
 * an explicit null both count as unspent. Stored order is kept.
 */
export const getStreakSavers = createSelector([getSettingsState], ({ streakSavers }) =>
  (streakSavers ?? []).filter(({ usedInWeek }) => usedInWeek == null),
);
/**
 * The exact complement of `getStreakSavers`: a saver is in one of the two lists and never in both.
 */
export const getUsedStreakSavers = createSelector([getSettingsState], ({ streakSavers }) =>
  (streakSavers ?? []).filter(({ usedInWeek }) => usedInWeek != null),
);
export const getFavoriteTools = createSelector([getSettingsState], ({ favoriteTools }) =>
  distinct(favoriteTools ?? []),
);

/** The settings as the server keeps them, with all that travels inside them. Its identity tells of a change. */
export const getSettingsForSync = createSelector(
  [
    getSettingsState,
    (state: RootState) => state.bankrolls,
    (state: RootState) => state.casinoBalances,
    (state: RootState) => state.presets,
  ],
  (settings, bankrollsState, casinoBalancesState, presetsState) =>
    withoutTypeNames({
      settingsId: settings.settingsId,
      appLanguage: settings.appLanguage,
      initialBankroll: settings.initialBankroll ?? 0,
      transactions: JSON.stringify(settings.transactions ?? []),
      bankrollCurrency: settings.bankrollCurrency,
      automaticBackupsEnabled: settings.automaticBackupsEnabled ?? false,
      // The choice in force: a "no" for a choice never made would come back as one.
      weeksStartOnMonday: getWeeksStartOnMondayFromSettings(settings),
      handsPerHour: settings.handsPerHour ?? 27,
      includeExpenses: settings.includeExpenses ?? false,
      discreteMode: settings.discreteMode ?? false,
      lastUpdatedAt: settings.settingsLastUpdatedAt ?? sources.now(),
      favoriteTournaments: settings.favoriteTournaments,
      favoriteTournamentStopReferences: settings.favoriteTournamentStopReferences,
      notepad: settings.notepad,
      bankrollsState,
      casinoBalancesState,
      presetsState,
      enableWeeklyNudgeNotifications: settings.enableWeeklyNudgeNotifications,
      weekStreaks: settings.weekStreaks,
      streakSavers: settings.streakSavers,
      enableStreaks: settings.enableStreaks,
      initialStreaksCalculated: settings.initialStreaksCalculated,
    } satisfies Record<SyncedKey, unknown> & Record<string, unknown>),
);
/**
 * Follows the object built above, so a field added there shows up here by itself.
 */
export type SettingsForSync = ReturnType<typeof getSettingsForSync>;

/** Entries that came from the server carry the name of their type, which it doesn't take back. */
function withoutTypeNames<Value>(value: Value): Value {
  // Must come before the object check: an array is an object too, and `Object.fromEntries` would
  // turn it into a plain object with index keys.
  if (Array.isArray(value)) return value.map(withoutTypeNames) as Value;
  // `typeof null` is "object", hence the separate test. A Date has no entries of its own and would
  // come out as an empty object.
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  // Drops the key at this level; the recursion below reaches deeper ones. `{ id: 'a', __typename:
  // 'StreakSaver' }` becomes `{ id: 'a' }`.
  const fields = Object.entries(value).filter(([name]) => name !== '__typename');
  // Builds new objects all the way down, so the state that was passed in stays untouched.
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutTypeNames(field)])) as Value;
}
