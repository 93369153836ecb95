import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ChatStackRoutes, ReachableRoutes } from './routes';

/**
 * The navigation of the calling screen. Each is named for the stack in which its callers expect to be; a route
 * that this stack lacks is looked for outwards, up to the root.
 */
export const useHomeNavigation = () => useNavigation<NavigationProp<ReachableRoutes>>();
export const useSocialStackNavigation = useHomeNavigation;
export const useMyScheduleStackNavigation = useHomeNavigation;
export const useChatStackNavigation = () =>
  useNavigation<NavigationProp<ChatStackRoutes & ReachableRoutes>>();
