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
  const { incoming } = calculateBalanceForStaker(staker, report);
  return {
    cost,
    winnings: calculateEffectiveWinningsForStaker(staker, report),
    netProfit,
    roi: cost ? netProfit / cost : 0,
    rows: personalizeTransactionsForStaker(staker, report),
    /** If the staker paid up front: how much, and what the player owes them then. Unknown with other prices. */
    balance: isPricedAsSold(report) ? { incoming, outgoing: settle(incoming + netProfit) } : undefined,
  };
}

/**
 * Whether each entry cost what the package says, however many there were. Prices are typed in units, so their cents
 * may have a trace of decimals: 2.20 × 100 is 220.00000000000003.
 */
const isPricedAsSold = ({ transactions, tournaments }: StakingReport): boolean =>
  tournaments.every(({ id, bullets }) =>
    transactions
      .filter(
        ({ packageTournamentId, type, deltaInCents }) =>
          packageTournamentId === id && type === 'rebuy' && deltaInCents,
      )
      .every(({ deltaInCents }) =>
        bullets.every(({ buyinInCents }) => Math.round(buyinInCents ?? 0) + Math.round(deltaInCents) === 0),
      ),
  );
