import type { CurrencyRateSnapshot } from '../money/types.ts';
import type { Session, SessionKind } from '../session/types.ts';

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

export interface StatsInput {
  /** In any order; finished ones, where all time played is to count. */
  sessions: readonly Session[];
  rates: readonly CurrencyRateSnapshot[];
  /** What every figure is converted into. */
  currency: string;
  /** For sessions that have no figure of their own. */
  handsPerHour: number;
  weeksStartOnMonday: boolean;
  /** Whether costs other than buy-ins lower the profit. */
  includeExpenses: boolean;
  /** Whether the hours of several tables at once count once. */
  enableMultiTable: boolean;
}

/** A session with its figures. Those called raw are in its own currency, the others in the one asked for. */
export interface ExtendedSession extends Session {
  isExtended: true;
  startEpoch: number;
  endEpoch?: number;
  minutesRunning: number;
  rawProfit: number;
  /** Without add-ons. */
  rawTotalBuyin: number;
  rawTotalCashout: number;
  rawTotalExpenses: number;
  profit: number;
  totalBuyin: number;
  totalCashout: number;
  totalExpenses: number;
  staking?: StakingStats;
  bbProfit: number;
  /** Entries into a tournament. */
  bullets: number;
  nrOfCashouts: number;
  week: number;
  /** The year that the week belongs to. */
  weekYear: number;
  /** 0 is January. */
  month: number;
  year: number;
}

/** In the session's currency; the share runs from 0 to 1. */
export interface StakingStats {
  markupRevenue: number;
  soldPercentage: number;
}

/** What every kind of statistics tells. */
interface CommonStats {
  sessions: number;
  hours: number;
  expenses: number;
  cashouts: number;
  buyins: number;
  profit: number;
}

export interface GeneralStats extends CommonStats {
  hands: number;
  profitPerHour: number;
  profitPerSession: number;
  /** A fraction, like every percentage here. */
  profitableSessionPercentage: number;
  charts: { all: ChartData; cashgame: ChartData; tournament: ChartData };
}

export interface CashgameStats extends CommonStats {
  hands: number;
  profitPerHour: number;
  profitPerHourStdDev: number;
  profitPer100Hands: number;
  profitPerSession: number;
  profitableSessionPercentage: number;
  bbPerHour: number;
  bbPerSession: number;
  bbPer100Hands: number;
  bbPerHourStdDev: number;
  chart: ChartData;
}

export interface TournamentStats extends CommonStats {
  bullets: number;
  profitPerBullet: number;
  totalRoi: number;
  roiPerBullet: number;
  itmPercentage: number;
  buyinPerBullet: number;
  chart: ChartData;
}

export interface ChartData {
  /** In the order of time. */
  data: ChartPoint[];
  /** What the values are counted in: a currency's code, or "chips". */
  currency: string;
}

export interface ChartPoint {
  /** All that was won so far, or a stack of chips. */
  value: number;
  /** Big blinds won in cash games so far. */
  valueInBB: number;
  date: Date;
  type: SessionKind;
}
