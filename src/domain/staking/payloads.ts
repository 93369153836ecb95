/*
 * Turns a staking report into the text and figures that are printed, once as the player sees it
 * and once for a single staker. Both builders fill in the head, take their numbers from the
 * figures module and format them here, so that no sums are left for the printing side. Each row
 * must already be somebody's own part when it gets its explanation, because that is worked out
 * backwards from the part to the whole amount. File names for the result are made here as well.
 */
import { formatMarkup, formatMoney, formatPercentage, formatShare } from '../money/index.ts';
import { formatCardDate } from '../time/index.ts';
import { getPlayerFigures, getStakerFigures } from './figures.ts';
import {
  getNameForStaker,
  getTransactionCalculationDetails,
  type ReportStaker,
  type ReportTransaction,
  type SellerReport,
  type StakingReport,
} from './report.ts';

interface TransactionPayload {
  name: string | null;
  subtitle?: string;
  amount: string;
  /**
   * Not rounded here, so a part of a row may hold a fraction of a cent.
   */
  amountCents: number;
  type: string;
  details?: { label: string }[];
  /**
   * Undefined, like the subtitle and details, for markup rows and rows of 0.
   */
  calculationLine?: string;
}

/** What the server prints: every figure is ready, and what is undefined isn't sent. */
interface ReportPayload {
  packageName: string;
  reportDate: string;
  currency: string;
  transactions: TransactionPayload[];
}

export interface PlayerReportPayload extends ReportPayload {
  player: { name: string; handle?: string; percentage: string };
  stats: {
    profitExclMarkup: string;
    profitExclMarkupCents: number;
    markupRevenue: string;
    profitInclMarkup: string;
    profitInclMarkupCents: number;
    profitBreakdown: string;
  };
  /**
   * Kept apart from the player's other rows, so that the profit can be shown with and without
   * markup.
   */
  markupTransactions: TransactionPayload[];
}

export interface StakerReportPayload extends ReportPayload {
  staker: { name: string; handle?: string; percentage: string; markup?: string };
  stats: { netProfit: string; netProfitCents: number; roi: string; inFor: string; outFor: string };
  settleUp: {
    /**
     * This and the next are both undefined when the balance isn't known; the figures for who did
     * not pay up front are there regardless.
     */
    paidUpFrontAmount?: string;
    paidUpFrontOwed?: string;
    didNotPayAmount: string;
    /**
     * Tells who owes the amount, which is printed without a sign. Breaking even counts as owed to
     * the staker.
     */
    didNotPayDirection: 'owed_to_staker' | 'owed_to_player';
    hasWrongTransactions: boolean;
  };
}

interface Named {
  packageName: string | null;
  currency: string | null;
}

/**
 * Replaces only null or undefined, so an empty package name stays empty. The builders take the
 * currency from here rather than from the report, which may have none.
 */
const getHead = ({ packageName, timestamp, currency }: StakingReport & Named, timeFormat: string) => ({
  packageName: packageName ?? 'Staking Package',
  reportDate: formatCardDate(timestamp, timeFormat),
  currency: currency ?? 'USD',
});

const inCurrency = (currency: string) => (cents: number) => formatMoney({ currency, amount: cents / 100 });

/**
 * What stays the same for all rows of one report, so that a builder makes it once.
 */
type View = Omit<Parameters<typeof getTransactionCalculationDetails>[0], 'transaction'>;

function toPayload(transaction: ReportTransaction, view: View): TransactionPayload {
  const { name, deltaInCents, type } = transaction;
  // Undoes the share, markup and part sold to find the whole amount: a staker's -$121 / 20% /
  // (1.10 × 50%) is -$1,100. The view must therefore hold the same share that the row was
  // multiplied by.
  const details = getTransactionCalculationDetails({ ...view, transaction });
  return {
    name,
    subtitle: details?.subtitle,
    amount: inCurrency(view.currency)(deltaInCents),
    amountCents: deltaInCents,
    type,
    details: details?.detailLines.map(({ text }) => ({ label: text })),
    calculationLine: details?.calculationLine,
  };
}

