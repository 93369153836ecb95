import { useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getTimeToRead } from '@/platform/host';
import { finish, getShown, hide, type Notice, subscribe } from './notices';

const slideInMs = 300;
const stayInMs = 3000;
const enoughToHide = 20;

/** Shows the notices of `showToast` and `showInAppNotification`. The root mounts it once, above everything. */
export function Notifier() {
  const { notice, isLeaving } = useSyncExternalStore(subscribe, getShown);
  return (
    // There before any notice, since readers tell what changes in it.
    <View accessibilityLiveRegion="polite" pointerEvents="box-none" style={styles.place}>
      {notice && <Slide key={notice.id} notice={notice} isLeaving={isLeaving} />}
    </View>
  );
}

function Slide({ notice, isLeaving }: { notice: Notice; isLeaving: boolean }) {
  const height = useSharedValue(400);
  const lift = useSharedValue(1);
  const drag = useSharedValue(0);
  const [isHeld, setIsHeld] = useState(false);
  const [stay, setStay] = useState(stayInMs);
  useEffect(() => void getTimeToRead(stayInMs).then(setStay), []);
  const leaveInMs = useRef(slideInMs);

  const arrive = (measured: number) => {
    height.set(measured);
    lift.set(withTiming(0, { duration: slideInMs }));
  };

  useEffect(() => {
    if (isLeaving) {
      lift.set(withTiming(1, { duration: leaveInMs.current }));
      const timer = setTimeout(finish, leaveInMs.current);
      return () => clearTimeout(timer);
    }
    if (isHeld) return;
    const timer = setTimeout(hide, slideInMs + stay);
    return () => clearTimeout(timer);
  }, [isLeaving, isHeld, lift, stay]);

  const release = useCallback((isThrown: boolean) => {
    setIsHeld(false);
    if (!isThrown) return;
    leaveInMs.current = 200;
    hide();
  }, []);

  const pan = usePanGesture({
    activeOffsetY: [-4, 4],
    onActivate: () => {
      'worklet';
      scheduleOnRN(setIsHeld, true);
    },
    onUpdate: (event) => {
      'worklet';
      drag.set(Math.min(0, event.translationY));
    },
    onDeactivate: (event) => {
      'worklet';
      const isThrown = event.translationY < -enoughToHide;
      if (!isThrown) drag.set(withSpring(0));
      scheduleOnRN(release, isThrown);
    },
  });
  const style = useAnimatedStyle(() => ({
    transform: [{ translateY: drag.get() - lift.get() * height.get() }],
  }));

  const press = () => {
    notice.onPress?.();
    hide();
  };

  return (
    <GestureDetector gesture={pan}>
      <Animated.View
        accessibilityRole="alert"
        style={style}
        onLayout={(event) => arrive(event.nativeEvent.layout.height)}
      >
        <Pressable onPress={press}>{notice.content}</Pressable>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10 } });
