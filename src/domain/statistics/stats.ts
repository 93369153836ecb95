/*
 * Turns a list of sessions into general, cash game and tournament figures with their charts. The
 * remembered getters take the raw input and sources, have the sessions extended, and pass them to
 * the matching summarize function, which builds on the totals, summarize and createChart. The
 * charts add up in the order given, so the sessions must arrive oldest first. The only state is
 * one WeakMap for each getter, keyed by the sessions array itself.
 */
import { settle, sum } from '../lists.ts';
import { getBreakMinutes, isFinished } from '../session/duration.ts';
import { now } from '../time/moments.ts';
import { type StatsSources, statsInputToExtendedSessions } from './extendedSession.ts';
import type {
  CashgameStats,
  ChartData,
  ExtendedSession,
  GeneralStats,
  StatsInput,
  TournamentStats,
} from './types.ts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Oldest first, where lines are drawn. */
type Sessions = readonly ExtendedSession[];

export const totalBuyins = (sessions: Sessions) => sum(sessions, ({ totalBuyin }) => totalBuyin);
export const totalExpenses = (sessions: Sessions) => sum(sessions, (session) => session.totalExpenses);
export const totalCashout = (sessions: Sessions) => sum(sessions, (session) => session.totalCashout);
export const totalProfit = (sessions: Sessions) => settle(sum(sessions, ({ profit }) => profit));
export const totalBbProfit = (sessions: Sessions) => settle(sum(sessions, ({ bbProfit }) => bbProfit));
export const totalBullets = (sessions: Sessions) => sum(sessions, ({ bullets }) => bullets);
/**
 * The minutes are added up first and divided once, so sessions of 50 and 40 minutes give 1.5
 * hours.
 */
export const totalHours = (sessions: Sessions) => sum(sessions, (session) => session.minutesRunning) / 60;
/**
 * An override of 0 falls back to handsPerHour, like a missing one. The result can be a fraction:
 * 90 minutes at 25 hands an hour are 37.5 hands.
 */
export const totalHands = (sessions: Sessions, handsPerHour: number) =>
  sum(sessions, (session) => ((session.handsPerHourOverride || handsPerHour) * session.minutesRunning) / 60);

/** Time at several tables at once counts once. Breaks are taken off the end of a session. */
export function totalNonOverlappingHours(sessions: Sessions): number {
  // Fewer than two sessions can't overlap, so the plain sum does, and an empty list gives 0.
  if (sessions.length < 2) return totalHours(sessions);
  let total = 0;
  let current: { start: number; end: number } | undefined;
  // The order by start lets each session be compared with the current stretch alone. The copy is
  // needed because sort would reorder the caller's array.
  for (const session of [...sessions].sort((a, b) => a.startEpoch - b.startEpoch)) {
    const start = session.startEpoch;
    // A session without an end runs until now.
    const end = (session.endEpoch ?? now().getTime()) - getBreakMinutes(session) * MINUTE;
    if (current && start <= current.end) {
      // The later end wins, so that a session lying within another doesn't shorten the stretch: 18
      // to 22, 20 to 21 and 21 to 23 o'clock make 5 hours.
      current.end = Math.max(current.end, end);
    } else {
      if (current) total += current.end - current.start;
      current = { start, end };
    }
  }
  // The last stretch is still open when the loop ends, so it is added here.
  return (total + (current ? current.end - current.start : 0)) / HOUR;
}

/** Every bullet weighs the same. */
export function totalRoiPerBullet(sessions: Sessions): number {
  // A return can't be worked out on a buy-in of 0. Such sessions drop out of the divisor below as
  // well, with their bullets.
  const paid = sessions.filter(({ totalBuyin }) => totalBuyin > 0);
  // Buy-ins of 10 and 100 that cash 30 and 0 with one bullet each return 2 and -1, a mean of 0.5,
  // although money was lost overall.
  const returns = sum(paid, (one) => one.bullets * (one.totalCashout / one.totalBuyin - 1));
  return settle(returns) / totalBullets(paid);
}

/** The figures that all kinds share. */
function summarize(sessions: Sessions, input: StatsInput) {
  return {
    common: {
      sessions: sessions.length,
      hours: input.enableMultiTable ? totalNonOverlappingHours(sessions) : totalHours(sessions),
      expenses: totalExpenses(sessions),
      cashouts: totalCashout(sessions),
      buyins: totalBuyins(sessions),
      profit: totalProfit(sessions),
    },
    hands: totalHands(sessions, input.handsPerHour),
    profitable: sessions.filter(({ profit }) => profit > 0).length,
    /** Nothing played is 0 of everything. */
    per: (total: number, count: number) => (sessions.length ? total / count : 0),
  };
}

