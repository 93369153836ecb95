import type { Removal, Stamped } from '../joining.ts';

/** ISO-8601 text. Right after its creation an event may still hold a date. */
export type Moment = string | Date;

export type SessionKind = 'Cashgame' | 'Tournament';

/** What every record that reaches the server carries. Deleted records are hidden, then forgotten after a sync. */
export interface SyncedRecord extends Stamped {
  id: string;
  /** Epoch milliseconds, like the other two. */
  lastUpdatedAt?: number;
  deletedAt?: number;
  /** The last run that brought it here or took it to the server. What has changed since is sent. */
  lastSyncedAt?: number;
  /** What was taken out of the record's lists. */
  removed?: Removal[];
}

/** One cash game or tournament, as it is stored and sent. Amounts are in its own currency. */
export interface Session extends SyncedRecord {
  version: 3;
  createdAt?: number;
  /** It was deleted with all that it had booked at venues, also what wasn't known there. A reset leaves that money. */
  takesBookings?: boolean;
  wasLiveSession?: boolean;
  /** When the linked package last changed: figures of this session changed with it. */
  packageUpdatedAt?: number;

  type: SessionKind;
  environment?: 'Live' | 'Online';
  location?: string;
  lat?: number;
  lon?: number;
  /** The full name: "No Limit Hold'em". */
  game: string;
  /** Blinds joined by "/"; of three the last is the big blind. */
  stake: string;
  tableSize?: number;
  currency: string;
  /** Tags, separated by commas. */
  keywords?: string;
  note?: string;
  handsPerHourOverride?: number;

  mttName?: string;
  startingStack?: number;
  isAddon?: boolean;
  isBounty?: boolean;
  isMultiDay?: boolean;
  startingDay?: string;
  nrOfTournamentPlayers?: number;
  tournamentRank?: number;
  bannerUrl?: string;
  tournamentStopReference?: string;
  tournamentReference?: string;
  tournamentDayReference?: string;
  packageId?: string;
  packageTournamentId?: string;

  start: string;
  /** Absent while the session runs. */
  end?: string;
  /** Present while it is paused. */
  pausedSince?: string;
  /** How far it was moved to another day since it was entered, in milliseconds. */
  moved?: number;

  /** Absent means the default bankroll. */
  bankrollId?: string;
  /** A number, or its decimal text in older records. */
  exchangeRateOverride?: number | string;
  exchangeRateOverrideCurrency?: string;
  /** Money put in; the first entry is the initial buy-in. */
  expenses: Expense[];
  bounties?: Bounty[];
  events?: SessionEvent[];
  /** Named after Poker Bankroll Tracker, the app whose exports brought it first. */
  PBT?: LegacyStaking;

  hands: string[];
  players: string[];
  public?: boolean;
  showOnProfile?: boolean;
  followerWhitelist?: string[];
  documentScanUrls?: DocumentScan[];
  photos?: SessionPhoto[];

  /** Left over from older versions; no figure reads them. */
  cashout?: number;
  breakMinutes?: number;
  ante?: number;
  bbAnte?: number;
  setting?: string;
  migrationBackupData?: { oldLimitType?: string; oldGameType?: string };
  _migratedCashout?: boolean;
  _migratedBreakMinutes?: boolean;
}

/** What timeline entries share. The pictures' ratios are width to height, in the order of the pictures. */
interface Entry extends Stamped {
  text?: string;
  imgUris?: string[];
  imgAspectRatios?: number[];
}

/** "rebuy" (the first buy-in too) and "addon" are buy-ins, all others are costs; "varia" has no category. */
export type ExpenseCategory =
  | 'rebuy'
  | 'addon'
  | 'travel'
  | 'food'
  | 'massage'
  | 'door_fee'
  | 'tip'
  | 'other'
  | 'varia'
  | 'drinks'
  | 'hotel';

export interface Expense extends Entry {
  id: string;
  category: ExpenseCategory;
  amount: number;
  timestamp: string;
  /** Paid with chips from the table, so no new money. */
  fromStack?: boolean;
  dayName?: string;
  rebuyStack?: number;
  bigBlind?: number;
}

export interface Bounty extends Entry {
  /** Imported bounties have none. */
  id?: string;
  amount: number;
  timestamp: Moment;
  bigBlind?: number;
  chipStack?: number;
}

interface EventBase extends Entry {
  id: string;
  timestamp: Moment;
}

/** The tournament's field at that moment; `lockedUp` is prize money that is already safe. */
interface FieldCounts {
  bigBlind?: number;
  playersLeft?: number;
  totalEntries?: number;
  lockedUp?: number;
}

export interface BustEvent extends EventBase {
  type: 'BUSTED';
  dayName?: string;
  amountCashed?: number;
  finishedPlace?: number;
}
export interface CashoutEvent extends EventBase {
  type: 'CASHOUT';
  amount?: number;
}
export interface BagEvent extends EventBase, FieldCounts {
  type: 'BAGGED';
  dayName?: string;
  chipsBagged?: number;
}
export interface BreakEvent extends EventBase, FieldCounts {
  type: 'BREAK';
  minutes?: number;
  chipStack?: number;
  _isMigrated?: boolean;
}
export interface PostEvent extends EventBase, FieldCounts {
  type: 'POST';
  chipStack?: number;
}
export type SessionEvent = BustEvent | CashoutEvent | BagEvent | BreakEvent | PostEvent;

/** Staking entered by hand or imported, beside the packages. */
export interface LegacyStaking {
  stakeMode?: 'sold' | 'bought' | 'no-staking';
  stakeIn?: number;
  stakeOut?: number;
  markup?: number;
  includeExpensesInStaking?: boolean;
  exchangeRateOverride?: number | string;
  exchangeRateOverrideCurrency?: string;
  /** As the other app had them; read nowhere. */
  chipGraph?: unknown;
  updateTimes?: unknown;
}

export interface DocumentScan extends Stamped {
  id: string;
  filePath?: string;
  /** Set once it is uploaded. */
  url?: string;
  name?: string;
}

export interface SessionPhoto extends Stamped {
  id: string;
  filePath?: string;
  uri?: string;
  thumbnailUri?: string;
}
