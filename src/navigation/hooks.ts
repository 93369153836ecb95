import { type NavigationProp, useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { use, useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { holdBackPress } from '@/platform/back-press';
import { log } from '@/platform/log';
import { useAppState } from '@/state/useAppState';
import { ChatsOpenRefContext } from './chatsSheet';
import { openOver } from './openOver';
import type { ReachableRoutes, RoutesIn } from './routes';

/**
 * The navigation of the calling screen. Each is named for the stack in which its callers expect to be; a route
 * that this stack lacks is looked for outwards, up to the root.
 */
export const useHomeNavigation = () => useNavigation<NavigationProp<ReachableRoutes>>();
export const useSocialStackNavigation = useHomeNavigation;
export const useMyScheduleStackNavigation = useHomeNavigation;
export const useBankrollStackNavigation = () => useNavigation<NavigationProp<RoutesIn<'BankrollStack'>>>();
export const useSettingsStackNavigation = () =>
  useNavigation<NavigationProp<RoutesIn<'SettingsStack'> & ReachableRoutes>>();
export const useStakingPackageStackNavigation = () =>
  useNavigation<NavigationProp<RoutesIn<'StakingPackageStack'> & ReachableRoutes>>();
export const useChatStackNavigation = () =>
  useNavigation<NavigationProp<RoutesIn<'ChatStack'> & ReachableRoutes>>();

export const useCreateChatStackNavigation = () =>
  useNavigation<NavigationProp<RoutesIn<'CreateChatStack'>>>();

type Pages = RoutesIn<'HomeStack'> & RoutesIn<'ToolsStack'>;

type Navigate = ReturnType<typeof useHomeNavigation>['navigate'];

/**
 * Shows a page of a tab from anywhere and closes what lies above the tabs. By its name alone a page is only found
 * in tabs that were opened before, and in whichever of them comes first.
 */
export function openInTab<Name extends keyof Pages>(
  navigate: Navigate,
  screen: Name,
  params: Pages[Name],
  tab: keyof RoutesIn<'Main'> = 'HomeStack',
): void {
  const page = { screen, params, initial: false } as NonNullable<RoutesIn<'Main'>['HomeStack']>;
  const main = { screen: tab, params: page } as RoutesIn<'Root'>['Main'];
  const closeOthers = { pop: true };
  openOver(
    () => navigate('Main', undefined, closeOthers),
    () => navigate('Main', main, closeOthers),
  );
}

export function useOpenInTab() {
  const { navigate } = useHomeNavigation();
  return <Name extends keyof Pages>(screen: Name, params: Pages[Name], tab?: keyof RoutesIn<'Main'>): void =>
    openInTab(navigate, screen, params, tab);
}

/** Shows a page in the stack that the player is in; where that lacks it, in a tab. */
export function useOpenPage() {
  const { getState, navigate } = useNavigation<NavigationProp<Record<string, unknown>>>();
  const openInTab = useOpenInTab();
  return <Name extends keyof Pages>(
    screen: Name,
    params: Pages[Name],
    tab?: keyof RoutesIn<'Main'>,
  ): void => {
    if (getState().routeNames.includes(screen)) navigate<string>(screen, params);
    else openInTab(screen, params, tab);
  };
}

/** The device's back button does nothing while the screen is in front. */
export function useDisableBack(): void {
  const isOpenRef = use(ChatsOpenRefContext);
  // It may come to the front below the open chats, and who listens last is asked first.
  useFocusEffect(useCallback(() => holdBackPress(() => !isOpenRef.current), [isOpenRef]));
}

/** Calls back when the player returns to the screen, from another one or from outside the app. */
export function useReturnFromBackgroundOrFocus(callback: () => void): void {
  const isHere = useAppState() === 'active';
  const isFocused = useIsFocused();
  const was = useRef({ isHere: true, isFocused: true });
  const onReturn = useEffectEvent(callback);
  useEffect(() => {
    const isBack = isHere && isFocused && !(was.current.isHere && was.current.isFocused);
    was.current = { isHere, isFocused };
    if (!isBack) return;
    try {
      onReturn();
    } catch (error) {
      log.error('A screen could not be refreshed', error);
    }
  }, [isHere, isFocused]);
}
