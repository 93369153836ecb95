/*
 * Maps the names of statistics to translation keys and looks up the text at the moment of the
 * call. The table is also the source of the type of those names, so an entry added or removed here
 * changes what callers may ask for.
 */
import { type TextKey, t } from '@/i18n';

/**
 * `satisfies` checks the values against the known text keys but keeps the exact names, which an
 * annotation would widen to string.
 */
const labels = {
  sessions: 'StatisticsScreen.totalSessions',
  hours: 'StatisticsScreen.totalPlayingHours',
  hands: 'StatisticsScreen.totalHandsPlayed',
  bullets: 'StatisticsScreen.totalBullets',
  expenses: 'StatisticsScreen.totalExpenses',
  cashouts: 'StatisticsScreen.totalCashouts',
  buyins: 'StatisticsScreen.totalBuyins',
  profit: 'StatisticsScreen.totalProfit',
  profitPerHour: 'StatisticsScreen.avgProfitPerHour',
  profitPerHourStdDev: 'StatisticsScreen.avgProfitPerHourStdDev',
  profitPer100Hands: 'StatisticsScreen.avgProfitPer100Hands',
  profitPerSession: 'StatisticsScreen.avgProfitPerSession',
  profitPerBullet: 'StatisticsScreen.avgProfitPerBullet',
  profitableSessionPercentage: 'StatisticsScreen.profitableRatio',
  bbPerHour: 'StatisticsScreen.bbPerHour',
  bbPerHourStdDev: 'StatisticsScreen.bbPerHourStdDev',
  bbPer100Hands: 'StatisticsScreen.bbPer100Hands',
  bbPerSession: 'StatisticsScreen.bbPerSession',
  buyinPerBullet: 'StatisticsScreen.avgBuyinPerBullet',
  itmPercentage: 'StatisticsScreen.itmRatio',
  totalRoi: 'StatisticsScreen.totalRoi',
  roiPerBullet: 'StatisticsScreen.avgRoi',
  chart: 'StatisticsScreen.chart',
  charts: 'StatisticsScreen.charts',
} satisfies Record<string, TextKey>;

export type StatProperty = keyof typeof labels;

/** What a figure is called on the screen. */
export function getLabelForStatProperty(name: StatProperty): string;
/**
 * For names that may not be in the table: the caller has to handle undefined.
 */
export function getLabelForStatProperty(name: string): string | undefined;
export function getLabelForStatProperty(name: string) {
  // Own names only, as a plain lookup of 'toString' would find the one that objects inherit.
  return Object.hasOwn(labels, name) ? t(labels[name as StatProperty]) : undefined;
}
