import { PixelRatio, StyleSheet, View } from 'react-native';
import { splitCardStringByCards } from '@/domain/hand/cards';
import { formatCardDate } from '@/domain/time';
import { useTimeFormat } from '@/state/figures';
import { Profit } from '@/ui/cards';
import { Text } from '@/ui/text';
import { PlayingCard } from './table/PlayingCard';

interface HandSummaryProps {
  /** What the server tells of a hand may lack anything. */
  blurb: {
    nrOfCards: number | null;
    heroCardString: string | null;
    description: string | null;
    currency: string | null;
    potSize: number | null;
    timestamp: number | null;
  };
  /** Before the date. */
  sign?: string;
  small?: boolean;
}

/** A hand on one line: its cards, when it was played, and for how much. */
export function HandSummary({ blurb, sign = '', small }: HandSummaryProps) {
  const timeFormat = useTimeFormat();
  const cards = splitCardStringByCards(blurb.heroCardString);
  return (
    <>
      <View style={styles.cards}>
        {Array.from({ length: blurb.nrOfCards ?? 2 }, (_, place) => (
          <PlayingCard
            // biome-ignore lint/suspicious/noArrayIndexKey: a card is known by its place alone.
            key={place}
            card={cards[place]}
            style={place > 0 && styles.overlap}
          />
        ))}
      </View>
      <View style={styles.rest}>
        <View style={styles.texts}>
          <Text medium numberOfLines={small ? 2 : 1} style={small && styles.small}>
            {blurb.description}
          </Text>
          <Text mini color="general.textColorLight" numberOfLines={2} adjustsFontSizeToFit>
            {sign}
            {blurb.timestamp !== null && formatCardDate(blurb.timestamp, timeFormat)}
          </Text>
        </View>
        <View style={styles.pot}>
          <Profit
            showArrow={false}
            value={blurb.potSize ?? 0}
            currency={blurb.currency || 'T'}
            style={styles.small}
          />
          <Text mini={small} small={!small} color="general.textColorLight">
            Potsize
          </Text>
        </View>
      </View>
    </>
  );
}

/** Four cards leave too little beside a pot: it goes below the texts. */
const isEnlarged = PixelRatio.getFontScale() > 1;

const styles = StyleSheet.create({
  cards: { flexDirection: 'row' },
  overlap: { marginLeft: -10 },
  rest: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: isEnlarged ? 'wrap' : 'nowrap',
    alignItems: 'center',
    gap: 8,
  },
  texts: { flex: 1, flexBasis: isEnlarged ? 90 : 0, gap: 2 },
  pot: { alignItems: 'flex-end', gap: 2, marginLeft: 'auto' },
  small: { fontSize: 14 },
});
