import { type ParamListBase, useIsFocused } from '@react-navigation/native';
import {
  createStackNavigator,
  type StackNavigationOptions,
  type StackScreenProps,
} from '@react-navigation/stack';
import { type ComponentType, type ReactNode, use } from 'react';
import { Platform } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { sources } from '@/domain/sources';
import { LoginScreen } from '@/features/account/LoginScreen';
import { getScreensIn, getStacksIn, type StackName, stacks } from '@/navigation';
import { Layer, PressShield } from '@/ui/modals';
import { CoveredContext } from '@/ui/walkthrough/covered';
import { CoveredNews } from './CoveredNews';
import { HomeScreen } from './home/HomeScreen';
import { RouteScreen } from './RouteScreen';

/** What a start may show at once. */
const firstScreens: Record<string, () => ComponentType> = {
  Home: () => HomeScreen,
  LoginScreenOnboarding: () => LoginScreen as ComponentType,
};

const Stack = createStackNavigator<ParamListBase>();

const shielded = ({ state, children }: { state: { routes: unknown[] }; children: ReactNode }) => (
  <>
    {children}
    <PressShield depth={state.routes.length} />
  </>
);

const isBrowser = Platform.OS === 'web';

function Covered({ children }: { children: ReactNode }) {
  const isCovered = !useIsFocused();
  const screen = (
    <CoveredContext value={use(CoveredContext) || isCovered}>
      <CoveredNews isCovered={isCovered}>{children}</CoveredNews>
    </CoveredContext>
  );
  return isBrowser ? (
    <Layer isCovered={isCovered} style={{ flex: 1 }}>
      {screen}
    </Layer>
  ) : (
    screen
  );
}

/** How a navigator keeps what its other screens cover. */
export const covering = {
  // In a browser a detached screen would lose its place, and a list without any draws all its rows.
  ...(isBrowser && { detachInactiveScreens: false }),
  screenLayout: ({ children }: { children: ReactNode }) => <Covered>{children}</Covered>,
};

// In a browser a card would else grow with its page, which then has nothing to scroll.
const cardStyle = { height: '100%' } as const;

/** For players who ask for less motion. */
const still = { animation: 'none' } as const;

interface Props {
  name: StackName;
  screenOptions?: StackNavigationOptions;
  /** Stands for a navigator in it that is no stack. */
  navigators?: Partial<Record<StackName, ComponentType>>;
}

/** A stack with all its screens and the stacks that open in it. */
export const RouteStack = ({ name, screenOptions, navigators = {} }: Props) => {
  const isStill = useReducedMotion();
  const opensAnew = 'opensAnew' in stacks[name];
  return (
    <Stack.Navigator
      initialRouteName={stacks[name].first}
      screenOptions={{ headerShown: false, cardStyle, ...screenOptions, ...(isStill && still) }}
      layout={shielded}
      {...covering}
    >
      {getStacksIn(name).map(([inner, { presentation }]) => (
        <Stack.Screen
          key={inner}
          name={inner}
          options={{ presentation }}
          getComponent={() => navigators[inner] ?? StackScreen}
        />
      ))}
      {getScreensIn(name).map(([screen, { keyedBy, initialParams, options }]) => (
        <Stack.Screen
          key={screen}
          name={screen}
          options={options}
          initialParams={initialParams}
          getId={opensAnew ? sources.newId : keyedBy && (({ params }) => keyedBy(params as never))}
          getComponent={() => firstScreens[screen]?.() ?? RouteScreen}
        />
      ))}
    </Stack.Navigator>
  );
};

/** The stack that its route names. */
export const StackScreen = ({ route }: Pick<StackScreenProps<ParamListBase>, 'route'>) => (
  <RouteStack name={route.name as StackName} />
);
