import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * When a press closes a screen, a quick second one would reach what lies below: the tab bar, or one more back
 * button. `depth` is how many screens are open.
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
  return isUp && <View style={StyleSheet.absoluteFill} />;
}
