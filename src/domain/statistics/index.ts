export * from './chipGraph.ts';
export * from './extendedSession.ts';
export * from './filters.ts';
export * from './graph.ts';
export * from './handFilters.ts';
export * from './heatMap.ts';
export * from './reports.ts';
export * from './sorting.ts';
export {
  getCashgameStats,
  getGeneralStats,
  getTournamentStats,
  totalBbProfit,
  totalBullets,
  totalBuyins,
  totalCashout,
  totalExpenses,
  totalHands,
  totalHours,
  totalNonOverlappingHours,
  totalProfit,
  totalRoiPerBullet,
} from './stats.ts';
export * from './streaks.ts';
export * from './types.ts';
