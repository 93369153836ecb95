import { settle, sum } from '../lists.ts';
import { memoizeByIdentity } from '../memo.ts';
import { convertCurrencyWithHistoricalRates, type RateOverride } from '../money/conversion.ts';
import { stackoryRateHistory } from '../money/rateHistory.ts';
import type { CurrencyRateSnapshot } from '../money/types.ts';
import { isReadablePackage } from '../readable.ts';
import { getStakersPart } from '../staking/money.ts';
import type { StakingPackage } from '../staking/types.ts';
import { getBigBlind } from './stake.ts';
import type { Expense, LegacyStaking, Moment, Session } from './types.ts';

/** A session may sell shares through a package. */
export interface KnownPackages {
  packages: readonly StakingPackage[];
}

export const getPackageOfSession = (
  { packageId }: Pick<Session, 'packageId'>,
  { packages }: KnownPackages,
): StakingPackage | undefined =>
  packageId
    ? packages.find((pkg) => pkg.id === packageId && !pkg.deletedAt && isReadablePackage(pkg))
    : undefined;

export const belongsToTotalBuyin = ({ category }: { category?: string | null }): boolean =>
  category === 'rebuy' || category === 'addon';

const isCost = (expense: Expense) => !belongsToTotalBuyin(expense);
const amountOf = ({ amount }: { amount: number }) => amount;

export const buyin = (session: Session): number =>
  sum(session.expenses.filter(belongsToTotalBuyin), amountOf);

export const getTotalBuyInWithRebuys: (session: Session) => number = memoizeByIdentity(buyin);

export const getSumOfExpensesIncludingRebuys = (session: Session): number => sum(session.expenses, amountOf);

export const getSumOfExpensesWithoutRebuys = (session: Session): number =>
  sum(session.expenses.filter(isCost), amountOf);

/** The first in the list, also when the start was moved past a rebuy. */
export const getFirstBuyin = ({ expenses }: Pick<Session, 'expenses'>): Expense | undefined =>
  expenses.find(({ category }) => category === 'rebuy');

export const getInitialBuyin = (session: Session): number =>
  (session.PBT?.stakeMode === 'bought' ? session.PBT.stakeIn : getFirstBuyin(session)?.amount) ?? 0;

export const getCashout = (session: Session): number =>
  sum(session.events, (event) => {
    if (event.type === 'CASHOUT') return event.amount;
    return event.type === 'BUSTED' ? event.amountCashed : 0;
  }) + sum(session.bounties, amountOf);

/** But for what was paid from the stack: the cash-out is without that already. */
export const getSpent = (session: Session): number =>
  sum(session.expenses, ({ fromStack, amount }) => (fromStack ? 0 : amount));

/** All that came back less all that was spent, staking left aside. */
export const rawProfit = (session: Session): number =>
  settle(getCashout(session) - getSumOfExpensesIncludingRebuys(session));

interface Profit {
  pkg: StakingPackage | undefined;
  withCosts: number;
  withoutCosts: number;
}
const profits = new WeakMap<Session, Profit>();

/** What the player won, after the stakers' share. */
export function getProfit(session: Session, withoutCosts = false, known: KnownPackages): number {
  const pkg = getPackageOfSession(session, known);
  let profit = profits.get(session);
  if (!profit || profit.pkg !== pkg) {
    profit = { pkg, ...workOutProfit(session, pkg) };
    profits.set(session, profit);
  }
  return withoutCosts ? profit.withoutCosts : profit.withCosts;
}

function workOutProfit(session: Session, pkg: StakingPackage | undefined): Omit<Profit, 'pkg'> {
  const cashout = getCashout(session);
  const buyins = buyin(session);

  const tournament = pkg?.tournaments.find(({ id }) => id === session.packageTournamentId);
  if (pkg && tournament) {
    const stakers = getStakersPart(pkg.stakers, tournament);
    // Costs stay with the player.
    const withoutCosts = cashout * (1 - stakers.held) - buyins * (1 - stakers.paid);
    const costs = sum(session.expenses, (cost) => (isCost(cost) && !cost.fromStack ? cost.amount : 0));
    return { withoutCosts: settle(withoutCosts), withCosts: settle(withoutCosts - costs) };
  }

  const { stakeMode, ...staking } = session.PBT ?? {};
  const stakeIn = staking.stakeIn ?? 0;
  const stakeOut = staking.stakeOut ?? 0;
  // A stake in somebody else: the amounts of the session are theirs.
  if (stakeMode === 'bought') return { withoutCosts: stakeOut - stakeIn, withCosts: stakeOut - stakeIn };

  const won = stakeMode === 'sold' ? cashout - stakeOut + stakeIn : cashout;
  return { withoutCosts: settle(won - buyins), withCosts: settle(won - getSpent(session)) };
}

export const getProfitInBigBlinds = (session: Session, withoutCosts = false, known: KnownPackages): number =>
  getProfit(session, withoutCosts, known) / getBigBlind(session);

/** A fraction of the buy-ins: 0.5 is half of them won on top. */
export const getProfitInPercentage = (session: Session, withoutCosts = false, known: KnownPackages): number =>
  getProfit(session, withoutCosts, known) / getTotalBuyInWithRebuys(session);

/** Converts the session's money into `toCurrency`, with the session's own rate where it has one. */
export const convertValueForSession = (
  value: number,
  session: Session,
  date: Moment,
  history: readonly CurrencyRateSnapshot[],
  toCurrency = session.currency,
): number =>
  convertCurrencyWithHistoricalRates({
    value,
    fromCurrency: session.currency,
    toCurrency,
    date,
    history,
    rateOverride: getRateOverride(session),
    PBTRateOverride: getRateOverride(session.PBT),
  });

/** What one unit of the session's money is in the other currency, with the session's own rate where it has one. */
export const getExchangeRateForSession = (session: Session, toCurrency: string): number =>
  convertValueForSession(1, session, session.start, stackoryRateHistory, toCurrency);

const getRateOverride = (record: Session | LegacyStaking | undefined): RateOverride | undefined =>
  record?.exchangeRateOverride
    ? { value: record.exchangeRateOverride, currency: record.exchangeRateOverrideCurrency ?? 'USD' }
    : undefined;

/** `getProfit` in another currency; unlike there, costs count only where asked for. */
export const profit = (
  session: Session,
  date: Moment,
  history: readonly CurrencyRateSnapshot[],
  toCurrency: string | undefined,
  withCosts = false,
  known: KnownPackages,
): number =>
  convertValueForSession(getProfit(session, !withCosts, known), session, date, history, toCurrency);

export const hasLegacyStaking = ({ PBT }: Session): boolean =>
  PBT?.stakeMode === 'sold' || PBT?.stakeMode === 'bought';
