import type { SessionKind } from './types.ts';

/** What the server understood of a spoken session. Amounts are decimal text. */
export interface VoiceSessionData {
  type: SessionKind;
  location?: string;
  game?: string;
  stake?: string;
  currency?: string;
  tableSize?: number;
  buyin?: string;
  cashout?: string;
  start?: string;
  end?: string;
  completed?: boolean;
  mttName?: string;
  /** The number of players in the tournament. */
  entries?: string;
  rank?: string;
  startingStack?: string;
  startingDay?: string;
  isBounty?: boolean;
  isAddon?: boolean;
  isMultiDay?: boolean;
}
