import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useFonts } from 'expo-font';
import { lazy, Suspense } from 'react';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '@/state/store';
import { ModalProviders } from '@/ui/modals';
import { getThemeByName, ThemeContext, useThemeName } from '@/ui/theme';
import { fonts } from '@/ui/theme/fonts';
import { Navigator } from './RootNavigator';

// Only in builds for development and tests, and only in the browser.
const Gallery =
  process.env.EXPO_PUBLIC_GALLERY && globalThis.location?.pathname.startsWith('/gallery')
    ? lazy(async () => ({ default: (await import('@/features/gallery')).Gallery }))
    : undefined;

export function App() {
  const [ready, failed] = useFonts(fonts);
  if (!ready && !failed) return null;
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <KeyboardProvider>
          {Gallery ? (
            <Suspense>
              <Gallery />
            </Suspense>
          ) : (
            <Application />
          )}
        </KeyboardProvider>
      </SafeAreaProvider>
    </Provider>
  );
}

function Application() {
  const theme = getThemeByName(useThemeName());
  const colors = { ...DefaultTheme.colors, background: theme.card.background };
  return (
    <ThemeContext value={theme}>
      <NavigationContainer
        theme={{ ...DefaultTheme, dark: theme.name === 'dark', colors }}
        navigationInChildEnabled
      >
        <ModalProviders>
          <Navigator />
        </ModalProviders>
      </NavigationContainer>
    </ThemeContext>
  );
}
