import type { SettingsState } from '../types';

/** What a sync brings back, but the transactions, which travel as text. */
export const SYNCED_KEYS = [
  'settingsId',
  'appLanguage',
  'initialBankroll',
  'bankrollCurrency',
  'automaticBackupsEnabled',
  'weeksStartOnMonday',
  'handsPerHour',
  'includeExpenses',
  'discreteMode',
  'notepad',
  'enableWeeklyNudgeNotifications',
  'favoriteTournamentStopReferences',
  'favoriteTournaments',
  'weekStreaks',
  'streakSavers',
  'initialStreaksCalculated',
  'enableStreaks',
] as const satisfies (keyof SettingsState)[];
export type SyncedKey = (typeof SYNCED_KEYS)[number];

/**
 * The actions that put one value under one key: the payload's name, the key, and whether the change travels
 * to the server.
 */
export const setters = {
  SET_APP_LANGUAGE: ['lang', 'appLanguage'],
  SET_AUTOMATIC_BACKUPS: ['enabled', 'automaticBackupsEnabled', 'travels'],
  SET_WEEKS_START_ON_MONDAY: ['enabled', 'weeksStartOnMonday', 'travels'],
  SET_HANDS_PER_HOUR: ['value', 'handsPerHour', 'travels'],
  SET_DISCRETE_MODE: ['value', 'discreteMode', 'travels'],
  SET_INCLUDE_EXPENSES: ['value', 'includeExpenses', 'travels'],
  SET_ENABLE_WEEKLY_NUDGE_NOTIFICATIONS: ['value', 'enableWeeklyNudgeNotifications', 'travels'],
  SET_ENABLE_STREAKS: ['value', 'enableStreaks', 'travels'],
  SET_DEV_MODE: ['enabled', 'devMode'],
  SET_HAS_SEEN_CURRENCY_NOTICE_IN_STATS: ['value', 'hasSeenCurrencyNoticeInStats'],
  SET_ENABLE_MULTI_TABLE: ['value', 'enableMultiTable'],
  SET_HIDE_WRAPPED_ON_STATS_SCREEN: ['value', 'hideWrappedOnStatsScreen'],
  SET_APOLLO_URL_OVERRIDE: ['url', 'apolloUrlOverride'],
  SET_HAS_ALREADY_LONG_PRESSED_SESSION: ['value', 'hasAlreadyLongPressedSession'],
  SET_HAS_SEEN_ONBOARDING: ['value', 'hasSeenOnboarding'],
  SET_DARK_MODE: ['mode', 'darkMode'],
  SET_CALENDAR_SCREEN_TAB: ['tab', 'selectedCalendarTab'],
  SET_STATS_SCREEN_TAB: ['tab', 'selectedStatsTab'],
  SET_SOCIAL_SCREEN_TAB: ['tab', 'selectedSocialTab'],
  SET_HAS_SEEN_FEED_ONBOARDING: ['value', 'hasSeenFeedOnboarding'],
  SET_HAS_SENT_FIRST_BOOT_EVENT: ['value', 'hasSentFirstBootEvent'],
  SET_ENABLE_CALENDAR_SYNC: ['value', 'enableCalendarSync'],
  SET_CALENDAR_VIEW_TYPE: ['value', 'calendarViewType'],
  SET_HIDE_HOME_SCREEN_UPCOMING: ['value', 'hideHomeScreenUpcoming'],
  SET_SCHEDULE_VIEW_TYPE: ['value', 'scheduleViewType'],
  SET_FEEDBACK_SECTION_ANSWER: ['value', 'feedbackSectionAnswer'],
  SET_DISABLE_SESSION_LIVE_OR_PAST_DIALOG: ['value', 'disableSessionLiveOrPastDialog'],
  SET_HIDE_HOME_SCREEN_TOOLS: ['value', 'hideHomeScreenTools'],
  SET_HIDE_HOME_SCREEN_HAND_REPLAYER: ['value', 'hideHomeScreenHandReplayer'],
  SET_HIDE_HOME_SCREEN_STAKING_SELLING: ['value', 'hideHomeScreenStakingSelling'],
  SET_HIDE_HOME_SCREEN_STAKING_BOUGHT: ['value', 'hideHomeScreenStakingBought'],
  SET_HIDE_PAST_FESTIVALS: ['value', 'hidePastFestivals'],
  SET_SHOW_ONLY_VPIP_HANDS_FOR_PLAYER: ['value', 'showOnlyVpipHandsForPlayer'],
  SET_HIDE_LONG_PRESS_PLAYER_FOLD: ['value', 'hideLongPressPlayerFold'],
  SET_HIDE_BUTTON_DRAG_TIP: ['value', 'hideButtonDragTip'],
  SET_HIDE_SHARE_TIP: ['value', 'hideShareTip'],
  SET_TIME_FORMAT: ['value', 'timeFormat'],
  SET_HAS_NOTIFICATION_PERMISSION: ['payload', 'hasNotificationPermission'],
  SET_HAS_ANDROID_REQUESTED_NOTIFICATION_PERMISSION: ['payload', 'hasAndroidRequestedNotificationPermission'],
} as const satisfies Record<
  string,
  readonly [string, keyof SettingsState] | readonly [string, SyncedKey, 'travels']
>;

type Setters = typeof setters;
type ValueOf<Type extends keyof Setters> = NonNullable<SettingsState[Setters[Type][1]]>;
type SetterAction<Type extends keyof Setters> = { type: Type } & {
  [Field in Setters[Type][0]]: ValueOf<Type> | undefined;
};

const setter =
  <Type extends keyof Setters>(type: Type) =>
  (value: ValueOf<Type>) =>
    ({ type, [setters[type][0]]: value }) as SetterAction<Type>;

