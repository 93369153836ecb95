import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { calculateEquity } from '@/domain/equity';
import { updateAtIndex } from '@/domain/lists';
import { t } from '@/i18n';
import { Button, Touchable } from '@/ui/buttons';
import { TrashIcon } from '@/ui/icons';
import { ConfirmModal, LoadingStateModal } from '@/ui/modals';
import { PlayingCard } from '@/ui/playing-cards';
import { ScreenWithHeader } from '@/ui/screens';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { SelectPlayingCardsModal } from './SelectPlayingCardsModal';

/** Until the notice has come up: the calculation would hold it. */
const untilShown = 750;

/** What each of some hands wins on average. The figures stay until the next calculation. */
export function EquityVsHandScreen() {
  const [hands, setHands] = useState([
    ['Tc', 'Th'],
    ['Ah', 'Ks'],
  ]);
  const [board, setBoard] = useState<string[]>([]);
  /** Whose cards are picked: a player's by number, or the board's. */
  const [target, setTarget] = useState<number | 'board'>('board');
  const [isPicking, setPicking] = useState(false);
  const [isCalculating, setCalculating] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [equities, setEquities] = useState<number[]>([]);

  const calculate = useEffectEvent(() => {
    try {
      if (hands.every((hand) => hand.length === 2)) setEquities(calculateEquity({ hands, board }));
    } catch {
      setFailed(true);
    }
    setCalculating(false);
  });
  useEffect(() => {
    if (!isCalculating) return;
    const timer = setTimeout(calculate, untilShown);
    return () => clearTimeout(timer);
  }, [isCalculating]);

  const pickFor = (next: typeof target) => {
    setTarget(next);
    setPicking(true);
  };
  const take = (cards: string[]) => {
    if (target === 'board') setBoard(cards);
    else setHands(updateAtIndex(hands, target, () => cards));
  };
  const dead = [...(target === 'board' ? [] : board), ...hands.filter((_, at) => at !== target).flat()];
  const best = Math.max(...equities);
  return (
    <ScreenWithHeader
      title={t('ToolsScreen.calculateEvTitle')}
      subtitle={t('ToolsScreen.calculateEvSubtitle')}
      style={styles.screen}
      testID="EquityVsHandScreen"
    >
      <Text medium>{t('ToolsScreen.board')}</Text>
      <CardPlaces name={t('ToolsScreen.board')} cards={board} places={5} onPress={() => pickFor('board')} />
      {hands.map((hand, at) => {
        const name = `${t('EquityVsHandScreen.player')} ${at + 1}`;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: players are known by their place alone.
          <View key={at} style={styles.player}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <CardPlaces name={name} cards={hand} places={2} onPress={() => pickFor(at)} />
            <Equity value={equities[at]} isBest={equities[at] === best} />
            {hands.length > 2 && (
              <RemoveButton isThere={at === hands.length - 1} onPress={() => setHands(hands.slice(0, -1))} />
            )}
          </View>
        );
      })}
      <Button type="secondary" text={t('ToolsScreen.addPlayer')} onPress={() => setHands([...hands, []])} />
      <Button text={t('ToolsScreen.calculate')} onPress={() => setCalculating(true)} />

      <SelectPlayingCardsModal
        visible={isPicking}
        max={target === 'board' ? 5 : 2}
        dead={dead}
        onSelect={take}
        onClose={() => setPicking(false)}
      />
      <LoadingStateModal
        visible={isCalculating}
        title={t('EquityVsHandScreen.calculatingTitle')}
        text={t('EquityVsHandScreen.calculatingText')}
      />
      <ConfirmModal
        visible={hasFailed}
        noCancel
        title="Woops!"
        text="Something went wrong..."
        okText={t('Common.ok')}
        onOK={() => setFailed(false)}
        onCancel={() => setFailed(false)}
      />
    </ScreenWithHeader>
  );
}

interface CardPlacesProps {
  /** Whose they are. */
  name: string;
  cards: readonly string[];
  places: number;
  onPress: () => void;
}

const CardPlaces = ({ name, cards, places, onPress }: CardPlacesProps) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={[name, ...cards].join(' ')}
    onPress={onPress}
    style={styles.cards}
  >
    {Array.from({ length: places }, (_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a card is known by its place alone.
      <PlayingCard key={place} card={cards[place]} ratio={1.2} />
    ))}
  </Touchable>
);

const Equity = ({ value, isBest }: { value: number | undefined; isBest: boolean }) => (
  <Text
    large
    bold={isBest}
    color={isBest ? 'general.textColor' : 'general.textColorLight'}
    numberOfLines={1}
    adjustsFontSizeToFit
    maxFontSizeMultiplier={1.2}
    style={styles.equity}
  >
    {value ? `${value}%` : ''}
  </Text>
);

/** Only the last player can go; beside the others the room stays free. */
function RemoveButton({ isThere, onPress }: { isThere: boolean; onPress: () => void }) {
  const { textColor } = useTheme().general;
  if (!isThere) return <View style={styles.remove} />;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t('ToolsScreen.removePlayer')}
      onPress={onPress}
      style={styles.remove}
    >
      <TrashIcon size={22} color={textColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'flex-start', gap: 16 },
  player: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  cards: { flexDirection: 'row' },
  equity: { width: 76, textAlign: 'right' },
  remove: { width: 32, height: 48, alignItems: 'flex-end', justifyContent: 'center' },
});
