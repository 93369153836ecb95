import { getSymbolForCurrency } from '@/domain/money';
import type { Session } from '@/domain/session/types';
import type {
  AnyStats,
  CashgameStats,
  GeneralStats,
  ReportCategoryRow,
  ReportInput,
  TournamentStats,
} from '@/domain/statistics';
import { toDate } from '@/domain/time';
import { t } from '@/i18n';
import type { ScreenName } from '@/navigation';
import type { Figures } from '@/state/figures';
import { showAmount } from '@/ui/inputs';
import type { AnyFigure, FigureIn, Look } from '@/views/statistics';

/** One figure of a group. Without a label it has its usual name. */
export type Line<Name = AnyFigure> = [of: Name, look: Look, label?: string];

interface Kind {
  calculate: (input: ReportInput, figures: Figures) => ReportCategoryRow<AnyStats>[];
  lines: readonly Line[];
}

const kind = <Stats extends AnyStats>(
  calculate: (input: ReportInput, figures: Figures) => ReportCategoryRow<Stats>[],
  ...lines: Line<FigureIn<Stats>>[]
): Kind => ({ calculate, lines: lines as Line[] });

const general = kind<GeneralStats>(
  (input, figures) => figures.getGeneralReportDataPerCategory(input),
  ['profitPerHour', 'money'],
  ['profitPerSession', 'money'],
  ['hours', 'whole'],
  ['profitableSessionPercentage', 'precisePercentage'],
  ['expenses', 'cost'],
  ['sessions', 'whole'],
);

const cashgames = kind<CashgameStats>(
  (input, figures) => figures.getCashgameReportDataPerCategory(input),
  ['profitPerHour', 'money', 'Avg. Profit / Hour'],
  ['bbPer100Hands', 'decimal', 'BB / 100 Hands'],
  ['bbPerHour', 'decimal', 'BB / Hour'],
  ['hands', 'whole', 'Est. hands played'],
  ['profitPer100Hands', 'money', 'Avg. Profit / 100 Hands'],
  ['profitPerSession', 'money', 'Avg. Profit / Session'],
  ['hours', 'whole', 'Total Playing Hours'],
  ['profitableSessionPercentage', 'precisePercentage', 'Ratio Profitable Sessions'],
  ['expenses', 'cost', 'Total Expenses'],
  ['sessions', 'whole', 'Total Sessions'],
);

const tournaments = kind<TournamentStats>(
  (input, figures) => figures.getTournamentReportDataPerCategory(input),
  ['bullets', 'whole', 'Total Bullets'],
  ['sessions', 'whole', 'Total Tournaments'],
  ['itmPercentage', 'precisePercentage', 'ITM Ratio'],
  ['buyinPerBullet', 'plainMoney', 'Avg. Buyin / Bullet'],
  ['profitPerBullet', 'money', 'Avg. Profit / Bullet'],
  ['roiPerBullet', 'precisePercentage', 'Avg. ROI / Bullet'],
  ['hours', 'whole', 'Total Playing Hours'],
  ['expenses', 'cost', 'Total Expenses'],
);

export interface CategoryReport extends Kind {
  title: () => string;
  groupBy: (session: Session) => string;
  /** In place of the best group first. */
  order?: (input: ReportInput) => readonly string[];
  /** Writes a group's name, which is shown as it is otherwise. */
  write?: (group: string) => string;
  /** Of the names. */
  size?: 'small' | 'large';
}

const WEEKDAYS = ['Sundays', 'Mondays', 'Tuesdays', 'Wednesdays', 'Thursdays', 'Fridays', 'Saturdays'];

const venue = ({ location }: Session) => location ?? 'Unknown';
const game = (session: Session) => session.game;
const stake = (session: Session) => `${session.stake} ${session.game}`;
const weekday = ({ start }: Session) => WEEKDAYS[toDate(start).getDay()] ?? 'Unknown day';
/** The last entry decides, also after a cheaper one. What an import has divided stands with what was entered. */
const buyin = ({ currency, expenses }: Session) =>
  `${currency} ${showAmount(expenses.findLast(({ category }) => category === 'rebuy')?.amount ?? 0)}`;

export const categoryReports = {
  GeneralLocationReportScreen: {
    ...general,
    title: () => t('StatisticsScreen.venuesGeneralReportTitle'),
    groupBy: venue,
  },
  CashgamesLocationReportScreen: {
    ...cashgames,
    title: () => t('StatisticsScreen.venuesCashReportTitle'),
    groupBy: venue,
  },
  CashgamesGameReportScreen: { ...cashgames, title: () => 'Games (Cash)', groupBy: game },
  CashgamesWeekdayReportScreen: {
    ...cashgames,
    title: () => 'Weekdays (Cash)',
    groupBy: weekday,
    order: ({ weeksStartOnMonday }) => (weeksStartOnMonday ? [...WEEKDAYS.slice(1), WEEKDAYS[0]!] : WEEKDAYS),
    size: 'large',
  },
  CashgamesStakeReportScreen: {
    ...cashgames,
    title: () => 'Stakes (Cash)',
    groupBy: stake,
    size: 'small',
  },
  TournamentsLocationReportScreen: {
    ...tournaments,
    title: () => t('StatisticsScreen.venuesTournamentReportTitle'),
    groupBy: venue,
  },
  TournamentsGameReportScreen: { ...tournaments, title: () => 'Games (Tournaments)', groupBy: game },
  TournamentsBuyinReportScreen: {
    ...tournaments,
    title: () => 'Buyins (Tournaments)',
    groupBy: buyin,
    write: (group) => {
      const [currency, amount] = group.split(' ');
      return `${getSymbolForCurrency(currency)}${amount}`;
    },
  },
} satisfies Partial<Record<ScreenName, CategoryReport>>;
