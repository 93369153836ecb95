import { usePanGesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { hapticFail, hapticSoft, hapticSuccess } from '@/ui/buttons';
import type { Capsule, Point } from './layout';

interface DropZonesInput {
  /** Where it rests. */
  center: Point;
  dropZones: readonly Capsule[];
  /** Gets the zone's place in the list. */
  onDropOnDropZone?: (index: number) => void;
}

/** Lets a thing be dragged onto one of several places. It springs back, wherever it was let go. */
export function useAnimatedDropZones({ center, dropZones, onDropOnDropZone }: DropZonesInput) {
  const start = useSharedValue<Point>({ x: 0, y: 0 });
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const drop = (dropped: Point) => {
    const index = dropZones.findIndex((zone) => contains(zone, dropped));
    if (index < 0) return hapticFail();
    onDropOnDropZone?.(index);
    hapticSuccess();
  };
  const gesture = usePanGesture({
    enabled: Boolean(onDropOnDropZone),
    hitSlop: 12,
    // Not its translation: that leaves out the way until the gesture is recognised.
    onBegin: ({ absoluteX, absoluteY }) => {
      'worklet';
      start.set({ x: absoluteX, y: absoluteY });
    },
    onActivate: () => {
      'worklet';
      scheduleOnRN(hapticSoft);
    },
    onUpdate: ({ absoluteX, absoluteY }) => {
      'worklet';
      x.set(absoluteX - start.get().x);
      y.set(absoluteY - start.get().y);
    },
    onDeactivate: ({ canceled }) => {
      'worklet';
      if (!canceled) scheduleOnRN(drop, { x: center.x + x.get(), y: center.y + y.get() });
    },
    onFinalize: () => {
      'worklet';
      x.set(withSpring(0));
      y.set(withSpring(0));
    },
  });
  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));
  return { gesture, style };
}

const contains = (zone: Capsule, { x, y }: Point): boolean =>
  x >= zone.x && x <= zone.x + zone.width && y >= zone.y && y <= zone.y + zone.height;
