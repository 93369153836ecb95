import { distinct } from '@/domain/lists';
import { sources } from '@/domain/sources';
import { joinTexts } from '@/domain/text';
import { getCurrentWeekNumber, getStreakWeekForSession, getStreakWeeks } from '@/domain/time';
import type { SettingsPartAction, SharedAction } from '../actions';
import type { SettingsState } from '../types';
import { type SettingsAction, SYNCED_KEYS, setters } from './actions';
import { getWeeksStartOnMondayFromSettings } from './selectors';

export const initialSettings: SettingsState = {
  settingsId: sources.newId(),
  initialBankroll: 0,
  transactions: [],
  bankrollCurrency: 'USD',
  automaticBackupsEnabled: false,
  includeExpenses: true,
  favoriteTournaments: [],
  favoriteTournamentStopReferences: [],
  enableWeeklyNudgeNotifications: true,
  streakSavers: [],
  enableStreaks: true,
  initialStreaksCalculated: false,

  deviceId: sources.newId(),
  devMode: false,
  enableMultiTable: true,
  darkMode: 'light',
  blockedUserIds: [],
  selectedCalendarTab: 'calendar',
  selectedSocialTab: 'explore',
  hasSeenFeedOnboarding: false,
  hideHomeScreenUpcoming: false,
  scheduleViewType: 'calendar',
  calendarViewType: 'list',
  installEpoch: sources.now(),
  favoriteTools: [],
  hideHomeScreenTools: false,
  hideHomeScreenHandReplayer: false,
  hideHomeScreenStakingSelling: false,
  hideHomeScreenStakingBought: false,
  hidePastFestivals: false,
  showOnlyVpipHandsForPlayer: true,
  hideLongPressPlayerFold: false,
  hideButtonDragTip: false,
  hideShareTip: false,
};

type Action =
  | SettingsAction
  | SettingsPartAction
  | Extract<
      SharedAction,
      {
        type:
          | 'RESET'
          | 'LOGOUT'
          | 'APPLY_SYNC_RESULT'
          | 'ADD_SESSION'
          | 'ADD_SESSIONS'
          | 'RESTORE_FROM_BACKUP';
      }
    >;

