import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { EmojiEntry } from '@/state/types';
import { PlatformText, Text } from '../text';

interface EmojiRowProps {
  rowItems: readonly EmojiEntry[];
  colSize: number;
  selectEmoji: (entry: EmojiEntry) => void;
}

export const EmojiRow = memo(({ rowItems, colSize, selectEmoji }: EmojiRowProps) => (
  <View style={styles.row}>
    {rowItems.map((entry, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a recycled row keeps its cells.
      <EmojiCell key={place} emoji={entry} colSize={colSize} onPress={selectEmoji} />
    ))}
  </View>
));

interface EmojiCellProps {
  emoji: EmojiEntry;
  colSize: number;
  onPress: (entry: EmojiEntry) => void;
}

/** Dozens are drawn at once: a sign needs nothing of what words need. */
const EmojiCell = memo(({ emoji: entry, colSize, onPress }: EmojiCellProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={entry.emoji}
    style={({ pressed }) => [styles.cell, { width: colSize, height: colSize }, pressed && styles.pressed]}
    onPress={() => onPress(entry)}
  >
    <PlatformText allowFontScaling={false} style={{ fontSize: colSize - 15, lineHeight: colSize - 8 }}>
      {entry.emoji}
    </PlatformText>
  </Pressable>
));

export const SectionHeader = memo(({ name }: { name: string }) => (
  <Text color="emojiPicker.category" style={styles.header}>
    {name}
  </Text>
));

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  header: { paddingVertical: 8 },
});
