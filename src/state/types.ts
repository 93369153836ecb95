import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { Hand } from '@/domain/hand/types';
import type { Bankroll, CasinoBalance, LatestCurrencyRates } from '@/domain/money/types';
import type { Player } from '@/domain/player/types';
import type { HandRange } from '@/domain/ranges/types';
import type { Session, SessionKind } from '@/domain/session/types';
import type { StakingPackage } from '@/domain/staking/types';
import type { HandFilter, SessionFilter } from '@/domain/statistics/types';

/** The player's records and choices on this device. All but `tmp` is stored. */
export interface RootState {
  sessions: SessionsState;
  players: Player[];
  handRanges: HandRange[];
  hands: Hand[];
  settings: SettingsState;
  types: string[];
  bankrolls: BankrollsState;
  casinoBalances: CasinoBalancesState;
  games: string[];
  stakes: string[];
  locations: string[];
  whatsnew: { seenIds: string[] };
  statistics: { appliedFilters: SessionFilter[] };
  forms: FormsState;
  photos: { photosWaitingForUpload: PhotoToUpload[] };
  sync: SyncState;
  fcm: FcmState;
  watchedSessions: WatchedSession[];
  permissions: PermissionsState;
  emojis: { recentEmojis: EmojiEntry[] };
  currencyRates: { latestCurrencyRates?: LatestCurrencyRates };
  tmp: { timeZone?: string };
  presets: PresetsState;
  analytics: { impressions: Impression[] };
  packages: { packages: StakingPackage[] };
  notificationStack: { items: NotificationStackItem[] };
  /** Of those who have signed out, by the uids of their accounts. */
  accountLists: Record<string, AccountLists>;
  /** What could not be sent, by the place where it was written and waits. */
  unsent: Readonly<Record<string, object>>;
}

/** What belongs to an account, but isn't synchronised. */
type AccountLists = Pick<RootState, 'locations' | 'games' | 'stakes' | 'handRanges' | 'forms'> &
  Pick<SettingsState, 'blockedUserIds'>;

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;

export interface SessionsState {
  /** Deleted ones included, until a sync has told the server. */
  sessions: Session[];
  /** Places of older layouts, always empty now. */
  sessionsV1: unknown[];
  sessionsV2: unknown[];
  appliedFilters: SessionFilter[];
  handFilters: HandFilter[];
}

export interface BankrollsState {
  bankrolls: Bankroll[];
  selectedBankrollId?: string;
}

export interface CasinoBalancesState {
  balances: CasinoBalance[];
}

/** Absent keys take the defaults that their selectors know. */
export interface SettingsState {
  // Sent to the server
  settingsId: string;
  appLanguage?: string | null;
  initialBankroll?: number | null;
  transactions?: LegacyTransaction[] | null;
  bankrollCurrency?: string | null;
  automaticBackupsEnabled?: boolean | null;
  weeksStartOnMonday?: boolean | null;
  handsPerHour?: number | null;
  includeExpenses?: boolean | null;
  /** What players read as "Focus mode". */
  discreteMode?: boolean | null;
  /** When one of these, a bankroll, a casino balance or a preset last changed, in epoch milliseconds. */
  settingsLastUpdatedAt?: number;
  favoriteTournaments?: FavoriteTournament[] | null;
  favoriteTournamentStopReferences?: string[] | null;
  notepad?: string | null;
  enableWeeklyNudgeNotifications?: boolean | null;
  weekStreaks?: string[] | null;
  streakSavers?: StreakSaver[] | null;
  enableStreaks?: boolean | null;
  initialStreaksCalculated?: boolean | null;

  // Kept on this device
  deviceId: string;
  devMode?: boolean;
  featureOverrides?: Record<string, boolean>;
  apolloUrlOverride?: string;
  hasSeenOnboarding?: boolean;
  hasSeenCurrencyNoticeInStats?: boolean;
  enableMultiTable?: boolean;
  hideWrappedOnStatsScreen?: boolean;
  hasAlreadyLongPressedSession?: boolean;
  yourScheduleFilters?: Record<string, unknown>;
  darkMode?: DarkMode;
  blockedUserIds?: string[];
  selectedCalendarTab?: 'calendar' | 'favorites';
  selectedStatsTab?: 'general' | 'cashgames' | 'tournaments';
  selectedSocialTab?: 'explore' | 'feed';
  hasSeenFeedOnboarding?: boolean;
  hasSentFirstBootEvent?: boolean;
  enableCalendarSync?: boolean;
  hideHomeScreenUpcoming?: boolean;
  scheduleViewType?: 'calendar' | 'list';
  calendarViewType?: 'calendar' | 'list';
  feedbackSectionAnswer?: { enjoyStackory: 'yes' | 'no'; epoch: number };
  installEpoch?: number;
  disableSessionLiveOrPastDialog?: boolean;
  favoriteTools?: string[];
  hideHomeScreenTools?: boolean;
  hideHomeScreenHandReplayer?: boolean;
  hideHomeScreenStakingSelling?: boolean;
  hideHomeScreenStakingBought?: boolean;
  hidePastFestivals?: boolean;
  showOnlyVpipHandsForPlayer?: boolean;
  hideLongPressPlayerFold?: boolean;
  hideButtonDragTip?: boolean;
  hideShareTip?: boolean;
  timeFormat?: TimeFormat;
  hasNotificationPermission?: boolean;
  hasAndroidRequestedNotificationPermission?: boolean;

