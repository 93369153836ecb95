/*
 * Describes the six period reports as data: a title, the figures to choose from and the
 * calculation. PeriodReportScreen looks an entry up by route name, runs its calculate and offers
 * its figures in the order listed here. The weekly and the monthly report of one kind share a
 * list, so a change to a list shows in both.
 */
import type {
  CashgameStats,
  GeneralStats,
  ReportMonthData,
  ReportWeekData,
  StatsInput,
  TournamentStats,
} from '@/domain/statistics';
import { t } from '@/i18n';
import type { ScreenName } from '@/navigation';
import type { Figures } from '@/state/figures';
import type { AnyFigure, FigureIn, Look } from '@/views/statistics';

/**
 * Name is narrowed in the lists below to the figures that their kind of stats has, so a name that
 * those stats lack does not compile.
 */
export interface Figure<Name = AnyFigure> {
  of: Name;
  look: Look;
  /** Of a year's total, where it differs. */
  total?: Look;
  /** Other years leave out a total of 0. */
  showsZeroTotal?: boolean;
}

/**
 * Entries used by more than one list. The const assertion keeps names and looks as literal types;
 * as plain strings they would not fit Figure. Expenses show a total of 0 wherever they are listed.
 */
const shared = {
  profit: { of: 'profit', look: 'money' },
  sessions: { of: 'sessions', look: 'count', total: 'whole' },
  hours: { of: 'hours', look: 'whole' },
  expenses: { of: 'expenses', look: 'cost', showsZeroTotal: true },
  profitPerSession: { of: 'profitPerSession', look: 'money' },
  profitPerHour: { of: 'profitPerHour', look: 'money' },
  profitable: { of: 'profitableSessionPercentage', look: 'precisePercentage' },
} as const;

/**
 * The first entry is what the screen shows when it opens, here and in the two lists below.
 */
const general: Figure<FigureIn<GeneralStats>>[] = [
  shared.profit,
  shared.sessions,
  shared.hours,
  shared.profitPerHour,
  shared.expenses,
  shared.profitPerSession,
  shared.profitable,
];
/**
 * Profit is copied to show a total of 0 for cash games alone; changing the shared entry would
 * change the other reports too.
 */
const cashgames: Figure<FigureIn<CashgameStats>>[] = [
  { ...shared.profit, showsZeroTotal: true },
  shared.sessions,
  shared.hours,
  { of: 'hands', look: 'whole' },
  shared.profitPerSession,
  shared.profitPerHour,
  { of: 'profitPer100Hands', look: 'money' },
  { of: 'bbPerHour', look: 'decimal' },
  { of: 'bbPerSession', look: 'decimal' },
  { of: 'bbPer100Hands', look: 'decimal' },
  shared.expenses,
  shared.profitable,
];
const tournaments: Figure<FigureIn<TournamentStats>>[] = [
  shared.profit,
  shared.sessions,
  shared.hours,
  { of: 'bullets', look: 'whole' },
  { of: 'profitPerBullet', look: 'money' },
  { of: 'roiPerBullet', look: 'preciseReturn' },
  { of: 'itmPercentage', look: 'precisePercentage' },
  { of: 'buyinPerBullet', look: 'money', total: 'plainMoney' },
  shared.expenses,
];

export interface PeriodReport {
  /**
   * A function, so that the text is looked up when the screen draws and not once when the module
   * loads.
   */
  title: () => string;
  figures: readonly Figure[];
  calculate: (input: StatsInput, figures: Figures) => ReportWeekData | ReportMonthData;
  /**
   * Left out for months. For weeks the screen adds the note on the first weekday and holds the
   * closing card back until the report is there.
   */
  isWeekly?: boolean;
}

/**
 * With satisfies the entries are checked while the exact keys stay known; a type annotation would
 * lose them, and PeriodRoute is made from these keys.
 */
export const periodReports = {
  CashgamesWeekByWeekReportScreen: {
    title: () => 'Weekly (Cash)',
    figures: cashgames,
    calculate: (input, figures) => figures.getCashgameReportDataPerWeek(input),
    isWeekly: true,
  },
  TournamentsWeekByWeekReportScreen: {
    title: () => 'Weekly (Tournaments)',
    figures: tournaments,
    calculate: (input, figures) => figures.getTournamentReportDataPerWeek(input),
    isWeekly: true,
  },
  GeneralWeekByWeekReportScreen: {
    title: () => t('StatisticsScreen.weeklyGeneralReportTitle'),
    figures: general,
    calculate: (input, figures) => figures.getGeneralReportDataPerWeek(input),
    isWeekly: true,
  },
  CashgamesMonthByMonthReportScreen: {
    title: () => t('StatisticsScreen.monthlyCashReportTitle'),
    figures: cashgames,
    calculate: (input, figures) => figures.getCashgameReportDataPerMonth(input),
  },
  TournamentsMonthByMonthReportScreen: {
    title: () => t('StatisticsScreen.monthlyTournamentsReportTitle'),
    figures: tournaments,
    calculate: (input, figures) => figures.getTournamentReportDataPerMonth(input),
  },
  GeneralMonthByMonthReportScreen: {
    title: () => t('StatisticsScreen.monthlyGeneralReportTitle'),
    figures: general,
    calculate: (input, figures) => figures.getGeneralReportDataPerMonth(input),
  },
} satisfies Partial<Record<ScreenName, PeriodReport>>;
