/*
 * Connects the names of the report routes with the components that draw them. Many names share a
 * component, which finds out from the route's name what to show.
 */
import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/reports';
import { CategoryReportScreen } from './categories/CategoryReportScreen';
import { PeriodReportScreen } from './periods/PeriodReportScreen';
import { StackoryWrapped } from './review/StackoryWrapped';
import { ShareStreakScreen } from './streaks/ShareStreakScreen';
import { StreaksScreen } from './streaks/StreaksScreen';

/**
 * The values are functions that return a component, not the components themselves.
 */
export const screens: ScreensOf<keyof typeof routes> = {
  StackoryWrapped: () => StackoryWrapped,
  Streaks: () => StreaksScreen,
  ShareStreak: () => ShareStreakScreen,
  GeneralLocationReportScreen: () => CategoryReportScreen,
  // A name given to PeriodReportScreen needs an entry in periodReports, where the screen looks up
  // its title, figures and calculation.
  GeneralMonthByMonthReportScreen: () => PeriodReportScreen,
  GeneralWeekByWeekReportScreen: () => PeriodReportScreen,
  CashgamesLocationReportScreen: () => CategoryReportScreen,
  CashgamesGameReportScreen: () => CategoryReportScreen,
  CashgamesWeekdayReportScreen: () => CategoryReportScreen,
  CashgamesStakeReportScreen: () => CategoryReportScreen,
  CashgamesWeekByWeekReportScreen: () => PeriodReportScreen,
  CashgamesMonthByMonthReportScreen: () => PeriodReportScreen,
  TournamentsLocationReportScreen: () => CategoryReportScreen,
  TournamentsGameReportScreen: () => CategoryReportScreen,
  TournamentsBuyinReportScreen: () => CategoryReportScreen,
  TournamentsWeekByWeekReportScreen: () => PeriodReportScreen,
  TournamentsMonthByMonthReportScreen: () => PeriodReportScreen,
};
