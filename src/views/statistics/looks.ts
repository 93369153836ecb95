import { formatDouble, formatInteger, formatMoney, formatPercentage } from '@/domain/money';
import type { AnyStats, CashgameStats, TournamentStats } from '@/domain/statistics';
import type { StatProperty } from './labels';

/** How a figure is written: plain ones have no colour, the others that of their sign. */
export type Look =
  'money' | 'cost' | 'plainMoney' | 'count' | 'whole' | 'decimal' | 'plainDecimal' | Percentage;
type Percentage = 'percentage' | 'plainPercentage' | 'precisePercentage' | 'preciseReturn';

/** The names of its figures. */
export type FigureIn<Stats> = StatProperty &
  { [Name in keyof Stats]: Stats[Name] extends number ? Name : never }[keyof Stats];

export type AnyFigure = FigureIn<CashgameStats & TournamentStats>;

/** No number where the statistics lack it. */
export const readFigure = (stats: AnyStats, of: AnyFigure): number =>
  Number((stats as Partial<Record<AnyFigure, number>>)[of]);

interface Written {
  value: string;
  /** Its sign is the colour. */
  moneyValue?: number;
}

const writers: Record<Look, (value: number, currency: string) => Written> = {
  money: (amount, currency) => ({ value: formatMoney({ currency, amount }), moneyValue: amount }),
  cost: (amount, currency) => ({ value: formatMoney({ currency, amount }), moneyValue: -amount }),
  plainMoney: (amount, currency) => ({ value: formatMoney({ currency, amount }) }),
  count: (value) => ({ value: String(value) }),
  whole: (value) => ({ value: formatInteger(value) }),
  decimal: (value) => ({ value: formatDouble(value), moneyValue: value }),
  plainDecimal: (value) => ({ value: formatDouble(value) }),
  percentage: (share) => ({ value: formatPercentage(share, 1), moneyValue: share }),
  plainPercentage: (share) => ({ value: formatPercentage(share, 1) }),
  precisePercentage: (share) => ({ value: formatPercentage(share) }),
  preciseReturn: (share) => ({ value: formatPercentage(share), moneyValue: share }),
};

/** Without hours, bullets or buy-ins there is no average. */
export const writeFigure = (value: number, look: Look, currency: string): Written =>
  Number.isFinite(value) ? writers[look](value, currency) : { value: '-' };
