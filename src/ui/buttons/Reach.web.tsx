import { View } from 'react-native';
import type { ReachProps } from './Reach';

/** Browsers know no `hitSlop`: something invisible beyond the edges takes the presses there. */
export function Reach({ by }: ReachProps) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof by === 'number' ? { top: by, right: by, bottom: by, left: by } : by;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
