import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { say } from '@/i18n/phrases';
import { Touchable } from '../buttons';
import { Icon, type IconName } from '../icons';
import { Text } from '../text';
import { colors, useTheme } from '../theme';

const ranks = [...'AKQJT98765432'];
const suits = {
  d: { icon: 'CardDiamond', color: colors.red200 },
  h: { icon: 'CardHeart', color: colors.red200 },
  s: { icon: 'CardSpade', color: colors.black },
  c: { icon: 'CardClub', color: colors.black },
} satisfies Record<string, { icon: IconName; color: string }>;

/** The face of each card, by its code: "Ad". */
export const deck: Partial<Record<string, { rank: string; icon: IconName; color: string }>> =
  Object.fromEntries(
    ranks.flatMap((rank) => Object.entries(suits).map(([suit, look]) => [rank + suit, { rank, ...look }])),
  );

interface PlayingCardProps {
  /** A card of unknown suit is drawn as a spade; what is no card shows its back. */
  card?: string | null;
  selected?: boolean;
  /** In use elsewhere. */
  dead?: boolean;
  noMargin?: boolean;
  /** In a fan, where the next card covers the rest. */
  visibleWidth?: number;
  ratio?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const CARD_WIDTH = 32;
const BORDER = 1;

export function PlayingCard({ card, selected, dead, noMargin, onPress, ...props }: PlayingCardProps) {
  const { selectedBorder } = useTheme().cardPicker;
  const ratio = props.ratio || 1;
  const face = deck[card?.replace('x', 's') ?? ''];
  const { visibleWidth = CARD_WIDTH } = props;
  const { rank, suit, ten } = props.visibleWidth ? inFan : alone;
  const look = [
    styles.card,
    { width: CARD_WIDTH * ratio, height: 40 * ratio, borderRadius: 4 * ratio },
    { paddingRight: Math.max(0, CARD_WIDTH - BORDER - visibleWidth) * ratio },
    !noMargin && styles.margin,
    selected && { borderWidth: 2, borderColor: selectedBorder },
    dead && styles.dead,
    props.style,
  ];
  const drawn = face ? (
    <>
      <Text
        bold
        allowFontScaling={false}
        style={{ color: face.color, fontSize: rank * ratio, lineHeight: 18 * ratio }}
      >
        {face.rank === 'T' ? ten : face.rank}
      </Text>
      <Icon name={face.icon} size={suit * ratio} color={face.color} />
    </>
  ) : (
    <View style={[styles.back, { borderRadius: 2 * ratio }]}>
      <Icon name="CardSpade" size={13 * ratio} color="#ffffff88" />
    </View>
  );
  const name = face ? card! : say('Unknown card');
  return onPress ? (
    <Touchable
      accessibilityRole={selected === undefined ? 'button' : 'checkbox'}
      accessibilityLabel={name}
      aria-checked={selected}
      activeOpacity={1}
      onPress={onPress}
      style={look}
    >
      {drawn}
    </Touchable>
  ) : (
    <View role="img" aria-label={name} style={look}>
      {drawn}
    </View>
  );
}

const alone = { rank: 16, suit: 14, ten: '10' };
const inFan = { rank: 14, suit: 10, ten: 'T' };

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: BORDER,
    borderColor: '#d4d4d8',
    backgroundColor: colors.white,
  },
  margin: { marginHorizontal: 2 },
  dead: { opacity: 0.3 },
  back: {
    position: 'absolute',
    top: 2,
    right: 2,
    bottom: 2,
    left: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.purple,
  },
});
