import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Text } from '@/ui/text';
import { type Capsule, type Point, useReplayerLayoutContext } from './layout';
import { useAnimatedDropZones } from './useAnimatedDropZones';

interface DealerButtonProps {
  center: Point;
  /** One for each seat. */
  dropZones: readonly Capsule[];
  /** Without it the button stays where it is. */
  onDropOnPlayer?: (seatIndex: number) => void;
}

export function DealerButton({ center, dropZones, onDropOnPlayer }: DealerButtonProps) {
  const { scale } = useReplayerLayoutContext();
  const { gesture, style } = useAnimatedDropZones({ center, dropZones, onDropOnDropZone: onDropOnPlayer });
  const [width, height] = [20 * scale, 17.4 * scale];
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View
        accessibilityLabel="Dealer button"
        style={[styles.button, { width, height, borderBottomWidth: 2 * scale }, style]}
      >
        <Text
          bold
          allowFontScaling={false}
          style={[styles.letter, { fontSize: 10 * scale, lineHeight: 13 * scale }]}
        >
          D
        </Text>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: '50%',
    borderColor: '#a1a1aa',
    backgroundColor: '#fff',
  },
  letter: { color: '#18181b' },
});
