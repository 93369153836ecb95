/*
 * Works out the figures of each session, such as profit, buy-ins and staking, in one asked-for
 * currency. statsInputToExtendedSessions hands its input to extendSessions, which calls
 * toExtendedSession per session; that one answers from a cache or runs extend. A session whose
 * working out throws is reported to onError and dropped from the list. Amounts are first summed in
 * the session's currency and then multiplied by a single factor.
 */
import { settle, sum } from '../lists.ts';
import { getCurrentExchangeRateToCurrency } from '../money/conversion.ts';
import type { CurrencyRateSnapshot, LatestCurrencyRates } from '../money/types.ts';
import { getEndDate, getStartDate, isFinished, minutesRunning } from '../session/duration.ts';
import {
  convertValueForSession,
  getCashout,
  getPackageOfSession,
  getProfit,
  getSpent,
  getSumOfExpensesWithoutRebuys,
  type KnownPackages,
} from '../session/money.ts';
import { getBigBlind } from '../session/stake.ts';
import type { Session } from '../session/types.ts';
import { getStakersPart } from '../staking/money.ts';
import type { StakingPackage } from '../staking/types.ts';
import { getWeekOfYear } from './periods.ts';
import type { ExtendedSession, StakingStats, StatsInput } from './types.ts';

/** What the figures depend on besides the sessions. */
export interface StatsSources extends KnownPackages {
  latestRates: LatestCurrencyRates | undefined;
  /** Tells of another one: weeks, months and years are the device's. */
  timeZone?: string;
  /** Told of a session that can't be worked out; it is left out. */
  onError: (error: unknown) => void;
}

/**
 * The arguments an answer was worked out with, next to the answer. Whatever else extend comes to
 * depend on has to be added here and to the comparison in toExtendedSession, or old figures would
 * be given back.
 */
interface Entry {
  rates: readonly CurrencyRateSnapshot[];
  currency: string;
  weeksStartOnMonday: boolean;
  includeExpenses: boolean;
  latestRates: LatestCurrencyRates | undefined;
  timeZone: string | undefined;
  pkg: StakingPackage | undefined;
  /**
   * Undefined for a session that failed. That is remembered too, so a finished one is not reported
   * again while its inputs stay the same.
   */
  extended: ExtendedSession | undefined;
}
/**
 * Keyed by the session object itself: a change is noticed only if it comes as a new object, and an
 * entry goes when its session does. There is one entry per session, so asking in turn for two
 * currencies works it out each time.
 */
const entries = new WeakMap<Session, Entry>();

/** Works a session out once, until it changes or is asked for in another way. */
export function toExtendedSession(
  session: Session,
  rates: readonly CurrencyRateSnapshot[],
  currency: string,
  weeksStartOnMonday: boolean,
  includeExpenses: boolean,
  sources: StatsSources,
): ExtendedSession | undefined {
  const { latestRates, timeZone } = sources;
  // Looked up before the cache is asked, because a package can change while its session stays the
  // same object.
  const pkg = getPackageOfSession(session, sources);
  const last = entries.get(session);
  // Everything is compared by identity. Rates copied into a new array count as changed, even with
  // equal contents.
  if (
    last?.rates === rates &&
    last.currency === currency &&
    last.weeksStartOnMonday === weeksStartOnMonday &&
    last.includeExpenses === includeExpenses &&
    last.latestRates === latestRates &&
    last.timeZone === timeZone &&
    last.pkg === pkg
  ) {
    return last.extended;
  }

  let extended: ExtendedSession | undefined;
  try {
    extended = extend(session, rates, currency, weeksStartOnMonday, includeExpenses, sources);
  } catch (error) {
    sources.onError(error);
  }
  // The time of a running session goes on.
  if (isFinished(session)) {
    entries.set(session, {
      ...{ rates, currency, weeksStartOnMonday, includeExpenses, latestRates, timeZone, pkg, extended },
    });
  }
  return extended;
}

