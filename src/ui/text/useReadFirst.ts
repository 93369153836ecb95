import { type ComponentRef, useEffect, useRef } from 'react';
import { AccessibilityInfo, type Text, TextInput } from 'react-native';

/** For what a screen reader begins with when it comes up. In browsers the focus leads there: see `Layer`. */
export function useReadFirst() {
  const ref = useRef<ComponentRef<typeof Text>>(null);
  useEffect(() => {
    // What still slides in can't be read.
    const timer = setTimeout(() => {
      if (!ref.current || TextInput.State.currentlyFocusedInput()) return;
      AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus');
    }, 500);
    return () => clearTimeout(timer);
  }, []);
  return ref;
}
