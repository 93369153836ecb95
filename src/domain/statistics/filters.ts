/*
 * Narrows a list of sessions down by filters, each working on what the one before left over.
 * applySessionFilters first drops the fixed dates if a timeframe is there, then applySessionFilter
 * has createTest build one test per filter and keepPassing run it over the sessions. A test that
 * throws lets its session through, so the tests read fields without guarding them. The timeframe
 * ranges serve other callers as well.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { startOfYear } from 'date-fns/startOfYear';
import { subMonths } from 'date-fns/subMonths';
import { getStartDate } from '../session/duration.ts';
import { getProfit, getTotalBuyInWithRebuys, type KnownPackages } from '../session/money.ts';
import { getTags, shortenGameString } from '../session/stake.ts';
import type { Session } from '../session/types.ts';
import { now } from '../time/moments.ts';
import { holdsWords, isWithin, keepPassing, splitWords } from './criteria.ts';
import type { SessionFilter, Timeframe } from './types.ts';

/** Kept in filters under these names, whatever the language. */
export const DAYS_OF_THE_WEEK = [
  'Sunday',
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
] as const;

/** Chooses the sessions without a venue among the venues of a filter. */
export const UNKNOWN_VENUE = 'Unknown';

/**
 * Numbers outside 0 to 6 go to the nearest end: -1 gives Sunday, 9 gives Saturday.
 */
export const getWeekdayNameFromWeekdayNumber = (weekday: number): (typeof DAYS_OF_THE_WEEK)[number] =>
  DAYS_OF_THE_WEEK[Math.min(Math.max(weekday, 0), 6)]!;

const MONTHS: Partial<Record<string, number>> = { '1M': 1, '3M': 3, '6M': 6, '1Y': 12 };

/** In epoch milliseconds, up to now. */
export function getMinMaxForTimeframe(timeframe: Timeframe): { min: number; max: number };
export function getMinMaxForTimeframe(timeframe: string): { min: number; max: number } | undefined;
export function getMinMaxForTimeframe(timeframe: string) {
  const today = now();
  const max = today.getTime();
  if (timeframe === 'MAX') return { min: 0, max };
  if (timeframe === 'YTD') return { min: startOfYear(today).getTime(), max };
  // A timeframe that is not in the table gives undefined here, and so for the whole range. For 1M
  // at 14:00 on 15 June, min is 15 May at 00:00.
  const months = MONTHS[timeframe];
  return months && { min: startOfDay(subMonths(today, months)).getTime(), max };
}

/** The timeframe, but not from before there is anything. */
export function getMinMaxForTimeframeAndBoundaries(timeframe: Timeframe, lower: number, _upper: number) {
  const { min, max } = getMinMaxForTimeframe(timeframe);
  return { min: Math.max(min, lower), max };
}

/** The sessions that pass every filter. A timeframe takes the place of fixed dates. */
export function applySessionFilters(
  filters: readonly SessionFilter[],
  sessions: readonly Session[],
  known: KnownPackages,
): Session[] {
  const hasTimeframe = filters.some(({ type }) => type === 'timeframe');
  return filters
    .filter(({ type }) => !(hasTimeframe && (type === 'afterDate' || type === 'beforeDate')))
    .reduce<Session[]>((left, filter) => applySessionFilter(filter, left, known), [...sessions]);
}

export function applySessionFilter(
  filter: SessionFilter,
  sessions: readonly Session[],
  known: KnownPackages,
): Session[] {
  // createTest is passed on uncalled, so that an error while building the test is caught as well
  // and leaves all sessions in.
  return keepPassing(sessions, () => createTest(filter, known));
}

function createTest(filter: SessionFilter, known: KnownPackages): (session: Session) => boolean {
  const start = (session: Session) => getStartDate(session).getTime();
  switch (filter.type) {
    case 'text': {
      // Split once per filter, not per session. The words may match in different fields: one in
      // the location, another in the game.
      const words = splitWords(filter.query);
      return (session) => holdsWords(words, getTexts(session));
    }
    case 'keywords': {
      const words = splitWords(filter.query);
      return ({ keywords = '' }) => words.every((word) => keywords.toLowerCase().includes(word));
    }
    case 'buyin':
      // Both bounds are included, and the amounts are in the session's own currency.
      return (session) => isWithin(getTotalBuyInWithRebuys(session), filter);
    case 'profit':
      // The false stands where extend passes !includeExpenses, so this is the profit with expenses
      // counted.
      return (session) => isWithin(getProfit(session, false, known), filter);
    // Imported sessions start at 00:00, which is when the chosen day begins.
    case 'afterDate':
      return (session) => start(session) >= filter.date;
    case 'beforeDate':
      // The given moment itself is out, while afterDate includes it, so the two can meet without
      // sharing a session.
      return (session) => start(session) < filter.date;
    case 'timeframe': {
      // Taken once, so that every session is measured against the same now. A session that starts
      // later than that is out.
      const range = getMinMaxForTimeframe(filter.timeframe);
      // The very first moment is that of a date that was never set.
      return (session) => start(session) >= range.min && start(session) > 0 && start(session) < range.max;
    }
    case 'game':
      return ({ game }) => filter.games.includes(game);
    case 'sessionType':
      return ({ type }) => filter.sessionTypes.includes(type);
    case 'environmentType':
      return ({ environment }) => filter.environments.includes(environment as string);
    case 'bankroll':
      // A session without a bankroll never passes, unlike one without a venue, which can be chosen
      // by UNKNOWN_VENUE.
      return ({ bankrollId }) => Boolean(bankrollId) && filter.selectedBankrolls.includes(bankrollId!);
    case 'location':
      return ({ location }) => filter.locations.includes(location || UNKNOWN_VENUE);
    case 'tableSize':
      return ({ tableSize }) => filter.tableSizes.includes(tableSize as number);
    case 'stake':
      // A tournament is out whatever its stake field holds.
      return ({ type, stake }) => type === 'Cashgame' && filter.stakes.includes(stake);
    case 'currency':
      return ({ currency }) => filter.currencies.includes(currency);
    case 'tags':
      // One shared tag is enough; the filter does not ask for all of them.
      return (session) => getTags(session).some((tag) => filter.tags.includes(tag));
    case 'weekday':
      // getDay counts from Sunday as 0, the order of DAYS_OF_THE_WEEK, and goes by the device's
      // time zone.
      return (session) =>
        filter.days.includes(getWeekdayNameFromWeekdayNumber(getStartDate(session).getDay()));
    default:
      // A filter of an unknown type hides everything. It returns a test instead of throwing, as an
      // error would let all sessions pass.
      return () => false;
  }
}

/**
 * The game is listed in full and shortened, so either way of writing it is found. Absent fields
 * are skipped by holdsWords.
 */
const getTexts = ({ location, game, mttName, currency, stake, tableSize, keywords }: Session): unknown[] => [
  location,
  game,
  mttName,
  shortenGameString(game),
  currency,
  stake,
  tableSize,
  keywords,
];
