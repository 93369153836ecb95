/*
 * Draws what can lie in a card's place on the table, a face, a back or an empty slot, all sized by
 * one hook that reads the felt from the context.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { say } from '@/i18n/phrases';
import { colors } from '@/ui/theme';
import { DEFAULT_BOARD_CARD_RATIO, RELATIVE_BOARD_CARD_WIDTH, useReplayerLayoutContext } from './layout';
import { PlayingCard } from './PlayingCard';

/**
 * On a felt of 200 a card is 21 wide and about 27.3 high.
 */
function useCardSize() {
  const { capsule } = useReplayerLayoutContext();
  const width = capsule.width * RELATIVE_BOARD_CARD_WIDTH;
  return { width, height: width / DEFAULT_BOARD_CARD_RATIO, borderRadius: width / 8 };
}

interface TablePlayingCardProps {
  /** Its back shows without one. */
  card?: string;
  contentToTop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A card as large as the table has them. */
export function TablePlayingCard({ card, contentToTop, style }: TablePlayingCardProps) {
  // The hook runs before the early return, so that the same hooks are called when a card is turned
  // over.
  const size = useCardSize();
  if (!card) return <BackOfPlayingCard style={style} />;
  // The size comes again as a style because the face alone would use another ratio: at a width of
  // 21 it would be about 26.5 high, not 27.3.
  return <PlayingCard card={card} width={size.width} contentToTop={contentToTop} style={[size, style]} />;
}

function BackOfPlayingCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const size = useCardSize();
  // The padding follows the caller's style and leaves a tenth of the width between the edge and
  // the frame.
  return (
    <View
      role="img"
      aria-label={say('Hidden card')}
      style={[styles.back, size, style, { padding: size.width / 10 }]}
    >
      <View style={[styles.frame, { borderRadius: size.width / 12 }]} />
    </View>
  );
}

export function EmptyCardSlot() {
  return <View style={[styles.slot, useCardSize()]} />;
}

const styles = StyleSheet.create({
  back: {
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.purple,
  },
  frame: { flex: 1, borderWidth: 1, borderColor: '#ffffff66' },
  slot: { borderWidth: 1, borderStyle: 'dashed', borderColor: colors.white, backgroundColor: '#00000040' },
});
