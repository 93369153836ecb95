import { sources } from '@/domain/sources';
import type { SharedAction } from '../actions';
import type { RootState, SyncState } from '../types';

export const initialSyncState: SyncState = { lastSyncedAt: 0 };

export const setIsSyncing = (value: boolean) => ({ type: 'SET_IS_SYNCING' as const, value });
/** 0 makes the next run send everything. */
export const setLastSyncedAt = (value: number) => ({ type: 'SET_LAST_SYNCED_AT' as const, value });
/** Brings records that came in older shapes up to date. */
export const runMigrations = () => ({ type: 'RUN_MIGRATIONS' as const });

export function syncReducer(
  state: SyncState = initialSyncState,
  action:
    | ReturnType<typeof setIsSyncing | typeof setLastSyncedAt>
    | Extract<SharedAction, { type: 'APPLY_SYNC_RESULT' | 'RESET' | 'LOGOUT' | 'RESTORE_FROM_BACKUP' }>,
): SyncState {
  switch (action.type) {
    case 'SET_IS_SYNCING':
      return (state.isSyncing ?? false) === action.value ? state : { ...state, isSyncing: action.value };
    case 'SET_LAST_SYNCED_AT':
      return {
        ...state,
        lastSyncedAt: action.value,
        settingsSyncedAt: undefined,
        appliedAt: state.lastSyncedAt || state.appliedAt,
      };
    case 'APPLY_SYNC_RESULT': {
      const { newLastSyncedAt: lastSyncedAt, settings } = action.result;
      const sent = settings ? undefined : action.read?.settings.settingsLastUpdatedAt;
      return {
        ...state,
        lastSyncedAt,
        appliedAt: undefined,
        settingsSyncedAt: sent ?? lastSyncedAt,
        uid: action.uid,
        resetSince: undefined,
        resetAt: undefined,
        restoredAt: undefined,
      };
    }
    case 'RESET': {
      // The records are deleted, but still their owner's.
      const { uid, lastSyncedAt, appliedAt, resetSince } = state;
      const since = (lastSyncedAt || appliedAt) ?? resetSince;
      return uid
        ? { ...initialSyncState, uid, resetSince: since, resetAt: since && sources.now() }
        : initialSyncState;
    }
    case 'RESTORE_FROM_BACKUP':
      return { ...state, restoredAt: Math.max(sources.now(), (state.resetAt ?? 0) + 1) };
    case 'LOGOUT':
      return initialSyncState;
    default:
      return state;
  }
}

export const getLastSyncedAt = (state: RootState): number => state.sync?.lastSyncedAt ?? 0;
/** Clocks are set back at times, so the last run may be later than a change that it didn't see. */
export const getSettingsSyncedAt = (state: RootState): number =>
  state.sync?.settingsSyncedAt ?? getLastSyncedAt(state);
/** The run from which the next one goes on: the server answers what came after it, or everything after 0. */
export const getSince = (state: RootState): number => getLastSyncedAt(state) || (state.sync.resetSince ?? 0);
/** The run whose answer the records hold, also when the next one asks for everything. */
export const getAppliedAt = (state: RootState): number =>
  getLastSyncedAt(state) || (state.sync.appliedAt ?? 0);
export const getSyncedUid = (state: RootState): string | undefined => state.sync.uid;
export const getIsSyncing = (state: RootState): boolean => state.sync.isSyncing ?? false;
export const getIsSyncingFirstTime = (state: RootState): boolean =>
  getIsSyncing(state) && getLastSyncedAt(state) === 0;
