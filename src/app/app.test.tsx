import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { getApolloClient } from '@/api/apollo';
import { sources } from '@/domain/sources';
import { useChatsSheet, useDisableBack } from '@/navigation';
import { pressBack } from '@/platform/back-press/double';
import { reported } from '@/platform/crash-reports/double';
import { fastStore } from '@/platform/fast-store';
import { asked } from '@/platform/host/double';
import { store } from '@/state/store';
import { ErrorBoundary } from './ErrorBoundary';
import { RootWithInteractiveChats } from './RootWithInteractiveChats';
import { clearOldFastEntries } from './startUp';

jest.mock('./ReduxedApplication', () => ({ ReduxedApplication: MockApplication }));
function MockApplication() {
  return (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const Stack = createStackNavigator();
function Page() {
  const { isOpen, toggle } = useChatsSheet();
  const [closedForms, setClosedForms] = useState(0);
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
      <button type="button" onClick={() => setClosedForms(closedForms + 1)}>
        close a form
      </button>
      <Front key={closedForms} />
    </>
  );
}

function Front() {
  useDisableBack();
  return null;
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

  await userEvent.click(screen.getByText('close a form'));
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
