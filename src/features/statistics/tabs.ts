import type { SessionKind } from '@/domain/session/types';
import type {
  CashgameStats,
  ChartData,
  GeneralStats,
  StatsInput,
  TournamentStats,
} from '@/domain/statistics/types';
import type { TextKey } from '@/i18n';
import type { ScreenName } from '@/navigation';
import { track } from '@/platform/analytics';
import type { Figures } from '@/state/figures';
import type { FigureIn, Look } from '@/views/statistics';

export interface Card<Stats> {
  of: FigureIn<Stats>;
  look: Look;
  hint?: TextKey;
  /** In place of the figure's usual name. */
  label?: TextKey;
}

type ReportRoute = Extract<ScreenName, `${string}ReportScreen`>;

export interface TabContent<Stats> {
  /** Counts sessions of one kind only. */
  kind?: SessionKind;
  calculate: (input: StatsInput, figures: Figures) => Stats;
  getChart: (stats: Stats) => ChartData;
  profitHint: TextKey;
  /** Two to a row. */
  cards: readonly (readonly [Card<Stats>, Card<Stats>])[];
  reports: readonly (readonly [label: TextKey, route: ReportRoute])[];
}

export const general: TabContent<GeneralStats> = {
  calculate: (input, { getGeneralStats }) => {
    const stats = getGeneralStats(input);
    const { profit, hours, sessions, profitPerHour, profitPerSession } = stats;
    track('STATS_GENERAL_TAB_LOADED', { profit, hours, sessions, profitPerHour, profitPerSession });
    return stats;
  },
  getChart: ({ charts }) => charts.all,
  profitHint: 'StatisticsScreen.totalProfitHint',
  cards: [
    [
      { of: 'profitPerHour', look: 'money', hint: 'StatisticsScreen.avgProfitPerHourHint' },
      { of: 'profitPerSession', look: 'money', hint: 'StatisticsScreen.avgProfitPerSessionHint' },
    ],
    [
      { of: 'hours', look: 'whole', hint: 'StatisticsScreen.totalPlayingHoursHint' },
      {
        of: 'profitableSessionPercentage',
        look: 'precisePercentage',
        hint: 'StatisticsScreen.profitableRatioHint',
      },
    ],
    [
      { of: 'expenses', look: 'cost', hint: 'StatisticsScreen.totalExpensesHint' },
      { of: 'sessions', look: 'whole', hint: 'StatisticsScreen.totalSessionsHint' },
    ],
  ],
  reports: [
    ['Common.week', 'GeneralWeekByWeekReportScreen'],
    ['StatisticsScreen.month', 'GeneralMonthByMonthReportScreen'],
    ['Common.venue', 'GeneralLocationReportScreen'],
  ],
};

export const cashgames: TabContent<CashgameStats> = {
  kind: 'Cashgame',
  calculate: (input, { getCashgameStats }) => getCashgameStats(input),
  getChart: ({ chart }) => chart,
  profitHint: 'StatisticsScreen.totalProfitHintCash',
  cards: [
    [
      { of: 'sessions', look: 'whole', hint: 'StatisticsScreen.totalSessionsHintCash' },
      { of: 'hours', look: 'whole', hint: 'StatisticsScreen.totalPlayingHoursHintCash' },
    ],
    [
      { of: 'hands', look: 'whole', hint: 'StatisticsScreen.totalHandsPlayedHintCash' },
      { of: 'profitPerHour', look: 'money', hint: 'StatisticsScreen.avgProfitPerHourHintCash' },
    ],
    [
      { of: 'profitPer100Hands', look: 'money', hint: 'StatisticsScreen.avgProfitPer100HandsHintCash' },
      { of: 'bbPerHour', look: 'decimal', hint: 'StatisticsScreen.bbPerHourHintCash' },
    ],
    [
      { of: 'bbPer100Hands', look: 'decimal', hint: 'StatisticsScreen.bbPer100HandsHintCash' },
      { of: 'profitPerSession', look: 'money', hint: 'StatisticsScreen.avgProfitPerSessionHintCash' },
    ],
    [
      { of: 'bbPerSession', look: 'decimal', hint: 'StatisticsScreen.bbPerSessionHintCash' },
      {
        of: 'profitableSessionPercentage',
        look: 'precisePercentage',
        hint: 'StatisticsScreen.profitableRatioHintCash',
      },
    ],
    [
      { of: 'profitPerHourStdDev', look: 'plainDecimal' },
      { of: 'bbPerHourStdDev', look: 'plainDecimal' },
    ],
    [
      { of: 'buyins', look: 'cost', hint: 'StatisticsScreen.totalBuyinsHintCash' },
      { of: 'cashouts', look: 'money', hint: 'StatisticsScreen.totalCashoutHintCash' },
    ],
  ],
  reports: [
    ['Common.week', 'CashgamesWeekByWeekReportScreen'],
    ['StatisticsScreen.month', 'CashgamesMonthByMonthReportScreen'],
    ['Common.game', 'CashgamesGameReportScreen'],
    ['Common.stake', 'CashgamesStakeReportScreen'],
    ['Common.venue', 'CashgamesLocationReportScreen'],
    ['Common.weekday', 'CashgamesWeekdayReportScreen'],
  ],
};

export const tournaments: TabContent<TournamentStats> = {
  kind: 'Tournament',
  calculate: (input, { getTournamentStats }) => getTournamentStats(input),
  getChart: ({ chart }) => chart,
  profitHint: 'StatisticsScreen.totalProfitHintTournament',
  cards: [
    [
      {
        of: 'sessions',
        look: 'whole',
        label: 'StatisticsScreen.totalTournaments',
        hint: 'StatisticsScreen.totalTournamentsHint',
      },
      { of: 'bullets', look: 'whole', hint: 'StatisticsScreen.totalBulletsHint' },
    ],
    [
      { of: 'hours', look: 'whole', hint: 'StatisticsScreen.totalPlayingHoursHint' },
      { of: 'itmPercentage', look: 'plainPercentage', hint: 'StatisticsScreen.itmRatioHint' },
    ],
    [
      { of: 'totalRoi', look: 'percentage', hint: 'StatisticsScreen.totalRoiHint' },
      { of: 'roiPerBullet', look: 'percentage', hint: 'StatisticsScreen.avgRoiHint' },
    ],
    [
      { of: 'profitPerBullet', look: 'money', hint: 'StatisticsScreen.avgProfitPerBulletHint' },
      { of: 'buyinPerBullet', look: 'plainMoney', hint: 'StatisticsScreen.avgBuyinPerBulletHint' },
    ],
    [
      { of: 'buyins', look: 'cost', hint: 'StatisticsScreen.totalBuyinsHintTournament' },
      { of: 'cashouts', look: 'money', hint: 'StatisticsScreen.totalCashoutsHintTournament' },
    ],
  ],
  reports: [
    ['Common.week', 'TournamentsWeekByWeekReportScreen'],
    ['StatisticsScreen.month', 'TournamentsMonthByMonthReportScreen'],
    ['Common.game', 'TournamentsGameReportScreen'],
    ['Common.buyin', 'TournamentsBuyinReportScreen'],
    ['Common.venue', 'TournamentsLocationReportScreen'],
  ],
};
