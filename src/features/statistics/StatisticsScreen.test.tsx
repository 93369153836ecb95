import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { anExpense, aSession } from '@/domain/session/aSession';
import type { Session } from '@/domain/session/types';
import { setLatestCurrencyRates } from '@/state/currency-rates';
import { setFilters } from '@/state/device';
import { setDiscreteMode } from '@/state/settings';
import { store } from '@/state/store';
import { navigation, renderInApp } from '../../../test/render';
import { StatisticsScreen } from './StatisticsScreen';

/** Four hours with a buy-in of 100. */
const played = (day: number, cashout: number, fields: Partial<Session> = {}) =>
  aSession({
    id: `day ${day}`,
    start: `2024-06-0${day}T12:00:00Z`,
    end: `2024-06-0${day}T16:00:00Z`,
    expenses: [anExpense(100)],
    events: [{ id: 'out', type: 'CASHOUT', amount: cashout, timestamp: `2024-06-0${day}T16:00:00Z` }],
    ...fields,
  });

const figure = async (label: string) =>
  (await screen.findByText(label)).parentElement?.nextSibling?.textContent;
const press = (role: string, name: string | RegExp) => userEvent.click(screen.getByRole(role, { name }));

test('a total that is in sight follows the exchange rates at once', async () => {
  const setRate = (USD: number) => store.dispatch(setLatestCurrencyRates({ EUR: 1, USD }));
  setRate(1.5);
  store.dispatch({ type: 'RAW_SET_SESSIONS', sessions: [played(1, 180, { currency: 'EUR' })] });
  renderInApp(<StatisticsScreen />);
  expect(await figure('Total Profit')).toBe('$120.00');

  act(() => void setRate(2));
  expect(screen.getAllByText('$160.00')).toHaveLength(2); // in all, and a session
});

test('each tab tells of its own sessions, as far as the filters let them through', async () => {
  store.dispatch({ type: 'RESET' });
  const sessions = [
    played(1, 180),
    played(2, 60, { location: 'Aria' }),
    played(3, 400, { type: 'Tournament' }),
    aSession({ id: 'running', expenses: [anExpense(500)] }),
  ];
  store.dispatch({ type: 'RAW_SET_SESSIONS', sessions });
  renderInApp(<StatisticsScreen />);
  expect(await figure('Total Profit')).toBe('$340.00');
  expect(await figure('Total Playing Hours')).toBe('12');
  expect(await figure('Profitable Ratio')).toBe('66.67%');

  await press('tab', 'Cash Games');
  expect(await figure('Avg. Profit / Hour')).toBe('$5.00');
  expect(await figure('BB / Session')).toBe('10.00');
  expect(screen.queryByText(/^Showing data/)).toBeNull();

  act(() => void store.dispatch(setFilters([{ type: 'location', locations: ['Aria'] }])));
  expect(screen.getByText('Showing data for 1/2 sessions')).toBeTruthy();
  expect(await screen.findAllByText('-$40.00')).toHaveLength(2); // in all, and a session
  await press('button', 'Shown Sessions');
  expect(navigation.navigate).toHaveBeenCalledWith('FilteredSessionsListModal', { sessions: [sessions[1]] });

  await press('tab', 'Tournaments');
  expect(await figure('Total Tournaments')).toBe('0');
});

test('focus mode hides every figure until the player turns it off', async () => {
  store.dispatch(setDiscreteMode(true));
  renderInApp(<StatisticsScreen />);
  expect(screen.queryByRole('tab')).toBeNull();
  await press('button', 'Focus mode');
  await userEvent.click(await screen.findByRole('button', { name: 'Turn off' }));
  expect(await screen.findAllByRole('tab')).toHaveLength(3);
});
