/*
 * Opens and closes its content by animating the height of a clipping box around it. The content is
 * mounted as soon as it opens and taken away only once the closing animation has ended.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface FoldProps {
  isOpen: boolean;
  /** Of what is folded. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What is folded away is out of reach for keyboards and screen readers too. */
export function Fold({ isOpen, style, children }: FoldProps) {
  const [isShown, setShown] = useState(isOpen);
  // The full height as last measured. The body is positioned absolutely, so the box that shrinks
  // around it doesn't change it: at 200 and an openness of 0.5 the box is 100 high.
  const height = useSharedValue(0);
  const openness = useSharedValue(isOpen ? 1 : 0);
  if (isOpen && !isShown) setShown(true);
  useEffect(() => {
    const end = (hasEnded?: boolean) => {
      'worklet';
      // An animation that is broken off, as by opening again midway, ends with false and leaves
      // the content mounted.
      if (hasEnded && !isOpen) scheduleOnRN(setShown, false);
    };
    openness.set(withTiming(isOpen ? 1 : 0, { duration: 300 }, end));
  }, [isOpen, openness]);
  const fold = useAnimatedStyle(() => ({ height: height.get() * openness.get() }));
  return (
    <Animated.View style={[styles.fold, fold]}>
      {isShown && (
        <View
          style={[styles.body, style]}
          onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
        >
          {children}
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fold: { width: '100%', overflow: 'hidden' },
  body: { position: 'absolute', top: 0, width: '100%' },
});
