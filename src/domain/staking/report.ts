import { settle, sum } from '../lists.ts';
import {
  formatCurrency,
  formatMarkup,
  formatMoney,
  formatShare,
  getSymbolForCurrency,
} from '../money/index.ts';
import { getNbOfBullets, getStakersPart, type PricedPackage } from './money.ts';
import { getKeptShare } from './shares.ts';

/** One row of money of a report: in cents, of the player's whole action until it is made somebody's own. */
export interface ReportTransaction {
  __typename?: 'PackageReportTransaction';
  name: string | null;
  sessionId: string | null;
  /** Below 0 for a buy-in. */
  deltaInCents: number;
  markup: number;
  /** The share of the tournament that the package sold. */
  maxPercentageSold: number;
  /** "REFUND" gives back a bullet that was not played. */
  type: string;
  timestamp: number | null;
  packageTournamentId: string | null;
  bulletIndex: number | null;
}

export interface ReportStaker {
  user?: { name?: string | null } | null;
  name?: string | null;
  markup?: number | null;
  percentageBought: number;
  beenPaid?: number | null;
}

/** What the seller's report and that of a staker have in common. */
export interface StakingReport {
  timestamp: number;
  transactions: readonly ReportTransaction[];
  tournaments: readonly (PricedPackage['tournaments'][number] & { id: string })[];
}
export type SellerReport = StakingReport & { stakers: readonly ReportStaker[] };

const isRefund = ({ type }: ReportTransaction) => type === 'REFUND';
const isOwnRow = ({ type }: ReportTransaction) => type === 'MARKUP';

/** What a staker who pays up front pays, and what the player owes that staker after play. */
export function calculateBalanceForStaker(
  staker: ReportStaker,
  { tournaments, transactions }: StakingReport,
): { incoming: number; outgoing: number } {
  const part = (row: ReportTransaction) => {
    const { held, paid } = getStakersPart([staker], row);
    // An unplayed bullet is given back at the price it was bought for.
    return isRefund(row) ? paid : held * row.markup;
  };
  return {
    incoming: sum(tournaments, (tournament) => {
      const buyins = sum(tournament.bullets, ({ buyinInCents }) => buyinInCents ?? 0);
      return buyins * getStakersPart([staker], tournament).paid;
    }),
    outgoing: sum(transactions, (row) => (row.deltaInCents > 0 ? row.deltaInCents * part(row) : 0)),
  };
}

/** The rows as one staker sees them. */
export const personalizeTransactionsForStaker = (
  staker: ReportStaker,
  { transactions }: StakingReport,
): ReportTransaction[] =>
  transactions
    .filter((row) => !isRefund(row) && row.deltaInCents !== 0)
    .map((row) => {
      if (isOwnRow(row)) return row;
      const markup = row.deltaInCents < 0 ? (staker.markup ?? row.markup) : row.markup;
      const { held } = getStakersPart([staker], row);
      return { ...row, markup, deltaInCents: row.deltaInCents * held * markup };
    });

type BuiltRow = Pick<ReportTransaction, 'name' | 'deltaInCents' | 'markup' | 'type'>;

const buildRow = ({ timestamp }: StakingReport, row: BuiltRow): ReportTransaction => ({
  __typename: 'PackageReportTransaction',
  ...row,
  maxPercentageSold: 1,
  timestamp,
  bulletIndex: 0,
  sessionId: null,
  packageTournamentId: null,
});

/** What the stakers pay on top of their part of a buy-in. */
function getMarkupInCents(row: ReportTransaction, stakers: readonly ReportStaker[]): number {
  const { held, paid } = getStakersPart(stakers, row);
  return row.deltaInCents < 0 ? -row.deltaInCents * (paid - held) : 0;
}

/** The rows as the player sees them, who kept that share of the package. */
export const personalizeTransactionsForPlayer = (report: SellerReport, kept: number): ReportTransaction[] =>
  report.transactions
    .filter((row) => !isRefund(row) && row.deltaInCents !== 0)
    .flatMap((row) => {
      if (isOwnRow(row)) return row;
      const own = { ...row, markup: 1, deltaInCents: row.deltaInCents * getPlayersPart(row, kept) };
      if (row.deltaInCents > 0) return own;
      const name = `Markup for ${row.name}`;
      const deltaInCents = getMarkupInCents(row, report.stakers);
      return [own, buildRow(report, { name, deltaInCents, markup: 1, type: 'MARKUP' })];
    });

const getPlayersPart = ({ maxPercentageSold }: ReportTransaction, kept: number) =>
  kept * maxPercentageSold + 1 - maxPercentageSold;

/** In units of the currency. */
export const getMarkupRevenue = ({ transactions, stakers }: SellerReport): number =>
  sum(transactions, (row) => getMarkupInCents(row, stakers)) / 100;

/** The price of the staker's part of the buy-ins played. */
export const calculateEffectiveCostForStaker = (
  staker: ReportStaker,
  { transactions }: StakingReport,
): number =>
  sum(transactions, (row) =>
    row.deltaInCents < 0 && !isRefund(row) ? -row.deltaInCents * getStakersPart([staker], row).paid : 0,
  );

export const calculateEffectiveWinningsForStaker = (
  staker: ReportStaker,
  { transactions }: StakingReport,
): number =>
  sum(transactions, (row) =>
    row.deltaInCents > 0 && !isRefund(row) ? row.deltaInCents * getStakersPart([staker], row).held : 0,
  );

