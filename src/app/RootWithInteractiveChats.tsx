import {
  BaseNavigationContainer,
  LinkingContext,
  LocaleDirContext,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { use, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Platform, Pressable, useWindowDimensions, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAuthContext } from '@/api/auth';
import {
  ChatsOpenRefContext,
  ChatsSheetContext,
  type ChatsSheetState,
  getLinkPath,
  type ReachableRoutes,
  type RoutesIn,
  readChatsLink,
  useChatsSheet,
} from '@/navigation';
import { onBackPress } from '@/platform/back-press';
import { getSyncedUid } from '@/state/device';
import { useAppSelector } from '@/state/store';
import { dropNextClick } from '@/ui/buttons';
import { Layer, ModalProviders } from '@/ui/modals';
import { makeStyles } from '@/ui/theme';
import { CoveredContext } from '@/ui/walkthrough/covered';
import { ReduxedApplication } from './ReduxedApplication';
import { RouteStack } from './RouteStack';
import { StartContext } from './start';
import { useNavigationTheme } from './useNavigationTheme';
import { useOpenOutsideLink } from './useOpenOutsideLink';

const SHADOW = 32;
const CORNER = 24;
const SETTLE = { duration: 260 };
/** Dragged further than this share of its width, the sheet goes. */
const ENOUGH_TO_CLOSE = 0.2;

/** The app, and the chats in a sheet from the right with a navigation of their own, which keeps its place. */
export function RootWithInteractiveChats() {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { user } = useAuthContext();
  const { link } = use(StartContext);
  const mainNavigationRef = useNavigationContainerRef<ReachableRoutes>();
  const chatNavigationRef = useNavigationContainerRef<RoutesIn<'ChatStack'>>();
  const [isOpen, setIsOpen] = useState(false);
  const isOpenRef = useRef(false);
  const [isOnFirstScreen, setIsOnFirstScreen] = useState(true);
  // 0 while the sheet covers the screen, 1 while it lies beside it.
  const away = useSharedValue(1);

  const settle = useCallback(
    (open: boolean) => {
      isOpenRef.current = open;
      setIsOpen(open);
      away.set(withTiming(open ? 0 : 1, SETTLE));
    },
    [away],
  );

  const chats = useMemo<ChatsSheetState>(
    () => ({
      open: () => settle(true),
      close: () => settle(false),
      toggle: () => settle(!isOpenRef.current),
      isOpen,
      isOpenRef,
      chatNavigationRef,
      mainNavigationRef,
    }),
    [isOpen, settle, chatNavigationRef, mainNavigationRef],
  );

  const departures = useDepartures(user?.uid);
  useEffect(() => {
    if (departures > 0) settle(false);
  }, [departures, settle]);
  // A sign-in that ended from outside leaves its records, and what is being written, until somebody else comes.
  const ownersGone = useDepartures(useAppSelector(getSyncedUid));
  useEffect(() => {
    const state = mainNavigationRef.getRootState();
    if (ownersGone > 0 && state) mainNavigationRef.resetRoot(closeTabs(state));
  }, [ownersGone, mainNavigationRef]);

  const drag = usePanGesture({
    enabled: isOpen && isOnFirstScreen && Boolean(user),
    activeOffsetX: [-10, 10],
    failOffsetY: [-15, 15],
    onActivate: () => {
      'worklet';
      scheduleOnRN(dropNextClick);
    },
    onUpdate: (event) => {
      'worklet';
      away.set(Math.min(1, Math.max(0, away.get() + event.changeX / (width + SHADOW))));
    },
    onDeactivate: () => {
      'worklet';
      scheduleOnRN(settle, away.get() <= ENOUGH_TO_CLOSE);
    },
  });

  const backdrop = useAnimatedStyle(() => ({ opacity: (1 - away.get()) * 0.4 }));
  const sheet = useAnimatedStyle(() => {
    // Open, it covers the corners of the screen too.
    const corner = Math.min(CORNER, away.get() * width);
    return {
      // Its shadow goes with it.
      transform: [{ translateX: away.get() * (width + SHADOW) }],
      borderTopLeftRadius: corner,
      borderBottomLeftRadius: corner,
    };
  });

  return (
    <ChatsSheetContext value={chats}>
      <View style={styles.whole}>
        <Layer style={styles.whole} isCovered={isOpen}>
          <CoveredContext value={isOpen}>
            <ChatsOpenRefContext value={isOpenRef}>
              <ReduxedApplication navigationRef={mainNavigationRef} />
            </ChatsOpenRefContext>
          </CoveredContext>
        </Layer>
        <Animated.View style={[styles.backdrop, backdrop]} pointerEvents={isOpen ? 'auto' : 'none'}>
          <Pressable accessible={false} tabIndex={-1} style={styles.whole} onPress={chats.close} />
        </Animated.View>
        <GestureDetector gesture={drag}>
          <Animated.View testID="ChatsSheet" style={[styles.sheet, { width }, sheet]}>
            <Layer style={styles.whole} isCovered={!isOpen}>
              {/* Whoever signs out takes the open chat along, and what was being written there. */}
              <ChatsNavigation
                key={departures}
                navigationRef={chatNavigationRef}
                startLink={departures > 0 ? undefined : link}
                onMove={(index) => setIsOnFirstScreen(index === 0)}
              />
            </Layer>
          </Animated.View>
        </GestureDetector>
      </View>
    </ChatsSheetContext>
  );
}

/** Each tab begins anew: what was open in it is the last player's. The screens above them stay. */
const closeTabs = (state: NavigationState): NavigationState => ({
  ...state,
  routes: state.routes.map((route) => {
    const tabs = route.name === 'Main' ? (route.state as NavigationState | undefined) : undefined;
    const closed = tabs?.routes.map(({ key, name }) => ({ key, name }));
    return closed ? { ...route, state: { ...tabs, routes: closed } } : route;
  }) as NavigationState['routes'],
});

/** How many accounts have signed out since the start. */
function useDepartures(uid: string | undefined): number {
  const [last, setLast] = useState({ uid, departures: 0 });
  if (uid !== last.uid) setLast({ uid, departures: last.departures + (last.uid ? 1 : 0) });
  return last.departures;
}

interface ChatsNavigationProps {
  navigationRef: NavigationContainerRefWithCurrent<RoutesIn<'ChatStack'>>;
  /** What the app was opened with, if it was a link. */
  startLink?: string;
  onMove: (index: number) => void;
}

/** Not the app's kind of container: that one would take the device's back button while the sheet is closed. */
function ChatsNavigation({ navigationRef, startLink, onMove }: ChatsNavigationProps) {
  const openAppLink = useOpenOutsideLink();
  useChatBackHandler();
  return (
    <LinkingContext value={noLinks}>
      <LocaleDirContext value="ltr">
        <BaseNavigationContainer
          ref={navigationRef}
          theme={useNavigationTheme()}
          onStateChange={(state) => onMove(state?.index ?? 0)}
          onReady={() => {
            onMove(0);
            if (startLink && readChatsLink(getLinkPath(startLink)) !== undefined) openAppLink(startLink);
          }}
        >
          <ModalProviders>
            <RouteStack name="ChatStack" />
          </ModalProviders>
        </BaseNavigationContainer>
      </LocaleDirContext>
    </LinkingContext>
  );
}
const noLinks = { options: undefined };

/** Back goes through the open chats, and then closes them. */
function useChatBackHandler() {
  const { isOpen, close, chatNavigationRef } = useChatsSheet();
  // Asked before the screen below, which may keep back presses from closing the app.
  useEffect(() => {
    if (!isOpen) return;
    return onBackPress(() => {
      const chats = chatNavigationRef.current;
      if (chats?.canGoBack()) chats.goBack();
      else close();
      return true;
    });
  }, [isOpen, close, chatNavigationRef]);
}

const useStyles = makeStyles((theme) => ({
  whole: { flex: 1 },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: '#000' },
  sheet: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    // In a browser, a field that takes the focus while its dialog still comes would scroll the whole sheet.
    overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden',
    backgroundColor: theme.backgroundColor,
    boxShadow: `-4px 0 ${SHADOW - 8}px rgba(0, 0, 0, 0.2)`,
  },
}));
