import type { Stamped } from '../joining.ts';
import type { SyncedRecord } from '../session/types.ts';

/**
 * A player's offer to sell shares of their action. Money is in cents of the package's currency, shares run
 * from 0 to 1, a markup multiplies (1 means none), times are epoch milliseconds.
 */
export interface StakingPackage extends SyncedRecord {
  version: 2;
  timestamp: number;
  name: string;
  currency: string;
  showOnProfile: boolean;
  dilutionEnabled: boolean;
  /** "SIMPLE": the share of the whole action for sale. "ADVANCED": always 1, each tournament has its own. */
  maxPercentageSold: number;
  stakers: Staker[];
  tournaments: PackageTournament[];
  type: 'SIMPLE' | 'ADVANCED';
  description?: string;
  hasGeneratedReport?: boolean;
  isArchived?: boolean;
  chatId?: string;
}

export interface PackageTournament {
  id: string;
  name: string;
  game?: string;
  location?: string;
  bullets: Bullet[];
  markup: number;
  start?: number;
  currency: string;
  tournamentReference?: string;
  tournamentStopReference?: string;
  bannerUrl?: string;
  isMultiDay?: boolean;
  isBounty?: boolean;
  tableSize?: number;
  startingStack?: number;
  maxPercentageSold: number;
}

/** One entry into a tournament. */
export interface Bullet {
  buyinInCents: number;
}

export interface Staker extends Stamped {
  id: string;
  /** Absent for a staker entered by hand. */
  userId?: string;
  name: string;
  percentageBought: number;
  /** Replaces the markup of every tournament for this staker. */
  markup?: number;
  /** When the staker paid for the share. */
  hasPaid?: number;
  /** When the staker's results were paid out. */
  beenPaid?: number;
  hiddenByUser?: boolean;
}
