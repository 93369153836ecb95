import { later, type Screens } from '@/navigation';

export const screens = {
  StackoryWrapped: later,
  Streaks: later,
  ShareStreak: later,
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
} satisfies Screens;
