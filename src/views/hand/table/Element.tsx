import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useReplayerLayoutContext } from './layout';

interface ElementProps {
  x: number;
  y: number;
  /** The point is the middle of the content's upper edge instead of its middle. */
  below?: boolean;
  /** Lets presses through to what lies under it. */
  untouchable?: boolean;
  children: ReactNode;
}

/**
 * Centres its content on a point of the felt. The content lies in the middle of a box that is wide enough for
 * anything, so nothing needs to be measured.
 */
export function Element({ x, y, below, untouchable, children }: ElementProps) {
  const { capsule } = useReplayerLayoutContext();
  const size = capsule.width;
  return (
    <View
      pointerEvents={untouchable ? 'none' : 'box-none'}
      style={{
        position: 'absolute',
        left: capsule.x + x - size / 2,
        top: capsule.y + y - (below ? 0 : size / 2),
        width: size,
        height: size,
        alignItems: 'center',
        justifyContent: below ? 'flex-start' : 'center',
      }}
    >
      {children}
    </View>
  );
}
