import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';
import { LoginScreen } from '@/features/account/LoginScreen';
import type { ScreenName, Screens } from '@/navigation';
import { HomeScreen } from './home/HomeScreen';
import { PressShield } from './PressShield';
import { RouteScreen } from './RouteScreen';

interface RouteEntry<Params> extends StackNavigationOptions {
  /** The navigator that this route holds. Any other route shows the screen of its name. */
  navigator?: ComponentType;
  /** The stack keeps one screen for each value of this parameter. */
  keyedBy?: string & keyof NonNullable<Params>;
  initialParams?: Partial<Params>;
}
export type RouteTable<Routes extends object> = { [Name in keyof Routes]-?: RouteEntry<Routes[Name]> };

/** What a start may show at once. */
const firstScreens: Screens = { Home: () => HomeScreen, LoginScreenOnboarding: () => LoginScreen };

const Stack = createStackNavigator<ParamListBase>();

const shielded = ({ state, children }: { state: { routes: unknown[] }; children: ReactNode }) => (
  <>
    {children}
    <PressShield depth={state.routes.length} />
  </>
);

// In a browser a card would else grow with its page, which then has nothing to scroll.
const cardStyle = { height: '100%' } as const;

/** A stack of these routes, which begins with the first. */
export function RouteStack<Routes extends object>({
  routes,
  screenOptions,
}: {
  routes: RouteTable<Routes>;
  screenOptions?: StackNavigationOptions;
}) {
  const names = Object.keys(routes) as (keyof Routes & string)[];
  return (
    <Stack.Navigator
      initialRouteName={names[0]}
      screenOptions={{ headerShown: false, cardStyle, ...screenOptions }}
      layout={shielded}
    >
      {names.map((name) => {
        const { navigator, keyedBy, initialParams, ...options } = routes[name];
        const getId = keyedBy && (({ params }: { params?: object }) => params?.[keyedBy as never]);
        const getComponent = () => navigator ?? firstScreens[name as ScreenName]?.() ?? RouteScreen;
        return <Stack.Screen key={name} {...{ name, options, getId, initialParams, getComponent }} />;
      })}
    </Stack.Navigator>
  );
}
