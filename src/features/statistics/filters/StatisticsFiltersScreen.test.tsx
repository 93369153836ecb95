import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { anExpense, aSession } from '@/domain/session/aSession';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { getAppliedFilters } from '@/state/device';
import { getSessionFilters } from '@/state/sessions';
import { store } from '@/state/store';
import { isNamed, renderScreen } from '../../../../test/render';
import { StatisticsFiltersScreen } from './StatisticsFiltersScreen';

const played = (id: string, day: string, buyin: number, fields: Partial<Session>) =>
  aSession({
    id,
    start: `${day}T12:00:00Z`,
    end: `${day}T16:00:00Z`,
    expenses: [anExpense(buyin)],
    ...fields,
  });

beforeEach(() => {
  sources.now = () => Date.parse('2024-06-20T18:00:00Z');
  store.dispatch({ type: 'RESET' });
  const sessions = [
    played('a', '2024-01-10', 100, { location: 'Aria' }),
    played('b', '2024-05-25', 200, { location: 'Aria', stake: '2/5' }),
    played('c', '2024-06-01', 500, { location: undefined }),
    played('d', '2024-06-08', 1000, { type: 'Tournament', location: 'Rio' }),
    aSession({ id: 'running', location: 'Home', start: '2024-06-20T17:00:00Z' }),
  ];
  store.dispatch({ type: 'RAW_SET_SESSIONS', sessions });
});

const open = (mode: 'stats' | 'sessions') => renderScreen(StatisticsFiltersScreen, { mode });
const press = (role: string, name: string) => userEvent.click(screen.getByRole(role, { name }));
const count = () => /\d+\/\d+/.exec(screen.getByText(/^Chosen filters/).textContent ?? '')?.[0];

test('what is chosen is counted at once, kept for its own screen, and there again the next time', async () => {
  const { unmount } = open('sessions');
  expect(count()).toBe('4/4');
  await press('checkbox', 'Aria');
  expect(count()).toBe('2/4');
  await press('checkbox', 'Unknown'); // played without a venue
  expect(count()).toBe('3/4');
  await press('tab', '1M');
  expect(count()).toBe('2/4');
  await press('button', 'Apply filters');
  unmount();

  expect(getAppliedFilters(store.getState())).toEqual([]);
  expect(getSessionFilters(store.getState())[0]).toEqual({
    type: 'location',
    locations: ['Aria', 'Unknown'],
  });
  open('sessions');
  expect(count()).toBe('2/4');
  await press('button', 'Clear all filters');
  expect(getSessionFilters(store.getState())).toEqual([]);
});

test('a typed amount pushes the other bound only where it ends up beyond it', async () => {
  open('stats');
  const [from, to] = ['from', 'to'].map((end) =>
    screen.getByRole<HTMLInputElement>('textbox', { name: isNamed(`Buyin between: ${end}`) }),
  ) as [HTMLInputElement, HTMLInputElement];
  const type = async (field: HTMLInputElement, text: string) => {
    await userEvent.clear(field);
    await userEvent.type(field, text);
    return [from.value, to.value, count()];
  };
  expect(await type(from, '200')).toEqual(['200', '1000', '3/4']);
  expect(await type(to, '600')).toEqual(['200', '600', '2/4']);
  expect(await type(from, '1000')).toEqual(['1000', '1000', '1/4']);
  // A field that was left moves the other no more.
  await userEvent.tab();
  expect(await type(from, '100')).toEqual(['100', '1000', '4/4']);
});

test('a first day drops the last one that only a timeframe brought along', async () => {
  const choose = async (shown: string) => {
    await press('button', shown);
    await press('button', 'Confirm');
  };
  const { unmount } = open('stats');
  await press('tab', '3M');
  await choose('Mar 20, 2024');
  await press('button', 'Apply filters');
  unmount();
  const first = { type: 'afterDate', date: new Date(2024, 2, 20).getTime() };
  expect(getAppliedFilters(store.getState())).toEqual([first]);

  // A last day that the player has chosen stays.
  open('stats');
  await choose('Jun 8, 2024');
  await choose('Mar 20, 2024');
  await press('button', 'Apply filters');
  const last = { type: 'beforeDate', date: new Date(2024, 5, 8, 23, 59, 59, 999).getTime() };
  expect(getAppliedFilters(store.getState())).toEqual([first, last]);
});