function extend(
  session: Session,
  rates: readonly CurrencyRateSnapshot[],
  currency: string,
  weeksStartOnMonday: boolean,
  includeExpenses: boolean,
  sources: StatsSources,
): ExtendedSession {
  const start = getStartDate(session);
  // Where this is set, the factor has two steps: with 1.1 into that currency at the session's time
  // and 0.9 from there today, it is 0.99, and a profit of 100 becomes 99.
  const own = session.exchangeRateOverrideCurrency;
  // The rate of its own time, where it has one, leads into its other currency; today's leads on from there. Money
  // that is asked for in its own currency goes through neither.
  const factor =
    session.currency === currency
      ? 1
      : convertValueForSession(1, session, start, rates, own) *
        getCurrentExchangeRateToCurrency(own ?? session.currency, currency, sources);

  const raw = {
    rawProfit: getProfit(session, !includeExpenses, sources),
    rawTotalBuyin: getSumOfRebuys(session),
    rawTotalCashout: getCashout(session),
    rawTotalExpenses: getSumOfExpensesWithoutRebuys(session),
  };
  // The profit in big blinds needs no factor, as stack and blind share a currency: 480 cashed out
  // against 300 spent at a big blind of 2 makes 90. Without a big blind it is 0 instead of a
  // division by zero.
  const bigBlind = getBigBlind(session);
  // Cash-outs of nothing and busts outside the money are not counted.
  const cashouts = session.events?.filter(
    (event) =>
      (event.type === 'CASHOUT' && (event.amount ?? 0) > 0) ||
      (event.type === 'BUSTED' && (event.amountCashed ?? 0) > 0),
  );
  // The session is spread first, so that the worked-out fields win over any of the same name.
  return {
    ...session,
    isExtended: true,
    startEpoch: start.getTime(),
    endEpoch: getEndDate(session)?.getTime(),
    minutesRunning: minutesRunning(session),
    ...raw,
    profit: raw.rawProfit * factor,
    totalBuyin: raw.rawTotalBuyin * factor,
    totalCashout: raw.rawTotalCashout * factor,
    totalExpenses: raw.rawTotalExpenses * factor,
    staking: getStakingStats(session, sources),
    bbProfit: bigBlind > 0 ? settle(raw.rawTotalCashout - getSpent(session)) / bigBlind : 0,
    bullets: session.type === 'Tournament' ? getRebuys(session).length : 0,
    nrOfCashouts: cashouts?.length ?? 0,
    ...getWeekOfYear(start, weeksStartOnMonday),
    month: start.getMonth(),
    year: start.getFullYear(),
  };
}

/** Every entry into the game, add-ons left aside. */
const getRebuys = ({ expenses }: Session) => expenses.filter(({ category }) => category === 'rebuy');
/**
 * Stays in the session's currency. The caller applies the factor where one is wanted.
 */
const getSumOfRebuys = (session: Session) => sum(getRebuys(session), ({ amount }) => amount);

/** What selling shares through a package brought on top. */
export function getStakingStats(session: Session, known: KnownPackages): StakingStats | undefined {
  const pkg = getPackageOfSession(session, known);
  const tournament = pkg?.tournaments.find(({ id }) => id === session.packageTournamentId);
  if (!pkg || !tournament) return undefined;

  // The two parts differ by the markup: with 0.5 held, 0.6 paid and 1,000 of buy-ins, the stakers
  // brought 1,000 * 0.1 = 100 on top.
  const { held, paid } = getStakersPart(pkg.stakers, tournament);
  return { markupRevenue: getSumOfRebuys(session) * (paid - held), soldPercentage: held };
}

export const extendSessions = (
  sessions: readonly Session[],
  rates: readonly CurrencyRateSnapshot[],
  currency: string,
  weeksStartOnMonday: boolean,
  includeExpenses: boolean,
  sources: StatsSources,
): ExtendedSession[] =>
  sessions
    .map((session) =>
      toExtendedSession(session, rates, currency, weeksStartOnMonday, includeExpenses, sources),
    )
    .filter((session) => session !== undefined);

/** Oldest first. */
export const statsInputToExtendedSessions = (input: StatsInput, sources: StatsSources): ExtendedSession[] =>
  extendSessions(
    input.sessions,
    input.rates,
    input.currency,
    input.weeksStartOnMonday,
    input.includeExpenses,
    sources,
  ).sort((a, b) => a.startEpoch - b.startEpoch);
