import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type Point, useReplayerLayoutContext } from './layout';

interface ElementProps extends Point {
  /** Where the content lies: around the point, or centred above or below it. */
  lies?: keyof typeof PLACES;
  /** Lets presses through to what lies under it. */
  untouchable?: boolean;
  children: ReactNode;
}

/** The part of the box that is above the point, and where in the box the content keeps. */
const PLACES = {
  around: [0.5, 'center'],
  above: [1, 'flex-end'],
  below: [0, 'flex-start'],
} as const;

/**
 * Places its content on the felt. It keeps to the middle of a box that is wide enough for anything, so nothing
 * needs to be measured.
 */
export function Element({ x, y, lies = 'around', untouchable, children }: ElementProps) {
  const { capsule } = useReplayerLayoutContext();
  const [above, justifyContent] = PLACES[lies];
  const size = capsule.width;
  return (
    <View
      pointerEvents={untouchable ? 'none' : 'box-none'}
      style={{
        position: 'absolute',
        left: capsule.x + x - size / 2,
        top: capsule.y + y - above * size,
        width: size,
        height: size,
        alignItems: 'center',
        justifyContent,
      }}
    >
      {children}
    </View>
  );
}