export function buildPlayerReportPayload(
  report: SellerReport & Named,
  player: { name?: string | null; handle?: string | null } | undefined,
  timeFormat: string,
): PlayerReportPayload {
  const head = getHead(report, timeFormat);
  const { currency } = head;
  const money = inCurrency(currency);
  const { kept, rows, markupRows, withoutMarkup, markup, netProfit } = getPlayerFigures(report);
  // The share kept of the package, not of a tournament. The explanation works out the latter for
  // each row: with 42.75% kept and half of a tournament for sale, it is 71.375%.
  const view = { percentageBought: kept, isOwner: true, currency };
  // An empty name falls through to the handle and then to "Player". Profits in cents are rounded
  // to whole ones, while the texts are formatted from the exact amounts.
  return {
    ...head,
    player: {
      name: player?.name || player?.handle || 'Player',
      handle: player?.handle ?? undefined,
      percentage: formatPercentage(kept, 0),
    },
    stats: {
      profitExclMarkup: money(withoutMarkup),
      profitExclMarkupCents: Math.round(withoutMarkup),
      markupRevenue: money(markup),
      profitInclMarkup: money(netProfit),
      profitInclMarkupCents: Math.round(netProfit),
      profitBreakdown: `(${money(withoutMarkup)} + ${money(markup)})`,
    },
    transactions: rows.map((row) => toPayload(row, view)),
    markupTransactions: markupRows.map((row) => toPayload(row, view)),
  };
}

export function buildStakerReportPayload(
  staker: ReportStaker & { user?: { handle?: string | null } | null },
  report: StakingReport & Named,
  timeFormat: string,
): StakerReportPayload {
  const head = getHead(report, timeFormat);
  const { currency } = head;
  const money = inCurrency(currency);
  const { cost, winnings, netProfit, roi, balance, rows } = getStakerFigures(staker, report);
  const { percentageBought, markup } = staker;
  // The staker's share as it was bought; how much of a tournament was for sale comes from each
  // row.
  const view = { percentageBought, isOwner: false, currency };
  // A markup of 0 is left out like a missing one. Rows that come to 0, such as those of a
  // tournament with nothing for sale, are dropped rather than printed as $0.00.
  return {
    ...head,
    staker: {
      name: getNameForStaker(staker),
      handle: staker.user?.handle ?? undefined,
      percentage: formatShare(percentageBought),
      markup: markup ? formatMarkup(markup) : undefined,
    },
    stats: {
      netProfit: money(netProfit),
      netProfitCents: netProfit,
      roi: formatPercentage(roi),
      inFor: money(cost),
      outFor: money(winnings),
    },
    transactions: rows.filter(({ deltaInCents }) => deltaInCents).map((row) => toPayload(row, view)),
    settleUp: {
      paidUpFrontAmount: balance && money(balance.incoming),
      paidUpFrontOwed: balance && money(balance.outgoing),
      didNotPayAmount: money(Math.abs(netProfit)),
      didNotPayDirection: netProfit < 0 ? 'owed_to_player' : 'owed_to_staker',
      hasWrongTransactions: !balance,
    },
  };
}

/** A file's name has room for two of them. */
const MAX_LENGTH = 100;

/** Without what a file system may not take. */
const sanitize = (text: string): string =>
  text
    .replace(/[^\w\- ]/g, '')
    .trim()
    .slice(0, MAX_LENGTH)
    .trimEnd();

/**
 * Each part is cut on its own, so a long package name can't push out the person: at most 100 + 3 +
 * 100 + 4 = 207 characters, all of them ASCII and thus one byte each.
 */
export const getReportFileName = (packageName: string, person: string): string =>
  `${sanitize(packageName)} - ${sanitize(person)}.pdf`;
