/*
 * Draws the chart of starting hands and tells the caller which one was tapped. A single detector
 * covers the chart and works out the hand from the position of the tap, so the cells only paint.
 * Colors come from the segments through one lookup that is rebuilt on each render.
 */
import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { GestureDetector, useTapGesture } from 'react-native-gesture-handler';
import { type HandRangeSegment, RangeWithSuited } from '@/domain/ranges';
import { Text } from '@/ui/text';
import { colors, makeStyles } from '@/ui/theme';

interface HandRangeGridProps {
  segments: readonly HandRangeSegment[];
  onTap: (hand: string) => void;
}

/** All starting hands, each in the color of the last segment that holds it. */
export function HandRangeGrid({ segments, onTap }: HandRangeGridProps) {
  // Cells are square and a row fills the window. The tap below divides by the same size, so both
  // must change together.
  const size = useWindowDimensions().width / RangeWithSuited.length;
  const taps = {
    runOnJS: true,
    maxDuration: 250,
    maxDistance: 10,
    // A browser scrolls the page when the chart is pulled. The detector's own `touchAction` gets lost.
    touchAction: 'pan-y',
    // With cells of 30, a tap at x 95, y 40 is row 1, column 3, counted from 0. A point outside
    // the rows or columns finds no hand and is ignored.
    onActivate: ({ x, y }: { x: number; y: number }) => {
      const hand = RangeWithSuited[Math.floor(y / size)]?.[Math.floor(x / size)];
      if (hand) onTap(hand);
    },
  };
  // A later entry replaces an earlier one in a Map, which is how the last segment wins.
  const colorOf = new Map(segments.flatMap(({ hands, color }) => hands.map((hand) => [hand, color])));
  return (
    <GestureDetector gesture={useTapGesture(taps)}>
      <View testID="HandRangeGrid">
        {RangeWithSuited.map((row) => (
          <View key={row[0]} style={{ flexDirection: 'row' }}>
            {row.map((hand) => (
              <HandRangeGridElement key={hand} hand={hand} size={size} color={colorOf.get(hand)} />
            ))}
          </View>
        ))}
      </View>
    </GestureDetector>
  );
}

interface HandRangeGridElementProps {
  hand: string;
  size: number;
  color?: string;
}

/**
 * The props are plain strings and numbers, so after a change only the cells with a new color
 * render again.
 */
const HandRangeGridElement = memo(({ hand, size, color }: HandRangeGridElementProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.cell, { width: size, height: size }]}>
      {color && <View style={[styles.paint, { backgroundColor: color }]} />}
      <Text
        bold={color !== undefined}
        allowFontScaling={false}
        style={[styles.hand, { fontSize: size * 0.38 }, color && isLight(color) && { color: colors.black }]}
      >
        {hand}
      </Text>
    </View>
  );
});

/** As the eye weighs the colors. */
const isLight = (color: string) => {
  // Expects the form #rrggbb. #f1c40f gives 241, 196 and 15, which weigh 189.59 and get black
  // text; #c0392b weighs 95.96 and keeps the usual color.
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
  return 0.3 * red + 0.59 * green + 0.11 * blue > 140;
};

const useStyles = makeStyles(({ handRange }) => ({
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.5,
    borderColor: handRange.border,
    backgroundColor: handRange.background,
  },
  paint: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0.75 },
  hand: { color: handRange.text },
}));
