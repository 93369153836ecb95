/**
 * Seats are numbered in the order of play: seat 0 posts the small blind, the last one has the button; of two seats,
 * seat 0 has both. Every street goes round from seat 0, and a seat that can't act passes its turn with "SKIP", so
 * that a record's place tells its seat.
 */
export type Seat = number;

export interface HandMeta {
  sb: number;
  bb: number;
  /** Of each player; 0 for none. */
  ante: number;
  /** The big blind pays the antes of all. */
  bbAnte: boolean;
  /** The button does. */
  btnAnte: boolean;
  /** Who straddles, and the total that it makes. */
  straddles: [seat: Seat, size: number][];
  /** Before the flop, the seat after this one acts first; -1 for the usual order. */
  mississippi: number;
  /** Of each player: 2, or 4 in Omaha. */
  holeCards: number;
  /** "pot", or anything else for no limit. */
  limit: string;
  game: string;
  players: EngineSeat[];
}

export interface EngineSeat {
  /** The client's own. Whatever else it keeps with a seat comes back, too. */
  id?: string;
  startStack: number;
  /** Absent while they are hidden. */
  cards?: string[];
}

export type EngineActionType =
  | 'POST_ANTE'
  | 'POST_SB'
  | 'POST_BB'
  | 'STRADDLE'
  | 'BET'
  | 'RAISE'
  | 'CALL'
  | 'CHECK'
  | 'FOLD'
  | 'SKIP'
  | 'DEAL';

export interface EngineAction {
  type: EngineActionType;
  /** What goes from the stack into the pot. */
  payment?: number;
  /** The level of the street's bets after it. */
  total?: number;
  /** By how much it raised that level. */
  increase?: number;
  allin?: boolean;
  /** What an all-in call lacks. */
  allinDebt?: number;
  /** What the dealer turned. */
  cards?: string[];
}

export interface SeatView extends EngineSeat {
  /** By street. */
  actions: EngineAction[][];
  allin: boolean;
  /** Has not folded. */
  involved: boolean;
  /** Can still act. */
  active: boolean;
  invested: number;
  currentStack: number;
  /** On this street, antes left aside. */
  currentInvestment: number;
  handName: string;
}

export interface Range {
  min: number;
  max: number;
}

export interface WinnerShare {
  seat: Seat;
  /** What the seat takes from the pot. */
  won: number;
}