/** Both in cents. What the player won or lost holds the markup that the stakers paid. */
export const getNetProfitOfPlayer = (report: SellerReport): number =>
  settle(
    sum(
      personalizeTransactionsForPlayer(report, getKeptShare(report.stakers)),
      ({ deltaInCents }) => deltaInCents,
    ),
  );
export const getNetProfitOfStaker = (staker: ReportStaker, report: StakingReport): number =>
  settle(
    calculateEffectiveWinningsForStaker(staker, report) - calculateEffectiveCostForStaker(staker, report),
  );

export const getNameForStaker = ({ user, name }: Pick<ReportStaker, 'user' | 'name'>): string =>
  user?.name ?? name ?? 'Unknown Staker';

export const getTotalBullets = ({ tournaments }: Pick<StakingReport, 'tournaments'>): number =>
  getNbOfBullets({ tournaments });

export const getBulletsUsed = (report: StakingReport): number =>
  getTotalBullets(report) - report.transactions.filter(isRefund).length;

/** These three are in units of the currency. */
export const getTotalBuyinsPlayed = ({ transactions }: StakingReport): number =>
  sum(transactions, ({ deltaInCents }) => Math.max(-deltaInCents, 0)) / 100;

export const getTotalCashed = ({ transactions }: StakingReport): number =>
  sum(transactions, (row) => (isRefund(row) ? 0 : Math.max(row.deltaInCents, 0))) / 100;

export const getTotalRefunds = ({ transactions }: StakingReport): number =>
  Math.abs(sum(transactions.filter(isRefund), ({ deltaInCents }) => deltaInCents)) / 100;

export const getDepositTransactions = (report: SellerReport): ReportTransaction[] =>
  report.stakers.map((staker) =>
    buildRow(report, {
      name: `Deposited by ${getNameForStaker(staker)}`,
      deltaInCents: calculateBalanceForStaker(staker, report).incoming,
      markup: 0,
      type: 'DEPOSIT',
    }),
  );

export const getWithdrawTransactions = (report: SellerReport): ReportTransaction[] =>
  report.stakers
    .filter(({ beenPaid }) => typeof beenPaid === 'number')
    .map((staker) =>
      buildRow(report, {
        name: `Paid out to ${getNameForStaker(staker)}`,
        deltaInCents: -calculateBalanceForStaker(staker, report).outgoing,
        markup: 0,
        type: 'WITHDRAW',
      }),
    );

interface CalculationDetailLine {
  type: 'amount' | 'percentage' | 'markup';
  /** "**" marks where bold type begins and ends. */
  text: string;
}

interface TransactionCalculationDetails {
  subtitle?: string;
  detailLines: CalculationDetailLine[];
  calculationLine: string;
}

interface TransactionCalculationOptions {
  transaction: ReportTransaction;
  /** The staker's share, or what the player kept of the package. */
  percentageBought: number;
  isOwner: boolean;
  currency: string;
}

const UNEXPLAINED = ['MARKUP', 'DEPOSIT', 'WITHDRAW'];

/** How a row of somebody's own came about. */
export function getTransactionCalculationDetails({
  transaction,
  percentageBought,
  isOwner,
  currency,
}: TransactionCalculationOptions): TransactionCalculationDetails | undefined {
  const { type, deltaInCents, markup, maxPercentageSold: offered, bulletIndex } = transaction;
  if (UNEXPLAINED.includes(type) || !deltaInCents || (!isOwner && !percentageBought)) return undefined;

  const bold = (text: string) => `**${text}**`;
  const isPartial = offered !== 1;
  const own = isOwner ? getPlayersPart(transaction, percentageBought) : percentageBought;
  /** Of the whole action, in units of the currency. */
  const originalAmount = deltaInCents / 100 / own / (isOwner ? 1 : markup * offered);

  const verb = originalAmount > 0 ? 'Cashed for' : 'Bought in for';
  const amount = formatCurrency(Math.abs(originalAmount), getSymbolForCurrency(currency));
  const detailLines: CalculationDetailLine[] = [{ type: 'amount', text: `${verb} ${bold(amount)}` }];
  const factors = [formatMoney({ currency, amount: originalAmount })];
  if (isOwner) {
    const sold = 1 - percentageBought;
    const product = isPartial ? ` (${formatShare(sold)} × ${formatShare(offered)})` : '';
    detailLines.push({ type: 'percentage', text: `${bold(formatShare(sold * offered))} sold${product}` });
  } else if (isPartial) {
    detailLines.push({ type: 'percentage', text: `${bold(formatShare(offered))} sold in package` });
    factors.push(formatShare(offered));
  }
  if (!isOwner && markup !== 1) {
    detailLines.push({ type: 'markup', text: `${bold(formatMarkup(markup))} markup` });
    factors.push(formatMarkup(markup));
  }
  const ofPackage = isPartial && !isOwner ? ' of package' : '';
  detailLines.push({ type: 'markup', text: `You have ${bold(formatShare(own))}${ofPackage}` });
  factors.push(formatShare(own));

  let subtitle: string | undefined;
  if (deltaInCents < 0) subtitle = `Bullet ${(bulletIndex ?? 0) + 1}`;
  else if (type === 'BOUNTY') subtitle = 'Bounty';
  return { subtitle, detailLines, calculationLine: factors.join(' × ') };
}
