import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { splitCardStringByCards } from '@/domain/hand/cards';
import { getNbOfHoleCards } from '@/domain/hand/table';
import type { Hand } from '@/domain/hand/types';
import { t } from '@/i18n';
import { useFigures } from '@/state/figures';
import { longPress } from '@/ui/buttons';
import { Profit } from '@/ui/cards';
import { Chevron } from '@/ui/sections';
import { Text } from '@/ui/text';
import { PlayingCard } from './table/PlayingCard';
import { useDeleteHand } from './useDeleteHand';
import { useReplayHand } from './useReplayHand';

interface InlineHandCardProps {
  hand: Hand;
  /** In place of replaying the hand. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One line of a recorded hand. A long press offers to delete it. */
export const InlineHandCard = memo(function InlineHandCard({ hand, onPress, style }: InlineHandCardProps) {
  const replay = useReplayHand();
  const askToDelete = useDeleteHand(hand);
  const { formatCardDate } = useFigures();
  if (hand.version !== 3) return null;

  const { heroCards, hasHeroWon, potSize = 0 } = hand.extendedData ?? {};
  const cards = splitCardStringByCards(heroCards);
  const title = cards.map((card) => card[0]).join('') || 'Unknown hand';
  const trend = hasHeroWon === true ? '📈 ' : hasHeroWon === false ? '📉 ' : '';

  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress ?? (() => replay(hand.id))}
      {...longPress(askToDelete, t('Common.delete'))}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, style]}
    >
      <View style={styles.cards}>
        {Array.from({ length: getNbOfHoleCards(hand.history) }, (_, place) => (
          <PlayingCard
            // biome-ignore lint/suspicious/noArrayIndexKey: a card is known by its place alone.
            key={place}
            card={cards[place]}
            style={place > 0 && styles.overlap}
          />
        ))}
      </View>
      <View style={styles.texts}>
        <Text medium numberOfLines={1}>
          {title} in {hand.history.heroPosition}
        </Text>
        <Text mini color="general.textColorLight" numberOfLines={1} adjustsFontSizeToFit>
          {trend}
          {formatCardDate(hand.timestamp)}
        </Text>
      </View>
      <View style={styles.pot}>
        <Profit showArrow={false} value={potSize} currency={hand.currency || 'T'} style={styles.potSize} />
        <Text small color="general.textColorLight">
          Potsize
        </Text>
      </View>
      <Chevron size={16} />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  pressed: { opacity: 0.8 },
  cards: { flexDirection: 'row' },
  overlap: { marginLeft: -10 },
  texts: { flex: 1, gap: 2 },
  pot: { alignItems: 'flex-end', gap: 2 },
  potSize: { fontSize: 14 },
});
