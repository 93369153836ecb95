import type { LegacyBreak } from '../session/duration.ts';
import type { Session } from '../session/types.ts';

type Shared = Pick<
  Session,
  | 'id'
  | 'type'
  | 'keywords'
  | 'location'
  | 'note'
  | 'start'
  | 'end'
  | 'game'
  | 'stake'
  | 'currency'
  | 'expenses'
  | 'hands'
  | 'players'
  | 'nrOfTournamentPlayers'
  | 'tournamentRank'
  | 'deletedAt'
  | 'lastSyncedAt'
> & {
  /** Joined with the game from the next version on: "No Limit". */
  limit?: string;
};

/** The oldest sessions. */
export interface SessionV1 extends Shared {
  version?: undefined;
  /** Live or online. */
  setting?: string;
  table?: unknown;
  cashout?: number | null;
  breaks?: LegacyBreak[];
}

export interface SessionV2
  extends Shared,
    Pick<
      Session,
      | 'environment'
      | 'mttName'
      | 'ante'
      | 'bbAnte'
      | 'tableSize'
      | 'cashout'
      | 'breakMinutes'
      | 'bounties'
      | 'handsPerHourOverride'
      | 'PBT'
    > {
  version: 2;
}

export type AnySession = SessionV1 | SessionV2 | Session;

interface LegacyHand {
  id: string;
  /** ISO-8601 text. */
  timestamp: string;
  game: string;
  limit?: string;
  location?: string;
  currency?: string;
  note: string;
  sb: number;
  bb: number;
  /** A seat, counted from 0 at the small blind. */
  heroSeat: number;
  /** By seat. */
  playerIds: (string | null)[];
  hand: {
    meta: { players: { startStack?: number | null; cards?: string[] }[] };
    actions: LegacyHandAction[];
  };
  deletedAt?: number;
  lastSyncedAt?: number;
}

export interface HandV1 extends LegacyHand {
  version?: 1;
  table: unknown;
}

export interface HandV2 extends LegacyHand {
  version: 2;
  table: number;
}

export interface LegacyHandAction {
  type: string;
  /** What the seat has paid on the street, this action included. */
  total?: number;
  allin?: boolean;
  /** Those that the dealer turned over. */
  cards?: string[];
}
