/*
 * Places the streak pages and the reports at the root, so that they cover the tabs. Each report
 * works on the sessions it is handed.
 */
import type { Session } from '@/domain/session/types';
import { above, seeThrough } from './stacks';

/**
 * Both fields are required, so an opener with nothing to show still passes an empty array. The
 * total travels separately from the list's length.
 */
type ReportParams = { sessions: Session[]; filterNoticeTotalNbOfSessions: number };

export const routes = {
  StackoryWrapped: above(seeThrough),
  Streaks: above(),
  ShareStreak: above(),
  GeneralLocationReportScreen: above<ReportParams>(),
  GeneralMonthByMonthReportScreen: above<ReportParams>(),
  GeneralWeekByWeekReportScreen: above<ReportParams>(),
  CashgamesLocationReportScreen: above<ReportParams>(),
  CashgamesGameReportScreen: above<ReportParams>(),
  CashgamesWeekdayReportScreen: above<ReportParams>(),
  CashgamesStakeReportScreen: above<ReportParams>(),
  CashgamesWeekByWeekReportScreen: above<ReportParams>(),
  CashgamesMonthByMonthReportScreen: above<ReportParams>(),
  TournamentsLocationReportScreen: above<ReportParams>(),
  TournamentsGameReportScreen: above<ReportParams>(),
  TournamentsBuyinReportScreen: above<ReportParams>(),
  TournamentsWeekByWeekReportScreen: above<ReportParams>(),
  TournamentsMonthByMonthReportScreen: above<ReportParams>(),
};
