/*
 * Renders the category and period reports in the app with a real store and compares the text of
 * their lines with amounts worked out by hand. Sessions last four hours and cost 100 unless a case
 * says otherwise, so a profit is the cash-out less 100. The category cases share one table; the
 * period test goes through picking a figure and changing the first day of the week.
 */
import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { anExpense, aSession } from '@/domain/session/aSession';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { setLatestCurrencyRates } from '@/state/currency-rates';
import { setWeeksStartOnMonday } from '@/state/settings';
import { store } from '@/state/store';
import { renderInApp } from '../../../test/render';
import { CategoryReportScreen } from './categories/CategoryReportScreen';
import type { categoryReports } from './categories/reports';
import { PeriodReportScreen } from './periods/PeriodReportScreen';

/** Four hours from noon on. */
const played = (day: string, amount: number, fields: Partial<Session> = {}) =>
  aSession({
    id: day + amount,
    start: `${day}T12:00:00Z`,
    end: `${day}T16:00:00Z`,
    expenses: [anExpense(100)],
    events: [{ id: 'out', type: 'CASHOUT', amount, timestamp: `${day}T16:00:00Z` }],
    ...fields,
  });

const paramsFor = (sessions: Session[]) => ({
  key: 'report',
  params: { sessions, filterNoticeTotalNbOfSessions: 10 },
});
/** Each line of the report as it reads. The list draws its first card only: nothing has a height here. */
const lines = () =>
  [...document.querySelectorAll('[data-testid$="ReportScreen"] *')]
    .filter((line) => [...line.children].some((child) => child.matches('[dir]')))
    .map((line) =>
      [...line.children]
        .map((child) => child.textContent)
        .join(' ')
        .trim(),
    );

// The store is shared by the tests and the last one changes the week's start, so state is put back
// before each. The reset comes first, as the rates and the setting belong on top of it.
beforeEach(() => {
  store.dispatch({ type: 'RESET' });
  // Amounts per euro: 3 CAD are worth 1.5 USD, so a CAD amount is halved to get dollars.
  store.dispatch(setLatestCurrencyRates({ EUR: 1, USD: 1.5, CAD: 3 }));
  store.dispatch(setWeeksStartOnMonday(true));
});

/**
 * Named so that the cases can pass it in shorthand; the sessions without it serve the cash game
 * reports.
 */
const type = 'Tournament';
test.each<[string, keyof typeof categoryReports, Session[], string[]]>([
  [
    'the last entry names the buy-in, in its own currency',
    'TournamentsBuyinReportScreen',
    [
      played('2024-06-01', 170, { type, expenses: [anExpense(100)] }),
      played('2024-06-02', 400, { type, currency: 'CAD', expenses: [anExpense(50), anExpense(100)] }),
    ],
    ['$100 $125.00', 'Avg. Buyin / Bullet: $37.50', 'Avg. ROI / Bullet: 166.67%'],
  ],
  [
    'without a buy-in nothing is divided by it',
    'TournamentsBuyinReportScreen',
    [played('2024-06-01', 60, { type, currency: 'EUR', expenses: [] })],
    ['€0 $90.00', 'Avg. Profit / Bullet: -', 'Avg. ROI / Bullet: -'],
  ],
  [
    'the third of a hundred that an import makes is what a player enters',
    'TournamentsBuyinReportScreen',
    [
      played('2024-06-01', 50, { type, expenses: [anExpense(100 / 3)] }),
      played('2024-06-02', 40, { type, expenses: [anExpense(33.33)] }),
    ],
    ['$33.33 $23.34', 'Total Tournaments: 2'],
  ],
  [
    'nor are big blinds counted without blinds',
    'CashgamesStakeReportScreen',
    [played('2024-06-01', 60, { stake: 'Home' })],
    ["Home No Limit Hold'em -$40.00", 'BB / Hour: -', 'Avg. Profit / Hour: -$10.00'],
  ],
  [
    'weekdays follow each other as in a week',
    'CashgamesWeekdayReportScreen',
    [played('2024-06-02', 900), played('2024-06-03', 90)],
    ['Mondays -$10.00'],
  ],
])('%s', (_, name, sessions, expected) => {
  renderInApp(<CategoryReportScreen route={{ name, ...paramsFor(sessions) }} />);
  // Further lines are allowed and order is not compared. As only the first card is drawn, finding
  // Mondays proves that Monday leads, although the Sunday session is earlier and won more.
  expect(lines()).toEqual(expect.arrayContaining(expected));
});

test('rows and totals follow the picked figure, and the weeks their new start', async () => {
  // A fixed present, so that the periods listed do not depend on the day the test runs.
  sources.now = () => Date.parse('2024-06-12T12:00:00Z');
  // The profits are 50, -40 and 300. June 2024 holds the last two: 260, or 32.50 an hour over
  // eight hours. The dates are a Sunday, a Sunday and a Monday, which is what the change of the
  // week's start needs.
  const sessions = [played('2023-12-31', 150), played('2024-06-02', 60), played('2024-06-03', 400)];
  const { unmount } = renderInApp(
    <PeriodReportScreen route={{ name: 'CashgamesMonthByMonthReportScreen', ...paramsFor(sessions) }} />,
  );
  // The figures arrive after the first render, so the test waits for a row before it reads the
  // lines.
  expect(await screen.findByText('June')).toBeTruthy();
  expect(lines()).toEqual(expect.arrayContaining(['2024 $260.00', 'June $260.00', 'May -', '2023 $50.00']));
  await userEvent.click(screen.getByRole('button', { name: 'Currently showing' }));
  await userEvent.click(await screen.findByRole('button', { name: 'Avg. Profit / Hour' }));
  expect(lines()).toEqual(expect.arrayContaining(['2024 $32.50', 'June $32.50', '2023 $12.50']));
  // lines() searches the whole document and would otherwise read both reports.
  unmount();

  renderInApp(
    <PeriodReportScreen route={{ name: 'CashgamesWeekByWeekReportScreen', ...paramsFor(sessions) }} />,
  );
  expect(await screen.findByText('(May 27 - Jun 02)')).toBeTruthy();
  // With weeks from Monday, 2 June closes the week before, and only the 300 of 3 June is left in
  // this one.
  expect(lines()).toEqual(expect.arrayContaining(['Week 23 (Jun 03 - Jun 09) $300.00']));
  // From Sunday on, 2 and 3 June share a week: -40 + 300 = 260. 31 December 2023 now opens week 1
  // of the next year and takes its 50 along.
  act(() => void store.dispatch(setWeeksStartOnMonday(false)));
  expect(await screen.findByText('(Jun 02 - Jun 08)')).toBeTruthy();
  expect(lines()).toEqual(
    expect.arrayContaining(['Week 23 (Jun 02 - Jun 08) $260.00', 'Week 1 (Dec 31 - Jan 06) $50.00']),
  );
});
