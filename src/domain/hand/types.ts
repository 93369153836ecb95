import type { SyncedRecord } from '../session/types.ts';

export type Position = string;

/** Markers of the dealer: what follows belongs to that street. */
const DEALER_MARKERS = ['FLOP', 'TURN', 'RIVER', 'SHOWDOWN'] as const;
export type DealerMarker = (typeof DEALER_MARKERS)[number];

/** Only these carry money. Except for an ante, it is the position's total on the street, never the increment. */
type BettingType = 'ANTE' | 'STRADDLE' | 'BET' | 'RAISE' | 'CALL' | 'ALLIN';
type SilentType = 'CHECK' | 'FOLD' | 'SHOW' | 'MUCK';

export type HandAction =
  | { type: BettingType; position: Position; amount: number }
  | { type: SilentType; position: Position }
  | { type: DealerMarker };

export interface SeatInfo {
  /** Two characters a card; "x" for what is not known. */
  cards?: string;
  startingStack?: number;
  linkedPlayerId?: string;
  /** The linked player's name at that time. */
  playerName?: string;
}

export interface HandHistory {
  nbOfSeats: number;
  /** Counted from 0, clockwise. */
  buttonSeatIndex: number;
  heroPosition: Position;
  /** The stack of every seat that has none of its own. */
  effectiveStackSize?: number;
  /** By position, so it moves with the button. */
  seatInfo: Record<Position, SeatInfo>;
  board?: string;
  actions: HandAction[];
}

/** Worked out whenever a hand is saved. */
export interface HandExtendedData {
  _v: string;
  potSize: number;
  /** Absent while the last street is unfinished, and where cards that nobody recorded decide. */
  hasHeroWon?: boolean;
  heroCards: string;
  heroHandName?: string;
}

export interface Hand extends SyncedRecord {
  version: 3;
  sessionId?: string;
  stake: string;
  location?: string;
  /** The full name: "No Limit Hold'em". */
  game: string;
  currency?: string;
  note: string;
  mttName?: string;
  /** Epoch milliseconds. */
  timestamp: number;
  history: HandHistory;
  /** Absent on a draft. */
  extendedData?: HandExtendedData;
}
