import { memo } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { hasAmount, hasPosition } from '@/domain/hand';
import type { HandAction } from '@/domain/hand/types';
import { formatStackSize, getSymbolForCurrency } from '@/domain/money';
import { hapticSoft } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { getColorForAction, SLATE, TILE_WIDTH, useLitStyle } from './tile';

interface PlayingHistoryItemProps {
  index: number;
  currentIndex: SharedValue<number>;
  action: HandAction;
  currency?: string;
  onPress?: () => void;
}

/** One action of the strip: what was done and by whom, or the street that begins. */
export const PlayingHistoryItem = memo(function PlayingHistoryItem({
  index,
  currentIndex,
  action,
  currency,
  onPress,
}: PlayingHistoryItemProps) {
  const styles = useStyles();
  const lit = useLitStyle(currentIndex, index + 1);
  const press = () => {
    hapticSoft();
    onPress?.();
  };

  if (!hasPosition(action)) {
    return (
      <Pressable accessibilityRole="button" onPress={press} style={styles.place}>
        <Animated.View style={[styles.pill, lit]}>
          <Text small bold white allowFontScaling={false}>
            {action.type === 'SHOWDOWN' ? 'SHOW' : action.type}
          </Text>
        </Animated.View>
      </Pressable>
    );
  }
  const backgroundColor = getColorForAction(action);
  const symbol = currency ? getSymbolForCurrency(currency) : '';
  const amount = hasAmount(action) ? ` ${symbol}${formatStackSize(action.amount)}` : '';
  const text = action.type.charAt(0) + action.type.slice(1).toLowerCase() + amount;
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={press}>
      <Animated.View style={[styles.tile, lit]}>
        <View style={[styles.band, { backgroundColor }]}>
          <Text
            bold
            white
            numberOfLines={1}
            allowFontScaling={false}
            style={{ fontSize: Math.min(13, (TILE_WIDTH - 12) / (text.length * LETTER_WIDTH)) }}
          >
            {text}
          </Text>
        </View>
        <View style={styles.band}>
          <Text mini allowFontScaling={false} style={styles.position}>
            {action.position}
          </Text>
        </View>
      </Animated.View>
    </Pressable>
  );
});

/** No letter is wider than this on average, in parts of its size. */
const LETTER_WIDTH = 0.62;

const useStyles = makeStyles((theme) => ({
  place: { width: TILE_WIDTH, alignItems: 'center' },
  pill: {
    width: '90%',
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderWidth: 2,
    backgroundColor: SLATE,
  },
  tile: {
    width: TILE_WIDTH,
    overflow: 'hidden',
    borderRadius: 6,
    borderWidth: 2,
    backgroundColor: theme.button.secondaryLight.background,
  },
  band: { height: 21, alignItems: 'center', justifyContent: 'center' },
  position: { opacity: 0.5 },
}));
