import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ChipColor, getChipStacksForAmount } from './chips';
import { formatNumber } from './formatNumber';
import {
  CHIP_TEXT_FONT_SIZE,
  RELATIVE_CHIP_HEIGHT,
  RELATIVE_CHIP_WIDTH,
  useReplayerLayoutContext,
} from './layout';
import { TextLabel } from './TextLabel';

const MOST_CHIPS = 10;

interface ChipStackProps {
  amount: number;
  /** Else there is a pile for each value. */
  showInSinglePile?: boolean;
  /** Stacks in the same row. Many leave each other less room. */
  neighbours?: number;
}

/** An amount as chips, with its number below. */
export const ChipStack = memo(function ChipStack({
  amount,
  showInSinglePile,
  neighbours = 0,
}: ChipStackProps) {
  const { capsule, scale } = useReplayerLayoutContext();
  if (amount === 0) return null;
  const runs = getChipStacksForAmount(amount).map(({ chip, count }) =>
    Array<ChipColor>(Math.min(count, MOST_CHIPS)).fill(chip),
  );
  const piles = showInSinglePile ? [runs.flat()] : runs;
  const width = capsule.width * RELATIVE_CHIP_WIDTH;
  // Many piles stand closer together.
  const maxWidth = Math.min(0.24, 0.64 / (neighbours + 1)) * capsule.width;
  const step = Math.min(width, (maxWidth - width) / Math.max(1, piles.length - 1));
  return (
    <View style={[styles.stack, { gap: 2 * scale }]}>
      <View style={styles.piles}>
        {piles.map((chips, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a pile is known by its place alone.
          <View key={place} style={place > 0 && { marginLeft: step - width }}>
            <SinglePileOfChips chips={chips.slice(0, MOST_CHIPS)} />
          </View>
        ))}
      </View>
      <TextLabel
        text={formatNumber(amount)}
        fontSize={CHIP_TEXT_FONT_SIZE}
        color="#fff"
        showBox
        maxWidth={maxWidth}
      />
    </View>
  );
});

/** The first one lies at the bottom. */
function SinglePileOfChips({ chips }: { chips: readonly ChipColor[] }) {
  const { capsule } = useReplayerLayoutContext();
  const width = capsule.width * RELATIVE_CHIP_WIDTH;
  const height = capsule.height * RELATIVE_CHIP_HEIGHT;
  const step = 0.2 * height;
  return (
    <View style={{ width, height: height + step * (chips.length - 1) }}>
      {chips.map((color, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: so is a chip.
          key={place}
          style={[
            styles.chip,
            { backgroundColor: CHIP_COLORS[color], width, height, bottom: place * step },
            color === 'white' && styles.darkEdge,
          ]}
        />
      ))}
    </View>
  );
}

const CHIP_COLORS: Record<ChipColor, string> = {
  white: '#f4f4f5',
  blue: '#2563eb',
  black: '#27272a',
  green: '#16a34a',
  red: '#dc2626',
  purple: '#9333ea',
  pink: '#f472b6',
  yellow: '#facc15',
  navyblue: '#1e3a8a',
  burgundy: '#881337',
  orange: '#f97316',
};

const styles = StyleSheet.create({
  stack: { alignItems: 'center' },
  piles: { flexDirection: 'row', alignItems: 'flex-end' },
  chip: {
    position: 'absolute',
    borderWidth: 1,
    borderRadius: '50%',
    borderStyle: 'dashed',
    borderColor: '#ffffffcc',
  },
  darkEdge: { borderColor: '#52525b' },
});
