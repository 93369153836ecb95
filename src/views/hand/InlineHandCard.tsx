import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { summarizeHand } from '@/domain/hand/blurb';
import type { Hand } from '@/domain/hand/types';
import { t } from '@/i18n';
import { useI18n } from '@/state/useI18n';
import { longPress } from '@/ui/buttons';
import { Chevron } from '@/ui/sections';
import { HandSummary } from './HandSummary';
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
  useI18n();
  const replay = useReplayHand();
  const askToDelete = useDeleteHand(hand);
  if (hand.version !== 3) return null;

  const hasHeroWon = hand.extendedData?.hasHeroWon;
  const trend = hasHeroWon === true ? '📈 ' : hasHeroWon === false ? '📉 ' : '';

  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress ?? (() => replay(hand.id))}
      {...longPress(askToDelete, t('Common.delete'))}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, style]}
    >
      <HandSummary blurb={summarizeHand(hand)} sign={trend} />
      <Chevron size={16} />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  pressed: { opacity: 0.8 },
});
