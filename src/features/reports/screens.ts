import { later, type Screens } from '@/navigation';

export const screens = {
  StackoryWrapped: later,
  Streaks: () => require('./streaks/StreaksScreen').StreaksScreen,
  ShareStreak: () => require('./streaks/ShareStreakScreen').ShareStreakScreen,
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