export function settingsReducer(state: SettingsState = initialSettings, action: Action): SettingsState {
  const stamped = (changes: Partial<SettingsState>): SettingsState => ({
    ...state,
    ...changes,
    // Each change has a stamp of its own, so that a sync under way sees it.
    settingsLastUpdatedAt: Math.max(sources.now(), (state.settingsLastUpdatedAt ?? 0) + 1),
  });
  const withWeeks = (weeks: (string | number)[]) =>
    distinct([...(state.weekStreaks ?? []), ...weeks.map(String)]);

  switch (action.type) {
    case 'SET_FEATURE_OVERRIDE':
      return {
        ...state,
        featureOverrides: { ...state.featureOverrides, [action.key]: action.enabled },
      };
    case 'SET_NOTEPAD':
      return action.value === state.notepad ? state : stamped({ notepad: action.value });
    case 'BLOCK_USER_ID':
      return { ...state, blockedUserIds: [...(state.blockedUserIds ?? []), action.uid] };
    case 'UNBLOCK_USER_ID':
      return { ...state, blockedUserIds: state.blockedUserIds?.filter((uid) => uid !== action.uid) ?? [] };
    case 'ADD_FAVORITE_TOOL':
      return { ...state, favoriteTools: distinct([...(state.favoriteTools ?? []), action.id]) };
    case 'REMOVE_FAVORITE_TOOL':
      return { ...state, favoriteTools: state.favoriteTools?.filter((id) => id !== action.id) ?? [] };

    case 'ADD_SESSION': {
      const options = weekOptions(state);
      const week = getStreakWeekForSession(action.session, options);
      if (week !== getCurrentWeekNumber(options)) return state;
      return stamped({ weekStreaks: withWeeks([week]) });
    }
    case 'ADD_SESSIONS':
      return stamped({ weekStreaks: withWeeks(getStreakWeeks(action.sessions, weekOptions(state))) });
    case 'RESTORE_FROM_BACKUP': {
      // A reset before it may have taken the streak.
      const { sessions, notepad } = action.payload;
      const weeks = getStreakWeeks(sessions, weekOptions(state));
      return stamped({ weekStreaks: withWeeks(weeks), notepad: state.notepad || notepad });
    }
    case 'SET_WEEK_STREAKS':
      return stamped({ weekStreaks: action.weekStreaks.map(String) });
    case 'ADD_STREAK_SAVER': {
      const savers = state.streakSavers ?? [];
      if (savers.some(({ id }) => id === action.id)) return state;
      return stamped({ streakSavers: [...savers, { id: action.id }] });
    }
    case 'USE_STREAK_SAVERS': {
      const savers = state.streakSavers ?? [];
      const free = savers.filter(({ usedInWeek }) => usedInWeek == null);
      if (action.weekNumbers.length > free.length) return state;
      const used = action.weekNumbers.map((usedInWeek, at) => ({ ...free[at]!, usedInWeek }));
      const others = savers.filter(({ id }) => !used.some((saver) => saver.id === id));
      return stamped({ streakSavers: [...others, ...used], weekStreaks: withWeeks(action.weekNumbers) });
    }
    case 'RESET_STREAKS':
      return stamped({ weekStreaks: [], streakSavers: [], initialStreaksCalculated: false });

    case 'RESET': {
      const { deviceId, settingsId, hasSeenOnboarding, apolloUrlOverride } = state;
      return {
        ...initialSettings,
        deviceId,
        settingsId,
        hasSeenOnboarding,
        apolloUrlOverride,
        // Without a text, other devices would keep theirs.
        notepad: '',
        settingsLastUpdatedAt: sources.now(),
      };
    }
    case 'LOGOUT':
      return {
        ...state,
        transactions: [],
        weekStreaks: [],
        streakSavers: [],
        initialStreaksCalculated: false,
        initialBankroll: 0,
        settingsId: sources.newId(),
      };
    case 'APPLY_SYNC_RESULT':
      return applySyncResult(state, action);

    case 'SEND_SETTINGS':
    case 'CREATE_BANKROLL':
    case 'DELETE_BANKROLL':
    case 'EDIT_BANKROLL':
    case 'SET_DEFAULT_BANKROLL':
    case 'ADD_BANKROLL_TRANSACTION':
    case 'EDIT_BANKROLL_TRANSACTION':
    case 'DELETE_BANKROLL_TRANSACTION':
    case 'SET_SELECTED_BANKROLL':
    case 'RENAME_LOCATION':
    case 'CREATE_BALANCE_FOR_VENUE':
    case 'DELETE_BALANCE_FOR_VENUE':
    case 'CASINO_BALANCE_DEPOSIT':
    case 'CASINO_BALANCE_WITHDRAWAL':
    case 'SET_CASINO_BALANCE':
    case 'DELETE_TRANSACTION_FOR_VENUE':
    case 'DELETE_TRANSACTION_FOR_SESSION_ID_AND_TIMESTAMP':
    case 'UPDATE_TRANSACTION_FOR_VENUE':
    case 'UPDATE_VENUE_CURRENCY':
    case 'SAVE_PRESET':
    case 'DELETE_PRESET':
      return stamped({});

    default: {
      if (!(action.type in setters)) return state;
      const [field, key, travels] = setters[action.type];
      const value = (action as Record<string, unknown>)[field];
      if (travels) return stamped({ [key]: value });
      return value === state[key] ? state : { ...state, [key]: value };
    }
  }
}

/** What the player changed since the run read the tree stays, and is sent by the next run. */
function applySyncResult(
  state: SettingsState,
  { result, read }: Extract<SharedAction, { type: 'APPLY_SYNC_RESULT' }>,
): SettingsState {
  const { settings, newLastSyncedAt } = result;
  const before = read?.settings ?? state;
  const stamp = state.settingsLastUpdatedAt;
  let settingsLastUpdatedAt = (!settings && stamp) || newLastSyncedAt;
  // A change made meanwhile is later than the sync, also when the clock was set back.
  if (stamp && stamp !== before.settingsLastUpdatedAt) {
    settingsLastUpdatedAt = Math.max(stamp, newLastSyncedAt + 1);
  }
  if (!settings) return settingsLastUpdatedAt === stamp ? state : { ...state, settingsLastUpdatedAt };
  const answers: Partial<SettingsState> = Object.fromEntries(SYNCED_KEYS.map((key) => [key, settings[key]]));
  if (settings.transactions !== undefined) {
    answers.transactions = JSON.parse(settings.transactions ?? 'null');
  }
  const taken = Object.entries(answers).filter(
    ([key, value]) =>
      value !== undefined && state[key as keyof SettingsState] === before[key as keyof SettingsState],
  );
  const next: SettingsState = { ...state, ...Object.fromEntries(taken), settingsLastUpdatedAt };
  if (typeof settings.notepad === 'string') {
    next.notepad = joinTexts({
      base: before.notepad ?? '',
      earlier: settings.notepad,
      later: state.notepad ?? '',
    });
  }
  return next;
}

const weekOptions = (state: SettingsState) =>
  ({ weekStartsOn: getWeeksStartOnMondayFromSettings(state) ? 1 : 0 }) as const;
