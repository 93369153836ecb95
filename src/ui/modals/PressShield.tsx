import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * When a press closes a screen or a sheet, a quick second one would reach what lies below: the tab bar, one more
 * back button, or what saves a form. `depth` is how many are open, or how many steps are left.
 */
export function PressShield({ depth }: { depth: number }) {
  const [last, setLast] = useState(depth);
  const [isUp, setUp] = useState(false);
  if (depth !== last) {
    setLast(depth);
    setUp(depth < last);
  }
  useEffect(() => {
    if (!isUp) return;
    const timer = setTimeout(setUp, 300, false);
    return () => clearTimeout(timer);
  }, [isUp]);
  // Android would else leave out a view that draws nothing.
  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
