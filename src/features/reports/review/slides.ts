/*
 * Holds the slides of the review as data: what each calculates, which sessions it counts and which
 * figures stand below its chart. ShareableCard draws a slide from these fields, and
 * StackoryWrapped relies on their order and on the file names.
 */
import type { SessionKind } from '@/domain/session/types';
import type {
  CashgameStats,
  ChartData,
  GeneralStats,
  StatsInput,
  TournamentStats,
} from '@/domain/statistics';
import type { Figures } from '@/state/figures';
import { CashIcon, type Picture, TourneyIcon } from '@/ui/icons';
import type { AnyFigure, Look } from '@/views/statistics';

type Stats = GeneralStats | CashgameStats | TournamentStats;

export interface Slide {
  id: string;
  /** Of the card's picture when it is shared. */
  fileName: string;
  title: string;
  /** Counts sessions of one kind only. */
  kind?: SessionKind;
  /**
   * Their order must stay fixed, since the card uses the position as key.
   */
  icons: Picture[];
  calculate: (input: StatsInput, figures: Figures) => Stats;
  /** Below the chart. */
  figures: readonly (readonly [label: string, of: AnyFigure, look: Look])[];
}

/**
 * Stats with several charts give the one over all their sessions; the others have a single chart.
 */
export const getChart = (stats: Stats): ChartData => ('charts' in stats ? stats.charts.all : stats.chart);

/**
 * Without the const assertion these would be arrays of strings and not the triples that figures
 * asks for.
 */
const volume = [
  ['Total Playing Hours', 'hours', 'whole'],
  ['Total Sessions', 'sessions', 'whole'],
] as const;

/**
 * The position links a slide to its ref, its dot and its tracked event, so a new order also
 * changes what those events mean.
 */
export const slides: readonly Slide[] = [
  {
    id: 'overall',
    fileName: 'StackoryWrapped2023',
    title: '2023 Overall Performance',
    icons: [CashIcon, TourneyIcon],
    calculate: (input, figures) => figures.getGeneralStats(input),
    figures: volume,
  },
  {
    id: 'cashgames',
    fileName: 'StackoryWrapped2023(Cashgames)',
    title: '2023 Cashgame Performance',
    kind: 'Cashgame',
    icons: [CashIcon],
    calculate: (input, figures) => figures.getCashgameStats(input),
    figures: volume,
  },
  {
    id: 'tournaments',
    fileName: 'StackoryWrapped2023(Tournaments)',
    title: '2023 Tournament Performance',
    kind: 'Tournament',
    icons: [TourneyIcon],
    calculate: (input, figures) => figures.getTournamentStats(input),
    figures: [
      ['Avg. ROI / Bullet', 'roiPerBullet', 'percentage'],
      ['Total Bullets', 'bullets', 'whole'],
    ],
  },
];
