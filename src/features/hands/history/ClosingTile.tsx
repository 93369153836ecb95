import { Pressable, StyleSheet } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import type { NextStep } from '@/domain/hand';
import { hapticSoft } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { SLATE, TILE_WIDTH, useLitStyle } from './tile';

interface ClosingTileProps {
  nextStep: NextStep;
  /** The number of actions before it. */
  index: number;
  currentIndex: SharedValue<number>;
  onPress?: () => void;
}

/** The end of the strip tells who is next. */
export function ClosingTile({ nextStep, index, currentIndex, onPress }: ClosingTileProps) {
  const isDark = useTheme().name === 'dark';
  const isOver = nextStep.kind === 'over';
  const lit = useLitStyle(currentIndex, isOver ? index + 1 : index, isOver && isDark ? 0.5 : 0.25);
  if (isOver) {
    return (
      <Animated.View style={[styles.pill, styles.finished, lit]}>
        <Text mini bold white allowFontScaling={false}>
          Finished
        </Text>
      </Animated.View>
    );
  }
  const press = () => {
    hapticSoft();
    onPress?.();
  };
  return (
    <Pressable accessibilityRole="button" onPress={press}>
      <Animated.View style={[styles.pill, { backgroundColor: isDark ? '#444' : '#f2f2f2' }, lit]}>
        <Text tiny allowFontScaling={false}>
          Action on
        </Text>
        <Text mini bold allowFontScaling={false}>
          {nextStep.kind === 'dealer' ? 'Dealer' : nextStep.position}
        </Text>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: TILE_WIDTH,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 2,
  },
  finished: { height: 28, backgroundColor: SLATE },
});
