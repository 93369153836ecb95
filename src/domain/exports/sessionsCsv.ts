import { subMonths } from 'date-fns/subMonths';
import { subYears } from 'date-fns/subYears';
import { getBreakMinutes, getProfit, getStartDate, getSumOfExpensesWithoutRebuys } from '../session/index.ts';
import type { KnownPackages } from '../session/money.ts';
import type { Session } from '../session/types.ts';

export const CSV_COLUMNS = [
  'start',
  'end',
  'breakMinutes',
  'location',
  'currency',
  'expenses',
  'profit',
] as const;
export type CsvColumn = (typeof CSV_COLUMNS)[number];

export const CSV_TIMESPANS = ['all', 'lastyear', 'last3months', 'lastmonth'] as const;
export type CsvTimespan = (typeof CSV_TIMESPANS)[number];

type Value = string | number | undefined;

const read: Record<CsvColumn, (session: Session, known: KnownPackages) => Value> = {
  start: ({ start }) => start,
  end: ({ end }) => end,
  breakMinutes: getBreakMinutes,
  location: ({ location }) => location,
  currency: ({ currency }) => currency,
  expenses: getSumOfExpensesWithoutRebuys,
  profit: (session, known) => getProfit(session, false, known),
};

const getCutoff: Record<CsvTimespan, (now: Date) => Date> = {
  all: (now) => subYears(now, 100),
  lastyear: (now) => subYears(now, 1),
  last3months: (now) => subMonths(now, 3),
  lastmonth: (now) => subMonths(now, 1),
};

/** Numbers stand as they are: a loss is no formula. Only what their arithmetic leaves far behind the point goes. */
function toField(value: Value = ''): string {
  if (typeof value === 'number') return String(Number(value.toFixed(4)));
  // A spreadsheet would run it.
  const text = /^[=+\-@＝＋－＠\t\r\n]/.test(value) ? `'${value}` : value;
  return /[;"\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text;
}

/** A line for each session that started within the timespan, below one with the names of the columns. */
export function toSessionsCsv(
  sessions: readonly Session[],
  columns: readonly CsvColumn[],
  timespan: CsvTimespan,
  now: Date,
  known: KnownPackages,
): string {
  const cutoff = getCutoff[timespan](now);
  const lines = sessions
    .filter((session) => getStartDate(session) > cutoff)
    .map((session) => columns.map((column) => toField(read[column](session, known))).join(';'));
  return `${columns.join(';')}\n${lines.join('\n')}`;
}
