import type { NavigationContainerRef } from '@react-navigation/native';
import { createContext, type RefObject, use } from 'react';
import type { ReachableRoutes, RoutesIn } from './routes';

/** The chats lie in a sheet over the app, with a navigation of their own; both sides can steer each other. */
export interface ChatsSheetState {
  open(): void;
  close(): void;
  toggle(): void;
  isOpen: boolean;
  /** Current outside rendering too. */
  isOpenRef: RefObject<boolean>;
  chatNavigationRef: RefObject<NavigationContainerRef<RoutesIn<'ChatStack'>> | null>;
  mainNavigationRef: RefObject<NavigationContainerRef<ReachableRoutes> | null>;
}

const nothing = () => undefined;

export const ChatsSheetContext = createContext<ChatsSheetState>({
  open: nothing,
  close: nothing,
  toggle: nothing,
  isOpen: false,
  isOpenRef: { current: false },
  chatNavigationRef: { current: null },
  mainNavigationRef: { current: null },
});
export const useChatsSheet = (): ChatsSheetState => use(ChatsSheetContext);

/** Whether it is open, for whoever asks only at a press: unlike the state above, it redraws nobody. */
export const ChatsOpenRefContext = createContext<RefObject<boolean>>({ current: false });
