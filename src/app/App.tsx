import { ApolloProvider } from '@apollo/client/react';
import { lazy, Suspense } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { getApolloClient } from '@/api/apollo';
import { AuthContextProvider } from '@/api/auth';
import { useAndActivateRemoteConfig } from '@/state/remote-config';
import { store } from '@/state/store';
import { FireworksProvider } from '@/ui/celebration/FireworksProvider';
import { useTabOrder } from '@/ui/lists/useTabOrder';
import { ThemeContext } from '@/ui/theme';
import { Notifier } from '@/ui/toast';
import { ErrorBoundary } from './ErrorBoundary';
import { RecordsGate } from './RecordsGate';
import { RootWithInteractiveChats } from './RootWithInteractiveChats';
import { useStartTheme } from './useStartTheme';

// Only in builds for development and tests, and only in the browser.
const Gallery =
  process.env.EXPO_PUBLIC_GALLERY && globalThis.location?.pathname.startsWith('/gallery')
    ? lazy(async () => ({ default: (await import('./rest')).Gallery! }))
    : undefined;

export const App = () => (
  <GestureHandlerRootView style={styles.whole}>
    <FireworksProvider>
      <ApolloProvider client={getApolloClient()}>
        <Provider store={store}>
          <AuthContextProvider>
            <SafeAreaProvider>
              <KeyboardProvider>
                <Application />
              </KeyboardProvider>
            </SafeAreaProvider>
          </AuthContextProvider>
        </Provider>
      </ApolloProvider>
    </FireworksProvider>
  </GestureHandlerRootView>
);

function Application() {
  useAndActivateRemoteConfig();
  useTabOrder();
  return (
    <ThemeContext value={useStartTheme()}>
      <ErrorBoundary>
        <RecordsGate>
          <Suspense>{Gallery ? <Gallery /> : <RootWithInteractiveChats />}</Suspense>
          {!Gallery && <Notifier />}
        </RecordsGate>
      </ErrorBoundary>
    </ThemeContext>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
