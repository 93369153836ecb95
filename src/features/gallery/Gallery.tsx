/*
 * Renders the gallery as a small app of its own: the theme, client, navigation and modals that
 * parts of the kit may need stand round a stack of two screens. The address alone decides what is
 * seen. Its query gives the theme, the segment after /gallery gives the page, and a missing or
 * unknown name leads to the list of pages. Pressing a name in that list loads a new address, so
 * both are read afresh.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FireworksProvider } from '@/ui/celebration';
import { ModalProviders } from '@/ui/modals';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { getThemeByName, ThemeContext } from '@/ui/theme';
import { Notifier } from '@/ui/toast';
import { pages } from './pages';

/** Nobody is signed in here, and no server is asked. */
const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });

/**
 * Neither route takes parameters: Page reads its name from the address. It is also declared first
 * in the navigator, which makes it the screen at the start.
 */
const Stack = createStackNavigator<{ Page: undefined; LoginScreen: undefined }>();

/**
 * Every part of the kit in all its states, to be looked at and to be driven by tests:
 * /gallery lists the pages, /gallery/buttons?theme=dark shows one in the dark theme.
 */
export function Gallery() {
  // Only an absent parameter becomes "light": "?theme=" hands an empty string to getThemeByName.
  const theme = new URLSearchParams(window.location.search).get('theme') ?? 'light';
  return (
    <ThemeContext value={getThemeByName(theme)}>
      <FireworksProvider>
        <ApolloProvider client={client}>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <ModalProviders>
              <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { height: '100%' } }}>
                <Stack.Screen name="Page" component={Page} />
                <Stack.Screen name="LoginScreen" component={LoginScreen} />
              </Stack.Navigator>
            </ModalProviders>
          </NavigationContainer>
          <Notifier />
        </ApolloProvider>
      </FireworksProvider>
    </ThemeContext>
  );
}

function Page() {
  // "/gallery/buttons" splits into "", "gallery" and "buttons", so the third piece is the name;
  // "/gallery" has no third piece and gives "".
  const [, , name = ''] = window.location.pathname.split('/');
  // A plain lookup would also find what objects inherit, such as "constructor", and try to render
  // it.
  const Shown = Object.hasOwn(pages, name) ? pages[name] : undefined;
  return (
    <ScreenContainer white wide testID="Gallery">
      <ScrollView style={styles.scroll} contentContainerStyle={styles.page}>
        <ScreenTitle>{name || 'Gallery'}</ScreenTitle>
        {Shown ? <Shown /> : <Contents />}
      </ScrollView>
    </ScreenContainer>
  );
}

function Contents() {
  // The query goes along to the next page, or the chosen theme would be lost on the way.
  return Object.keys(pages).map((name) => (
    <View key={name} style={styles.line}>
      <Text
        accessibilityRole="link"
        color="purpleText"
        onPress={() => window.location.assign(`/gallery/${name}${window.location.search}`)}
      >
        {name}
      </Text>
    </View>
  ));
}

const LoginScreen = () => (
  <ScreenContainer white testID="LoginScreen">
    <ScreenTitle>LoginScreen</ScreenTitle>
  </ScreenContainer>
);

const styles = StyleSheet.create({
  scroll: { width: '100%' },
  page: { padding: 16, paddingTop: 0, gap: 24 },
  line: { paddingVertical: 8 },
});
