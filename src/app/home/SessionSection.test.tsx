import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { anExpense, aSession } from '@/domain/session/aSession';
import type { Session } from '@/domain/session/types';
import { addSession } from '@/state/sessions';
import { setDiscreteMode } from '@/state/settings';
import { store } from '@/state/store';
import { SessionSection } from './SessionSection';

const navigate = jest.fn();
const play = (...sessions: Partial<Session>[]) =>
  act(() => {
    for (const session of sessions) store.dispatch(addSession(aSession(session)));
  });

test('the three latest finished sessions stand under the way to all of them', async () => {
  render(
    <Provider store={store}>
      <NavigationContext value={{ navigate } as never}>
        <SessionSection />
      </NavigationContext>
    </Provider>,
  );
  expect(screen.getByText('No sessions logged yet')).toBeTruthy();

  play(
    { id: 'running', location: 'Running', start: '2024-06-09T18:00:00Z' },
    { id: 'cash', location: 'Cash', end: '2024-06-01T23:00:00Z', expenses: [anExpense(150)] },
    {
      id: 'tournament',
      location: 'Tournament',
      type: 'Tournament',
      start: '2024-06-02T18:00:00Z',
      end: '2024-06-02T23:00:00Z',
      expenses: [anExpense(100), anExpense(50), anExpense(20, { category: 'food' })],
    },
  );
  expect(screen.queryByText('Running')).toBeNull();
  expect(screen.getByText('-$150')).toBeTruthy();
  expect(screen.getByText('-75 BB')).toBeTruthy();
  expect(screen.getByText('2 entries')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /See all/ })).toBeNull();

  play({ id: 'last', location: 'Last', start: '2024-06-03T18:00:00Z', end: '2024-06-03T19:00:00Z' });
  expect(screen.getByRole('button', { name: /See all/ })).toBeTruthy();
  await userEvent.click(screen.getByText('Last'));
  expect(navigate).toHaveBeenCalledWith('Live', { sessionId: 'last' });

  act(() => void store.dispatch(setDiscreteMode(true)));
  expect(screen.queryByText('-$150')).toBeNull();
  expect(screen.getByText('Cash')).toBeTruthy();
});
