import type { NavigatorScreenParams, RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { routes as account } from './account';
import { routes as app } from './app';
import { routes as bankrolls } from './bankrolls';
import { routes as chat } from './chat';
import { routes as data } from './data';
import { routes as feed } from './feed';
import { routes as hands } from './hands';
import { routes as marketplace } from './marketplace';
import { routes as notes } from './notes';
import { routes as profiles } from './profiles';
import { routes as reports } from './reports';
import { routes as schedule } from './schedule';
import { routes as session } from './session';
import { routes as sessionForms } from './session-forms';
import { type Route, type Stack, type StackName, stacks } from './stacks';
import { routes as staking } from './staking';
import { routes as statistics } from './statistics';
import { routes as tools } from './tools';

/**
 * Every screen by name. An area lists its own, with what each is given; whole records and functions never enter the
 * browser's address.
 */
export const routes = {
  ...account,
  ...app,
  ...bankrolls,
  ...chat,
  ...data,
  ...feed,
  ...hands,
  ...marketplace,
  ...notes,
  ...profiles,
  ...reports,
  ...schedule,
  ...session,
  ...sessionForms,
  ...staking,
  ...statistics,
  ...tools,
};
type AllRoutes = typeof routes;

/** A name shows the same screen in every stack that has it. */
export type ScreenName = keyof AllRoutes;
export type ParamsOf<Name extends ScreenName> = AllRoutes[Name] extends Route<infer Params> ? Params : never;

/** What a stack holds: its screens, and the stacks that open in it. */
export type RoutesIn<Place extends StackName> = {
  [Name in ScreenName as Place extends AllRoutes[Name]['places'][number] ? Name : never]: ParamsOf<Name>;
} & {
  [Name in StackName as (typeof stacks)[Name] extends { in: Place } ? Name : never]:
    | NavigatorScreenParams<RoutesIn<Name>>
    | undefined;
};

/** What a screen can reach by name, whichever tab it is in: the tabs' pages and everything above them. */
export type ReachableRoutes = RoutesIn<'Root'> &
  RoutesIn<'Main'> &
  RoutesIn<'HomeStack'> &
  RoutesIn<'ToolsStack'> &
  RoutesIn<'StatsStack'> &
  RoutesIn<'MyScheduleStack'>;

/** What a screen is given: `function LiveScreen({ route }: ScreenProps<'Live'>)`. */
export interface ScreenProps<Name extends ScreenName> {
  route: RouteProp<{ [Each in ScreenName]: ParamsOf<Each> }, Name>;
  navigation: StackNavigationProp<ReachableRoutes & { [Each in Name]: ParamsOf<Each> }, Name>;
}

export const getStacksIn = (place: StackName) =>
  (Object.entries(stacks) as [StackName, Stack][]).filter(([, stack]) => stack.in === place);
export const getScreensIn = (place: StackName) =>
  (Object.entries(routes) as [ScreenName, Route<unknown>][]).filter(([, { places }]) =>
    places.includes(place),
  );
