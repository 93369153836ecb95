import type { NavigationState, PartialState } from '@react-navigation/native';
import { routes, type ScreenName } from '../routes';
import { type Stack, type StackName, stacks } from '../routes/stacks';

type State = NavigationState | PartialState<NavigationState>;

interface Page {
  /** The routes that lead there from the root. */
  way: readonly (StackName | ScreenName)[];
  /** What the path's further segments are; "?" marks those that may lack. */
  params?: readonly string[];
}

const ownPackage: Page = { way: ['Main', 'HomeStack', 'StakingPackage'], params: ['pkgId', 'tab?'] };

/** All that a link can open, by its first segment. The browser's address shows nothing else. */
const pages: Record<string, Page> = {
  home: { way: ['Main', 'HomeStack', 'Home'] },
  stats: { way: ['Main', 'StatsStack', 'Stats'] },
  feed: { way: ['Main', 'SocialStack', 'Feed'], params: ['deeplinkInput?'] },
  calendar: { way: ['Main', 'MyScheduleStack', 'MyScheduleScreen'] },
  more: { way: ['Main', 'ToolsStack', 'Tools'] },
  'tournament-day': { way: ['Main', 'MyScheduleStack'], params: ['tournamentDayReference'] },
  // Browsers show the first of these: there "package" is what a player shares with others.
  'own-package': ownPackage,
  package: ownPackage,
  purchasedpackage: { way: ['Main', 'HomeStack', 'PurchasedPackage'], params: ['pkgId', 'tab?'] },
  publicpackage: { way: ['Main', 'HomeStack', 'PublicPackage'], params: ['pkgId'] },
  publicsession: {
    way: ['Main', 'SocialStack', 'PublicSessionScreen'],
    params: ['sessionId', 'screenToOpen?', 'targetId?'],
  },
  publicprofile: { way: ['Main', 'SocialStack', 'PublicProfileScreen'], params: ['handle'] },
  'complete-profile': { way: ['CompleteProfile'] },
  tabledraw: { way: ['TableDrawStack', 'TableDraw'], params: ['tableDrawId'] },
  chipcounttable: { way: ['ChipCountTableStack', 'ChipCountTable'], params: ['chipCountTableId'] },
  hand: { way: ['PublicHandStack', 'PublicHand'], params: ['handRef'] },
  streaks: { way: ['Streaks'] },
  unknown: { way: ['UnknownScreen'] },
};

/** The path's segments as they were before they entered a link; nothing when it is broken. */
export function readSegments(path: string): string[] | undefined {
  try {
    return path
      .replace(/[?#].*/s, '')
      .split('/')
      .filter(Boolean)
      .map(decodeURIComponent);
  } catch {
    return undefined;
  }
}

export interface Target {
  name: string;
  params?: object;
  /** Goes back to the page where it lies below, instead of showing it a second time. */
  pop: boolean;
}

/** What the root has to navigate to. The first screen of a stack that this builds lies below the page. */
export function readPath(path: string): Target | undefined {
  const [first = '', ...values] = readSegments(path) ?? [];
  if (process.env.EXPO_PUBLIC_GALLERY && first === 'screen') {
    // Stakes have a slash: "1/2".
    return readScreen(values[0], values.slice(1).join('/') || undefined);
  }
  if (!Object.hasOwn(pages, first)) return;
  const { way, params: names = [] } = pages[first]!;
  const required = names.filter((name) => !name.endsWith('?')).length;
  if (values.length < required || values.length > names.length) return;
  const params = Object.fromEntries(values.map((value, place) => [names[place]!.replace('?', ''), value]));
  return follow(way, params, !required);
}

const follow = (way: Page['way'], params: object, pop: boolean): Target =>
  way.slice(0, -1).reduceRight<Target>(
    ({ name: screen, params, pop }, name) => ({
      name,
      params: { screen, params, pop, initial: false },
      pop: name === 'Main',
    }),
    { name: way.at(-1)!, params, pop },
  );

/** For builds for tests: `/screen/StackoryWrapped`, with JSON behind it for what a screen is given. */
function readScreen(name = '', params = '{}'): Target | undefined {
  if (!Object.hasOwn(routes, name)) return;
  const way: (StackName | ScreenName)[] = [name as ScreenName];
  let place: StackName | undefined = routes[name as ScreenName].places[0];
  while (place && place !== 'Root') {
    way.unshift(place);
    place = (stacks[place] as Stack).in as StackName | undefined;
  }
  return follow(way, JSON.parse(params), false);
}

type Entry = [way: string[], params: Record<string, unknown> | undefined];

/** The pages from the one in front to the lowest below it. */
function fromTheTop(state: State, way: string[] = []): Entry[] {
  const index = state.index ?? state.routes.length - 1;
  // The other tabs don't lie below the selected one.
  const routes = state.routes.slice(way.at(-1) === 'Main' ? index : 0, index + 1).reverse();
  return routes.flatMap((route): Entry[] => {
    const here = [...way, route.name];
    return route.state ? fromTheTop(route.state, here) : [[here, route.params as Entry[1]]];
  });
}

function writePath([way, params]: Entry): string | undefined {
  const page = Object.entries(pages).find(([, page]) => page.way.join() === way.join());
  if (!page) return;
  const [first, { params: names = [] }] = page;
  const values = names.map((name) => params?.[name.replace('?', '')]);
  const end = values.findIndex((value) => typeof value !== 'string' || !value);
  const known = end < 0 ? values : values.slice(0, end);
  return ['', first, ...known.map((value) => encodeURIComponent(value as string))].join('/');
}

/**
 * The browser's address. A page that no link opens shows that of the nearest page below it, where a reload then
 * leads. The count keeps these apart: when several pages close at once, the browser's history finds the right one.
 */
export function getAddress(state: State): string {
  for (const [above, entry] of fromTheTop(state).entries()) {
    const path = writePath(entry);
    if (path) return above ? `${path}?above=${above}` : path;
  }
  return '/';
}
