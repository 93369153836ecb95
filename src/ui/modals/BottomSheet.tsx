import { NavigationContainerRefContext } from '@react-navigation/native';
import {
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { onPageLeft } from '@/navigation/links/leavePage';
import { onBackPress } from '@/platform/back-press';
import { usePaddedSafeAreaInsets } from '../layout';
import { useTheme } from '../theme';
import { useCarriedContexts } from './contexts';
import { SheetHostContext } from './SheetHost';
import { SheetNameContext } from './SheetTitle';

interface BottomSheetProps {
  visible: boolean;
  /** Names a sheet without a `SheetTitle` for screen readers. */
  label?: string;
  /** Changes when new content takes the place of the old in an open sheet. */
  showing?: number;
  /** A press on the backdrop or the system's back action; the owner hides the sheet in it. */
  onClose?: () => void;
  /** A link led to another page, and it goes without an answer; for an owner who takes its closing for one. */
  onLeave?: () => void;
  /** It has slid out of sight. */
  onHidden?: () => void;
  backdropOpacity?: number;
  /** Has a grip at its upper edge, by which it is pulled down to close. */
  withGrip?: boolean;
  /** Takes the whole screen, for what is to be looked at as large as it goes. */
  fullScreen?: boolean;
  /** Comes from above and stops in the middle. */
  inMiddle?: boolean;
  children: ReactNode;
}

/** However much a sheet holds, this much of the backdrop stays free to be pressed. */
const strip = 44;
const slideIn = { duration: 280, easing: Easing.out(Easing.cubic) };
const slideOut = { duration: 200, easing: Easing.in(Easing.quad) };

/** What every modal of the app lies on: a panel at the bottom edge, over a backdrop that goes at once. */
export function BottomSheet({ visible, showing, onClose, onLeave, onHidden, ...look }: BottomSheetProps) {
  const { backdropOpacity = 0.65, label, withGrip, fullScreen, inMiddle, children } = look;
  const id = useId();
  const host = use(SheetHostContext);
  const navigation = use(NavigationContainerRefContext);
  const carry = useCarriedContexts();
  const openedAt = useRef(0);
  const [isDrawn, setDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);

  const close = useEffectEvent(() => onClose?.());
  const leave = useEffectEvent(() => (onLeave ?? onClose)?.());
  const hidden = useEffectEvent(() => {
    setDrawn(false);
    onHidden?.();
  });
  useEffect(() => {
    if (visible) {
      const ends = [
        onPageLeft(navigation, leave),
        onBackPress(() => {
          close();
          return true;
        }),
      ];
      return () => {
        for (const end of ends) end();
      };
    }
    if (!isDrawn) return;
    // Not the animation's own end: a browser holds animations while the page lies in the background.
    const timer = setTimeout(hidden, slideOut.duration);
    return () => clearTimeout(timer);
  }, [visible, isDrawn, navigation]);

  const content = isDrawn && (
    <Sheet {...{ visible, label, onClose, backdropOpacity, withGrip, fullScreen, inMiddle }}>
      {children}
    </Sheet>
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: another showing opens it anew.
  useLayoutEffect(() => {
    if (visible) openedAt.current = performance.now();
  }, [visible, showing]);
  useLayoutEffect(() => {
    if (content) host?.draw({ id, openedAt: openedAt.current, isOpen: visible, content: carry(content) });
  });
  useLayoutEffect(() => {
    if (isDrawn) return () => host?.erase(id);
  }, [isDrawn, host, id]);
  return host ? null : content;
}

function Sheet({ visible, label, onClose, backdropOpacity, withGrip, ...props }: BottomSheetProps) {
  const { fullScreen, inMiddle, children } = props;
  const titleId = useId();
  const window = useWindowDimensions();
  const { top } = usePaddedSafeAreaInsets();
  const height = useSharedValue(window.height);
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withTiming(visible ? 1 : 0, visible ? slideIn : slideOut));
  }, [visible, shown]);
  const pulled = useSharedValue(0);
  const side = inMiddle && visible ? -1 : 1;
  const panel = useAnimatedStyle(() => ({
    transform: [{ translateY: side * (1 - shown.get()) * height.get() + pulled.get() }],
  }));
  const shade = useAnimatedStyle(() => ({ opacity: shown.get() }));

  return (
    <View
      style={[styles.fill, { paddingTop: fullScreen ? 0 : top + strip }, inMiddle && styles.middle]}
      // While it slides out it still catches the second of two quick presses, which would hit the screen below.
      pointerEvents={visible ? 'box-none' : 'box-only'}
    >
      {visible && (
        <Animated.View style={[StyleSheet.absoluteFill, shade]}>
          <Pressable
            accessible={false}
            tabIndex={-1}
            testID="backdrop"
            style={[styles.backdrop, { backgroundColor: `rgba(0, 0, 0, ${backdropOpacity})` }]}
            onPress={onClose}
          />
        </Animated.View>
      )}
      <Animated.View
        role="dialog"
        aria-modal
        aria-label={label}
        aria-labelledby={titleId}
        style={[fullScreen ? styles.fill : styles.panel, panel]}
        onLayout={({ nativeEvent }) => height.set(inMiddle ? window.height : nativeEvent.layout.height)}
      >
        <SheetNameContext value={titleId}>{children}</SheetNameContext>
        {withGrip && <Grip pulled={pulled} onClose={onClose} />}
      </Animated.View>
    </View>
  );
}

/** Pulled this far, the sheet closes; a quick pull may be shorter. */
const farEnough = 80;

function Grip({ pulled, onClose }: { pulled: SharedValue<number>; onClose?: () => void }) {
  const theme = useTheme();
  const close = () => onClose?.();
  const pull = usePanGesture({
    activeOffsetY: 4,
    onUpdate: ({ translationY }) => {
      'worklet';
      pulled.set(Math.max(0, translationY));
    },
    onDeactivate: ({ translationY, velocityY }) => {
      'worklet';
      if (translationY + velocityY / 10 > farEnough) scheduleOnRN(close);
    },
    onFinalize: () => {
      'worklet';
      pulled.set(withTiming(0, slideOut));
    },
  });
  return (
    <GestureDetector gesture={pull}>
      <View style={styles.grip}>
        <View style={[styles.bar, { backgroundColor: theme.general.textColorLight }]} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, justifyContent: 'flex-end' },
  middle: { justifyContent: 'center', paddingTop: 0, paddingHorizontal: 24 },
  // On a phone as wide as the window.
  panel: { flexShrink: 1, width: '100%', maxWidth: 640, alignSelf: 'center' },
  backdrop: { flex: 1 },
  grip: { position: 'absolute', top: 0, left: 0, right: 0, height: 24, alignItems: 'center', paddingTop: 8 },
  bar: { width: 40, height: 4, borderRadius: 2, opacity: 0.5 },
});
