import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContext } from '@react-navigation/native';
import { render, renderHook } from '@testing-library/react';
import type { ComponentType, ReactNode } from 'react';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { Provider } from 'react-redux';
import type { ParamsOf, ScreenName, ScreenProps } from '@/navigation';
import { store } from '@/state/store';
import { ModalProviders } from '@/ui/modals';

/** What screens do with the navigation, for tests to read. */
export const navigation = {
  navigate: jest.fn(),
  goBack: jest.fn(),
  getParent: () => navigation,
  canGoBack: () => true,
  addListener: () => () => undefined,
  isFocused: () => true,
};

const offline = new ApolloClient({ link: ApolloLink.empty(), cache: new InMemoryCache() });

const Surroundings = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <KeyboardProvider>
      <NavigationContext value={navigation as never}>
        <ApolloProvider client={offline}>
          <ModalProviders>{children}</ModalProviders>
        </ApolloProvider>
      </NavigationContext>
    </KeyboardProvider>
  </Provider>
);

/** Whether that is the name of a field, whatever currency stands behind it. */
export const isNamed = (name: string) => (spoken: string) =>
  spoken === name || spoken.replace(/ \([^)]+\)$/, '') === name;

/** Renders a screen, or a part of one, with all that it finds around it in the app. */
export const renderInApp = (screen: ReactNode) => render(screen, { wrapper: Surroundings });

/** Renders a screen with what its route would give it. */
export const renderScreen = <Name extends ScreenName>(
  Screen: ComponentType<ScreenProps<Name>>,
  params: ParamsOf<Name>,
) => renderInApp(<Screen {...({ route: { params }, navigation } as never as ScreenProps<Name>)} />);

/** What a hook answers there, at first. */
export const callInApp = <Answer,>(useIt: () => Answer): Answer =>
  renderHook(useIt, { wrapper: Surroundings }).result.current;
