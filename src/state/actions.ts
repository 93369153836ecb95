import type { Hand } from '@/domain/hand/types';
import type {
  Bankroll,
  BankrollTransaction,
  CasinoBalance,
  CasinoBalanceTransaction,
} from '@/domain/money/types';
import type { Player } from '@/domain/player/types';
import type { HandRange } from '@/domain/ranges/types';
import type { Session } from '@/domain/session/types';
import type { StakingPackage } from '@/domain/staking/types';
import type {
  BankrollsState,
  CasinoBalancesState,
  Preset,
  PresetsState,
  RootState,
  SettingsState,
} from './types';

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

/** The lists that take the place of the present ones. Where one is absent, the present one stays. */
interface RestoredRecords {
  sessions: Session[];
  hands: Hand[];
  players: Player[];
  bankrolls?: Bankroll[];
  casinoBalances?: CasinoBalance[];
  handRanges?: HandRange[];
  /** Only takes the place of an empty one. */
  notepad?: string;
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
      /**
       * The tree that the run read; the present one where it is absent. What is another object now has changed
       * since, and stays as it is.
       */
      read?: RootState;
      uid?: string;
    }
  | { type: 'RESTORE_FROM_BACKUP'; payload: RestoredRecords }
  | { type: 'SAVE_HAND'; hand: Hand }
  | { type: 'DELETE_HAND'; handId: string }
  | { type: 'DELETE_PLAYER'; id: string }
  | { type: 'SAVE_PACKAGE'; pkg: StakingPackage }
  | { type: 'DELETE_PACKAGE'; id: string; deleteSessions?: boolean }
  | { type: 'ADD_SESSION'; session: Session }
  | { type: 'ADD_SESSIONS'; sessions: Session[] }
  | { type: 'SET_PHOTO_URI'; id: string; photoId: string; uri: string }
  | { type: 'SET_HAS_NOTIFICATION_PERMISSION'; payload: boolean }
  | { type: 'SET_HAS_ANDROID_REQUESTED_NOTIFICATION_PERMISSION'; payload: boolean };

export type BankrollAction =
  | {
      type: 'CREATE_BANKROLL';
      name: string;
      currency: string;
      initialAmount: number;
      id?: string;
      transactions?: BankrollTransaction[];
    }
  | { type: 'DELETE_BANKROLL'; bankrollId: string; moveSessionsToBankrollId: string }
  | { type: 'EDIT_BANKROLL'; bankrollId: string; name?: string; currency?: string; initialAmount?: number }
  | { type: 'SET_DEFAULT_BANKROLL'; bankrollId: string }
  | { type: 'ADD_BANKROLL_TRANSACTION'; bankrollId: string; tx: BankrollTransaction }
  | { type: 'EDIT_BANKROLL_TRANSACTION'; bankrollId: string; newTx: BankrollTransaction }
  | { type: 'DELETE_BANKROLL_TRANSACTION'; bankrollId: string; txId: string }
  | { type: 'SET_SELECTED_BANKROLL'; bankrollId?: string };

/** What is paid into or out of a venue's balance; with a session's id it replaces what that session booked then. */
type CasinoBooking = {
  balanceId: string;
  amount: number;
  /** ISO-8601 text. */
  date: string;
  description?: string;
  sessionId?: string;
  /** Of a booking that comes from another venue. */
  id?: string;
};

export type CasinoBalanceAction =
  | { type: 'RENAME_LOCATION'; oldValue: string; newValue: string }
  | { type: 'CREATE_BALANCE_FOR_VENUE'; venue: string; currency: string }
  | { type: 'DELETE_BALANCE_FOR_VENUE'; balanceId: string }
  | ({ type: 'CASINO_BALANCE_DEPOSIT' | 'CASINO_BALANCE_WITHDRAWAL' } & CasinoBooking)
  | ({ type: 'SET_CASINO_BALANCE' } & Omit<CasinoBooking, 'sessionId' | 'id'>)
  | { type: 'DELETE_TRANSACTION_FOR_VENUE'; balanceId: string; transactionId: string }
  | {
      type: 'DELETE_TRANSACTION_FOR_SESSION_ID_AND_TIMESTAMP';
      sessionId: string;
      timestamp: Date | string | number;
    }
  | {
      type: 'UPDATE_TRANSACTION_FOR_VENUE';
      balanceId: string;
      updatedTransaction: CasinoBalanceTransaction;
    }
  | { type: 'UPDATE_VENUE_CURRENCY'; balanceId: string; currency: string };

export type PresetAction = { type: 'SAVE_PRESET'; value: Preset } | { type: 'DELETE_PRESET'; id: string };

/** Their slices travel inside the settings, which therefore note when one of these came. */
export type SettingsPartAction = BankrollAction | CasinoBalanceAction | PresetAction;
