import { View } from 'react-native';
import { createHandNameFromCards, getNbOfHoleCards } from '@/domain/hand';
import type { Hand } from '@/domain/hand/types';
import { formatStackSize, getSymbolForCurrency } from '@/domain/money';
import { startCase } from '@/domain/text';
import { t } from '@/i18n';
import { useFigures } from '@/state/figures';
import { SafeTouchable } from '@/ui/buttons';
import { Profit } from '@/ui/cards';
import { isIPhone5 } from '@/ui/device';
import { CaretRightIcon } from '@/ui/icons';
import { PlayingCards } from '@/ui/playing-cards';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { useDeleteHand, useReplayHand } from '@/views/hand';

const outcomes = new Map([
  [true, '📈 '],
  [false, '📉 '],
]);

function getBigBlind({ stake }: Hand): number {
  return Number.parseFloat(stake?.split('/').at(-1) ?? '') || 1;
}

/** A recorded hand; a press replays it. */
export function TimelineHandView({ hand }: { hand: Hand }) {
  const styles = useStyles();
  const theme = useTheme();
  const replay = useReplayHand();
  const askToDelete = useDeleteHand(hand);
  const { formatTimeForLocale } = useFigures();
  const { heroCards, heroHandName = '', hasHeroWon, potSize = 0 } = hand.extendedData ?? {};
  // Cards that aren't wholly known make no hand, and stand there in its place.
  const handName = heroHandName.includes('x') ? '' : startCase(heroHandName);
  const pot = `${hand.currency ? getSymbolForCurrency(hand.currency) : ''}${formatStackSize(potSize).toUpperCase()} Pot`;
  return (
    <SafeTouchable
      activeOpacity={0.8}
      style={styles.card}
      onPress={() => replay(hand.id)}
      longPressLabel={t('Common.delete')}
      onLongPress={askToDelete}
    >
      <PlayingCards cardString={heroCards} nbOfCards={getNbOfHoleCards(hand.history)} increaseRatio={1} />
      <View style={styles.texts}>
        <Text medium numberOfLines={1} style={isIPhone5() ? styles.smallTitle : styles.title}>
          {outcomes.get(hasHeroWon as boolean)}
          {handName || createHandNameFromCards(heroCards)} in {hand.history.heroPosition}
        </Text>
        <Text
          numberOfLines={1}
          color="sessionCard.subTitle"
          style={isIPhone5() ? styles.smallTime : styles.time}
        >
          Private Hand · {formatTimeForLocale(hand.timestamp)}
        </Text>
      </View>
      <View style={styles.pot}>
        <Text small medium>
          {pot}
        </Text>
        <Profit
          color
          currency=""
          format="0,0"
          postfix=" BB"
          showArrow={false}
          value={potSize / getBigBlind(hand)}
          style={styles.bigBlinds}
        />
      </View>
      <CaretRightIcon size={12} color={theme.general.textColor} />
    </SafeTouchable>
  );
}

const useStyles = makeStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 8,
    backgroundColor: theme.post.background,
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 14, lineHeight: 18 },
  smallTitle: { fontSize: 12, lineHeight: 16 },
  time: { fontSize: 12, lineHeight: 15 },
  smallTime: { fontSize: 9, lineHeight: 12 },
  pot: { alignItems: 'flex-end' },
  bigBlinds: { fontSize: 11, lineHeight: 14 },
}));
