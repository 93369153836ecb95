import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type Phrase, say } from '@/i18n/phrases';
import { Touchable } from '@/ui/buttons';
import { BackspaceIcon, Icon, type IconName } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { PlayingCard } from '@/views/hand';
import { type CardSlots, enterRank, enterSuit, eraseCard, focusSlot } from './cardSlots';

const RANKS = ['AKQJT', '98765432'];
const SUITS: [suit: string, name: Phrase, icon: IconName, color: string][] = [
  ['h', 'Hearts', 'CardHeart', '#DC2626'],
  ['c', 'Clubs', 'CardClub', '#0A0A0A'],
  ['d', 'Diamonds', 'CardDiamond', '#DC2626'],
  ['s', 'Spades', 'CardSpade', '#0A0A0A'],
  ['x', 'Unknown suit', 'CardUnknown', '#00000077'],
];

interface CardKeysProps {
  slots: CardSlots;
  onChange: (slots: CardSlots) => void;
}

/** The cards so far, and the keys that enter them. */
export function CardKeys({ slots, onChange }: CardKeysProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { cards, focus, most } = slots;
  const slot = (place: number, name: string, content: ReactNode) => (
    <Pressable
      key={place}
      accessibilityRole="radio"
      accessibilityLabel={name}
      aria-checked={place === focus}
      onPress={() => onChange(focusSlot(slots, place))}
      style={[styles.slot, place === focus && styles.focused]}
    >
      {content}
    </Pressable>
  );
  return (
    <View style={styles.keys}>
      <View accessibilityRole="radiogroup" style={styles.slots}>
        {cards.map((card, place) => slot(place, `${say('Card')} ${place + 1}`, <PlayingCard card={card} />))}
        {cards.length < most &&
          slot(
            cards.length,
            say('Add a card'),
            <View style={styles.plus}>
              <Text large medium allowFontScaling={false}>
                +
              </Text>
            </View>,
          )}
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={say('Backspace')}
          hitSlop={12}
          onPress={() => onChange(eraseCard(slots))}
          style={styles.backspace}
        >
          <BackspaceIcon size={28} color={theme.general.textColor} />
        </Touchable>
      </View>
      {RANKS.map((row) => (
        <View key={row} style={styles.row}>
          {[...row].map((rank) => (
            <Key key={rank} name={rank} onPress={() => onChange(enterRank(slots, rank))}>
              <Text bold large allowFontScaling={false} style={styles.rank}>
                {rank}
              </Text>
            </Key>
          ))}
        </View>
      ))}
      <View style={styles.row}>
        {SUITS.map(([suit, name, icon, color]) => (
          <Key key={suit} name={say(name)} onPress={() => onChange(enterSuit(slots, suit))}>
            <Icon name={icon} size={22} color={color} />
          </Key>
        ))}
      </View>
    </View>
  );
}

function Key({ name, onPress, children }: { name: string; onPress: () => void; children: ReactNode }) {
  const styles = useStyles();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={onPress}
      style={({ pressed }) => [styles.key, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const useStyles = makeStyles((theme) => ({
  keys: { width: '100%', gap: 6 },
  row: { flexDirection: 'row', gap: 6 },
  key: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.inlineCard.border,
    backgroundColor: theme.inlineCard.background,
  },
  rank: { color: '#0A0A0A' },
  pressed: { opacity: 0.6 },
  slots: { flexDirection: 'row', alignItems: 'center', gap: 2, marginBottom: 6 },
  slot: { padding: 2, borderRadius: 7, borderWidth: 2, borderColor: 'transparent' },
  focused: { borderColor: theme.cardPicker.selectedBorder },
  plus: {
    width: 34,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: theme.button.secondary.background,
  },
  backspace: { marginLeft: 'auto', padding: 4 },
}));
