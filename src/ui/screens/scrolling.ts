/*
 * Each hook hands out a ref for a scroll view together with a function that scrolls it with
 * animation. The caller has to attach the ref; until then, and after unmounting, calling the
 * function does nothing.
 */
import { type ComponentRef, useCallback, useRef } from 'react';
import type { ScrollView } from 'react-native';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

export function useScrollToTop() {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  // The empty dependency list keeps the function the same between renders, so it can stand in an
  // effect's dependencies without setting it off again.
  const scrollToTop = useCallback(() => ref.current?.scrollTo({ y: 0, animated: true }), []);
  return { ref, scrollToTop };
}

export function useScrollToBottom() {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const scrollToBottom = useCallback(() => ref.current?.scrollToEnd({ animated: true }), []);
  return { ref, scrollToBottom };
}

export function useKeyboardAwareScrollToTop() {
  const ref = useRef<KeyboardAwareScrollViewRef>(null);
  const scrollToTop = useCallback(() => ref.current?.scrollTo({ x: 0, y: 0, animated: true }), []);
  return { ref, scrollToTop };
}