  // The last values of the oldest session form
  location?: string;
  stake?: string;
  table?: unknown;
  buyin?: unknown;
}

type DarkMode = 'light' | 'dark' | 'auto';
export type TimeFormat = '12h' | '24h';

/** A movement of the single bankroll of older versions. */
export interface LegacyTransaction {
  id: string;
  name: string;
  category: string;
  amount: number;
  timestamp: string;
}

export interface FavoriteTournament {
  stopRef: string;
  tournamentReference: string;
}

/** Covers one week without a session, once. */
export interface StreakSaver {
  id: string;
  usedInWeek?: string | null;
}

export interface CreateCashgameForm {
  currency: string;
  location?: string;
  stake?: string;
  buyin?: number;
  game: string;
  tableSize: number;
  isPublic?: boolean;
  isCompleted?: boolean;
}
export type CreateTournamentForm = Omit<CreateCashgameForm, 'stake'>;
export type CreateHandForm = Pick<
  CreateCashgameForm,
  'currency' | 'location' | 'stake' | 'game' | 'tableSize'
>;

export interface FormsState {
  createCashgame: CreateCashgameForm;
  createTournament: CreateTournamentForm;
  createHand: CreateHandForm;
  sessionDefaultsMigrated: boolean;
}

/** A named template of the create forms. */
export interface Preset {
  id: string;
  presetName: string;
  type: SessionKind;
  location?: string;
  currency: string;
  stake: string;
  isBounty?: boolean;
  isMultiDay?: boolean;
  isAddon?: boolean;
  startingStack?: string;
  tableSize: number;
  game: string;
  /** As it was typed. */
  buyin: string;
  mttName?: string;
  bankrollId: string;
}
export interface PresetsState {
  presets: Preset[];
}

export interface PhotoToUpload {
  id: string;
  sessionId: string;
  filePath: string;
}

/**
 * Runs of the sync go by the time at which they began here. The last one whose answer was applied stands in
 * `lastSyncedAt`; while that is 0, in `resetSince` after a reset, and in `appliedAt` where all is asked for anew.
 */
export interface SyncState {
  /** 0: never, so the next run sends everything. */
  lastSyncedAt: number;
  isSyncing?: boolean;
  /** When the settings that the server has were changed, as their own stamp tells. */
  settingsSyncedAt?: number;
  /** The account that the records belong to, as the identity service names it. */
  uid?: string;
  /** The last run before a reset, until a run has told the server of that. */
  resetSince?: number;
  /** When all was reset and when a backup was restored, until a run has told the server of that. */
  resetAt?: number;
  restoredAt?: number;
  /** The last run before a full one was asked for, until that one has come. */
  appliedAt?: number;
}

/** The push token as the server knows it. */
export interface FcmState {
  lastSyncedAt: number;
  fcmToken?: string;
}

export interface PermissionsState {
  hasNotificationPermission?: boolean;
  hasAndroidRequestedNotificationPermission?: boolean;
  hasNotificationPermissionPopupShown?: boolean;
  hasLocationPermission?: boolean;
  hasAndroidRequestedLocationPermission?: boolean;
  hasLocationPermissionPopupShown?: boolean;
  locationBannerLastHiddenOn?: number;
}

/** Another player's live session that the user watches. */
export interface WatchedSession {
  sessionId: string;
  handle?: string;
  sessionName?: string;
  playerName?: string;
  avatarUrl?: string;
}

export interface EmojiEntry {
  category: string;
  /** What finds it. */
  keywords: readonly string[];
  name: string;
  /** Its place within the category, from 1. */
  order: number;
  /** Its code points, as "1F468-200D-1F373": they tell one from another. */
  unified: string;
  emoji: string;
}

/** A post or session update that was seen in the feed. */
export type Impression =
  | { type: 'Post'; postId: string; epoch: number }
  | { type: 'SessionUpdate'; sessionId: string; targetId: string; epoch: number };

export type NotificationCard =
  | { type: 'whats-new'; version: string; description?: string }
  | {
      type: 'regular';
      title: string;
      description: string;
      /** The name of a built-in picture. */
      imageSource?: string;
      buttonText?: string;
      deepLink?: string;
      asLink?: boolean;
      disableSkip?: boolean;
    }
  | { type: 'notification-permission' | 'location-permission' | 'feedback' };

export interface NotificationStackItem {
  id: string;
  item: NotificationCard;
  addAt: number;
  readAt?: number;
}
