import { settle, sum } from '../lists.ts';
import {
  calculateBalanceForStaker,
  calculateEffectiveCostForStaker,
  calculateEffectiveWinningsForStaker,
  getMarkupRevenue,
  getNetProfitOfPlayer,
  getNetProfitOfStaker,
  personalizeTransactionsForPlayer,
  personalizeTransactionsForStaker,
  type ReportStaker,
  type SellerReport,
  type StakingReport,
} from './report.ts';
import { getKeptShare } from './shares.ts';

/** What the player's report tells, on the screen as in print. All amounts are in cents. */
export function getPlayerFigures(report: SellerReport) {
  const kept = getKeptShare(report.stakers);
  const all = personalizeTransactionsForPlayer(report, kept);
  const markupRows = all.filter(({ type }) => type === 'MARKUP');
  const rows = all.filter(({ type }) => type !== 'MARKUP');
  return {
    kept,
    rows,
    markupRows,
    withoutMarkup: settle(sum(rows, ({ deltaInCents }) => deltaInCents)),
    markup: settle(getMarkupRevenue(report) * 100),
    netProfit: getNetProfitOfPlayer(report),
  };
}

/** The same for a staker. */
export function getStakerFigures(staker: ReportStaker, report: StakingReport) {
  const cost = calculateEffectiveCostForStaker(staker, report);
  const netProfit = getNetProfitOfStaker(staker, report);
  return {
    cost,
    winnings: calculateEffectiveWinningsForStaker(staker, report),
    netProfit,
    roi: cost ? netProfit / cost : 0,
    rows: personalizeTransactionsForStaker(staker, report),
    /** If the staker paid up front: how much, and what they get back. Unknown unless the player bought what was sold. */
    balance: isBoughtAsSold(report) ? calculateBalanceForStaker(staker, report) : undefined,
  };
}

/**
 * Whether what was bought is what the package sold: no other prices, no add-ons, no more bullets. Prices are typed in
 * units, so their cents may have a trace of decimals: 2.20 × 100 is 220.00000000000003.
 */
const isBoughtAsSold = ({ transactions, tournaments }: StakingReport): boolean =>
  tournaments.every(({ id, bullets }) => {
    const rows = transactions.filter(({ packageTournamentId }) => packageTournamentId === id);
    const prices = bullets.map(({ buyinInCents }) => Math.round(buyinInCents ?? 0));
    const entries = rows.filter(({ type, deltaInCents }) => type === 'rebuy' && deltaInCents !== 0);
    const used = rows.filter(({ type, deltaInCents }) => type === 'REFUND' || deltaInCents < 0);
    return (
      entries.every(({ deltaInCents }) => prices.every((price) => price + Math.round(deltaInCents) === 0)) &&
      sum(used, ({ deltaInCents }) => Math.abs(Math.round(deltaInCents))) <= sum(prices, (price) => price)
    );
  });
