import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type Point, useReplayerLayoutContext } from './layout';

interface ElementProps extends Point {
  /** The content stands on the point instead of having it in its middle. */
  standing?: boolean;
  /** Lets presses through to what lies under it. */
  untouchable?: boolean;
  children: ReactNode;
}

/**
 * Places its content on the felt. It keeps to the middle of a box that is wide enough for anything, so nothing
 * needs to be measured.
 */
export function Element({ x, y, standing, untouchable, children }: ElementProps) {
  const { capsule } = useReplayerLayoutContext();
  const size = capsule.width;
  return (
    <View
      pointerEvents={untouchable ? 'none' : 'box-none'}
      style={{
        position: 'absolute',
        left: capsule.x + x - size / 2,
        top: capsule.y + y - (standing ? size : size / 2),
        width: size,
        height: size,
        alignItems: 'center',
        justifyContent: standing ? 'flex-end' : 'center',
      }}
    >
      {children}
    </View>
  );
}
