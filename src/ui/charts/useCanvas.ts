import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The size of what is drawn on, 0 until it is laid out. */
export function useCanvas() {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize({ width: Math.round(layout.width), height: Math.round(layout.height) });
  return { width, height, onLayout };
}
