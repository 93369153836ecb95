import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { say } from '@/i18n/phrases';
import { Text } from '@/ui/text';
import { Element } from './Element';
import { type SeatPlaces, useReplayerLayoutContext } from './layout';
import { useAnimatedDropZones } from './useAnimatedDropZones';

interface DealerButtonProps {
  places: readonly SeatPlaces[];
  /** The seat that has it. */
  index: number;
  /** Without it the button stays where it is. */
  onDrop?: (seatIndex: number) => void;
}

export const DealerButton = memo(function DealerButton({ places, index, onDrop }: DealerButtonProps) {
  const { scale } = useReplayerLayoutContext();
  const center = places[index]!.button;
  const dropZones = useMemo(() => places.map(({ zone }) => zone), [places]);
  const { gesture, style } = useAnimatedDropZones({ center, dropZones, onDropOnDropZone: onDrop });
  const size = { width: 20 * scale, height: 17.4 * scale, borderBottomWidth: 2 * scale };
  return (
    <Element {...center}>
      <GestureDetector gesture={gesture}>
        <Animated.View
          role="img"
          accessibilityLabel={say('Dealer button')}
          style={[styles.button, size, style]}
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
    </Element>
  );
});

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
