import { ApolloProvider } from '@apollo/client/react';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { getApolloClient } from '@/api/apollo';
import { sources } from '@/domain/sources';
import { useChatsSheet } from '@/navigation';
import { holdBackPress, pressBack } from '@/platform/back-press/double';
import { reported } from '@/platform/crash-reports/double';
import { fastStore } from '@/platform/fast-store';
import { asked } from '@/platform/host/double';
import { store } from '@/state/store';
import { ErrorBoundary } from './ErrorBoundary';
import { RootWithInteractiveChats } from './RootWithInteractiveChats';
import { clearOldFastEntries } from './startUp';

jest.mock('./ReduxedApplication', () => ({ ReduxedApplication: MockApplication }));
function MockApplication() {
  useEffect(holdBackPress, []);
  const { isOpen, toggle } = useChatsSheet();
  const toggleTwice = () => {
    toggle();
    toggle();
  };
  return (
    <>
      <button type="button" onClick={toggle}>
        {isOpen ? 'open' : 'closed'}
      </button>
      <button type="button" onClick={toggleTwice}>
        twice
      </button>
    </>
  );
}

function Broken(): never {
  throw new Error('sneaky data');
}

test('two quick toggles leave the chats as they were, and back closes them before the screen below holds it', async () => {
  await act(async () => {
    render(
      <Provider store={store}>
        <ApolloProvider client={getApolloClient()}>
          <RootWithInteractiveChats />
        </ApolloProvider>
      </Provider>,
    );
  });
  await userEvent.click(screen.getByText('twice'));
  expect(screen.getByText('closed')).toBeTruthy();
  await userEvent.click(screen.getByText('closed'));
  expect(screen.getByText('open')).toBeTruthy();

  await act(async () => void pressBack());
  expect(screen.getByText('closed')).toBeTruthy();
});

test('what can’t be drawn is reported and gives way to a page that restarts the app', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  render(
    <Provider store={store}>
      <ErrorBoundary>
        <Broken />
      </ErrorBoundary>
    </Provider>,
  );
  expect(reported).toEqual([new Error('sneaky data')]);
  await userEvent.click(screen.getByRole('button', { name: 'Restart Stackory' }));
  expect(asked).toEqual(['hideSplash', 'restart']);
});

test('fast entries live two weeks at most', () => {
  const start = (day: number) => {
    sources.now = () => Date.parse('2024-06-01') + day * 24 * 60 * 60 * 1000;
    clearOldFastEntries();
  };
  start(0);
  fastStore.set('nudge', 'seen');
  start(13);
  expect(fastStore.get('nudge')).toBe('seen');
  start(15);
  expect(fastStore.get('nudge')).toBeUndefined();
});
