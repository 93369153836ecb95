import type { SessionKind } from '../session/types.ts';

export const TIMEFRAMES = ['1M', '3M', '6M', '1Y', 'YTD', 'MAX'] as const;
export type Timeframe = (typeof TIMEFRAMES)[number];

/** One criterion on a session; a list shows the sessions that pass all of them. Dates are epoch milliseconds. */
export type SessionFilter =
  | { type: 'text' | 'keywords'; query: string }
  | { type: 'buyin' | 'profit'; min?: number; max?: number }
  | { type: 'afterDate' | 'beforeDate'; date: number }
  | { type: 'timeframe'; timeframe: Timeframe }
  | { type: 'game'; games: string[] }
  | { type: 'sessionType'; sessionTypes: SessionKind[] }
  | { type: 'environmentType'; environments: string[] }
  | { type: 'bankroll'; selectedBankrolls: string[] }
  | { type: 'location'; locations: string[] }
  | { type: 'tableSize'; tableSizes: number[] }
  | { type: 'stake'; stakes: string[] }
  | { type: 'currency'; currencies: string[] }
  | { type: 'tags'; tags: string[] }
  | { type: 'weekday'; days: string[] };

/** One criterion on a hand. */
export type HandFilter =
  | { type: 'text'; query: string }
  | { type: 'potsize'; min?: number; max?: number }
  | { type: 'afterDate' | 'beforeDate'; date: number }
  | { type: 'game'; games: string[] }
  | { type: 'location'; locations: string[] }
  | { type: 'tableSize'; tableSizes: number[] }
  | { type: 'nrOfPlayers'; players: number }
  | { type: 'stake'; stakes: string[] }
  | { type: 'currency'; currencies: string[] }
  | { type: 'result'; result: 'win' | 'lose' };
