import { format } from 'date-fns/format';
import type { Session } from '../session/types.ts';
import { getStartOfDay, now } from '../time/moments.ts';
import { type StatsSources, statsInputToExtendedSessions } from './extendedSession.ts';
import { getDaysOfWeek, getWeekOfYear, getWeeksInYear } from './periods.ts';
import { summarizeAll, summarizeCashgames, summarizeTournaments } from './stats.ts';
import type { CashgameStats, ExtendedSession, GeneralStats, StatsInput, TournamentStats } from './types.ts';

export type AnyStats = GeneralStats | CashgameStats | TournamentStats;

export interface ReportInput extends StatsInput {
  categoryExtractor: (session: Session) => string;
}

export interface ReportCategoryRow<Stats extends AnyStats = AnyStats> {
  category: string;
  stats: Stats;
}

/** Newest first, like the weeks and months in it. */
export interface ReportWeekData<Stats extends AnyStats = AnyStats> {
  years: ReportWeekYear<Stats>[];
}
export interface ReportWeekYear<Stats extends AnyStats = AnyStats> {
  label: string;
  isEmpty: boolean;
  weeks: ReportWeekRow<Stats>[];
}
export interface ReportWeekRow<Stats extends AnyStats = AnyStats> {
  /** Its first and last day. */
  label: string;
  weekNumber: number;
  /** Absent for a week without a session. */
  stats?: Stats;
}

export interface ReportMonthData<Stats extends AnyStats = AnyStats> {
  years: ReportMonthYear<Stats>[];
}
export interface ReportMonthYear<Stats extends AnyStats = AnyStats> {
  label: string;
  isEmpty: boolean;
  months: ReportMonthRow<Stats>[];
  stats: Stats;
}
export interface ReportMonthRow<Stats extends AnyStats = AnyStats> {
  label: string;
  /** Absent for a month without a session. */
  stats?: Stats;
}

type Summarize<Stats> = (sessions: readonly ExtendedSession[], input: StatsInput) => Stats;

const perCategory =
  <Stats extends AnyStats>(summarize: Summarize<Stats>) =>
  (input: ReportInput, sources: StatsSources): ReportCategoryRow<Stats>[] => {
    // An object puts whole numbers first: tables of 6 before those of 10.
    const groups: Record<string, Session[]> = Object.create(null);
    for (const session of input.sessions) {
      const category = input.categoryExtractor(session);
      groups[category] ??= [];
      groups[category].push(session);
    }
    return Object.entries(groups).map(([category, sessions]) => ({
      category,
      stats: summarize(statsInputToExtendedSessions({ ...input, sessions }, sources), input),
    }));
  };

export const getGeneralReportDataPerCategory = perCategory(summarizeAll);
export const getCashgameReportDataPerCategory = perCategory(summarizeCashgames);
export const getTournamentReportDataPerCategory = perCategory(summarizeTournaments);

/** From the current period down to the first. */
const countDown = (from: number, to: number): number[] =>
  Array.from({ length: Math.max(from - to + 1, 0) }, (_, at) => from - at);

function groupBy(sessions: readonly ExtendedSession[], key: (session: ExtendedSession) => string) {
  const groups = new Map<string, ExtendedSession[]>();
  for (const session of sessions) {
    const group = groups.get(key(session));
    if (group) group.push(session);
    else groups.set(key(session), [session]);
  }
  return groups;
}

const perWeek =
  <Stats extends AnyStats>(summarize: Summarize<Stats>) =>
  (input: StatsInput, sources: StatsSources): ReportWeekData<Stats> => {
    const sessions = statsInputToExtendedSessions(input, sources);
    const groups = groupBy(sessions, ({ weekYear, week }) => `${weekYear}-${week}`);
    const { weeksStartOnMonday } = input;
    const current = getWeekOfYear(now(), weeksStartOnMonday);

    const years = countDown(current.weekYear, sessions[0]?.weekYear ?? current.weekYear).map((year) => {
      const lastWeek = year === current.weekYear ? current.week : getWeeksInYear(year, weeksStartOnMonday);
      const weeks = countDown(lastWeek, 1).map((weekNumber) => {
        const played = groups.get(`${year}-${weekNumber}`);
        const days = getDaysOfWeek(year, weekNumber, weeksStartOnMonday);
        return {
          label: days.map((day) => format(day, 'LLL dd')).join(' - '),
          weekNumber,
          stats: played && summarize(played, input),
        };
      });
      return { label: String(year), isEmpty: weeks.every(({ stats }) => !stats), weeks };
    });
    return { years };
  };

export const getGeneralReportDataPerWeek = perWeek(summarizeAll);
export const getCashgameReportDataPerWeek = perWeek(summarizeCashgames);
export const getTournamentReportDataPerWeek = perWeek(summarizeTournaments);

const perMonth =
  <Stats extends AnyStats>(summarize: Summarize<Stats>) =>
  (input: StatsInput, sources: StatsSources): ReportMonthData<Stats> => {
    const sessions = statsInputToExtendedSessions(input, sources);
    const groups = groupBy(sessions, ({ year, month }) => `${year}-${month}`);

    const today = now();
    const current = today.getFullYear();
    const years = countDown(current, sessions[0]?.year ?? current).map((year) => {
      const lastMonth = year === current ? today.getMonth() : 11;
      const played = sessions.filter((session) => session.year === year && session.month <= lastMonth);
      return {
        label: String(year),
        isEmpty: !played.length,
        months: countDown(lastMonth, 0).map((month) => {
          const ofMonth = groups.get(`${year}-${month}`);
          return {
            label: format(getStartOfDay(year, month), 'LLLL'),
            stats: ofMonth && summarize(ofMonth, input),
          };
        }),
        stats: summarize(played, input),
      };
    });
    return { years };
  };

export const getGeneralReportDataPerMonth = perMonth(summarizeAll);
export const getCashgameReportDataPerMonth = perMonth(summarizeCashgames);
export const getTournamentReportDataPerMonth = perMonth(summarizeTournaments);
