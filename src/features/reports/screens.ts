import { later, type ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/reports';
import { ShareStreakScreen } from './streaks/ShareStreakScreen';
import { StreaksScreen } from './streaks/StreaksScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  StackoryWrapped: later,
  Streaks: () => StreaksScreen,
  ShareStreak: () => ShareStreakScreen,
  GeneralLocationReportScreen: later,
  GeneralMonthByMonthReportScreen: later,
  GeneralWeekByWeekReportScreen: later,
  CashgamesLocationReportScreen: later,
  CashgamesGameReportScreen: later,
  CashgamesWeekdayReportScreen: later,
  CashgamesStakeReportScreen: later,
  CashgamesWeekByWeekReportScreen: later,
  CashgamesMonthByMonthReportScreen: later,
  TournamentsLocationReportScreen: later,
  TournamentsGameReportScreen: later,
  TournamentsBuyinReportScreen: later,
  TournamentsWeekByWeekReportScreen: later,
  TournamentsMonthByMonthReportScreen: later,
};
