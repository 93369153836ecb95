import { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { HandAction } from '@/domain/hand/types';
import { useTheme } from '@/ui/theme';

export const TILE_WIDTH = 90;
/** From one tile to the next. */
export const STEP = 92;

export const SLATE = '#475569';
const COLORS: Partial<Record<HandAction['type'], string>> = {
  ANTE: '#334155',
  BET: '#7c3aed',
  STRADDLE: '#7c3aed',
  RAISE: '#7c3aed',
  CALL: '#10b981',
  ALLIN: '#f97316',
  FLOP: SLATE,
  TURN: SLATE,
  RIVER: SLATE,
};
export const getColorForAction = ({ type }: HandAction): string => COLORS[type] ?? '#22d3ee';

const FADING = { duration: 150 };

/** What has been played by the moment in the middle stands out. */
export function useLitStyle(currentIndex: SharedValue<number>, litFrom: number, dimmed = 0.25) {
  const { backgroundColor } = useTheme();
  return useAnimatedStyle(() => {
    const isLit = currentIndex.get() >= litFrom;
    return {
      opacity: withTiming(isLit ? 1 : dimmed, FADING),
      borderColor: withTiming(isLit ? '#f97316' : backgroundColor, FADING),
    };
  });
}
