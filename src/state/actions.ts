import type { Hand } from '@/domain/hand/types';
import type { Player } from '@/domain/player/types';
import type { Session } from '@/domain/session/types';
import type { StakingPackage } from '@/domain/staking/types';
import type { BankrollsState, CasinoBalancesState, PresetsState, RootState, SettingsState } from './types';

/** One record as it travels: the text of the whole record. */
export interface SyncRecord {
  id: string;
  lastUpdatedAt: number;
  data: string;
}

/** What the reducers ask of what a sync sent. */
export interface SentRecords {
  sessions: readonly { id: string }[];
  hands: readonly { id: string }[];
  players: readonly { id: string }[];
  packages?: readonly { id: string }[] | null;
}

/** The server's answer to a sync. */
export interface SyncResult {
  sessions: SyncRecord[];
  hands: SyncRecord[];
  players: SyncRecord[];
  packages: SyncRecord[];
  settings?:
    | (Partial<Omit<SettingsState, 'transactions'>> & {
        /** As JSON text. */
        transactions?: string | null;
        bankrollsState?: BankrollsState | null;
        casinoBalancesState?: CasinoBalancesState | null;
        presetsState?: PresetsState | null;
        lastUpdatedAt?: number | null;
      })
    | null;
  newLastSyncedAt: number;
}

/** Actions that several slices answer, each in its own way. */
export type SharedAction =
  | { type: 'RESET' }
  | { type: 'LOGOUT' }
  | { type: 'LOAD_DUMMY' }
  | {
      type: 'APPLY_SYNC_RESULT';
      input: SentRecords;
      result: SyncResult;
      /** The tree that the run read. What is another object now has changed since, and stays as it is. */
      read: RootState;
    }
  | { type: 'RESTORE_FROM_BACKUP'; payload: { sessions: Session[]; hands: Hand[]; players: Player[] } }
  | { type: 'SAVE_HAND'; hand: Hand }
  | { type: 'DELETE_HAND'; handId: string }
  | { type: 'DELETE_PLAYER'; id: string }
  | { type: 'SAVE_PACKAGE'; pkg: StakingPackage }
  | { type: 'DELETE_PACKAGE'; id: string; deleteSessions?: boolean }
  | { type: 'ADD_SESSION'; session: Session }
  | { type: 'ADD_SESSIONS'; sessions: Session[] }
  | { type: 'SET_PHOTO_URI'; id: string; photoId: string; uri: string };