export const setAutomaticBackups = setter('SET_AUTOMATIC_BACKUPS');
export const setHandsPerHour = setter('SET_HANDS_PER_HOUR');
export const setDiscreteMode = setter('SET_DISCRETE_MODE');
export const setIncludeExpenses = setter('SET_INCLUDE_EXPENSES');
export const setEnableWeeklyNudgeNotifications = setter('SET_ENABLE_WEEKLY_NUDGE_NOTIFICATIONS');
export const setEnableStreaks = setter('SET_ENABLE_STREAKS');
export const setAppLanguage = setter('SET_APP_LANGUAGE');
export const setDeveloperMode = setter('SET_DEV_MODE');
export const setHasSeenCurrencyNoticeInStats = setter('SET_HAS_SEEN_CURRENCY_NOTICE_IN_STATS');
export const setEnableMultiTable = setter('SET_ENABLE_MULTI_TABLE');
export const setHideWrappedOnStatsScreen = setter('SET_HIDE_WRAPPED_ON_STATS_SCREEN');
export const setHasAlreadyLongPressedSession = setter('SET_HAS_ALREADY_LONG_PRESSED_SESSION');
export const setHasSeenOnboarding = setter('SET_HAS_SEEN_ONBOARDING');
export const setDarkMode = setter('SET_DARK_MODE');
export const setCalendarScreenTab = setter('SET_CALENDAR_SCREEN_TAB');
export const setStatsScreenTab = setter('SET_STATS_SCREEN_TAB');
export const setSocialScreenTab = setter('SET_SOCIAL_SCREEN_TAB');
export const setHasSeenFeedOnboarding = setter('SET_HAS_SEEN_FEED_ONBOARDING');
export const setHasSentFirstBootEvent = setter('SET_HAS_SENT_FIRST_BOOT_EVENT');
export const setEnableCalendarSync = setter('SET_ENABLE_CALENDAR_SYNC');
export const setCalendarViewType = setter('SET_CALENDAR_VIEW_TYPE');
export const setHideHomeScreenUpcoming = setter('SET_HIDE_HOME_SCREEN_UPCOMING');
export const setScheduleViewType = setter('SET_SCHEDULE_VIEW_TYPE');
export const setFeedbackSectionAnswer = setter('SET_FEEDBACK_SECTION_ANSWER');
export const setDisableSessionLiveOrPastDialog = setter('SET_DISABLE_SESSION_LIVE_OR_PAST_DIALOG');
export const setHideHomeScreenTools = setter('SET_HIDE_HOME_SCREEN_TOOLS');
export const setHideHomeScreenHandReplayer = setter('SET_HIDE_HOME_SCREEN_HAND_REPLAYER');
export const setHideHomeScreenStakingSelling = setter('SET_HIDE_HOME_SCREEN_STAKING_SELLING');
export const setHideHomeScreenStakingBought = setter('SET_HIDE_HOME_SCREEN_STAKING_BOUGHT');
export const setHidePastFestivals = setter('SET_HIDE_PAST_FESTIVALS');
export const setShowOnlyVpipHandsForPlayer = setter('SET_SHOW_ONLY_VPIP_HANDS_FOR_PLAYER');
export const setHideLongPressPlayerFold = setter('SET_HIDE_LONG_PRESS_PLAYER_FOLD');
export const setHideButtonDragTip = setter('SET_HIDE_BUTTON_DRAG_TIP');
export const setHideShareTip = setter('SET_HIDE_SHARE_TIP');
export const setTimeFormat = setter('SET_TIME_FORMAT');

/** None returns to the usual address. */
export const setApolloUrlOverride = (url?: string) => ({ type: 'SET_APOLLO_URL_OVERRIDE' as const, url });

/** Notes the settings as changed, so that the next sync sends them. */
export const sendSettings = () => ({ type: 'SEND_SETTINGS' as const });

export const setNotepad = (value: string) => ({ type: 'SET_NOTEPAD' as const, value });
export const setFeatureOverride = (key: string, enabled: boolean) => ({
  type: 'SET_FEATURE_OVERRIDE' as const,
  key,
  enabled,
});
export const blockUserId = (uid: string) => ({ type: 'BLOCK_USER_ID' as const, uid });
export const unBlockUserId = (uid: string) => ({ type: 'UNBLOCK_USER_ID' as const, uid });
export const addFavoriteTool = (id: string) => ({ type: 'ADD_FAVORITE_TOOL' as const, id });
export const removeFavoriteTool = (id: string) => ({ type: 'REMOVE_FAVORITE_TOOL' as const, id });

export const setWeekStreaks = (weekStreaks: (string | number)[]) => ({
  type: 'SET_WEEK_STREAKS' as const,
  weekStreaks,
});
export const addStreakSaver = (id: string) => ({ type: 'ADD_STREAK_SAVER' as const, id });
export const useStreakSaversForWeekNumbers = (weekNumbers: string[]) => ({
  type: 'USE_STREAK_SAVERS' as const,
  weekNumbers,
});
export const resetStreaks = () => ({ type: 'RESET_STREAKS' as const });

/** Fills the records with examples; for developers. */
export const loadDummy = () => ({ type: 'LOAD_DUMMY' as const });

export type SettingsAction =
  | { [Type in keyof Setters]: SetterAction<Type> }[keyof Setters]
  | ReturnType<
      | typeof sendSettings
      | typeof setNotepad
      | typeof setFeatureOverride
      | typeof blockUserId
      | typeof unBlockUserId
      | typeof addFavoriteTool
      | typeof removeFavoriteTool
      | typeof setWeekStreaks
      | typeof addStreakSaver
      | typeof useStreakSaversForWeekNumbers
      | typeof resetStreaks
    >;
