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
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { onBackPress } from '@/platform/back-press';
import { usePaddedSafeAreaInsets } from '../layout';
import { useCarriedContexts } from './contexts';
import { SheetHostContext } from './SheetHost';

interface BottomSheetProps {
  visible: boolean;
  /** Changes when new content takes the place of the old in an open sheet. */
  showing?: number;
  /** A press on the backdrop or the system's back action; the owner hides the sheet in it. */
  onClose?: () => void;
  /** It has slid out of sight. */
  onHidden?: () => void;
  backdropOpacity?: number;
  /** Takes the whole screen, for what is to be looked at as large as it goes. */
  fullScreen?: boolean;
  children: ReactNode;
}

/** However much a sheet holds, this much of the backdrop stays free to be pressed. */
const strip = 44;
const slideIn = { duration: 280, easing: Easing.out(Easing.cubic) };
const slideOut = { duration: 200, easing: Easing.in(Easing.quad) };

/** What every modal of the app lies on: a panel at the bottom edge, over a backdrop that goes at once. */
export function BottomSheet({ visible, showing, onClose, onHidden, ...look }: BottomSheetProps) {
  const { backdropOpacity = 0.65, fullScreen, children } = look;
  const id = useId();
  const host = use(SheetHostContext);
  const carry = useCarriedContexts();
  const openedAt = useRef(0);
  const [isDrawn, setDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);

  const close = useEffectEvent(() => onClose?.());
  const hidden = useEffectEvent(() => {
    setDrawn(false);
    onHidden?.();
  });
  useEffect(() => {
    if (visible) {
      return onBackPress(() => {
        close();
        return true;
      });
    }
    if (!isDrawn) return;
    // Not the animation's own end: a browser holds animations while the page lies in the background.
    const timer = setTimeout(hidden, slideOut.duration);
    return () => clearTimeout(timer);
  }, [visible, isDrawn]);

  const content = isDrawn && (
    <Sheet visible={visible} onClose={onClose} backdropOpacity={backdropOpacity} fullScreen={fullScreen}>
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

function Sheet({ visible, onClose, backdropOpacity, fullScreen, children }: BottomSheetProps) {
  const window = useWindowDimensions();
  const { top } = usePaddedSafeAreaInsets();
  const height = useSharedValue(window.height);
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withTiming(visible ? 1 : 0, visible ? slideIn : slideOut));
  }, [visible, shown]);
  const panel = useAnimatedStyle(() => ({ transform: [{ translateY: (1 - shown.get()) * height.get() }] }));
  const shade = useAnimatedStyle(() => ({ opacity: shown.get() }));

  return (
    <View
      style={[styles.fill, { paddingTop: fullScreen ? 0 : top + strip }]}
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
        style={[fullScreen ? styles.fill : styles.panel, panel]}
        onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, justifyContent: 'flex-end' },
  // On a phone as wide as the window.
  panel: { flexShrink: 1, width: '100%', maxWidth: 640, alignSelf: 'center' },
  backdrop: { flex: 1 },
});
