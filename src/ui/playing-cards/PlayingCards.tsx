import { StyleSheet, View } from 'react-native';
import { splitCardStringByCards } from '@/domain/hand';
import { CARD_WIDTH, PlayingCard } from './PlayingCard';

interface PlayingCardsProps {
  /** A gap shows a card's back. */
  cards?: readonly (string | null | undefined)[];
  /** Their codes joined, where there is no list. */
  cardString?: string | null;
  /** Cuts the list, or fills it up with backs. */
  nbOfCards?: number;
  increaseRatio?: number;
}

const STEP = 13;

/** A fan in which each card lies over most of the one before, but for its rank and suit. */
export function PlayingCards({ cards, cardString, nbOfCards, increaseRatio }: PlayingCardsProps) {
  const known = cards ?? (cardString == null ? undefined : splitCardStringByCards(cardString));
  if (!known) return null;
  const ratio = increaseRatio || 1;
  const shown = Array.from({ length: nbOfCards ?? known.length }, (_, place) => known[place]);
  const width = (shown.length > 2 ? 70 : 48) + STEP * Math.max(0, shown.length - 4);
  return (
    <View style={[styles.fan, { width: width * ratio, height: 40 * ratio }]}>
      {shown.map((card, place) => (
        <PlayingCard
          // biome-ignore lint/suspicious/noArrayIndexKey: a card is known by its place alone.
          key={place}
          card={card}
          noMargin
          visibleWidth={place < shown.length - 1 ? STEP : CARD_WIDTH}
          ratio={ratio}
          style={[styles.card, { left: STEP * place * ratio }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fan: { marginLeft: 4 },
  card: { position: 'absolute', top: 0 },
});