/** All that was won after each session. The line starts at 0, a day before the first of them. */
function createChart(sessions: Sessions, currency: string, first = sessions[0]): ChartData {
  if (!first) return { data: [], currency };
  let value = 0;
  let valueInBB = 0;
  const data = [{ value, valueInBB, date: new Date(first.startEpoch - DAY), type: first.type }];
  for (const { profit, bbProfit, startEpoch, type } of sessions) {
    value = settle(value + profit);
    // Other kinds carry the big blinds on unchanged, so each point still has both values.
    if (type === 'Cashgame') valueInBB = settle(valueInBB + bbProfit);
    data.push({ value, valueInBB, date: new Date(startEpoch), type });
  }
  return { data, currency };
}

/**
 * With no sessions the profitable share is 1 here, while summarizeCashgames gives 0 for it.
 */
export function summarizeAll(sessions: Sessions, input: StatsInput): GeneralStats {
  const { common, hands, profitable, per } = summarize(sessions, input);
  // All three charts get the first session of the whole list, so they begin on the same date, and
  // a kind that was never played still has its starting point at 0.
  const chart = (of: Sessions) => createChart(of, input.currency, sessions[0]);
  return {
    ...common,
    hands,
    profitPerHour: per(common.profit, common.hours),
    profitPerSession: per(common.profit, sessions.length),
    profitableSessionPercentage: sessions.length ? profitable / sessions.length : 1,
    charts: {
      all: chart(sessions),
      cashgame: chart(sessions.filter(({ type }) => type === 'Cashgame')),
      tournament: chart(sessions.filter(({ type }) => type === 'Tournament')),
    },
  };
}

export function summarizeCashgames(sessions: Sessions, input: StatsInput): CashgameStats {
  const { common, hands, profitable, per } = summarize(sessions, input);
  const { profit, hours } = common;
  const bigBlinds = totalBbProfit(sessions);
  // Takes one hourly rate from each session, so a short session weighs as much as a long one.
  const hourly = (won: (session: ExtendedSession) => number) =>
    deviation(sessions.map((session) => won(session) / (session.minutesRunning / 60)));
  return {
    ...common,
    hands,
    profitPerHour: per(profit, hours),
    profitPerHourStdDev: hourly((session) => session.profit),
    profitPer100Hands: per(profit, hands / 100),
    profitPerSession: per(profit, sessions.length),
    profitableSessionPercentage: per(profitable, sessions.length),
    bbPerHour: per(bigBlinds, hours),
    bbPerSession: per(bigBlinds, sessions.length),
    bbPer100Hands: per(bigBlinds, hands / 100),
    bbPerHourStdDev: hourly(({ bbProfit }) => bbProfit),
    chart: createChart(sessions, input.currency),
  };
}

/**
 * totalRoi weighs by money, as profit over all buy-ins, while roiPerBullet weighs by entries. One
 * cashout in 5 bullets gives an itmPercentage of 0.2.
 */
export function summarizeTournaments(sessions: Sessions, input: StatsInput): TournamentStats {
  const { common, per } = summarize(sessions, input);
  const { profit, buyins } = common;
  const bullets = totalBullets(sessions);
  return {
    ...common,
    bullets,
    profitPerBullet: per(profit, bullets),
    totalRoi: per(profit, buyins),
    roiPerBullet: sessions.length ? totalRoiPerBullet(sessions) : 0,
    itmPercentage: per(
      sum(sessions, ({ nrOfCashouts }) => nrOfCashouts),
      bullets,
    ),
    buyinPerBullet: per(buyins, bullets),
    chart: createChart(sessions, input.currency),
  };
}

export const getGeneralStats = remember(summarizeAll);
export const getCashgameStats = remember(summarizeCashgames);
export const getTournamentStats = remember(summarizeTournaments);

/** Works the statistics of a list out once, until something that they stand on changes. */
function remember<Stats>(calculate: (sessions: Sessions, input: StatsInput) => Stats) {
  // Holds only the latest answer for an array, so switching the currency back and forth calculates
  // anew each time. An array changed in place would still get its old answer: pass a new one.
  const answers = new WeakMap<
    StatsInput['sessions'],
    { input: StatsInput; sources: StatsSources; stats: Stats }
  >();
  return (input: StatsInput, sources: StatsSources): Stats => {
    const last = answers.get(input.sessions);
    if (last && isSame(last.input, input) && isSame(last.sources, sources)) return last.stats;
    const stats = calculate(statsInputToExtendedSessions(input, sources), input);
    // The time of a running session goes on.
    if (input.sessions.every(isFinished)) answers.set(input.sessions, { input, sources, stats });
    return stats;
  };
}

/**
 * Compares one level deep by identity, so a rebuilt but equal rates array counts as a change.
 */
const isSame = <Values extends object>(a: Values, b: Values): boolean =>
  (Object.keys(b) as (keyof Values)[]).every((key) => a[key] === b[key]);

/** Of a sample: divided by one less than there are values. */
function deviation(values: readonly number[]): number {
  // A single value would divide 0 by 0 below.
  if (values.length < 2) return 0;
  const mean = sum(values, (value) => value) / values.length;
  // For 10, 20 and 30 the mean is 20, the squares add up to 200, and the root of 200 / 2 is 10.
  return Math.sqrt(sum(values, (value) => (value - mean) ** 2) / (values.length - 1));
}
